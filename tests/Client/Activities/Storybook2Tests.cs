/*
 * Plays the storybook reader and checks autoplay, page turns, the overview, full screen and the
 * reading of tapped lines, bubbles and pictures. Many tests open the book with autoplay switched
 * off, so that only a tap starts any reading. The green highlight shows which line is being read,
 * and the coroutines kept by the activity show whether a line, a bubble or a turn is still going
 * on. Spread indexes start at 0 on the spread after the title page.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities;
using Client.Activities.Storybook2;
using Client.Learning;
using Client.TeacherPlatform;
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Velmont.Curriculum.Data;
using Xunit;

namespace Tests.Activities;

public sealed class Storybook2Tests : PlayedActivity
{
    private const string HighlightTag = "<color=green>";

    [Fact]
    public void Storybook2ReadsItselfToItsEnd()
    {
        var book = Play<Storybook2Activity>(EngineActivityType.Storybook2, Storybook2ActivityData.DefaultStorybook2);
        ShotAfter("reader-title", seconds: 0.2f);
        Until(static () => IsReading("This is Mia"));
        Shot("reader");
        Until(static () => IsReading("Goodbye!"), seconds: 120);
        UntilOver(seconds: 10);
        // Completed is set when the book has been read to its end. A book that is quit early
        // leaves it false, as the wide window test shows.
        Assert.True(book.Completed);
    }

    [Fact]
    public void Storybook2StaysOnItsTitlePageWithoutAutoplay()
    {
        var book = OpenWithoutAutoplay();
        Wait(8);
        Assert.True(book.IsTitlePage);
        Quit();
    }

    [Fact]
    public void Storybook2OpensPagesFromItsOverview()
    {
        var book = OpenWithoutAutoplay();
        Tap("Overview");
        ShotAfter("reader-overview", seconds: 0.6f);
        Tap(All("SpreadThumb")[2]);
        Wait(2);
        Assert.Equal(2, book.CurrentSpreadIndex);

        Tap("Overview");
        ShotAfter("reader-overview-selected", seconds: 0.6f);
        Tap("CloseButton");
        Tap("LeftButton");
        ShotAfter("reader-turning", seconds: 0.5f);
        Wait(2);
        Assert.Equal(1, book.CurrentSpreadIndex);
        // The index counts from 0 and the label from 1, so spread 1 is shown as 2.
        Assert.True(Shows("2 / 7"));
        Quit();
    }

    [Fact]
    public void Storybook2ReadsATappedLineUntilASpeechBubbleIsTapped()
    {
        var book = OpenWithoutAutoplay();
        TurnPage();
        TurnPage();
        // Nothing is highlighted before the tap, so a highlight found later must come from it.
        Assert.False(Shows(HighlightTag));
        TapRightPage();
        Assert.True(IsReading("Mole wants"));
        Tap("Storybook2SpeechBubble");
        Assert.True(IsReading("I like worms"));
        // The tapped line must stop when the bubble starts, so that the two are not read together.
        Assert.False(IsReading("Mole"));
        Until(static () => !Shows(HighlightTag), seconds: 5);

        // A bubble finishes its sentence after the page has been turned.
        Tap("Storybook2SpeechBubble");
        Tap("RightButton");
        Wait(0.5f);
        Assert.False(book.SpeechBubblePlayingCoro!.IsDeleted);
        Until(() => book.SpeechBubblePlayingCoro.IsDeleted, seconds: 5);
        Quit();
    }

    [Fact]
    public void Storybook2OffersFullScreenAfterItsTitlePage()
    {
        OpenWithoutAutoplay();
        ShotAfter("reader-fullscreen-disabled", seconds: 0.5f);
        Tap("EnterFullscreen");
        // The tap on the title page must have had no effect, or the exit button would be there.
        Assert.Empty(All("ExitFullscreen"));

        TurnPage();
        Shot("reader-fullscreen-enabled");
        Tap("EnterFullscreen");
        ShotAfter("reader-full", seconds: 0.5f);
        TurnPage();
        Assert.Empty(All("AutoPlayButton"));
        Tap("ExitFullscreen");
        Wait(0.5f);
        Assert.True(Sees("AutoPlayButton"));
        Quit();
    }

    [Fact]
    public void Storybook2BookIsFoundByItsNumbers()
    {
        var book = OpenWithoutAutoplay();
        var activity = new ClassroomActivity();
        var thumbnail = Storybook2Book.LoadBookThumbnail(0, 1, book);
        var naming = book.NewCoroutine(() => Storybook2Book.SetBookTitle(0, 1, activity));
        // Both loads run side by side, so the test waits for both. Series 0, book 1 is the book of
        // the Introductions sub level.
        Until(() => naming.IsDeleted && thumbnail.Available);
        Assert.Equal("Welcome to Wrenfold", activity.Name);
        Quit();
    }

    [Fact]
    public void Storybook2FillsAWideWindowAndKeepsItsButtons()
    {
        // Resized before the book is opened, so that the reader starts in the wide layout, which
        // has no full screen button.
        Window.Resize(1394, 784);
        var book = Play<Storybook2Activity>(EngineActivityType.Storybook2, Storybook2ActivityData.DefaultStorybook2);
        Wait(0.5f);
        Assert.Empty(All("EnterFullscreen"));
        Assert.Equal(Vector3.One, Find("RenderTextureCanvas").Transform.LocalScale);
        Tap("AutoPlayButton");
        TurnPage();
        Shot("reader-wide");
        Tap("Overview");
        Assert.True(Sees("StorybookPageOverview"));
        Tap("CloseButton");
        Tap("Quit");
        UntilOver(seconds: 5);
        Assert.False(book.Completed);
    }

    [Fact]
    public void Storybook2ShowsTheNewPageAfterALineIsTappedDuringATurn()
    {
        var book = OpenWithoutAutoplay();
        TurnPage();
        Tap("RightButton");
        // Tapped without waiting for the turn to end, and once more 0.3 s later. The lines of the
        // new spread must still be the ones shown at the end.
        TapRightPage();
        Wait(0.3f);
        TapRightPage();
        ShotAfter("reader-tapped-in-turn", seconds: 3);
        Assert.Equal(1, book.CurrentSpreadIndex);
        Assert.Equal(book.Spreads[1].RightPage.Text, LinesOf("TextRight"));
        Quit();
    }

    [Fact]
    public void Storybook2AutoplayWaitsForASpeechBubbleOrTappedLine()
    {
        var book = OpenWithoutAutoplay();
        TurnPage();
        TurnPage();
        Tap("Storybook2SpeechBubble");
        // Kept in a variable, so that the later wait concerns this very bubble even if the
        // property changes.
        var bubble = book.SpeechBubblePlayingCoro!;
        Tap("AutoPlayButton");
        Wait(0.5f);
        Assert.True(IsReading("I like worms"));
        Shot("reader-autoplay-in-bubble");
        Until(() => bubble.IsDeleted, seconds: 5);
        // Autoplay leaves a pause after the bubble: nothing is read 0.8 s after its end, but the
        // page must be within the next second.
        Wait(0.8f);
        Assert.False(Shows(HighlightTag));
        Until(static () => IsReading("Ada is mixing"), seconds: 1);

        Tap("AutoPlayButton");
        TapRightPage();
        var line = book.PlayingDialogueCoro;
        Tap("AutoPlayButton");
        Wait(0.3f);
        // The same coroutine object shows that switching autoplay on neither stopped nor restarted
        // the tapped line.
        Assert.Same(line, book.PlayingDialogueCoro);
        Until(static () => IsReading("No, Mole, no!"), seconds: 10);
        Quit();
    }

    [Fact]
    public void Storybook2ResumesReadingAfterATappedPictureHasSpoken()
    {
        var book = Play<Storybook2Activity>(EngineActivityType.Storybook2, new Storybook2ActivityData(WrenfoldStorybookSubLevel.B1, simplified: false));
        Until(static () => IsReading("The balloon is red."));
        Tap("AutoPlayButton");
        TurnPage();
        var regions = All("Storybook2InvisibleButton");
        Assert.Equal(2, regions.Count);
        // The regions come in order from left to right, so regions[1] below is the right one.
        Assert.True(PlaceOf(regions[0]).X < PlaceOf(regions[1]).X);
        Tap("AutoPlayButton");
        Until(static () => IsReading("Here is a car."), seconds: 3);

        Tap(regions[1]);
        Wait(0.3f);
        // A second tap lets it speak again.
        Tap(regions[1]);
        // Fetched after the second tap, so it is the coroutine of the repeated speech and not of
        // the first.
        var region = book.SpeechBubblePlayingCoro!;
        ShotAfter("reader-region", seconds: 0.3f);
        Assert.False(region.IsDeleted);
        Assert.False(Shows(HighlightTag));
        Until(() => region.IsDeleted, seconds: 3);
        // The picture interrupted this sentence, and autoplay takes it up again afterwards.
        Until(static () => IsReading("Here is a car."), seconds: 1);
        Quit();
    }

    /// <summary>
    /// The simplified book has two spreads: the first has a new region to tap, whose anchors still lie in one point, and the last
    /// has no text on its right page.
    /// </summary>
    [Fact]
    public void Storybook2SimplifiedBookSkipsSpreadsAndStopsAtAnEmptyPage()
    {
        // 4800 samples at 48000 per second last 0.1 s, so the region has soon finished speaking.
        var clip = AudioClip.Create("region", 4800, 1, 48000);
        // The cast throws unless the mappings really are such a dictionary. It is needed to add
        // the folders of the two new spreads.
        var mappings = (Dictionary<object, string[]>)Asset.Mappings;
        foreach (var (spread, text) in new[] { (1, "One."), (4, "") })
        {
            var folder = $"{Storybook2Data.RootDirSimplified}Series0/Book1/Spread{spread}/";
            mappings.Add(folder, [folder + "LeftPage.asset"]);
            ContentPack.Put(folder + "LeftPage", new PageData { Text = ["Left."] });
            // An empty string becomes an empty list, so the page has no line at all instead of a
            // blank one.
            ContentPack.Put(folder + "RightPage", new PageData { Text = text == "" ? [] : [text] });
        }

        var region = new Storybook2InteractableData { AnchorMin = new Vector2(0.3f), AnchorMax = new Vector2(0.3f), AudioClip = clip };
        // Stored below the folder of the full book and not the simplified one, yet the simplified
        // book must offer this region.
        ContentPack.Put($"{Storybook2Data.RootDir}Series0/Book1/Spread1/SpreadData", new SpreadData { Interactables = [region] });

        var book = Play<Storybook2Activity>(EngineActivityType.Storybook2, new Storybook2ActivityData(WrenfoldStorybookSubLevel.Introductions, true));
        // Folder numbers start at 1 and indexes at 0, so Spread1 and Spread4 become 0 and 3. The
        // missing spreads between them are left out, hence "1 / 2".
        Assert.Equal([0, 3], book.Spreads.Select(static spread => spread.SpreadIndex));
        Until(() => Shows("1 / 2") && book.TurningPageCoro!.IsDeleted);
        Tap("Storybook2InvisibleButton");
        Assert.NotNull(book.SpeechBubblePlayingCoro);
        Until(static () => Shows("2 / 2"), seconds: 20);
        Until(static () => Sees("AutoPlayButton/Play"));
        Wait(10);
        // This is the position in the list of loaded spreads and not the SpreadIndex, which is 3
        // here. The book has stopped autoplay and stays on its last page.
        Assert.Equal(1, book.CurrentSpreadIndex);
        Quit();
    }

    /// <summary>Whether a line or speech bubble with these words is highlighted, which shows that it is being read.</summary>
    private static bool IsReading(string words) => All<RichText>().SelectMany(static text => text.Text.Split('\n'))
        .Any(line => line.StartsWith(HighlightTag, StringComparison.Ordinal) && line.Contains(words, StringComparison.Ordinal));

    private static string[] LinesOf(string page) => [.. All(page)[0].Get<RichText>()!.Links.Select(static link => link.Text)];

    private Storybook2Activity OpenWithoutAutoplay()
    {
        // The book opens with autoplay on, so a single tap on the button switches it off.
        var book = Play<Storybook2Activity>(EngineActivityType.Storybook2, new Storybook2ActivityData(WrenfoldStorybookSubLevel.G2, simplified: true));
        Tap("AutoPlayButton");
        return book;
    }

    private void TurnPage()
    {
        Tap("RightButton");
        // Outlasts the turning of the page. Tests that act during a turn tap RightButton
        // themselves.
        Wait(1.5f);
    }

    private void TapRightPage() => Tap(PlaceOf(Find("TextRight")) + new Vector2(0, 20));
}
