using System;
using System.Linq;
using System.Text.RegularExpressions;
using Tech.Localisation;
using WrenfoldTools.Content;

namespace WrenfoldTools.Translations;

/// <summary>Reports texts with words, quotation marks or apostrophes that the language's list of terms says to avoid.</summary>
public sealed partial class TermCheck : IContentStep
{
    public string Name => "terms";

    public int Version => 6;

    public ContentStage Stage => ContentStage.Checks;

    public string? JobOf(string file) => TranslationFiles.LanguageOf(file)?.ToString();

    public void Run(ContentContext context)
    {
        var terms = TermList.Read(context, Enum.Parse<Language>(context.Job));
        foreach (var text in context.Files.SelectMany(file => TranslationFiles.Read(context, file)))
        {
            var own = text with { Text = EnglishApostrophe().Replace(text.Text, "") };
            foreach (var problem in terms.Select(term => term.FindProblem(own)).OfType<string>())
                context.Problem(text.File, text.Line, text.Key, problem);
        }
    }

    /// <summary>The apostrophe of an English word such as "What's", which translations quote unchanged.</summary>
    [GeneratedRegex("(?<=[A-Za-z])'(?=[A-Za-z])")]
    private static partial Regex EnglishApostrophe();
}
