namespace Brumwick.WhichOne;

/// <summary>Holds the selected element of a group, and tells elements when they gain or lose the selection.</summary>
public sealed class WhichOne<T> where T : class, IWhichOne
{
    private T? whichOne;

    public void Selected_Func(T element, bool isCancelWhenTwiceSelected = false) =>
        Selected_Func(element, isCancelWhenTwiceSelected, out _);

    public void Selected_Func(T element, bool isCancelWhenTwiceSelected, out bool isSelectedTwice)
    {
        isSelectedTwice = Compare_Func(element);
        if (!isSelectedTwice)
        {
            whichOne?.SelectCancel_Func();
            whichOne = element;
        }

        element.Selected_Func(isSelectedTwice);
        if (isSelectedTwice && isCancelWhenTwiceSelected)
            SelectCancel_Func();
    }

    public void SelectCancel_Func()
    {
        whichOne?.SelectCancel_Func();
        whichOne = null;
    }

    public T? GetWhichOne_Func() => whichOne;

    /// <summary>Selects without telling anybody.</summary>
    public void SetWhichOne_Func(T? element) => whichOne = element;

    /// <summary>Forgets the selection without telling anybody.</summary>
    public void ClearWhichOne_Func() => whichOne = null;

    public bool Compare_Func(T? element) => ReferenceEquals(whichOne, element);

    public bool HasWhichOne_Func() => whichOne is not null;
}
