using System.Reflection;
using System.Text.Json;

namespace Driftward.Game;

/// <summary>
/// Reads JSON over a record of defaults, which keep their values wherever the text has none to give, and notes where that was.
/// An array that is too short keeps the default's further elements; a list is replaced whole. Unknown members are ignored.
/// </summary>
/// <param name="isPossible">Whether the field of that name can hold a number or a text.</param>
internal sealed class RecordReader(Func<string, object, bool> isPossible)
{
    private const BindingFlags Saved = BindingFlags.Public | BindingFlags.Instance;

    /// <summary>The values that could not be taken.</summary>
    public List<string> Flaws { get; } = [];

    /// <summary>The members that are missing and the arrays of another length, as in a text from an older build.</summary>
    public HashSet<string> Gaps { get; } = [];

    /// <summary>Those that are as they should be, under the same names.</summary>
    public HashSet<string> Found { get; } = [];

    /// <exception cref="JsonException">The text is no JSON object.</exception>
    public T Read<T>(string text, T defaults) where T : notnull
    {
        using var document = JsonDocument.Parse(text);
        if (document.RootElement.ValueKind != JsonValueKind.Object) throw new JsonException("It holds no record.");
        try { return (T)ReadObject(document.RootElement, defaults); }
        catch (InvalidOperationException badText) { throw new JsonException(badText.Message, badText); }
    }

    /// <returns>Null when the value cannot be taken.</returns>
    private object? ReadValue(JsonElement json, string name, Type type, object? defaults)
    {
        bool isPlain = type.IsPrimitive || type.IsEnum || type == typeof(string), isSequence = type.IsAssignableTo(typeof(IList));
        object? value = json.ValueKind switch
        {
            _ when isPlain => ReadPlain(json, name, type),
            JsonValueKind.Array when type.IsArray => ReadArray(json, name, (Array)defaults!),
            JsonValueKind.Array when isSequence => ReadList(json, name, type),
            JsonValueKind.Object when !isSequence => ReadObject(json, defaults ?? New(type)),
            _ => null,
        };
        if (value is null) Flaws.Add($"{name} cannot be {(json.ValueKind is JsonValueKind.Number ? json : json.ValueKind)}.");
        return value;
    }

    private object? ReadPlain(JsonElement json, string name, Type type)
    {
        try { return json.Deserialize(type, RecordJson.Format) is { } value && isPossible(name, value) ? value : null; }
        catch (JsonException) { return null; }
    }

    private object ReadObject(JsonElement json, object record)
    {
        var type = record.GetType();
        var unread = type.GetFields(Saved).ToHashSet();
        foreach (var member in json.EnumerateObject())
        {
            if (type.GetField(member.Name, Saved) is not { } field) continue;
            object? held = field.GetValue(record);
            if (!unread.Remove(field)) Flaws.Add($"{field.Name} is there twice.");
            else if (held is not null || member.Value.ValueKind != JsonValueKind.Null)
                field.SetValue(record, ReadValue(member.Value, field.Name, field.FieldType, held) ?? held);
        }

        foreach (var field in type.GetFields(Saved)) (unread.Contains(field) ? Gaps : Found).Add($"{type.Name}.{field.Name}");
        return record;
    }

    private Array ReadArray(JsonElement json, string name, Array defaults)
    {
        var type = defaults.GetType().GetElementType()!;
        if (defaults.Length > 0) (defaults.Length == json.GetArrayLength() ? Found : Gaps).Add($"the length of {name}");
        // Elements that only their owner can construct (quest sets, mines) come in a fixed number.
        bool canGrow = type.IsValueType || type.GetConstructor(Saved | BindingFlags.NonPublic, []) is not null;
        var array = Array.CreateInstance(type, canGrow ? Math.Max(defaults.Length, json.GetArrayLength()) : defaults.Length);
        defaults.CopyTo(array, 0);
        foreach (var (index, element) in json.EnumerateArray().Take(array.Length).Index())
        {
            object held = array.GetValue(index) ?? New(type);
            array.SetValue(ReadValue(element, name, type, held) ?? held, index);
        }

        return array;
    }

    private IList ReadList(JsonElement json, string name, Type type)
    {
        var list = (IList)New(type);
        foreach (var element in json.EnumerateArray())
        {
            if (ReadValue(element, name, type.GenericTypeArguments[0], null) is { } value) list.Add(value);
        }

        return list;
    }

    private static object New(Type type) => Activator.CreateInstance(type, nonPublic: true)!;
}
