namespace Driftward.Game;

/// <summary>Succeeds while a step back spares the character a turn, and moves its legs for it.</summary>
public sealed class VKT_StepBack(Shared<Character_Script> character, Shared<IFieldSearchable> target) : TreeTask
{
    public override bool Tick()
    {
        if (!character.Value.FootworkClass.CheckStepBack_Func(target.Value))
            return false;

        character.Value.PlayAni_Move_Func();
        return true;
    }
}
