namespace Driftward.Game;

/// <summary>One concern of a character, on the character's own node.</summary>
public abstract class CharacterComponent : Component
{
    protected Character_Script charClass = null!;

    public Vector2 CharPos => Node.Position;

    protected static DataBase_Manager.Battle Battle => DataBase_Manager.Instance.battle;

    public virtual void Init_Func(Character_Script charClass) => this.charClass = charClass;
}
