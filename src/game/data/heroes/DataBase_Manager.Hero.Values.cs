/*
 * Small value types that carry a hero's identity, its bare stats and its summed level costs
 * between the hero tables and their callers. Stats are computed through DataBase_Manager.Instance,
 * so the tables must be loaded first. Being structs, they are copied on assignment, and the
 * methods that assign to this change just the copy they are called on.
 */
namespace Driftward.Game;

public sealed partial class DataBase_Manager
{
    public sealed partial class Hero
    {
        /// <summary>A kind of hero at a grade.</summary>
        public record struct BaseHeroData(HeroType heroType, HeroGrade heroGrade)
        {
            public HeroType heroType = heroType;
            public HeroGrade heroGrade = heroGrade;
        }

        /// <summary>The stats of a hero without equipment.</summary>
        public record struct BaseStatData(int hp, int atk, int def, int power)
        {
            public static BaseStatData Initialize(HeroType heroType, HeroGrade heroGrade, int heroLv)
            {
                var heroes = Instance.hero;
                var hp = heroes.GetHp_Func(heroType, heroLv, heroGrade);
                var atk = heroes.GetDmg_Func(heroType, heroLv, heroGrade);
                var def = heroes.GetDef_Func(heroType, heroLv);
                // Power comes last because it is worked out from the other three, which it takes
                // as def, hp, atk and not in the constructor's order.
                return new BaseStatData(hp, atk, def, heroes.GetPower_Func(heroType, heroLv, heroGrade, def, hp, atk));
            }

            /// <summary>
            /// Subtracts field by field, so a stat that falls gives a negative difference.
            /// </summary>
            public static BaseStatData operator -(BaseStatData a, BaseStatData b) =>
                new(a.hp - b.hp, a.atk - b.atk, a.def - b.def, a.power - b.power);

            public void SetData_Func(HeroType heroType, HeroGrade heroGrade, int heroLv) => this = Initialize(heroType, heroGrade, heroLv);
        }

        /// <summary>A sum of level-up costs.</summary>
        public record struct LvCostData(int gold, int meat, int star)
        {
            public void Clear_Func() => this = default;

            public readonly bool IsHaveAnyQunatity_Func() => gold > 0 || meat > 0 || star > 0;
        }
    }
}
