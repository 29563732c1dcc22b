/*
 * Checks that a subtitle script has no carriage returns and can be parsed, then adds its bytes as
 * a generated source under the name from GetTxtFile.
 */
using System;
using Tech.ASS;

namespace WrenfoldTools.Content;

/// <summary>Copies each subtitle script to a text file, because the program loads subtitles as text assets.</summary>
public sealed class SubtitleStep : IContentStep
{
    public string Name => "subtitles";

    public int Version => 1;

    public ContentStage Stage => ContentStage.Recipes;

    /// <summary>
    /// The comparison is case-sensitive, so an extension in other capitals yields null.
    /// </summary>
    public string? JobOf(string file) =>
        file.EndsWith(AssDocumentPostprocessor.AssDocumentExtension, StringComparison.Ordinal) ? file : null;

    public void Run(ContentContext context)
    {
        var script = context.ReadText(context.File);
        if (script.Contains('\r'))
            throw new ContentException("the line ends must be LF alone, or the program reads beyond the events");
        try
        {
            // The parsed document is dropped; only an exception matters here, and it stops the
            // step before a source is added.
            AssDocument.Parse(script);
        }
        catch (Exception fault) when (fault is InvalidCastException or FormatException or IndexOutOfRangeException)
        {
            throw new ContentException($"the events can't be read: {fault.Message}");
        }

        // Passes on the bytes rather than the decoded script, so the copy involves no re-encoding.
        context.AddSource(AssDocumentPostprocessor.GetTxtFile(context.File), context.Read(context.File));
    }
}
