using System.Reflection;
using System.Text.Json;

namespace Driftward.Game;

/// <summary>
/// Reads JSON over a record of defaults, which keep their values wherever the text, as one from an older build, has none.
/// An array that is too short keeps the default's further elements; a list is replaced whole. Unknown members are ignored.
/// </summary>
internal static class RecordReader
{
    private const BindingFlags Saved = BindingFlags.Public | BindingFlags.Instance;

    /// <exception cref="JsonException">A value has the wrong type.</exception>
    public static object? Read(JsonElement json, Type type, object? defaults)
    {
        bool isPlain = type.IsPrimitive || type.IsEnum || type == typeof(string), isSequence = type.IsAssignableTo(typeof(IList));
        return json.ValueKind switch
        {
            JsonValueKind.Null when !type.IsValueType => defaults,
            JsonValueKind.Array when type.IsArray => ReadArray(json, (Array)defaults!),
            JsonValueKind.Array when isSequence => ReadList(json, type),
            JsonValueKind.Object when !isPlain && !isSequence => ReadObject(json, defaults ?? New(type)),
            _ when isPlain => json.Deserialize(type, RecordJson.Format),
            _ => throw new JsonException($"{type.Name} cannot be {json.ValueKind}."),
        };
    }

    private static object ReadObject(JsonElement json, object record)
    {
        foreach (var member in json.EnumerateObject())
        {
            if (record.GetType().GetField(member.Name, Saved) is { } field)
                field.SetValue(record, Read(member.Value, field.FieldType, field.GetValue(record)));
        }

        return record;
    }

    private static Array ReadArray(JsonElement json, Array defaults)
    {
        var type = defaults.GetType().GetElementType()!;
        // Elements that only their owner can construct (quest sets, mines) come in a fixed number.
        bool canGrow = type.IsValueType || type.GetConstructor(Saved | BindingFlags.NonPublic, []) is not null;
        var array = Array.CreateInstance(type, canGrow ? Math.Max(defaults.Length, json.GetArrayLength()) : defaults.Length);
        defaults.CopyTo(array, 0);
        foreach (var (index, element) in json.EnumerateArray().Take(array.Length).Index())
            array.SetValue(Read(element, type, array.GetValue(index) ?? New(type)), index);
        return array;
    }

    private static IList ReadList(JsonElement json, Type type)
    {
        var list = (IList)New(type);
        foreach (var element in json.EnumerateArray()) list.Add(Read(element, type.GenericTypeArguments[0], null));
        return list;
    }

    private static object New(Type type) => Activator.CreateInstance(type, nonPublic: true)!;
}
