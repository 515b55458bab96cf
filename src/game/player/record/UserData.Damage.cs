/*
 * Looks for the first thing that makes the record unplayable, testing heroes, then pieces, then
 * the links between them, then the quest sets. It only reads, so the record stays as it was.
 */
namespace Driftward.Game;

public sealed partial class UserData
{
    /// <summary>What makes a well-formed record impossible to play, or null when nothing does.</summary>
    public string? FindDamage()
    {
        var pieces = equipmentData.userEquipDataList;
        if (haveHeroDataList.Find(hero => !hero.heroType.IsKnown() || !hero.heroGrade.IsKnown() || hero.level < 1) is { } unknown)
            return $"Hero {unknown.userHeroKey} has no known type, grade or level.";
        if (pieces.Find(piece => !piece.equipType.IsKnown() || piece.equipLv < 1) is { } oddPiece)
            return $"Equipment {oddPiece.userEquipKey} has no known type or level.";
        // Heroes that wear nothing are passed over; an armed one must point to the key of an owned
        // piece.
        if (haveHeroDataList.Find(hero => hero.IsArmed && !pieces.Exists(piece => piece.userEquipKey == hero.userEquipKey)) is { } wearer)
            return $"Hero {wearer.userHeroKey} wears equipment that is not owned.";
        // The pattern fits only an array of exactly two sets, daily first, so a swapped pair is
        // reported too.
        if (questUserDataArr is not [{ logPeriod: LogPeriod.Daily }, { logPeriod: LogPeriod.Weekly }])
            return "The quest sets are not the daily and the weekly one.";
        return null;
    }
}
