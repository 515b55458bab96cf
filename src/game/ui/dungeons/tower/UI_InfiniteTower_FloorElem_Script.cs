/*
 * Draws a tower floor from a pooled row and reports its buttons to the tower screen.
 * Activating_Func takes a row, binds it to a tower and floor, and sets its look at once, without
 * playing the door clips. A victory then runs as a chain: SetClear_Func waits, plays the leaving
 * clip, the clip raises CallAni_HeroMoveOut_Func, and the tower brings the party to the next
 * floor, whose row gets SetUnlock_Func. Deactivate_Func gives the row back to the pool.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>One floor of a tower: its door, its torches, the button that enters it, and the party if it stands here.</summary>
public sealed class UI_InfiniteTower_FloorElem_Script : Component, IPooler
{
    private const PoolingType Pool = PoolingType.UI_InfiniteTower_FloorElem;
    private const float CheerSeconds = 1;

    public required Label floorTmp, enterTmp, keyCostTmp;
    public required Node enterBtnObj, clearTmpObj;
    public required Image keyImg, bgImg;
    public required Torch[] torchClassArr;
    public required ClipPlayer floorAnim;

    /// <summary>The party leaves by the door. It must raise <see cref="CallAni_HeroMoveOut_Func"/>.</summary>
    public required Clip clearAniClip;

    /// <summary>The door opens and the party arrives.</summary>
    public required Clip unlockAniClip;

    public required Skeleton[] bodySgArr;

    private UI_InfiniteTower_Script towerClass = null!;
    private int floorID;

    public enum FloorState { None = 0, Lock = 10, Open = 20, Clear = 30 }

    public FloorState GetFloorState { get; private set; }

    public static UI_InfiniteTower_FloorElem_Script Activating_Func(
        UI_InfiniteTower_Script towerClass, int floorID, FloorState floorState, Node parentTrf, float posY, bool isStandHero)
    {
        var row = ScreenPool.Take<UI_InfiniteTower_FloorElem_Script>(Pool, parentTrf);
        (row.towerClass, row.floorID) = (towerClass, floorID);
        (row.Node.Name, row.Node.Offset) = ($"Floor{floorID + 1}", new Vector2(0, posY));
        // The tower and floor must be stored before this call, since it reads the element through
        // towerClass and the floor's name through floorID.
        row.Activate_Func(floorState, isStandHero);
        return row;
    }

    void IPooler.InitializedByPoolingSystem() => Node.Shown = false;

    public void Deactivate_Func() => ScreenPool.Return(Pool, this);

    public void SetLanguage_Func()
    {
        floorTmp.Text = UI_Dungeon_Manager.GetFloorStr_Func(StageType.InfiniteTower, floorID);
        enterTmp.SetLcz_Func(GameDataKeys.Localize_UIChallange);
    }

    /// <summary>
    /// The state changes at once, so the enter button is there while the door is still opening.
    /// </summary>
    public void SetUnlock_Func()
    {
        SetState(FloorState.Open);
        SetDeploiedHero_Func();
        floorAnim.Play_Func(unlockAniClip);
    }

    public void SetClear_Func()
    {
        SetState(FloorState.Clear);
        clearTmpObj.Shown = true;
        // The party stays in view for CheerSeconds before it leaves. The climb depends on this
        // clip, because its event is what calls the tower.
        StartRoutine(Coroutine_C.Invoke_Cor(() => floorAnim.Play_Func(clearAniClip), CheerSeconds));
    }

    public void CallBtn_Enter_Func() => towerClass.EnterDungeon_Func(floorID);

    public void CallBtn_FloorInfo_Func() => towerClass.ShowFloorInfo_Func(floorID);

    /// <summary>
    /// Floor IDs count from 0, so leaving floor 4 asks for floor 5. From the last floor this asks
    /// for one that doesn't exist, and ElemController brings the number back into range.
    /// </summary>
    public void CallAni_HeroMoveOut_Func() => towerClass.HeroComingFloor_Func(floorID + 1);

    private void Activate_Func(FloorState floorState, bool isStandHero)
    {
        SetState(floorState);
        clearTmpObj.Shown = false;
        // A reused row may still hold the party from its last floor, so the bodies are faded out
        // before the party is placed again.
        foreach (var body in bodySgArr) body.SetFade_Func(0);
        if (isStandHero) SetDeploiedHero_Func();

        // Picks the clip whose pose fits the floor. With the party on floor 5, the first not yet
        // won, floor 4 takes the leaving clip, floor 5 the unlock clip, and floor 6 the unlock
        // clip rewound, which leaves its door shut. A cleared floor where the party stands also
        // takes the unlock clip.
        var pose = floorState == FloorState.Clear && !isStandHero ? clearAniClip : unlockAniClip;
        floorAnim.Play_Func(pose, isRewind: floorState == FloorState.Lock, isImmediatly: true);

        var element = towerClass.GetElementalType;
        var looks = Data.ui.GetInfiniteTowerColorData_Func(element);
        foreach (var torch in torchClassArr) torch.Light(looks);
        bgImg.SetNativeSize_Func(looks.floorLobby_mainSprite);
        keyImg.Sprite = Data.ui.GetItemSprite_Func(EnumChange.GetDungeonKeyItemType_Func(StageType.InfiniteTower, element));
        keyCostTmp.Text = StringBuilder_C.Multiple + Data.stage.towerKeyCost;
        SetLanguage_Func();
    }

    /// <summary>
    /// Sets state and button together so that they can't disagree. A cleared floor keeps its button
    /// and can be entered again.
    /// </summary>
    private void SetState(FloorState floorState) => (GetFloorState, enterBtnObj.Shown) = (floorState, floorState != FloorState.Lock);

    private void SetDeploiedHero_Func() => User.stage
        .GetDeployHeroData_Func(StageType.InfiniteTower, towerClass.GetElementalType).OnDeploySkeletonGraphic_Func(bodySgArr);

    /// <summary>A flame and its bright core, which burn in the tower's colours.</summary>
    public sealed record Torch(Image flameImg, Image whiteImg)
    {
        public void Light(DataBase_Manager.UI.DungeonResourceData_Tower looks) =>
            (flameImg.Gradient, whiteImg.Color) =
                (Gradient.Vertical(looks.fireGradientColorArr[0], looks.fireGradientColorArr[1]), looks.fireWhiteColor);
    }
}
