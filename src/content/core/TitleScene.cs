/*
 * Builds the title scene in one pass. The title picture, the notices and the prologue go on a
 * canvas under the scene's root, while the database, saves, pools, sound and services hang from a
 * node under Scenes.Lasting. The boot manager receives references to these through its fields, so
 * they are created before it is added. Last, the end of the opening clip is tied to a callback of
 * that manager.
 */
namespace Driftward.Content;

/// <summary>The first scene: the title with its notices and prologue, and the managers that last for the whole run.</summary>
public static class TitleScene
{
    /// <summary>
    /// An iterator, so the call alone builds nothing: the body runs at the first step of the
    /// enumeration, which then ends without a value.
    /// </summary>
    public static IEnumerable<float> Build(Node root)
    {
        var managers = Scenes.Lasting.AddChild("Managers");
        managers.AddChild("Routines").Add(new Coroutine_C.CoroutineClass_C());
        var services = ServiceManagers.Build(managers);

        var canvas = Canvas.Create(root, "Title", CanvasOrder.Title);
        var title = TitleScreen.Build(canvas);
        // The loading curtain gets a canvas under the managers, so it belongs to the lasting nodes
        // and not to the title's canvas.
        var boot = root.AddChild("Boot").Add(new UI_Title_Manager
        {
            titleAni = title.Player,
            idleAniClip = title.Idle,
            progressPerTmp = title.Percent,
            loadingBarImg = title.Bar,

            uI_SaveDamaged_Script = TitleNotices.SaveDamaged(canvas),
            uI_PrivacyPolicy_Script = TitleNotices.Privacy(canvas),
            uI_IDFA_Script = TitleNotices.Tracking(canvas),
            uI_TimeServerFail_Script = TitleNotices.TimeServerFail(canvas),
            uI_Prologue_Manager = Prologue.Build(canvas),
            uI_Loading_Manager = LoadingCurtain.Build(Canvas.Create(managers, "Curtain", CanvasOrder.Curtain)),

            dataBase_Manager = DatabaseContent.Build(managers),
            localizationSystem_Manager = managers.AddChild("Localization").Add(new LocalizationSystem_Manager()),

            userSystem_Manager = managers.AddChild("User").Add(new UserSystem_Manager { defaultUserData = NewPlayer.Preset }),
            saveSystem_Manager = managers.AddChild("Save").Add(new SaveSystem_Manager()),

            poolingSystem_Manager = PoolCatalogue.Build(managers),
            soundSystem_Manager = SoundTable.Build(managers),
            AttributionManager = services.Attribution,
            inAppSystem_Manager = services.Purchases,
            advertiseSystem_Manager = services.Advertisements,
            logSystem_Manager = services.Events,
        });
        // Tied this late because TitleScreen.Build makes the clip before the manager with the
        // callback exists.
        title.Opening.OnEnd(boot.CallAni_OpenDone_Func);
        yield break;
    }
}
