namespace Driftward.Content;

/// <summary>A turning wheel over the dimmed screen while the store works.</summary>
public static class PurchaseBlocker
{
    public static UI_PurchaingLoading_Script Build(Node parent)
    {
        var (root, group) = Kit.Frame(parent, "Purchasing");
        Kit.Dim(group).Node.Add(new PointerTarget());
        Kit.Icon(group, "icons/menu/lobby", 200).At(0, 64).Spinning(secondsATurn: 2.5f);
        Kit.Text(group, 48, 900, 128).At(0, -120).Saying(GameDataKeys.Localize_StoreWaiting);
        return root.Add(new UI_PurchaingLoading_Script { group = group });
    }
}
