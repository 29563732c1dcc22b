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

    /// <summary>Adds the list of a job.</summary>
    public static void Add(ContentContext context, IEnumerable<Utterance> utterances)
    {
        var lines = utterances.Select(static utterance => $"{utterance.Speaker}\t{utterance.Culture}\t{utterance.Text}\t{utterance.Score}\n");
        context.AddSource(Folder + context.Job, Encoding.UTF8.GetBytes(string.Concat(lines.Distinct().Order(StringComparer.Ordinal))));
    }

    public static IEnumerable<Utterance> Parse(string list) =>
        TableLines.Parse(list).Select(static line => new Utterance(line.Cells[0], line.Cells[2], line.Cells[1], line.Cells[3]));

    /// <summary>Everything that is said in the project. Builds the content that has changed.</summary>
    /// <exception cref="ContentException">The content has problems, so it is not known what is said.</exception>
    public static IReadOnlyList<Utterance> OfProject()
    {
        var problems = new List<ContentProblem>();
        var sources = ContentBuild.View(ContentCommand.Options(), ContentStage.Assets, problems.Add).Sources;
        if (problems.Count > 0)
            throw new ContentException($"{string.Join('\n', problems)}\nFirst mend these problems: they hide what is said.");
        return [.. sources.Files.Where(IsList).SelectMany(file => Parse(Encoding.UTF8.GetString(sources.Read(file)))).Distinct()];
    }
}
