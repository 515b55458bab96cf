namespace Driftward.Game;

/// <summary>The ship: the lobby's ground, with the rows along each side where boarders land.</summary>
public sealed class Lobby_Ship_Script : Field_View_Script
{
    /// <summary>The left side, then the right, each from the top row down.</summary>
    public required MonsterSpawnData[] monsterSpawnDataArr;

    /// <summary>Sail, flag and wake. It plays faster during a boost.</summary>
    public required ClipPlayer anim;

    public required Node speedUpPsObj;

    public MonsterSpawnData leftSpawnData => monsterSpawnDataArr[0];
    public MonsterSpawnData rightSpawnData => monsterSpawnDataArr[1];

    /// <summary>The lowest row that something at this position has passed, or -1.</summary>
    public int GetSpawnID_Func(Vector2 pos, bool isLeft)
    {
        var rows = Rows(isLeft);
        int id = rows.Length - 1;
        while (id >= 0 && rows[id].Position.Y <= pos.Y) id--;
        return id;
    }

    public Vector2 GetSpawnPos_Func(bool isLeft, int spawnID) => Rows(isLeft)[spawnID].Position;
    public Vector2 GetRandSpawnPos_Func() => Rows(VKT_Library.CheckRandom_Func(.5f)).GetRandItem_Func().Position;

    public void SetSpeed_Func(bool isOn) => speedUpPsObj.Shown = isOn;

    /// <param name="speed">The sailing speed as a multiple of the cruising speed.</param>
    public void SetSpeed_Func(float speed) =>
        anim.Speed = speed > 1 ? 1 + (speed - 1) * DataBase_Manager.Instance.lobby.shipEffSpdRevisionPer : speed;

    private Node[] Rows(bool isLeft) => (isLeft ? leftSpawnData : rightSpawnData).monsterSpawnPosTrfArr;
}
