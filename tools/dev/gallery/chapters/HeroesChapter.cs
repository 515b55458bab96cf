/*
 * Goes through the roster, two heroes' pages, the collection and a newcomer's welcome. The record
 * prepares each stop: one hero at level 200, a learner at level 8, and two types taken out.
 */
namespace Driftward.Dev;

/// <summary>The roster, the collection book, a hero's page with its pop-ups, and a newcomer's welcome.</summary>
public sealed class HeroesChapter : IChapter
{
    private int learner;

    public string Name => "heroes";

    public GameSetup Setup => new()
    {
        Record = record =>
        {
            Records.MidGame(record);
            // Taken out of both lists, so that the collection has gaps and Meteus can arrive as
            // new at the end.
            record.haveHeroDataList.RemoveAll(hero => hero.heroType is HeroType.Horus or HeroType.Meteus);
            record.haveHeroTypeList.RemoveAll(type => type is HeroType.Horus or HeroType.Meteus);
            // The inner call runs first and gives the weapon its owner. This hero must come just
            // before the learner, since Show taps learner - 1.
            record.AddWeapon(EquipmentType.Weapon_Melee_3, 12, record.AddHero(HeroType.Brunhild, HeroGrade.Legend_Plus, 200));
            learner = record.AddHero(HeroType.Gunnhild, HeroGrade.Epic, 8);
        },
    };

    public void Show(Gallery gallery)
    {
        var game = gallery.Game;
        gallery.Visit("HeroManagementTab", "roster");
        game.TapHero(learner - 1);
        gallery.Shot("at-the-cap", 2);
        gallery.Visit("ResetLevel", "reset", "LevelReset/Close");
        game.Tap("HeroInfo/Back");

        game.TapHero(learner);
        game.Wait(2);
        game.Tap("LevelUpHero");
        gallery.Shot("level-up", .3);
        gallery.Visit("PassiveSkill", "skill", "SkillInfo/Close");
        // The same button that raised the level before now offers the skill.
        gallery.Visit("LevelUpHero", "learn");
        gallery.Visit("Learn", "learned", "SkillLearned/Outside");
        game.Tap("HeroInfo/Back");

        gallery.Visit("CollectionTab", "collection");
        game.Tap("CollectionHero");
        gallery.Shot("at-its-best", 2);
        game.Tap("HeroInfo/Back");

        UI_HeroInfo_Manager.Instance.Add_NewHero_Func(HeroType.Meteus, HeroGrade.Epic);
        UI_HeroInfo_Manager.Instance.Activate_NewHero_Func();
        gallery.Shot("newcomer", 1.3);
    }
}
