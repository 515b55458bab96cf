namespace Driftward.Game;

/// <summary>The parent of the health bars on the field. A target has one bar at most.</summary>
public sealed class UI_FieldCharHpBar_Manager : Component
{
    private const PoolingType Pool = PoolingType.UI_FieldCharHpBar_Elem;

    public static UI_FieldCharHpBar_Manager Instance = null!;

    private readonly Dictionary<IFieldSearchable, UI_FieldCharHpBar_Script> elemDic = [];

    public void Init_Func() => Instance = this;

    public void Activate_Func(IFieldSearchable target, bool isDie)
    {
        if (!elemDic.TryGetValue(target, out var bar)) bar = elemDic[target] = ScreenPool.Take<UI_FieldCharHpBar_Script>(Pool, Node);
        bar.Activate_Func(target, isDie);
    }

    public void Deactivate_Func(IFieldSearchable target, UI_FieldCharHpBar_Script bar)
    {
        elemDic.Remove(target);
        ScreenPool.Return(Pool, bar);
    }
}
