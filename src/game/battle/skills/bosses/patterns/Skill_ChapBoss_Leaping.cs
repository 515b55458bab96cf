namespace Driftward.Game;

/// <summary>A pattern in which the boss leaps, for a time that goes by the distance.</summary>
public abstract class Skill_ChapBoss_Leaping : Skill_ChapBoss_Script
{
    public float moveSpeed = 1, jumpHeight = 1, minDurationTime = 1, maxDurationTime = 1;

    protected IEnumerator Leap_Cor(Vector2 point, Action<List<IFieldSearchable>> landed, bool isWarningPrint)
    {
        point = FieldSystem_Manager.Instance.GetValidPos_Func(point);
        var duration = Math.Clamp(Vector2.Distance(CharPos, point) / moveSpeed, minDurationTime, maxDurationTime);
        return SkillData_Function_Jump.Jump_Cor(
            subscribedCharClass, point, jumpHeight, duration, chapBossSkillData.area, landed, isWarningPrint);
    }
}
