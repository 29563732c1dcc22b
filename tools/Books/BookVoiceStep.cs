using System.Linq;
using WrenfoldTools.Code;
using WrenfoldTools.Content;
using WrenfoldTools.Sound;

namespace WrenfoldTools.Books;

/// <summary>Records a book: a topic's page by page, a level's line by line.</summary>
public sealed class BookVoiceStep : BookStep
{
    private const string Narrator = "narrator";

    public override string Name => "book voices";

    public override int Version => ClipRecorder.Version;

    public override ContentStage Stage => ContentStage.Assets;

    protected override void Run(ContentContext context, BookFile book)
    {
        var recorder = new ClipRecorder(SoundSources.Of(context));
        if (!book.IsOfTopic)
            recorder.Add(PartsOf(book) + "Title", Narrator, book.Title);
        foreach (var (number, page) in book.Pages.Index())
        {
            if (book.IsOfTopic)
                recorder.Add($"{BookFile.NarratorFolder}/{book.NarrationKey(number)}", Narrator, string.Join(' ', page.Lines));
            for (var line = 0; line < page.Lines.Length && !book.IsOfTopic; line++)
                recorder.Add(LineClip(book, number, line), Narrator, page.Lines[line]);
            if (page.Bubble is var (speaker, words))
                recorder.Add(BubbleClip(book, number), speaker, words);
        }

        recorder.Record(context);
    }
}
