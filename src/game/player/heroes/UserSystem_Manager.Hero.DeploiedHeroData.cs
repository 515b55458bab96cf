namespace Driftward.Game;

public sealed partial class UserSystem_Manager
{
    public sealed partial class Hero
    {
        /// <summary>A party of four hero keys. A key of 0 or less, or one whose hero is no longer owned, is an empty slot.</summary>
        public struct DeploiedHeroData
        {
            public const int Empty = -1;

            public int userHeroKey_0;
            public int userHeroKey_1;
            public int userHeroKey_2;
            public int userHeroKey_3;

            public readonly int Length => 4;

            public int this[int i]
            {
                readonly get => i switch { 0 => userHeroKey_0, 1 => userHeroKey_1, 2 => userHeroKey_2, 3 => userHeroKey_3, _ => Empty };
                set
                {
                    if (i == 0) userHeroKey_0 = value;
                    else if (i == 1) userHeroKey_1 = value;
                    else if (i == 2) userHeroKey_2 = value;
                    else if (i == 3) userHeroKey_3 = value;
                }
            }

            public static DeploiedHeroData Initialize() =>
                new() { userHeroKey_0 = Empty, userHeroKey_1 = Empty, userHeroKey_2 = Empty, userHeroKey_3 = Empty };

            /// <summary>The owned heroes of the party, in slot order.</summary>
            public readonly IEnumerable<UserData_Hero> Heroes()
            {
                for (int i = 0; i < Length; i++)
                {
                    if (Instance.hero.TryGetUserHeroData_Func(this[i], out var member)) yield return member;
                }
            }

            public readonly int GetPartyPower_Func() => PowerOf(Heroes());

            /// <summary>Of two heroes of one level, the one in the earlier slot.</summary>
            public readonly UserData_Hero? GetUserHeroData_HighestHeroLv_Func() => Heroes().MaxBy(member => member.level);

            public readonly bool IsLackWealth_Gold_Func() => Held(ItemType.Gold) < LeaderCost()?.Gold;

            public readonly bool IsLackWealth_Meat_Func() => Held(ItemType.Meat) < LeaderCost()?.Meat;

            public readonly bool IsLackWealth_Star_Func() =>
                Heroes().Any(member => Held(ItemType.Star) < member.GetLvUpCostData_Func().Star);

            /// <summary>Whichever of the two is shorter for the next level of the highest hero; a tie is tossed for.</summary>
            public readonly ItemType GetLackWealth_GoldOrMeat_Func()
            {
                var cost = LeaderCost();
                float gold = Shortage(cost?.Gold ?? 0, Held(ItemType.Gold));
                float meat = Shortage(cost?.Meat ?? 0, Held(ItemType.Meat));
                return (gold == meat ? Rng.Value < 0.5f : gold > meat) ? ItemType.Gold : ItemType.Meat;

                static float Shortage(int price, int held) => held >= 1 ? (float)price / held : 0;
            }

            /// <summary>Shows the party on a row of figures, and empties the slots of this value whose hero is no longer owned.</summary>
            public void OnDeploySkeletonGraphic_Func(Skeleton[] graphics)
            {
                for (int i = 0; i < graphics.Length; i++)
                {
                    if (Instance.hero.TryGetUserHeroData_Func(this[i], out var member))
                    {
                        graphics[i].SetSDA_Func(member.heroType, member.heroGrade);
                    }
                    else if (this[i] > 0)
                    {
                        this[i] = Empty;
                        Saving.Soon();
                    }

                    graphics[i].SetFade_Func(member is null ? 0 : 1);
                }
            }

            private static int Held(ItemType itemType) => Instance.item.GetItemQuantity_Func(itemType);

            private readonly LvUpCostRow? LeaderCost() => GetUserHeroData_HighestHeroLv_Func()?.GetLvUpCostData_Func();
        }
    }
}
