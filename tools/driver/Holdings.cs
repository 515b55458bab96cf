namespace Driftward.Driver;

/// <summary>What a record holds, for stories that count it.</summary>
public static class Holdings
{
    public static int Quantity(this UserData record, ItemType itemType) =>
        record.itemDataList.Find(item => item.itemType == itemType)?.quantity ?? 0;
}
