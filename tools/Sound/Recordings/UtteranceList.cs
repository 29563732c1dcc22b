using System;
using System.Collections.Generic;
using System.Linq;
using System.Text;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>The generated sources in which every step that makes speakers speak lists what they say.</summary>
/// <remarks>They are what <c>./tool record</c> records, so that the build and the recorder cannot disagree.</remarks>
public static class UtteranceList
{
    private const string Folder = "utterances/";

    public static bool IsList(string file) => file.StartsWith(Folder, StringComparison.Ordinal);

    /// <summary>Adds the list of a job, without the texts that are always synthetic.</summary>
    public static void Add(ContentContext context, IEnumerable<Utterance> utterances)
    {
        var lines = utterances.Where(static utterance => utterance.IsRecordable)
            .Select(static utterance => $"{utterance.Speaker}\t{utterance.Culture}\t{utterance.Text}\t{utterance.Score}\n");
        context.AddSource(Folder + context.Job, Encoding.UTF8.GetBytes(string.Concat(lines.Distinct().Order(StringComparer.Ordinal))));
    }

    public static IEnumerable<Utterance> Parse(string list) =>
        TableLines.Parse(list).Select(static line => new Utterance(line.Cells[0], line.Cells[2], line.Cells[1], line.Cells[3]));
}
