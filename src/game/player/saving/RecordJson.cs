using System.Reflection;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Driftward.Game;

/// <summary>The text form of a saved record: its public fields in declaration order, with enumerations as numbers.</summary>
public static class RecordJson
{
    private static readonly JsonSerializerOptions Format = new()
    {
        IncludeFields = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { KeepFieldsOnly } },
    };

    public static string Write<T>(T record) => JsonSerializer.Serialize(record, Format);

    /// <summary>
    /// Reads the text over <paramref name="defaults"/>, which keep their values wherever a member is missing or null, at any depth.
    /// An array that is too short keeps the default's further elements; a list is replaced whole. Unknown members are ignored.
    /// </summary>
    /// <exception cref="JsonException">The text is malformed, or a member has the wrong type.</exception>
    public static T Read<T>(string text, T defaults) where T : notnull
    {
        using var document = JsonDocument.Parse(text);
        return (T)ReadObject(document.RootElement, defaults);
    }

    private static void KeepFieldsOnly(JsonTypeInfo type)
    {
        for (int i = type.Properties.Count - 1; i >= 0; i--)
        {
            if (type.Properties[i].AttributeProvider is not FieldInfo) type.Properties.RemoveAt(i);
        }
    }

    private static object ReadValue(JsonElement json, Type type, object? defaults)
    {
        if (json.ValueKind == JsonValueKind.Null) return defaults ?? throw new JsonException($"A {type.Name} is null.");
        if (type.IsPrimitive || type.IsEnum || type == typeof(string)) return json.Deserialize(type, Format)!;
        if (type.IsArray) return ReadArray(json, type.GetElementType()!, (Array)defaults!);
        if (type.IsAssignableTo(typeof(IList))) return ReadList(json, type);
        return ReadObject(json, defaults ?? Activator.CreateInstance(type, nonPublic: true)!);
    }

    private static object ReadObject(JsonElement json, object record)
    {
        Require(JsonValueKind.Object, json, record.GetType());
        foreach (var member in json.EnumerateObject())
        {
            var field = record.GetType().GetField(member.Name, BindingFlags.Public | BindingFlags.Instance);
            if (field is not null && member.Value.ValueKind != JsonValueKind.Null)
                field.SetValue(record, ReadValue(member.Value, field.FieldType, field.GetValue(record)));
        }

        return record;
    }

    private static Array ReadArray(JsonElement json, Type elementType, Array defaults)
    {
        Require(JsonValueKind.Array, json, defaults.GetType());

        // Elements that only their owner can construct (quest sets, mines) come in a fixed number.
        bool canGrow = elementType.IsValueType
            || elementType.GetConstructor(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, []) is not null;
        var array = Array.CreateInstance(elementType, canGrow ? Math.Max(defaults.Length, json.GetArrayLength()) : defaults.Length);
        defaults.CopyTo(array, 0);
        foreach (var (index, element) in json.EnumerateArray().Take(array.Length).Index())
            array.SetValue(ReadValue(element, elementType, array.GetValue(index)), index);
        return array;
    }

    private static IList ReadList(JsonElement json, Type type)
    {
        Require(JsonValueKind.Array, json, type);
        var list = (IList)Activator.CreateInstance(type)!;
        foreach (var element in json.EnumerateArray()) list.Add(ReadValue(element, type.GenericTypeArguments[0], null));
        return list;
    }

    private static void Require(JsonValueKind kind, JsonElement json, Type type)
    {
        if (json.ValueKind != kind) throw new JsonException($"A {type.Name} must be {kind}, not {json.ValueKind}.");
    }
}
