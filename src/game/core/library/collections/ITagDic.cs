namespace Brumwick.TagDictionary;

/// <summary>A value that names the tags it is filed under. They must not change while it is filed.</summary>
public interface ITagDic<TKey>
{
    TKey[] GetTagKey_Func();
}
