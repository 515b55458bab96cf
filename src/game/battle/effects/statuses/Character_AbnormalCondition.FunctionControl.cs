/*
 * Files a character's functions by type, so that asking for a type costs one dictionary lookup
 * instead of a search through the effects. The constructor creates a list for each type in
 * GetListFuctionTypeArr and no key is added later, so attaching or detaching a function of another
 * type does nothing.
 */
using System.Diagnostics.CodeAnalysis;

namespace Driftward.Game;

public sealed partial class Character_AbnormalCondition
{
    /// <summary>The active functions of each filed type, in the order in which they were attached.</summary>
    private sealed class FunctionControl
    {
        private readonly Dictionary<AbnormalFunctionType, List<Abnormal_Function_Script>> functionListDic =
            GetListFuctionTypeArr.ToDictionary(type => type, _ => new List<Abnormal_Function_Script>());

        public bool IsContainKey_Func(AbnormalFunctionType type) => functionListDic.ContainsKey(type);

        /// <summary>
        /// An empty list gives false as well, although the out parameter then still refers to it.
        /// </summary>
        public bool TryGetInstanceValue_Func(AbnormalFunctionType type, [NotNullWhen(true)] out List<Abnormal_Function_Script>? list) =>
            functionListDic.TryGetValue(type, out list) && list.Count > 0;

        public void Attach_Func(Abnormal_Function_Script function) =>
            functionListDic.GetValueOrDefault(function.FunctionType)?.AddNewItem_Func(function);

        public void Deattach_Func(Abnormal_Function_Script function) =>
            functionListDic.GetValueOrDefault(function.FunctionType)?.Remove(function);
    }
}
