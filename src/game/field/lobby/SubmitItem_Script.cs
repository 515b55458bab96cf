namespace Driftward.Game;

/// <summary>A load that flies from a hero into the storage box. It is only a show, and grants nothing.</summary>
public sealed class SubmitItem_Script : Component, IPooler
{
    public required SpriteView bodySRend;

    /// <summary>The flight's seconds, and how far it bulges.</summary>
    public required float curveTime, pushPower;

    private CurvedClass curvedClass = null!;

    void IPooler.InitializedByPoolingSystem()
    {
        curvedClass = new CurvedClass(Node, CallDel_CurveArrive_Func, curveTime, pushPower);
        Node.Shown = false;
    }

    public void Activate_Func(ItemType itemType, Vector2 startPos, int submitValue, Storage_Script storageClass)
    {
        Node.Shown = true;
        Node.Position = startPos;
        bodySRend.Sprite = DataBase_Manager.Instance.field.GetSubmitSprite_Func(itemType);
        UI_Curve_Manager.Instance.OnCurve_Func(curvedClass, storageClass.GetPos_Func());
    }

    private void CallDel_CurveArrive_Func()
    {
        Node.Shown = false;
        FieldPool.Return(PoolingType.Submit_Item, this);
    }
}
