/*
 * Holds the node under which combat texts are shown, and a queue of stat changes for each
 * character. A change is queued, and a routine prints the queue at a set interval, so that changes
 * which come together can be read one by one. Characters do not wait for each other.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The parent of the floating combat texts. It prints each character's stat changes one after another.</summary>
public sealed class UI_DamagePrint_Manager : Component
{
    public static UI_DamagePrint_Manager Instance = null!;

    private readonly Dictionary<Character_Script, StatChangerPrintControl> statChangerPrintControlDic = [];

    public void Init_Func() => Instance = this;

    /// <param name="isBuff">Whether the change is good for the player.</param>
    public void Activate_StatChanger_Func(Character_Script charClass, CharStatType charStatType, bool isBuff, TargetAlly ally) =>
        statChangerPrintControlDic.GetOrNew(charClass).Activate_Func(new(charClass, charStatType, isBuff, ally));

    /// <summary>One character's queue.</summary>
    private sealed class StatChangerPrintControl
    {
        private readonly Queue<PendingPrint> list = [];
        private Routine? cor;

        public void Activate_Func(PendingPrint data)
        {
            list.Enqueue(data);
            // One routine serves the queue at a time. It ends when the queue is empty, and the
            // next change starts another.
            if (cor is not { IsRunning: true }) cor = Coroutine_C.StartCoroutine_Func(Activate_Cor());
        }

        private IEnumerator Activate_Cor()
        {
            while (list.TryDequeue(out var data))
            {
                // Life is checked when the print's turn comes, not when it was queued. A dead
                // character's print is dropped, but its interval still passes.
                if (data.charClass.IsAlive)
                    UI_DamagePrint_StatChanger_Script.Activate_StatChanger_Func(data.charClass, data.charStatType, data.isBuff, data.ally);
                // The wait also follows the last print, so a change that arrives during it keeps
                // its distance. Of three changes queued together, the third comes two intervals
                // after the first.
                yield return Coroutine_C.GetWaitForSeconds_Cor(Data.ui.dmgPrintStatChangerInterval);
            }
        }

        public readonly record struct PendingPrint(Character_Script charClass, CharStatType charStatType, bool isBuff, TargetAlly ally);
    }
}
