namespace Driftward.Game;

/// <summary>The card of a drawn piece of equipment. Once it is turned over, a tap tells about the piece.</summary>
public sealed class UI_GachaElem_Equip_Script : UI_GachaElem_Script
{
    private const float IconScale = 1.5f;

    private int userEquipKey;

    public override PoolingType GetPoolingType => PoolingType.UI_GachaElem_Equip;

    public static UI_GachaElem_Script Spawn_Func(int userEquipKey)
    {
        var card = PoolingSystem_Manager.Instance.Spawn_Func<UI_GachaElem_Equip_Script>(PoolingType.UI_GachaElem_Equip)!;
        card.userEquipKey = userEquipKey;
        card.Activate_Func(UI_ItemElem_Equip_Script.Activate_Func(userEquipKey, card.elemTrf, IconScale, isAniPlay: false));
        return card;
    }

    public override void CallBtn_Func()
    {
        if (GetElemState == ElemState.OpenDone)
            UI_EquipInfo_Manager.Instance.Actiavte_Func(userEquipKey, UI_EquipInfo_Script.InfoType.Simple);
        else base.CallBtn_Func();
    }
}
