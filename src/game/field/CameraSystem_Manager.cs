namespace Driftward.Game;

/// <summary>Zooms, moves and shakes the field camera, and darkens the field.</summary>
public sealed class CameraSystem_Manager : Component
{
    public static CameraSystem_Manager Instance = null!;

    public required Camera thisCamera;
    public required Visual blackBgSRder;

    /// <summary>The dark sprite's alpha while the field is dark.</summary>
    public required float black_startFade;

    /// <summary>Seconds: the default hold, and the fade back.</summary>
    public required float black_delayTime, black_fadeTime;

    /// <summary>Seconds that the camera takes to a new target when the caller names no time.</summary>
    public required float followTime;

    public required Dictionary<ShakeType, ShakePreset> shakePresetDic;

    private Routine? blackScreenCor, followCor;
    private Node? followTrf;
    private float blackTimeRemain;

    public enum ShakeType { None = 0, Small = 1, Medium = 2, Large = 3 }

    public float BlackScreenTime => black_fadeTime + black_delayTime;

    public static float GetCameraZoomSize_Func(StageType stageType) => stageType switch
    {
        StageType.Normal => DataBase_Manager.Instance.field.cameraZoom_Stage,
        StageType.InfiniteTower or StageType.EquipDungeon => DataBase_Manager.Instance.field.cameraZoom_InfiniteTower,
        _ => -1,
    };

    public void Init_Func()
    {
        Instance = this;
        SetDarkness(0);
    }

    public void EnterLobby_Func() => Recentre(DataBase_Manager.Instance.field.cameraZoom_Lobby);
    public void ExitLobby_Func() => StopFollowing();
    public void EnterStage_Func(StageType stageType) => Recentre(GetCameraZoomSize_Func(stageType));
    public void ExitStage_Func() => StopFollowing();
    public void SetCameraPosImmediately_Func(Vector2 pos) => thisCamera.Node.Position = pos;

    public void AddFollowTarget_Func(Node targetTrf, float duration)
    {
        StopFollowing();
        followTrf = targetTrf;

        // Without a time it sets off at full speed, as the party does on its way to the next field.
        followCor = StartRoutine(
            duration > 0 ? Follow_Cor(targetTrf, duration, Ease.InOutSine) : Follow_Cor(targetTrf, followTime, Ease.OutSine));
    }

    public void RemoveFollowTarget_Func(Node targetTrf)
    {
        if (followTrf == targetTrf) StopFollowing();
    }

    public void OnShake_Func(ShakeType shakeType)
    {
        if (shakePresetDic.GetValue_Func(shakeType) is { } preset) thisCamera.Shake(preset.Strength, preset.Seconds);
    }

    /// <summary>Darkens the field for a hold time, 0 meaning the default. Of two holds the longer one counts.</summary>
    public void OnBlackScreen_Func(float time = 0)
    {
        if (time == 0) time = black_delayTime;
        if (blackTimeRemain == 0) blackScreenCor?.Stop();
        blackTimeRemain = Math.Max(blackTimeRemain, time);
        if (blackScreenCor is not { IsRunning: true }) blackScreenCor = StartRoutine(OnBlackScreen_Cor());
    }

    public void OffBlackScreen_Func() => blackTimeRemain = 0;

    public Vector2 GetWorldPos_Func(Vector2 screenPos) => thisCamera.CanvasToWorld(screenPos);
    public Vector2 GetScreenPos_Func(Vector2 worldPos) => thisCamera.WorldToCanvas(worldPos);

    private void Recentre(float zoom)
    {
        StopFollowing();
        SetCameraPosImmediately_Func(Vector2.Zero);
        thisCamera.HalfHeight = zoom;
    }

    private void StopFollowing()
    {
        followCor?.Stop();
        (followCor, followTrf, thisCamera.Target) = (null, null, null);
    }

    private IEnumerator Follow_Cor(Node targetTrf, float duration, Ease ease)
    {
        var from = thisCamera.Node.Position;
        yield return Coroutine_C.GetWaitForSeconds_Cor(
            elapsed => SetCameraPosImmediately_Func(Vector2.Lerp(from, targetTrf.Position, ease.At(elapsed / duration))), duration);
        thisCamera.Target = targetTrf;
    }

    private IEnumerator OnBlackScreen_Cor()
    {
        SetDarkness(black_startFade);
        while (blackTimeRemain > 0)
        {
            blackTimeRemain -= Time.Delta;
            yield return null;
        }
        yield return OnBlackFadeOut_Cor();
    }

    private IEnumerator OnBlackFadeOut_Cor()
    {
        yield return Coroutine_C.GetWaitForSeconds_Cor(
            elapsed => SetDarkness(black_startFade * (1 - elapsed / black_fadeTime)), black_fadeTime);
        SetDarkness(0);
    }

    private void SetDarkness(float alpha)
    {
        blackBgSRder.Color = blackBgSRder.Color.WithAlpha(alpha);
        blackBgSRder.Enabled = alpha > 0;
    }

    /// <summary>The strength is in world units.</summary>
    public sealed record ShakePreset(float Strength, float Seconds);
}
