namespace Driftward.Game;

/// <summary>An area that, while it is switched on, reports every searchable that enters it to one subscriber.</summary>
public sealed class Trigger_FieldSearchable_Script : Component
{
    private Action<IFieldSearchable>? subscriber;

    public required Collider col
    {
        get;
        init
        {
            field = value;
            value.Notices = DataBase_Manager.Field.LayerMask_FieldSearchable;
            value.Entered += OnEntered;
        }
    }

    public void Init_Func() => SetActive_Func(false);
    public void SetActive_Func(bool isOn) => col.Enabled = isOn;
    public void Subscribe_Func(Action<IFieldSearchable> del) => subscriber = del;

    private void OnEntered(Collider other)
    {
        if (other.Node.Get<IFieldSearchable>() is { } searchable) subscriber?.Invoke(searchable);
    }
}
