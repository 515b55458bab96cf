namespace Driftward.Game;

/// <summary>One animated piece of an effect, on a node of its own.</summary>
public abstract class Effect_Element_Script : Component
{
    /// <summary>Added to the effect's sorting order; negative puts the piece behind its owner.</summary>
    public int sortingLayerOffset = 1;

    private Action<Effect_Element_Script>? playDoneDel;

    public bool IsDone { get; private set; }

    public virtual void Init_Func(Action<Effect_Element_Script> playDoneDel) => this.playDoneDel = playDoneDel;

    public virtual void Activate_Func() => Node.Shown = true;

    /// <summary>Hiding also stops whatever plays.</summary>
    public virtual void Deactivate_Func() => (Node.Shown, IsDone) = (false, false);

    public void SetSortingOrder_Func(int layer) => SetSortingOrderElem_Func(layer + sortingLayerOffset);

    protected abstract void SetSortingOrderElem_Func(int layer);

    protected void ReportDone()
    {
        IsDone = true;
        playDoneDel?.Invoke(this);
    }
}
