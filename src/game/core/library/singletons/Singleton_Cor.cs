namespace Brumwick.Singleton;

/// <summary>A singleton that is set up over several steps.</summary>
public abstract class Singleton_Cor<T> : Singleton_C<T> where T : Singleton_Cor<T>, new()
{
    public abstract IEnumerator Init_Cor();
}
