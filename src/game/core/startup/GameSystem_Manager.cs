/*
 * Initialises the managers of the main scene in two passes, which UI_Title_Manager runs with its
 * own work in between. Register_Cor makes up the first pass and Bind_Cor the second. Either one is
 * followed by the tutorial, the pop-ups and the dungeon keys, in that order.
 */
namespace Driftward.Game;

/// <summary>The hub of the main scene. It sets its managers up in two passes: before the player's record is read, and after.</summary>
public sealed class GameSystem_Manager : Component
{
    public static GameSystem_Manager Instance = null!;

    public required FieldSystem_Manager fieldSystem_Manager;
    public required UserControl_Manager userControl_Manager;
    public required CameraSystem_Manager cameraSystem_Manager;
    public required OnceSystem_Manager onceSystem_Manager;
    public required GachaSystem_Manager gachaSystem_Manager;
    public required UI_DamagePrint_Manager uI_DamagePrint_Manager;
    public required UI_Curve_Manager uI_Curve_Manager;
    public required UI_CharEmotion_Manager uI_CharEmotion_Manager;
    public required UI_FieldCharHpBar_Manager uI_FieldCharHpBar_Manager;
    public required UI_Stage_Manager uI_Stage_Manager;
    public required UI_Lobby_Manager uI_Lobby_Manager;
    public required UI_Toast_Manager uI_Alert_Manager;
    public required UI_StageMap_Manager uI_StageMap_Manager;
    public required UI_Abnormal_Manager uI_Abnormal_Manager;
    public required UI_TutorialSystem_Manager uI_TutorialSystem_Manager;
    public required UI_Global_Manager uI_PopUp_Manager;

    public IEnumerator Init_Cor(int layer)
    {
        if (layer is not (0 or 1))
            yield break;

        // Yielding the chosen routine lets it finish before the steps below, which both passes
        // share.
        yield return layer == 0 ? Register_Cor() : Bind_Cor();
        uI_TutorialSystem_Manager.Init_Func(layer);
        yield return uI_PopUp_Manager.Init_Cor(layer);
        yield return DungeonKeyRefillSystem_Manager.Instance.Init_Cor(layer);
    }

    private IEnumerator Register_Cor()
    {
        // Set before the calls below, so that the managers can already reach the hub while they
        // are initialised.
        Instance = this;
        fieldSystem_Manager.Init_Func(0);
        userControl_Manager.Init_Func(0);
        cameraSystem_Manager.Init_Func();
        onceSystem_Manager.Init_Func();
        gachaSystem_Manager.Init_Func();
        uI_DamagePrint_Manager.Init_Func();
        uI_Curve_Manager.Init_Func(0);
        uI_CharEmotion_Manager.Init_Func(0);
        uI_FieldCharHpBar_Manager.Init_Func();
        yield return uI_Stage_Manager.Init_Cor(0);
        yield return uI_Lobby_Manager.Init_Cor(0);
        // This manager gets its Instance here rather than from an init call. It must be set before
        // the second pass of PoolingSystem_Manager, which places the toast pool under this
        // manager's elemGroupTrf.
        UI_Toast_Manager.Instance = uI_Alert_Manager;
        uI_StageMap_Manager.Init_Func();
        uI_Abnormal_Manager.Init_Func();
    }

    private IEnumerator Bind_Cor()
    {
        // By now the title has run the second pass of the user system and of the pools, so the
        // player's record and the overlay pools come before these calls.
        fieldSystem_Manager.Init_Func(1);
        userControl_Manager.Init_Func(1);
        uI_Curve_Manager.Init_Func(1);
        uI_CharEmotion_Manager.Init_Func(1);
        yield return UI_Title_Manager.Instance.OnLoading_Cor();
        yield return uI_Stage_Manager.Init_Cor(1);
        yield return uI_Lobby_Manager.Init_Cor(1);
    }
}
