using System.Reflection;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Driftward.Game;

/// <summary>The text form of a saved record: its public fields in declaration order, with enumerations as numbers.</summary>
public static class RecordJson
{
    internal static readonly JsonSerializerOptions Format = new()
    {
        IncludeFields = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { KeepFieldsOnly } },
    };

    public static string Write<T>(T record) => JsonSerializer.Serialize(record, Format);

    /// <summary>Reads the text over <paramref name="defaults"/>, which keep their values wherever a member is missing.</summary>
    /// <exception cref="JsonException">The text is malformed, or a member has the wrong type.</exception>
    public static T Read<T>(string text, T defaults) where T : notnull
    {
        using var document = JsonDocument.Parse(text);
        return (T)RecordReader.Read(document.RootElement, defaults.GetType(), defaults)!;
    }

    private static void KeepFieldsOnly(JsonTypeInfo type)
    {
        for (int i = type.Properties.Count - 1; i >= 0; i--)
        {
            if (type.Properties[i].AttributeProvider is not FieldInfo) type.Properties.RemoveAt(i);
        }
    }
}
