/*
 * Adds a sprite loop to the ordinary dropped item, started after the base class has shown the coin
 * and launched its jump.
 */
namespace Driftward.Game;

/// <summary>A dropped coin, spinning at a pace of its own.</summary>
public sealed class FieldGold_Script : FieldItem_Script
{
    public required Sprite[] goldSpriteArr;

    public override void Activate_Func(Vector2 worldPos, int itemValue, Hero_Script? collecterHeroClass)
    {
        base.Activate_Func(worldPos, itemValue, collecterHeroClass);
        StartRoutine(Rotate_Cor());
    }

    private IEnumerator Rotate_Cor()
    {
        // Rolled per activation, so coins dropped together drift out of step.
        float period = Rng.Range(.09f, .11f);
        for (int frame = 1; ; frame++)
        {
            // With four sprites the indices run 1, 2, 3, 0 and repeat; the array must not be
            // empty.
            bodyRend.Sprite = goldSpriteArr[frame % goldSpriteArr.Length];
            yield return Coroutine_C.GetWaitForSeconds_Cor(period);
        }
    }
}
