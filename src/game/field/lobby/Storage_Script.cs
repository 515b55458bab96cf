/*
 * Runs the storage box in the lobby: its fill display, its place as an obstacle and the spot where
 * carriers hand over. Init_Func measures the outline and hides the box. Activate_Func then shows
 * it, adds it to the navigation map and starts a routine that compares the idle reward's ratio
 * with the step on show. Pictures and clips are left to viewClass.
 */
namespace Driftward.Game;

/// <summary>The box on the ship. Its gold piles grow with the idle reward, and heroes bring it what they pick up.</summary>
public sealed class Storage_Script : Component
{
    private const float CheckInterval = .5f;

    /// <summary>
    /// Indexed by fill step. A step beyond the end plays no effect.
    /// </summary>
    private static readonly EffectType[] FillEffects =
    [
        EffectType.IdleBox_2, EffectType.IdleBox_2, EffectType.IdleBox_3, EffectType.IdleBox_4,
    ];

    public required Storage_View_Script viewClass;
    public required NavObstacle_Script navObstacleClass;

    /// <summary>The outline that carriers walk up to.</summary>
    public required BoxCollider boxCol;

    /// <summary>
    /// Measured once in Init_Func, so it doesn't follow a box that is moved later.
    /// </summary>
    private BoxColliderPos boxColliderPos;

    public bool IsActiveState { get; private set; }

    private static float FillRatio
    {
        get
        {
            UserSystem_Manager.Instance.idle.GetIdleRewardTime_Func(out float ratio);
            return ratio;
        }
    }

    public void Init_Func()
    {
        var box = Rect.Around(boxCol.Node.Position + boxCol.Offset, boxCol.Size);
        boxColliderPos = new BoxColliderPos(box.Min, box.Max);
        navObstacleClass.Init_Func();
        Deactivate_Func(isInit: true);
    }

    /// <summary>Does nothing until the tutorial has unlocked the box.</summary>
    public void Activate_Func()
    {
        if (!UI_TutorialSystem_Manager.Instance.IsUnlockUi_Func(TutorialData_Action_UiControl.UiControlType.IdleBox)) return;
        Node.Shown = IsActiveState = true;
        Field_Lobby_Manager.Instance.NavMap2DClass.AddObstacle_Func(navObstacleClass, isGenerateMap: true);
        viewClass.Activate_Func();
        // Ends an earlier check first, or a second activation would leave two running side by
        // side.
        StopRoutines();
        StartRoutine(CheckTime_Cor());
    }

    public void Deactivate_Func(bool isInit = false)
    {
        // Activate_Func may have turned back at the tutorial check, so only a box that really
        // became active is taken off the map.
        if (!isInit && IsActiveState) Field_Lobby_Manager.Instance.NavMap2DClass.RemoveObstacle_Func(navObstacleClass, isGenerateMap: true);
        Node.Shown = IsActiveState = false;
    }

    /// <summary>The nearest point of the box's outline; the field's centre for a carrier inside the box.</summary>
    public Vector2 GetSubmitPos_Func(Vector2 carrierPos)
    {
        var (min, max) = boxColliderPos;
        // A carrier level with the top or bottom edge counts as outside. For a box from (1, 1) to
        // (3, 2), a carrier at (5, 1.5) is sent to (3, 1.5).
        bool isInside = carrierPos.CheckInside_Func(min, max) && carrierPos.Y > min.Y && carrierPos.Y < max.Y;
        return isInside ? Vector2.Zero : Vector2.Clamp(carrierPos, min, max);
    }

    public Vector2 GetPos_Func() => viewClass.Node.Position;
    public void PlayAni_Func() => viewClass.PlayAni_Func();
    public void OnGoldGroup_Func(int stepID) => viewClass.OnGoldGroup_Func(stepID);

    /// <summary>The ratio 0 stands for the present one.</summary>
    public void OnEffectIdleBox_Func(float ratio = 0)
    {
        int step = DataBase_Manager.Instance.lobby.GetStoragePerID_Func(ratio == 0 ? FillRatio : ratio);
        if (step < FillEffects.Length) Effect_Script.Activate_Func(FillEffects[step], GetPos_Func());
    }

    private IEnumerator CheckTime_Cor()
    {
        // No pile has this number, so the first pass already shows one and plays its effect.
        int shownStep = -1;
        while (true)
        {
            float ratio = FillRatio;
            int step = DataBase_Manager.Instance.lobby.GetStoragePerID_Func(ratio);
            // Acts only on a change, or the effect would replay at every check.
            if (step != shownStep)
            {
                OnGoldGroup_Func(shownStep = step);
                OnEffectIdleBox_Func(ratio);
            }
            yield return Coroutine_C.GetWaitForSeconds_Cor(CheckInterval);
        }
    }

    private readonly record struct BoxColliderPos(Vector2 MinPos, Vector2 MaxPos);
}
