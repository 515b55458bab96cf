namespace Brumwick.Singleton;

/// <summary>A component with one instance, which is found in the scenes or made on demand, and which outlives its scene.</summary>
public abstract class Singleton_C<T> : Component where T : Singleton_C<T>, new()
{
    private static T? instance;

    public static T Instance => instance ?? Generate_Func();

    public static T Generate_Func() => Generate_Func(Scenes.Find<T>());

    public static T Generate_Func(T? existenceComonent)
    {
        instance = existenceComonent is { IsDestroyed: false } ? existenceComonent : Create();
        Scenes.Keep(instance.Node);
        return instance;
    }

    private static T Create()
    {
        Log.Warning($"싱글턴 객체를 동적 생성하였습니다. 따라서 Data Initialize를 고려해주시기 바랍니다. - {typeof(T).Name}");
        return Node.Create($"(Singleton){typeof(T).FullName}").Add(new T());
    }
}
