/*
 * Runs a delegate inside a collectible load context that loads the game's assemblies a second
 * time. The delegate is first rebuilt for that context: its types and method are looked up again
 * there, and the objects it captures are copied field by field. The second copy of this class then
 * invokes it, with its own error log and random numbers. A result comes back uncopied, and the
 * context is unloaded whether the code returns or throws.
 */
using System.Globalization;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.Loader;

namespace Driftward.Driver;

/// <summary>
/// Runs code against its own new copy of the game's assemblies, so that every static starts afresh. The variables that the code
/// captures are copied in; only objects of .NET's own types (lists, clocks) are shared with the caller, and only such can be returned.
/// </summary>
public static class Fresh
{
    /// <summary>
    /// Copying climbs the base types one by one, because reflection on a derived type leaves out
    /// the private fields of its bases. DeclaredOnly keeps each level to its own.
    /// </summary>
    private const BindingFlags Fields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>Throws when the code does, or when it logged an error that <see cref="LoggedErrors.Expect"/> did not take.</summary>
    public static void Run(Action code) => Invoke(code);

    public static T Run<T>(Func<T> code) => (T)Invoke(code)!;

    private static object? Invoke(Delegate code)
    {
        var context = new Context();
        var culture = CultureInfo.CurrentCulture;
        try
        {
            // Taken from the context's copy of this class, so that the statics RunInside touches
            // are the new ones and not the caller's.
            var entry = context.Translate(typeof(Fresh)).GetMethod(nameof(RunInside), BindingFlags.Static | BindingFlags.NonPublic)!;
            return entry.CreateDelegate<Func<Delegate, object?>>()((Delegate)context.Copy(code)!);
        }
        finally
        {
            // The culture is a static of .NET, which both sides share, so a change made by the
            // code would outlast the context.
            CultureInfo.CurrentCulture = culture;
            context.Dispose();
        }
    }

    private static object? RunInside(Delegate code)
    {
        LoggedErrors.Watch();
        Rng.Seed(1);
        object? result;
        // Without the flag, a failure would arrive wrapped in a TargetInvocationException. It
        // passes unchanged unless errors were logged, and then becomes the inner exception of
        // their description.
        try { result = code.Method.Invoke(code.Target, BindingFlags.DoNotWrapExceptions, null, null, null); }
        catch (Exception failure) when (LoggedErrors.Count > 0)
        {
            throw new InvalidOperationException(LoggedErrors.Describe(), failure);
        }
        return LoggedErrors.Count == 0 ? result : throw new InvalidOperationException(LoggedErrors.Describe());
    }

    private sealed class Context() : AssemblyLoadContext(isCollectible: true), IDisposable
    {
        private readonly Dictionary<object, object> copies = new(ReferenceEqualityComparer.Instance);

        /// <summary>
        /// Works from the inside out: for Action&lt;GameDriver&gt;, Action&lt;&gt; stays .NET's own
        /// while GameDriver comes from this context.
        /// </summary>
        public Type Translate(Type type) =>
            type.IsArray ? Translate(type.GetElementType()!).MakeArrayType()
            : type.IsConstructedGenericType ? Translate(type.GetGenericTypeDefinition()).MakeGenericType([.. type.GenericTypeArguments.Select(Translate)])
            : IsOurs(type.Assembly.GetName()) ? LoadFromAssemblyName(type.Assembly.GetName()).GetType(type.FullName!, throwOnError: true)!
            : type;

        public object? Copy(object? value)
        {
            if (value is null) return null;
            if (value is Type other) return Translate(other);
            if (copies.TryGetValue(value, out object? known)) return known;
            var type = Translate(value.GetType());
            if (value is Delegate call) return Delegate.CreateDelegate(type, Copy(call.Target), Translate(call.Method));
            // Nothing of the game's is in the type, so the object itself is shared: a List<string>
            // filled inside is filled for the caller too.
            if (type == value.GetType()) return value;
            if (type.IsEnum) return Enum.ToObject(type, Convert.ToInt64(value));
            if (value is Array array)
            {
                var items = Array.CreateInstanceFromArrayType(type, array.Length);
                for (int i = 0; i < array.Length; i++) items.SetValue(Copy(array.GetValue(i)), i);
                return items;
            }
            // Noted before its fields are filled, so that a cycle ends here and two references to
            // one object still meet in one copy. No constructor runs.
            object copy = copies[value] = RuntimeHelpers.GetUninitializedObject(type);
            for (var owner = value.GetType(); owner is not null; owner = owner.BaseType)
                foreach (var field in owner.GetFields(Fields))
                    Translate(owner).GetField(field.Name, Fields)!.SetValue(copy, Copy(field.GetValue(value)));
            return copy;
        }

        public void Dispose()
        {
            // A context that still refers to objects of its own types is never collected.
            copies.Clear();
            Unload();
        }

        /// <summary>
        /// Null leaves .NET's assemblies to the default context, which keeps their types identical
        /// on both sides.
        /// </summary>
        protected override Assembly? Load(AssemblyName name) =>
            IsOurs(name) ? LoadFromAssemblyPath(Path.Combine(AppContext.BaseDirectory, name.Name + ".dll")) : null;

        private static bool IsOurs(AssemblyName name) => name.Name!.StartsWith("Driftward.", StringComparison.Ordinal);

        private MethodInfo Translate(MethodInfo method)
        {
            // The token tells overloads apart where a name could not. It is unique only within one
            // module, so inherited methods must stay out of the search.
            var found = Translate(method.DeclaringType!).GetMethods(Fields | BindingFlags.Static).Single(m => m.MetadataToken == method.MetadataToken);
            return method.IsGenericMethod ? found.MakeGenericMethod([.. method.GetGenericArguments().Select(Translate)]) : found;
        }
    }
}
