using Letter = Driftward.Platform.RichText.Letter;

namespace Driftward.Platform;

/// <summary>
/// Where a line may end: between words, and where two numbers meet. Japanese and Chinese have no spaces, so their words are told by their
/// scripts.
/// </summary>
public static class LineBreaks
{
    /// <summary>A longer run of Han characters is a Chinese clause, which may break anywhere.</summary>
    private const int LongestHanWord = 6;

    private const string NeverFirst = "、。，．！？：；）」』…・～％,.:!?)%";
    private const string NeverLast = "（「『(+～";

    /// <summary>The kana that end particles and finished verbs. The others join compounds such as 受け取る, or are prefixes.</summary>
    private const string PhraseEnds = "はがをにのとでもへやてらばなるたくずかどうすだ";

    private enum Script { Other, Digit, Han, Hiragana, Katakana, Punctuation }

    public static bool MayBreakBefore(List<Letter> letters, int index)
    {
        int before = letters[index - 1].CodePoint, after = letters[index].CodePoint;
        if (after == ' ') return false;
        // A count stays with the word that names it, as in "Watch ads: 5".
        if (before == ' ') return !(ScriptOf(after) == Script.Digit && index > 1 && letters[index - 2].CodePoint == ':');
        if (NeverFirst.Contains((char)after) || NeverLast.Contains((char)before)) return false;

        return (ScriptOf(before), ScriptOf(after)) switch
        {
            (_, Script.Hiragana) when before is '」' or '）' => false,
            (Script.Punctuation, _) or (_, Script.Punctuation) => true,
            (_, Script.Hiragana) => before == 'を' || after is 'お' or 'ご' && IsPrefix(letters, index),
            (Script.Hiragana, _) => PhraseEnds.Contains((char)before),
            (Script.Han, Script.Han) => HanRun(letters, index) > LongestHanWord,
            (Script.Han, Script.Katakana) or (Script.Katakana, Script.Han) => true,
            (Script.Other, Script.Other) => before == '-',
            (Script.Digit, Script.Other) => after == '~',
            (Script.Other, Script.Digit) => before == '/',
            _ => false,
        };
    }

    /// <summary>Whether the kana begins a word such as お得 or ご褒美.</summary>
    private static bool IsPrefix(List<Letter> letters, int index) =>
        index + 1 < letters.Count && ScriptOf(letters[index + 1].CodePoint) == Script.Han;

    private static int HanRun(List<Letter> letters, int index)
    {
        int start = index, end = index;
        while (start > 0 && ScriptOf(letters[start - 1].CodePoint) == Script.Han) start--;
        while (end < letters.Count && ScriptOf(letters[end].CodePoint) == Script.Han) end++;
        return end - start;
    }

    private static Script ScriptOf(int codePoint) => codePoint switch
    {
        >= '0' and <= '9' => Script.Digit,
        '々' or >= 0x3400 and < 0xA000 => Script.Han,
        '…' or '・' or >= 0x3000 and < 0x3040 or >= 0xFF00 and < 0xFF66 => Script.Punctuation,
        >= 0x3040 and < 0x30A0 => Script.Hiragana,
        >= 0x30A0 and < 0x3100 => Script.Katakana,
        _ => Script.Other,
    };
}
