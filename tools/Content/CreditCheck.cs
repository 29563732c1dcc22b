using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text.RegularExpressions;

namespace WrenfoldTools.Content;

/// <summary>Looks for the makers of all fonts, recordings and photographs in the credits, and for the licences that the credits name.</summary>
/// <remarks>All that we make ourselves has a source in text, but for a few pictures, which are PNG files.</remarks>
public sealed partial class CreditCheck : IContentStep
{
    private const string Credits = "CREDITS.md";

    private static readonly string[] Endings = [".ttf", ".otf", ".wav", ".ogg", ".mp3", ".flac", ".jpg"];

    public string Name => "credits";

    public int Version => 1;

    public ContentStage Stage => ContentStage.Checks;

    public string? JobOf(string file) => file == Credits || Endings.Contains(Path.GetExtension(file)) ? "all" : null;

    public void Run(ContentContext context)
    {
        var named = new HashSet<string>(StringComparer.OrdinalIgnoreCase);
        foreach (var (place, line) in (context.Exists(Credits) ? context.ReadText(Credits) : "").Split('\n').Index())
        {
            // "| Font Noto Sans JP, © …" names NotoSansJP.
            if (Item().Match(line) is { Success: true } item)
                named.Add(item.Groups[1].Value.Replace(" ", "", StringComparison.Ordinal));
            foreach (var licence in Licence().Matches(line).Select(static match => match.Groups[1].Value).Where(licence => !context.Exists(licence)))
                context.Problem(Credits, place + 1, licence, "there is no such licence");
        }

        foreach (var file in context.Files.Where(file => file != Credits && !named.Contains(NameOf(file))))
            context.Problem(file, 0, "", $"{Credits} does not say who made this, and under which licence");
    }

    /// <summary>"NotoSansJP" of "fonts/NotoSansJP-Regular.ttf".</summary>
    private static string NameOf(string file) => Path.GetFileNameWithoutExtension(file).Split('-')[0];

    [GeneratedRegex(@"^\| \w+ ([^,|]+)")]
    private static partial Regex Item();

    [GeneratedRegex(@"`(\w+/[^`]+)`")]
    private static partial Regex Licence();
}
