/*
 * Builds two explanatory pop-ups and a list row. Jobs and ElementChart each fill a Kit pop-up,
 * pass its labels to a script and let that script's handler close it. PartyBonusRow makes a single
 * row and leaves its parent and width to the caller.
 */
namespace Driftward.Content;

/// <summary>The small explanations of jobs, elements and the party bonus.</summary>
public static class InfoPopUps
{
    public static UI_JobInfo_Script Jobs(Node parent)
    {
        var popUp = Kit.PopUp(parent, "JobInfo", height: 780, width: 800);
        var grid = Kit.Grid(popUp.Body, 0, 0, new Vector2(320, 280), gap: 24).Stretched();
        // Each call adds a card to the grid, so the order of the assignments below is also the
        // order of the cards.
        Label Job(HeroJob job)
        {
            var card = Kit.Inset(grid, 0, 0);
            Kit.Icon(card, $"icons/jobs/{AssetName.Of(job)}", 160).Top(24);
            return Kit.InkText(card, 42, 288).Bottom(32);
        }

        var jobs = popUp.Root.Add(new UI_JobInfo_Script
        {
            groupObj = popUp.Group, titleTmp = popUp.Title,
            warriorTmp = Job(HeroJob.Melee), rangerTmp = Job(HeroJob.Ranged), tankerTmp = Job(HeroJob.Tank),
            supporterTmp = Job(HeroJob.Support),
        });
        popUp.ClosesBy(jobs.CallBtn_Close_Func);
        return jobs;
    }

    public static UI_ElementalCorrelation_Manager ElementChart(Node parent)
    {
        var popUp = Kit.PopUp(parent, "ElementChart", height: 980, width: 840);
        var chart = Kit.Inset(popUp.Body, 0, 0).TopBand(620);
        // The spots are measured from the middle of the chart, with y pointing up.
        Vector2 fire = new(0, 180), ice = new(-210, -170), grass = new(210, -170);
        // An arrow stands halfway between the two and points at the loser. For fire and grass the
        // middle is (105, 5) and the direction (210, -350).
        foreach (var (winner, loser) in new[] { (fire, grass), (grass, ice), (ice, fire) })
        {
            var middle = (winner + loser) / 2;
            Kit.Icon(chart, "icons/symbols/next", 128).At(middle.X, middle.Y).Turned((loser - winner).Heading());
        }

        // The badges go to the manager in the order fire, ice, grass, so keep that order if the
        // spots are moved.
        var screen = popUp.Root.Add(new UI_ElementalCorrelation_Manager
        {
            groupObj = popUp.Group, titleTmp = popUp.Title, descTmp = Kit.InkText(popUp.Body, 42, 0).BottomBand(168),
            elementalInfoClassArr = [.. new[] { fire, ice, grass }.Select(spot => ElementBadge.Build(chart, 200).At(spot.X, spot.Y))],
        });
        popUp.ClosesBy(screen.CallBtn_Close_Func);
        return screen;
    }

    /// <summary>One row of the party bonus list, 128 high.</summary>
    public static UI_ElementalElem_Script PartyBonusRow(Node parent, float width)
    {
        var row = Kit.Card(parent, width, 128);
        // The counters are 148 wide. Hp ends at 24 + 148 = 172 from the right and damage at 200 +
        // 148 = 348, which leaves 28 before the text that stops at 376.
        Label Bonus(string stat, float right) => Kit.Counter(row, $"icons/stats/{stat}", 148, 56).Right(right, 6).Value;
        return row.Add(new UI_ElementalElem_Script
        {
            activeObj = Kit.Icon(row, "icons/symbols/check-circle", 64).Left(16, 6).Node,
            descTmp = Kit.InkText(row, 36, 0).AlignedLeft().Stretched(92, 12, 376, 24),
            dmgTmp = Bonus("damage", 200), hpTmp = Bonus("hp-max", 24),
        });
    }
}
