using System;
using System.Collections.Generic;
using System.Linq;
using Newtonsoft.Json;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Finds the localisation key of a text by the words in the names of the text and of the objects around it.</summary>
internal sealed class InterfaceTexts
{
    private const string File = "tables/texts.json";

    private readonly List<Entry> _entries;

    private InterfaceTexts(IEnumerable<TextRow> rows) => _entries =
    [
        .. rows.Where(static row => row.Args.Count == 0).Select(static row =>
        {
            var slash = row.Key.LastIndexOf('/');
            return new Entry(row.Key, row.En, [.. Names.Words(row.Key[(slash + 1)..])], [.. Names.Words(row.Key[..Math.Max(slash, 0)])]);
        }),
    ];

    public static InterfaceTexts Read(ContentContext context) => new(JsonConvert.DeserializeObject<Table>(context.ReadText(File))!.Texts);

    /// <summary>The key and the English text; null if no key contains all of the text's own words.</summary>
    /// <param name="own">The words that describe the subject of the text.</param>
    /// <param name="around">The words of the objects and folders around it.</param>
    public (string Key, string Text)? Find(IReadOnlyList<string> own, IReadOnlySet<string> around)
    {
        if (own.Count == 0)
            return null;
        var best = _entries
            .Where(entry => own.All(entry.Member.Contains))
            .Select(entry => (
                Entry: entry,
                Near: entry.Group.Count(around.Contains),
                Strange: entry.Member.Count(word => !own.Contains(word) && !around.Contains(word))))
            .Where(static found => found.Strange == 0 && (found.Near > 0 || found.Entry.Group.Contains("common")))
            .OrderByDescending(static found => found.Near)
            .ThenBy(static found => found.Entry.Member.Count)
            .ThenBy(static found => found.Entry.Key, StringComparer.Ordinal)
            .FirstOrDefault();
        return best.Entry == null ? null : (best.Entry.Key, best.Entry.Text);
    }

    private sealed record Entry(string Key, string Text, HashSet<string> Member, HashSet<string> Group);

    private sealed record Table(IReadOnlyList<TextRow> Texts);

    private sealed record TextRow(string Key, string En, IReadOnlyList<object> Args);
}
