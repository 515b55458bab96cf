namespace Driftward.Game;

/// <summary>The root of a character's tree. It holds the variables through which the tasks reach the character.</summary>
public class VKT_SetCharacter : CompositeTask
{
    public Shared<Character_Script> Character { get; } = new();
    public Shared<Character_View_Script> View { get; } = new();
    public Shared<Character_Idle> Idle { get; } = new();
    public Shared<Character_Spawn> Spawn { get; } = new();
    public Shared<Character_Move> Move { get; } = new();
    public Shared<Character_Target> Targets { get; } = new();
    public Shared<Character_Attack> Attack { get; } = new();
    public Shared<Character_Damaged> Damaged { get; } = new();
    public Shared<Character_Death> Death { get; } = new();
    public Shared<Character_Search> Search { get; } = new();

    public override bool Tick()
    {
        // The components stay, but each life borrows another view.
        View.Value = Character.Value.ViewClass;
        return !TickUntil(false);
    }

    protected override void SetUp() =>
        (Character.Value, View.Value, Idle.Value, Spawn.Value, Search.Value,
            Move.Value, Targets.Value, Attack.Value, Damaged.Value, Death.Value) =
            Character_Script.GetCharBehaviorGroup_Func(Tree.Node.Get<Character_Script>()!);
}
