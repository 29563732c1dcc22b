/*
 * Checks that the tutor's Chinese lines are pinyin syllables with tone numbers and that the
 * Japanese lines are spaced kana. JobOf makes each of the two files a job of its own; Run reads
 * the file through TranslationFiles and passes each text to the finder for its language, which
 * returns the first problem or null. So a line with several problems shows them one at a time.
 */
using System.Linq;
using System.Text.RegularExpressions;
using WrenfoldTools.Content;

namespace WrenfoldTools.Translations;

/// <summary>Reports lines of the tutor that the Chinese or Japanese voice would read wrongly, because they are not spelt for it.</summary>
public sealed partial class SpokenLineCheck : IContentStep
{
    private const string Chinese = "sounds/lines/tutor.zh.tsv";
    private const string Japanese = "sounds/lines/tutor.ja.tsv";

    public string Name => "spoken lines";

    public int Version => 17;

    public ContentStage Stage => ContentStage.Checks;

    public string? JobOf(string file) => file is Chinese or Japanese ? file : null;

    public void Run(ContentContext context)
    {
        foreach (var line in TranslationFiles.Read(context, context.File))
        {
            if ((context.File == Chinese ? FindChineseProblem(line.Text) : FindJapaneseProblem(line.Text)) is { } problem)
                context.Problem(line.File, line.Line, line.Key, problem);
        }
    }

    private static string? FindChineseProblem(string text)
    {
        // A double, leading or trailing space, or an empty text, gives an empty syllable here,
        // which fails the pattern and is reported as "".
        var wrong = text.Split(' ').FirstOrDefault(static syllable => !PinyinSyllable().IsMatch(syllable));
        return wrong == null ? null : $"\"{wrong}\" is not a syllable in pinyin with its tone, such as \"hao3\", between spaces";
    }

    private static string? FindJapaneseProblem(string text)
    {
        if (NotKana().Match(text) is { Success: true } sign)
            return $"write \"{sign.Value}\" in kana";
        if (JoinedWords().Match(text) is { Success: true } words)
            return $"separate the words in \"{words.Value}\" with spaces";
        return WrittenParticle().Match(text) is { Success: true } word ? $"write the end of \"{word.Value}\" as it sounds: わ or え" : null;
    }

    [GeneratedRegex("""
        ^(?:[bpmfdtnlgkhjqxrzcsyw]|[zcs]h)?
        (?:a|ai|ang?|ao|e|ei|eng?|er|i|ia|iang?|iao|ie|ing?|iong|iu|o|ong|ou|u|ua|uai|uang?|ui|un|uo|ue|v|ve)
        [1-5][.,!?:;]*$
        """, RegexOptions.IgnorePatternWhitespace)]
    private static partial Regex PinyinSyllable();

    [GeneratedRegex("[^ぁ-ゖァ-ヺー 、。！？…]+")]
    private static partial Regex NotKana();

    /// <summary>The particle を with the next word, or more characters than a word has.</summary>
    [GeneratedRegex("[ぁ-ゖァ-ヺー]*を[ぁ-ゖァ-ヺー]+|[ぁ-ゖァ-ヺー]{11,}")]
    private static partial Regex JoinedWords();

    /// <summary>
    /// Needs a kana before the は or へ and none after it: わたしは is reported, a は on its own is not.
    /// </summary>
    [GeneratedRegex("[ぁ-ゖァ-ヺー]+[はへ](?![ぁ-ゖァ-ヺー])")]
    private static partial Regex WrittenParticle();
}
