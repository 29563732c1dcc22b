using System.Linq;
using System.Text.RegularExpressions;
using WrenfoldTools.Content;

namespace WrenfoldTools.Translations;

/// <summary>Reports lines of the tutor that the Chinese, Japanese or Ukrainian voice would read wrongly, because they are not spelt for it.</summary>
public sealed partial class SpokenLineCheck : IContentStep
{
    private const string Chinese = "sounds/lines/tutor.zh.tsv";
    private const string Japanese = "sounds/lines/tutor.ja.tsv";
    private const string Ukrainian = "sounds/lines/tutor.uk.tsv";

    public string Name => "spoken lines";

    public int Version => 16;

    public ContentStage Stage => ContentStage.Checks;

    public string? JobOf(string file) => file is Chinese or Japanese or Ukrainian ? file : null;

    public void Run(ContentContext context)
    {
        foreach (var line in TranslationFiles.Read(context, context.File))
        {
            var problem = context.File switch
            {
                Chinese => FindChineseProblem(line.Text),
                Japanese => FindJapaneseProblem(line.Text),
                _ => FindUkrainianProblem(line.Text),
            };
            if (problem != null)
                context.Problem(line.File, line.Line, line.Key, problem);
        }
    }

    private static string? FindChineseProblem(string text)
    {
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

    private static string? FindUkrainianProblem(string text)
    {
        var wrong = Word().Matches(text).FirstOrDefault(static word => !StressedWord().IsMatch(word.Value));
        return wrong == null ? null : $"\"{wrong.Value}\" is not a Ukrainian word with its stress marked, such as \"молоде\u0301ць\"";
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

    [GeneratedRegex("[ぁ-ゖァ-ヺー]+[はへ](?![ぁ-ゖァ-ヺー])")]
    private static partial Regex WrittenParticle();

    [GeneratedRegex(@"[\p{L}\p{M}\p{N}’]+")]
    private static partial Regex Word();

    /// <summary>A word with at most one vowel, or with a stress mark after one of its vowels.</summary>
    [GeneratedRegex("""
        ^(?:
        (?!.*[аеєиіїоуюя].*[аеєиіїоуюя])[а-щьюяєіїґ’]+
        |[а-щьюяєіїґ’]*[аеєиіїоуюя]\u0301[а-щьюяєіїґ’]*
        )$
        """, RegexOptions.IgnorePatternWhitespace | RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)]
    private static partial Regex StressedWord();
}
