/*
 * Merges damage over time, so that deals of one type on one character land as a single hit. The
 * outer class attaches and detaches itself here, and a static dictionary leads to the control for
 * that character and type. The control's list decides whether its routine runs: the first deal
 * starts it, later ones join it, and removing the last one stops it.
 */
namespace Driftward.Game;

public sealed partial class Abnormal_Function_ContinuousDeal_Script
{
    /// <summary>Keeps one ticking control for each character and deal type.</summary>
    private static class GlobalDealControl
    {
        private static readonly Dictionary<(Character_Script, ContinuousDealType), DealControl> dealControlListDic = [];

        public static void Attach_Func(Character_Script target, Abnormal_Function_ContinuousDeal_Script deal)
        {
            if (!dealControlListDic.TryGetValue((target, deal.baseDealType), out var control))
                dealControlListDic[(target, deal.baseDealType)] = control = new DealControl(target, deal.baseDealType);
            control.Attach_Func(deal);
        }

        /// <summary>
        /// The indexer throws for an unknown key, so a detach needs an earlier attach with the same
        /// character and deal type.
        /// </summary>
        public static void Detach_Func(Character_Script target, Abnormal_Function_ContinuousDeal_Script deal) =>
            dealControlListDic[(target, deal.baseDealType)].Detach_Func(deal);

        /// <summary>Ticks from one interval after its first deal until its last one goes. Later deals do not move the beat.</summary>
        private sealed class DealControl(Character_Script targetCharClass, ContinuousDealType dealType)
        {
            private static readonly Character_Damaged.DmgEvtCtrlData dmgEvtCtrlData = new(isStop: true, isFlinch: false, isPush: true);

            private readonly List<Abnormal_Function_ContinuousDeal_Script> dealClassList = [];
            private Routine? continuousDealCor;

            public void Attach_Func(Abnormal_Function_ContinuousDeal_Script deal)
            {
                dealClassList.AddNewItem_Func(deal);
                // Starting only from null keeps one routine per control; a second would deal the
                // whole sum twice per interval.
                continuousDealCor ??= Coroutine_C.StartCoroutine_Func(ContinuousDeal_Cor());
            }

            public void Detach_Func(Abnormal_Function_ContinuousDeal_Script deal)
            {
                dealClassList.Remove(deal);
                if (dealClassList.Count > 0)
                    return;

                continuousDealCor?.Stop();
                // Null lets the next attach start a fresh routine on this same control, which
                // stays in the dictionary.
                continuousDealCor = null;
            }

            private IEnumerator ContinuousDeal_Cor() => Ticker.Repeat_Cor(GetDealInterval_Func(dealType), Tick, isFirstAtOnce: false);

            private void Tick()
            {
                var (element, printType) = dealType == ContinuousDealType.Poison
                    ? (ElementalType.Grass, DamagePrintType.Poison)
                    : (ElementalType.None, DamagePrintType.NormalHit);
                // Summed at the moment of the tick, so deals of 3 and 5 land as 8, and one that
                // has left since the last tick adds nothing.
                targetCharClass.OnDamaged_Func(dealClassList.Sum(deal => deal.calcTickDmg), dmgEvtCtrlData, element, printType, 0);
            }
        }
    }
}
