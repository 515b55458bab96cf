namespace Driftward.Game;

/// <summary>The shop's tab, which is marked while a free equipment draw is left today.</summary>
public sealed class UI_BottomMenu_Shop_Script : UI_BottomMenu_Script
{
    protected override bool HasNotice => UI_Shop_Manager.Instance.EquipGachaGroup is { IsLock: false, IsRemainAd: true };

    public override void Deactivate_Func(bool isInit = false)
    {
        if (!isInit) TimeSystem_Manager.Unsubscribe_Midnight_Func(CheckNoticeState_Func);
        base.Deactivate_Func(isInit);
    }

    protected override void Activate_Unlock_Func() => TimeSystem_Manager.Subscribe_Midnight_Func(CheckNoticeState_Func);
}
