/*
 * Turns trigger events into member lists, one for each searchable type that the zone's function
 * sets name, and tells those sets who came and went. Init_Func builds the lists and subscribes to
 * the trigger, and Activate_Func sizes and enables it for an opening. The zone's ticks read the
 * lists through TryGetList_Func.
 */
using System.Diagnostics.CodeAnalysis;

namespace Driftward.Game;

/// <summary>Keeps track of who stands in a zone.</summary>
public sealed class Zone_Collider_Script : Component
{
    public required CapsuleCollider thisCol;

    private Zone_Script zoneClass = null!;

    public Dictionary<FieldSearchableType, List<IFieldSearchable>> IFsListDic { get; } = [];

    public void Init_Func(Zone_Script zone)
    {
        zoneClass = zone;
        // Add throws on a repeated key, so no two sets of a zone may share a focusTarget.
        foreach (var set in zone.internalZoneDataArr)
            IFsListDic.Add(set.focusTarget, []);
        thisCol.Entered += OnEntered;
        thisCol.Exited += OnExited;
    }

    public void Activate_Func(Vector2 size) => (thisCol.Size, thisCol.Enabled) = (size, true);

    /// <summary>Switching the trigger off makes everybody inside leave.</summary>
    public void Deactivate_Func() => thisCol.Enabled = false;

    /// <summary>False when nobody of that type is inside.</summary>
    public bool TryGetList_Func(FieldSearchableType type, [NotNullWhen(true)] out List<IFieldSearchable>? list) =>
        IFsListDic.TryGetValue(type, out list) && list.Count > 0;

    private void OnEntered(Collider other)
    {
        // A member already listed is ignored, so its enter functions do not run twice in one stay.
        if (other.Node.Get<IFieldSearchable>() is not { } member || !IFsListDic.TryGetValue(member.GetType_Func(), out var list)
            || list.Contains(member))
            return;

        list.Add(member);
        foreach (var set in zoneClass.internalZoneDataArr)
            set.OnEnter_Func(member);
    }

    private void OnExited(Collider other)
    {
        var member = other.Node.Get<IFieldSearchable>();
        // Remove runs before the alive test, so the dead leave the list too but set off no exit
        // functions.
        if (member is null || !TryGetList_Func(member.GetType_Func(), out var list) || !list.Remove(member) || !member.IsAlive_Func())
            return;

        foreach (var set in zoneClass.internalZoneDataArr)
            set.OnExit_Func(member);
    }
}
