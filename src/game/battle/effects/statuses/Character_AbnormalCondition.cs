/*
 * Keeps one character's status effects in three views: a list in order of attachment, the stat
 * changers by stat and the other filed functions by type. Attaching and detaching update all three
 * together with the tint and the icons, while the queries only read them. Init_Func has to supply
 * the character first, because tints and icons are set on it. On death and when shields are
 * finished, control runs the other way, and this class tells the effects to end.
 */
using System.Diagnostics.CodeAnalysis;
using DamageEventControlType = Driftward.Game.Abnormal_Function_DamageEventControl_Script.DamageEventControlType;

namespace Driftward.Game;

/// <summary>The status effects on one character, filed for quick questions, with the tints and icons that show them.</summary>
public sealed partial class Character_AbnormalCondition : Component
{
    /// <summary>The function types that are filed. The others act through their own subscriptions and have no icon.</summary>
    public static readonly AbnormalFunctionType[] GetListFuctionTypeArr =
    [
        AbnormalFunctionType.DamagedEventControl, AbnormalFunctionType.Untargetable, AbnormalFunctionType.Provoke,
        AbnormalFunctionType.Unmovable, AbnormalFunctionType.Unhittable, AbnormalFunctionType.LostTarget,
        AbnormalFunctionType.PauseAnimation, AbnormalFunctionType.DamageShare, AbnormalFunctionType.Unattackable,
        AbnormalFunctionType.ReflectDmg, AbnormalFunctionType.ChangeAtkAni, AbnormalFunctionType.DisperseProjectile,
        AbnormalFunctionType.ChangeProjectile, AbnormalFunctionType.DamageResist, AbnormalFunctionType.SnowMan_Curse,
        AbnormalFunctionType.WorldBossPatternPause,
    ];

    /// <summary>
    /// The default value is left out, so it is not among the tags handed to statChangerClassTagDic.
    /// </summary>
    public static readonly CharStatType[] GetAllCharStatTypeArr = [.. Enum.GetValues<CharStatType>().Where(stat => stat != default)];

    private readonly List<Abnormal_Script> abnormalClassList = [];
    private readonly FunctionControl functionControlClass = new();
    private readonly TagDictionary<CharStatType, Abnormal_Function_StatChanger_Script> statChangerClassTagDic = new(GetAllCharStatTypeArr);
    private Character_Script charClass = null!;

    public void Init_Func(Character_Script charClass) => this.charClass = charClass;

    public void AttachAbnormalCondition_Func(Abnormal_Script effect)
    {
        if (DataBase_Manager.Instance.battle.TryAbnormalColor_Func(effect.abnormalType, out var tint))
            charClass.ActivateAdditionalColor_Func(tint.color, tint.layerID);
        // Must come before the effect is listed. Otherwise SetIcons would find the effect's own
        // icons in the list and take them for shared ones.
        if (effect.ShowsIcons)
            SetIcons(effect, isOn: true);

        abnormalClassList.AddNewItem_Func(effect);
        foreach (var function in effect.functionClassArr)
        {
            // The split must match the one in DetachAbnormalCondition_Func, or a function would
            // stay filed after its effect has gone.
            if (function is Abnormal_Function_StatChanger_Script changer)
                statChangerClassTagDic.Add_Func(changer);
            else
                functionControlClass.Attach_Func(function);
        }
    }

    public void DetachAbnormalCondition_Func(Abnormal_Script effect)
    {
        abnormalClassList.Remove(effect);
        foreach (var function in effect.functionClassArr)
        {
            if (function is Abnormal_Function_StatChanger_Script changer)
                statChangerClassTagDic.Remove_Func(changer);
            else
                functionControlClass.Deattach_Func(function);
        }

        // The effect has already left the list, so this asks about others of its type. With two of
        // a type attached, the first detach keeps the tint and the second removes it.
        if (!IsAbnormalState_Func(effect.abnormalType)
            && DataBase_Manager.Instance.battle.TryAbnormalColor_Func(effect.abnormalType, out var tint))
            charClass.DeactivateAdditionalColor_Func(tint.layerID);
        if (effect.ShowsIcons)
            SetIcons(effect, isOn: false);
    }

    /// <summary>Ends every effect, the latest first. No follow-up effect runs.</summary>
    public void OnDeath_Func(bool isImmediately)
    {
        // The list is read anew on each pass, so it may change while an effect shuts down. With A,
        // B and C attached, C ends first.
        while (abnormalClassList is [.., var effect])
        {
            // Removing the effect before the call makes the loop advance even if the call does not
            // detach it. A later Remove of the same effect finds nothing and changes nothing.
            abnormalClassList.RemoveAt(abnormalClassList.Count - 1);
            // The two flags are opposites: an immediate end is not passed on as a death.
            effect.Deactivate_Func(isImmediately: isImmediately, isByDeath: !isImmediately);
        }
    }

    /// <summary>A planted shield does not walk on to the next field.</summary>
    public void SetOrder_FieldMoveEvent_Func() => FinishShields_Func();

    public void FinishShields_Func()
    {
        // Reverse reads the whole query into a buffer before it yields the first shield, so
        // shields can leave the list during the loop without breaking the enumeration. The latest
        // shield ends first.
        foreach (var shield in abnormalClassList.OfType<Abnormal_Summon_Script>().Where(summon => summon.IsShield).Reverse())
            shield.Finished_Func();
    }

    public void SetActivatingEffect_Func(AbnormalType type, Effect_WaitCall_Script effect)
    {
        // Only the earliest attached effect of the type receives the visual effect. If there is
        // none, the call does nothing.
        if (TryGetAbnormal_Func(type, out var heir))
            heir.SetActivatingEffect_Func(effect);
    }

    /// <summary>
    /// Find stops at the first match, so of several effects with one type the earliest attached is
    /// returned.
    /// </summary>
    public bool TryGetAbnormal_Func(AbnormalType type, [NotNullWhen(true)] out Abnormal_Script? effect) =>
        (effect = abnormalClassList.Find(attached => attached.abnormalType == type)) is not null;

    public bool IsAbnormalState_Func(AbnormalType type) => TryGetAbnormal_Func(type, out _);

    /// <summary>Hands out the registry's own list; false when it is empty.</summary>
    public bool TryGetAbnormalFunctionClassList_Func(
        AbnormalFunctionType type, [NotNullWhen(true)] out List<Abnormal_Function_Script>? list) =>
        functionControlClass.TryGetInstanceValue_Func(type, out list);

    public bool IsAbnormalFunctionState_Func(AbnormalFunctionType type) => functionControlClass.TryGetInstanceValue_Func(type, out _);

    public bool TryGetStatChangerList_Func(CharStatType stat, [NotNullWhen(true)] out List<Abnormal_Function_StatChanger_Script>? list) =>
        statChangerClassTagDic.TryGetListValue_Func(stat, out list);

    /// <summary>
    /// One control with the flag is enough, and no control at all means false.
    /// </summary>
    public bool IsDmgEvtCtrl_Func(DamageEventControlType flag)
    {
        if (!TryGetAbnormalFunctionClassList_Func(AbnormalFunctionType.DamagedEventControl, out var controls))
            return false;

        foreach (var control in controls)
        {
            // The cast relies on every function filed under DamagedEventControl being of this
            // class. Any other class that reported the type would throw here.
            if (((Abnormal_Function_DamageEventControl_Script)control).IsDmgEvtCtrl_Func(flag))
                return true;
        }

        return false;
    }
}
