using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text.RegularExpressions;

namespace WrenfoldTools.Content;

/// <summary>Checks that the credits list all fonts, recordings and photographs, and that the licences named there exist.</summary>
/// <remarks>Only third-party files have these formats. Our own content is text, except for a few PNG and WebP files.</remarks>
public sealed partial class CreditCheck : IContentStep
{
    private const string Credits = "CREDITS.md";

    private static readonly string[] Endings = [".ttf", ".otf", ".wav", ".ogg", ".mp3", ".flac", ".jpg"];

    public string Name => "credits";

    public int Version => 2;

    public ContentStage Stage => ContentStage.Checks;

    public string? JobOf(string file) => file == Credits || Endings.Contains(Path.GetExtension(file)) ? "all" : null;

    public void Run(ContentContext context)
    {
        var named = new HashSet<string>(StringComparer.OrdinalIgnoreCase);
        foreach (var (index, line) in (context.Exists(Credits) ? context.ReadText(Credits) : "").Split('\n').Index())
        {
            // "| Font Noto Sans JP, © ..." credits the files of NotoSansJP.
            if (Item().Match(line) is { Success: true } item)
                named.Add(item.Groups[1].Value.Replace(" ", "", StringComparison.Ordinal));
            foreach (var licence in Licence().Matches(line).Select(static match => match.Groups[1].Value).Where(licence => !context.Exists(licence)))
                context.Problem(Credits, index + 1, licence, "there is no such licence");
        }

        // One row can credit a whole folder, so one missing row is one problem.
        foreach (var folder in context.Files.Where(file => file != Credits && !NamesOf(file).Any(named.Contains)).GroupBy(Path.GetDirectoryName))
            context.Problem(folder.First(), 0, "", $"{Credits} does not say who made this, and under which licence");
    }

    /// <summary>
    /// The names by which a row can credit a file: "NotoSansJP" and "fonts" for "fonts/NotoSansJP-Regular.ttf", and the language of "recordings/tutor.es".
    /// </summary>
    private static string[] NamesOf(string file) => [Path.GetFileNameWithoutExtension(file).Split('-')[0], .. Path.GetDirectoryName(file)!.Split('/', '.')];

    [GeneratedRegex(@"^\| \w+ ([^,|]+)")]
    private static partial Regex Item();

    [GeneratedRegex(@"`(\w+/[^`]+)`")]
    private static partial Regex Licence();
}
