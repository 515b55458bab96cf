namespace Brumwick.Singleton;

/// <summary>A singleton that is set up in one call.</summary>
public abstract class Singleton_Func<T> : Singleton_C<T> where T : Singleton_Func<T>, new()
{
    public abstract void Init_Func();
}
