/*
 * Walks an object graph by reflection, writes it as bytes and rebuilds it at the other end. Write
 * and Read mirror each other step by step: both add an object to the known ones at the same point
 * of the stream, so its index there is its number, and repeats and cycles become references.
 * WriteChanges and ReadChanges go over the same list again, so they need the instances that took
 * part in the first exchange.
 */
using System.Globalization;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Driftward.Driver;

/// <summary>
/// Copies objects and delegates field by field between two processes of one program. Both ends number the objects alike, so an answer
/// can refer to what was sent.
/// </summary>
internal sealed class ObjectGraph
{
    /// <summary>
    /// Leads every value. Nothing follows Null, a number follows Known, a name follows Type, and
    /// Object is followed by its type, as a value of its own, and then its contents.
    /// </summary>
    private enum Kind : byte { Null, Known, Type, Object }

    /// <summary>
    /// DeclaredOnly lets FieldsOf climb the base types itself, which finds their private fields too
    /// and meets each field once.
    /// </summary>
    private const BindingFlags Members = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly Type[] HashTables = [typeof(Dictionary<,>), typeof(HashSet<>)];

    /// <summary>
    /// The index is the object's number, so entries may only be appended, in the same order at both
    /// ends.
    /// </summary>
    private readonly List<object> known = [];
    private readonly Dictionary<object, int> numbers = new(ReferenceEqualityComparer.Instance);

    /// <summary>
    /// Copied into a new list, as writing or reading contents can add to the known objects during
    /// the caller's loop.
    /// </summary>
    private IEnumerable<object> Shared => known.Where(value => value is not (Type or string) && !IsOurs(value.GetType())).ToList();

    public void Write(BinaryWriter output, object? value)
    {
        var kind = value is null ? Kind.Null : numbers.ContainsKey(value) ? Kind.Known : value is Type ? Kind.Type : Kind.Object;
        output.Write((byte)kind);
        if (kind == Kind.Known) output.Write(numbers[value!]);
        else if (kind == Kind.Type) output.Write(Remember((Type)value!).AssemblyQualifiedName!);
        else if (kind == Kind.Object) WriteObject(output, value!);
    }

    /// <summary>
    /// Rehashes only once the whole graph is there: until then a key may still lack the fields that
    /// its hash code depends on.
    /// </summary>
    public object? Read(BinaryReader input)
    {
        object? value = ReadValue(input);
        Rehash();
        return value;
    }

    /// <summary>Sends back the present contents of the received objects that are of .NET's own types.</summary>
    public void WriteChanges(BinaryWriter output)
    {
        foreach (object value in Shared) WriteContents(output, value);
    }

    public void ReadChanges(BinaryReader input)
    {
        foreach (object value in Shared) ReadContents(input, value);
        Rehash();
    }

    private static bool IsOurs(Type type) => type.Assembly.FullName!.StartsWith("Driftward", StringComparison.Ordinal)
        || type.GenericTypeArguments.Any(IsOurs);

    private static bool IsPlain(Type type) => type.IsPrimitive || type == typeof(string);

    /// <summary>
    /// Sorted by metadata token because reflection promises no order, and the stream holds values
    /// without field names.
    /// </summary>
    private static IEnumerable<FieldInfo> FieldsOf(Type? type) =>
        type is null ? [] : type.GetFields(Members).OrderBy(field => field.MetadataToken).Concat(FieldsOf(type.BaseType));

    private static void Refill<T>(ICollection<T> table)
    {
        T[] items = [.. table];
        table.Clear();
        foreach (var item in items) table.Add(item);
    }

    /// <summary>Fills the hash tables anew, as most keys have another hash code in every process.</summary>
    private void Rehash()
    {
        foreach (object value in known)
        {
            if (value.GetType() is not { IsGenericType: true } type || !HashTables.Contains(type.GetGenericTypeDefinition())) continue;
            // The element type that Refill needs: for a Dictionary<string, int> it is
            // KeyValuePair<string, int>.
            var item = type.GetInterface(typeof(ICollection<>).Name)!.GenericTypeArguments;
            typeof(ObjectGraph).GetMethod(nameof(Refill), Members | BindingFlags.Static)!.MakeGenericMethod(item).Invoke(null, [value]);
        }
    }

    private T Remember<T>(T value) where T : notnull
    {
        // The number is the count before adding. If the first value sent is a class instance, its
        // type becomes 0 and the instance 1. Boxed values get no number, nor do strings and
        // delegates, which never come here.
        if (!value.GetType().IsValueType && numbers.TryAdd(value, known.Count)) known.Add(value);
        return value;
    }

    private void WriteObject(BinaryWriter output, object value)
    {
        if (value is nint or nuint) throw new NotSupportedException("A file, a window or another handle cannot be sent to a fresh game.");
        Write(output, value.GetType());
        if (IsPlain(value.GetType())) output.Write(Convert.ToString(value, CultureInfo.InvariantCulture)!);
        else if (value is Delegate call) WriteDelegate(output, call);
        else
        {
            if (value is Array array) output.Write(array.Length);
            // Numbered before its contents are written, so that a reference back to it ends as
            // Known instead of recursing forever. ReadObject keeps the same order.
            WriteContents(output, Remember(value));
        }
    }

    private object? ReadValue(BinaryReader input) => (Kind)input.ReadByte() switch
    {
        Kind.Known => known[input.ReadInt32()],
        Kind.Type => Remember(Type.GetType(input.ReadString(), throwOnError: true)!),
        Kind.Object => ReadObject(input, (Type)ReadValue(input)!),
        _ => null,
    };

    private object ReadObject(BinaryReader input, Type type)
    {
        if (IsPlain(type)) return Convert.ChangeType(input.ReadString(), type, CultureInfo.InvariantCulture);
        if (type.IsAssignableTo(typeof(Delegate))) return ReadDelegate(input, type);
        object value = type.IsArray
            ? Array.CreateInstanceFromArrayType(type, input.ReadInt32())
            : RuntimeHelpers.GetUninitializedObject(type);
        ReadContents(input, Remember(value));
        return value;
    }

    private void WriteContents(BinaryWriter output, object value)
    {
        foreach (object? item in value as Array ?? FieldsOf(value.GetType()).Select(field => field.GetValue(value)).ToArray())
            Write(output, item);
    }

    private void ReadContents(BinaryReader input, object value)
    {
        if (value is not Array array)
        {
            foreach (var field in FieldsOf(value.GetType())) field.SetValue(value, ReadValue(input));
            return;
        }
        // The length is not in the stream at this point: the array exists already and cannot
        // change its size.
        for (int i = 0; i < array.Length; i++) array.SetValue(ReadValue(input), i);
    }

    private void WriteDelegate(BinaryWriter output, Delegate value)
    {
        var calls = value.GetInvocationList();
        output.Write(calls.Length);
        foreach (var call in calls)
        {
            output.Write(call.Method.MetadataToken);
            // The declaring type comes first, then the method's generic arguments, if any. The
            // token alone names only the generic definition, and only within its module.
            Write(output, (Type[])[call.Method.DeclaringType!, .. call.Method.GetGenericArguments()]);
            Write(output, call.Target);
        }
    }

    private Delegate ReadDelegate(BinaryReader input, Type type) => Delegate.Combine([.. Enumerable.Range(0, input.ReadInt32()).Select(_ =>
    {
        int token = input.ReadInt32();
        var types = (Type[])ReadValue(input)!;
        var method = types[0].GetMethods(Members | BindingFlags.Static).Single(candidate => candidate.MetadataToken == token);
        return Delegate.CreateDelegate(type, ReadValue(input), types.Length > 1 ? method.MakeGenericMethod(types[1..]) : method);
    })])!;
}
