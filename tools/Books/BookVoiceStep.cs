/*
 * Collects the spoken texts of one book as pairs of a path and an utterance, and builds them
 * together at the end. A topic book gets one utterance per page for each path and culture that
 * BookPaths lists; a level book gets separate ones for its title, lines, bubbles and regions. Both
 * ways word the text for the culture before it is spoken.
 */
using System.Linq;
using WrenfoldTools.Code;
using WrenfoldTools.Content;
using WrenfoldTools.Sound;

namespace WrenfoldTools.Books;

/// <summary>Records the texts of books: topic books page by page, and level books line by line.</summary>
public sealed class BookVoiceStep : BookStep
{
    private const string Narrator = "narrator";

    public override string Name => "book voices";

    /// <summary>
    /// Contains the builder's version, so that a change there changes this one too: version 3 of
    /// the builder gives 39.
    /// </summary>
    public override int Version => SpeechClipBuilder.Version * 10 + 9;

    public override ContentStage Stage => ContentStage.Assets;

    protected override void Run(ContentContext context, BookFile book)
    {
        var clips = new SpeechClipBuilder(SoundSources.Of(context));
        if (book.IsOfTopic)
            AddTopic(clips, book);
        else
            AddLevel(clips, book);
        clips.Build(context);
    }

    private static void AddTopic(SpeechClipBuilder clips, BookFile book)
    {
        foreach (var (number, page) in book.Pages.Index())
        {
            // The lines of a page are joined with spaces into a single utterance, so a change to
            // one line changes the whole page's narration.
            foreach (var (path, culture) in BookPaths.OfTopic(BookFile.NarratorFolder, book.NarrationKey(number), differs: true))
                clips.Add(path, new Utterance(Narrator, string.Join(' ', page.Lines.Select(line => Wording.In(culture, line))), culture));
        }
    }

    private static void AddLevel(SpeechClipBuilder clips, BookFile book)
    {
        AddInAllCultures(BookPaths.PartsOf(book) + "Title", Narrator, book.Title);
        foreach (var (number, page) in book.Pages.Index())
        {
            foreach (var (line, text) in page.Lines.Index())
                AddInAllCultures(BookPaths.Line(book, number, line), Narrator, text);
            foreach (var (line, text) in page.SimpleLines.Index())
                AddInAllCultures(BookPaths.SimpleLine(book, number, line), Narrator, text);
            foreach (var (index, bubble) in page.Bubbles.Index())
                AddInAllCultures(BookPaths.Bubble(book, number, index), bubble.Speaker, bubble.Words);
            // Indexed before the filter, so that regions without words still count: if only
            // regions 0 and 2 have words, their paths use 0 and 2.
            foreach (var (index, region) in page.Regions.Index().Where(static region => region.Item.Words != null))
                AddInAllCultures(BookPaths.Region(book, number, index), Narrator, region.Words!);
        }

        void AddInAllCultures(string path, string speaker, string text)
        {
            foreach (var culture in Cultures.All)
                clips.Add(BookPaths.Clip(path, culture), new Utterance(speaker, Wording.In(culture, text), culture));
        }
    }
}
