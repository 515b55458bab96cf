namespace Brumwick.WhichOne;

/// <summary>An element of a group in which one at most is selected.</summary>
public interface IWhichOne
{
    /// <param name="repeat">It was selected already.</param>
    void Selected_Func(bool repeat);

    void SelectCancel_Func();
}
