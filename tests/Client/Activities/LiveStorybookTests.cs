/*
 * Serves a small book from a local server and checks how it is downloaded, read, rejected when
 * invalid, or loaded from a folder. The server answers by file name and records each request, and
 * a test may replace the book's description before it calls Open. Open does not wait for the
 * downloads; each test does that in real time, because the server works outside the game's frames.
 */
using System;
using System.Collections.Concurrent;
using System.IO;
using System.Linq;
using System.Text;
using Client.Activities;
using Client.Activities.LiveStorybook;
using Client.Learning;
using EngineClient;
using GameEngine;
using Tech.Flow;
using Tests.Support;
using Xunit;

namespace Tests.Activities;

/// <summary>Tests of storybooks that are downloaded, here from a server in the test's process.</summary>
public sealed class LiveStorybookTests : PlayedActivity
{
    /// <summary>
    /// The recordings hold this many samples, so each lasts exactly one second.
    /// </summary>
    private const int SampleRate = 16000;

    /// <summary>A book with two spreads. Two sentences share a recording, one recording is missing, and the last spread has no picture.</summary>
    private const string TwoSpreads = """
        { "titleimage": "title.png", "spreads": [
          { "image": "first.png",
            "leftpage": { "sentences": [{ "text": "A <b>bee.", "audioclips": ["bee.wav", "lost.wav"] }, { "text": "Buzz!", "audioclips": ["bee.wav"] }] },
            "rightpage": { "sentences": [{ "text": "Hello!" }] } },
          { "leftpage": { "sentences": [{ "text": "The end.", "audioclips": ["end.wav"] }] }, "rightpage": {} } ] }
        """;

    /// <summary>
    /// The server adds names on its own thread while the test reads them, so the queue must allow
    /// concurrent use.
    /// </summary>
    private readonly ConcurrentQueue<string> _downloads = [];
    private readonly LocalServer _server;
    /// <summary>
    /// The server reads this field when the description is requested, so a test has to change it
    /// before Open.
    /// </summary>
    private string _book = TwoSpreads;

    /// <summary>
    /// The name is what follows /book/ in the path, so /book/first.png gives first.png. The
    /// extension decides the content: the description, a small picture, or silence for everything
    /// else. Only lost.wav is answered with 404.
    /// </summary>
    public LiveStorybookTests() => _server = Own(new LocalServer((request, response) =>
    {
        var file = request.Url!.AbsolutePath["/book/".Length..];
        _downloads.Enqueue(file);
        response.StatusCode = file == "lost.wav" ? 404 : 200;
        response.OutputStream.Write(Path.GetExtension(file) switch
        {
            ".json" => Encoding.UTF8.GetBytes(_book),
            ".png" => new Texture(48, 32, file).EncodePng(),
            _ => WaveFile.Write(new float[SampleRate], 1, SampleRate),
        });
    }));

    [Fact]
    public void LiveStorybookDownloadsEachFileOnceAndReadsToItsEnd()
    {
        Open();
        UntilInRealTime(() => Sequence.IsMainLoopRunning);
        var book = (LiveStorybookActivity)Sequence.MainLoop;
        // The missing file is requested again and again.
        Assert.Equal(
            ["BookData.json", "bee.wav", "end.wav", "first.png", "title.png"],
            _downloads.Where(static file => file != "lost.wav").Order(StringComparer.Ordinal));

        // The narration comes first, because the pictures are much larger.
        Assert.True(Array.IndexOf([.. _downloads], "end.wav") < Array.IndexOf([.. _downloads], "first.png"));
        // The left page lists three clips: two for sentence 0 and one for sentence 1. Each entry
        // names the sentence of the clip at the same position, which gives 0, 0, 1.
        Assert.Equal([0, 0, 1], book.Spreads[0].LeftPage.ClipsIndex);
        // The missing recording keeps its place as null, so the later clips still match their
        // sentences.
        Assert.Null(book.Spreads[0].LeftPage.Clips[1]);

        Until(static () => Shows("<color=green>"));
        // The unclosed tag belongs to the sentence and must reach the page as plain text.
        Assert.Equal("A <b>bee.", All("TextLeft")[0].Get<RichText>()!.Links[0].Text);
        Shot("live-book");
        Until(static () => Shows("2 / 2"));
        Until(static () => Sees("AutoPlayButton/Play"));
        // Automatic reading stops on the last spread, and turning once more closes the book as
        // completed.
        Tap("RightButton");
        UntilOver(seconds: 5);
        Assert.True(Sequence.Completed);
    }

    /// <summary>
    /// An empty file and a file that is no JSON fail with different messages, but the user sees the
    /// same notice for both.
    /// </summary>
    [Theory]
    [InlineData("", "null or empty json string: ")]
    [InlineData("<html>", "does not describe a book")]
    public void LiveStorybookReportsAnInvalidBookAndCloses(string file, string error)
    {
        _book = file;
        Open();
        UntilInRealTime(static () => Shows("This book cannot be loaded"));
        Shot("live-book-missing");
        Assert.Contains(error, Assert.Single(TakeErrors()));
        Tap("Footer/Button");
        UntilOver(seconds: 5);
        Assert.False(Sequence.Completed);
    }

    [Fact]
    public void LiveStorybookCanBeReadFromTheFolderThatTheUserEnters()
    {
        // The downloaded book is opened only to have a running sequence, which the popup and the
        // local loading need as their owner.
        Open();
        UntilInRealTime(() => Sequence.IsMainLoopRunning);
        var folder = Path.Combine(Application.TemporaryFolder, "book");
        Directory.CreateDirectory(folder);
        // The missing recording is taken out of the description, since the folder has no such
        // file. The left page then has one clip for each sentence, hence the indexes 0 and 1
        // below.
        File.WriteAllText(Path.Combine(folder, LiveStorybookData.GetBookDataFileName()), TwoSpreads.Replace(", \"lost.wav\"", ""));
        foreach (var picture in new[] { "title.png", "first.png" })
            File.WriteAllBytes(Path.Combine(folder, picture), new Texture(48, 32, picture).EncodePng());
        foreach (var clip in new[] { "bee.wav", "end.wav" })
            File.WriteAllBytes(Path.Combine(folder, clip), WaveFile.Write(new float[SampleRate], 1, SampleRate));

        Future<LiveStorybookData?>? book = null;
        var popup = new DirectoryEntryPhysical(Sequence);
        popup.OnDirectorySet += entered => book = LiveStorybookData.LocalLoad(Sequence, entered);
        var loading = Sequence.NewCoroutine(popup.Load);
        // The popup's assets must be loaded before Instantiate is called.
        Until(() => loading.IsDeleted);
        popup.Instantiate();
        ShotAfter("live-book-folder", seconds: 0.2f);
        popup.SceneObject.Require("InputField").Get<UiInputField>()!.Text = folder;
        Tap("BottomPanel/OkButton");
        Assert.True(popup.IsDeleted);
        Assert.Equal(2, book!.Value!.Spreads.Count);
        Assert.Equal([0, 1], book.Value.Spreads[0].LeftPage.ClipsIndex);
        Quit();
    }

    private void Open() => Sequence = ActivityQuickStart.Play(EngineActivityType.LiveStorybook, new URLActivityData("A book", _server.Address + "book"));
}
