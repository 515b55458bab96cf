namespace Driftward.Content;

/// <summary>How battles, fields, touch orders and the lobby feel. Times are seconds and distances world units.</summary>
public static class PlayTuning
{
    /// <summary>Half the view's height at which a world unit is 100 canvas pixels.</summary>
    private const float BattleZoom = 9.6f;

    public static DataBase_Manager.Battle Battle() => new()
    {
        normalStageTime = 120,
        infiniteTowerTime = 90,

        battleAngle = 40,
        knockBackValue = .2f,
        damageInteractionMinValue = .12f,
        heroTargetSearchDelay = .5f,
        submitRange = 1.6f,
        submitInterval = .12f,
        scareCrowRadius = 3,

        charLookDirSwitchMinInterval = .6f,
        charFlipFrame = 2,
        charFlipValue = .08f,
        characterMaxFieldHeight = 16,
        chapBossSpawnLandingSpeed = 28,
        shadowDefaultAlphaValue = .3f,
        shadowFadeTime = .5f,
        damagedColorDeepPer = .5f,
        damageColorTime = .08f,

        lastTime = 3,
        fadeTime = .4f,
        fieldCharHpBarColorDataArr = [new(.25f, Palette.Red), new(.5f, Palette.Yellow), new(float.MaxValue, Palette.Green)],
        heroManaGagueChargingColor = Palette.Blue,
        heroManaGaguePreparedColor = Palette.Yellow,
        abnormalColorDataArr =
        [
            new(AbnormalType.Poison, layerID: 1, Color.Hex(0xB98CF2)),
            new(AbnormalType.SnowMan_Curse, layerID: 2, Color.Hex(0xC9E9FF)),
            new(AbnormalType.Frozen, layerID: 3, Color.Hex(0x8FD8FF)),
        ],
    };

    public static DataBase_Manager.Skill Skill() => new()
    {
        contactFilter = DataBase_Manager.Field.LayerMask_Feet,
        jumpCurve = Curve.Linear((0, 0), (1, 1)),
    };

    public static DataBase_Manager.Field Field() => new()
    {
        cameraZoom_Lobby = BattleZoom,
        cameraZoom_Stage = BattleZoom,
        cameraZoom_InfiniteTower = BattleZoom,
        // Without effect until a field is given a resource to harvest.
        resourceHP = 3,
        submitSpriteArr = [Sprite.Get("field/common/coin"), Sprite.Get("field/common/wood")],
    };

    public static DataBase_Manager.Order Order() => new()
    {
        maxForcedOrderPreiod = 4,
        // Tried in turn until one finds something; the widest only on a chapter boss's field.
        touchRangeArr = [.4f, .9f, 1.8f],
        touchMaxSearch = 16,
        targetPosRange = .9f,
        retouchDistanceGap = .6f,
        retouchIntervalGap = .4f,
        waitTimeWhenArriveByMoveOrder = .6f,
    };

    public static DataBase_Manager.Lobby Lobby() => new()
    {
        jumpTime = .8f,
        jumpHeight = 2.5f,
        floatingSpeed = 2,
        shipEffSpdRevisionPer = .4f,
        timeWarpDuration = 1.5f,
        idleBoxPerArr = [.01f, .2f, .5f, .9f],
    };
}
