/*
 * Exercises the level reader from the outside, by tapping its buttons and looking for the line
 * that is shown in green while it is read. Books open with automatic reading switched on, so tests
 * that need a quiet page start with OpenStopped, and TurnRight waits for a turn to finish. Other
 * tests feed the reader a small book of their own through the content pack, or check the helpers
 * that number the books and repair page data.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities;
using Client.Activities.Storybook2;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Velmont.Curriculum.Data;
using Xunit;

namespace Tests.Activities;

public sealed class LevelReaderTests : PlayedActivity
{
    /// <summary>
    /// This markup stands in front of the words being read. Reads looks for it at the start of a
    /// line, and its absence from the screen means that nothing is being read.
    /// </summary>
    private const string Green = "<color=green>";

    [Fact]
    public void ABookReadsItselfToItsEnd()
    {
        var book = Play<Storybook2Activity>(EngineActivityType.Storybook2, Storybook2ActivityData.DefaultStorybook2);
        Wait(0.2f);
        Shot("reader-title");
        Until(static () => Reads("It is her first day"));
        Shot("reader");
        Until(static () => Reads("See you tomorrow!"), seconds: 120);
        UntilOver(seconds: 10);
        // Completed distinguishes a book read to its end from one that was quit, which leaves it
        // false in the tests below.
        Assert.True(book.Completed);
    }

    [Fact]
    public void AChildCanStopTheReadingTapLinesAndBubblesAndGoToAnyPage()
    {
        var book = OpenStopped();
        // Eight seconds without a page turn show that the tap in OpenStopped really stopped the
        // automatic reading.
        Wait(8);
        Assert.True(book.IsTitlePage);
        Tap("EnterFullscreen");
        // On the title page the full-screen button has no effect, so no exit button may appear.
        // The same tap works later on a spread.
        Assert.Empty(All("ExitFullscreen"));

        Tap("Overview");
        Wait(0.6f);
        Shot("reader-overview");
        Tap(All("SpreadThumb")[2]);
        Wait(2);
        Tap("Overview");
        Wait(0.6f);
        Shot("reader-overview-selected");
        Tap("CloseButton");
        Tap("LeftButton");
        Wait(0.5f);
        Shot("reader-turning");
        Wait(2);
        // The third thumbnail leads to spread index 2 and LeftButton goes back to index 1. The
        // counter starts at one, so it shows 2 / 7. Nothing is green, because turning by hand does
        // not start the reading.
        Assert.True(book.CurrentSpreadIndex == 1 && Shows("2 / 7") && !Shows(Green));

        TapRightPage();
        Assert.True(Reads("Mole wants"));
        Tap("Storybook2SpeechBubble");
        // Tapping the bubble takes over from the line that was being read; the two are not green
        // together.
        Assert.True(Reads("Worms") && !Reads("Mole"));
        Until(static () => !Shows(Green), seconds: 5);

        Tap("EnterFullscreen");
        Wait(0.5f);
        Shot("reader-full");
        Tap("RightButton");
        Wait(2);
        // Full screen hides the automatic reading button, so the test has to leave it before using
        // the normal controls.
        Assert.Empty(All("AutoPlayButton"));
        Tap("ExitFullscreen");
        Wait(0.5f);
        Tap("Quit");
        UntilOver(seconds: 5);
        Assert.False(book.Completed);
    }

    [Fact]
    public void AWideScreenShowsTheBookInFullSizeWithAllItsButtons()
    {
        // At this size, about 1.78 to 1, the book needs no full-screen mode, and the button for it
        // must be missing.
        Window.Resize(1394, 784);
        var book = Play<Storybook2Activity>(EngineActivityType.Storybook2, Storybook2ActivityData.DefaultStorybook2);
        Wait(0.5f);
        Assert.Empty(All("EnterFullscreen"));
        Tap("AutoPlayButton");
        TurnRight();
        Shot("reader-wide");
        Tap("Overview");
        Assert.True(Sees("StorybookPageOverview"));
        Tap("CloseButton");
        Tap("Quit");
        UntilOver(seconds: 5);
        Assert.False(book.Completed);
    }

    [Fact]
    public void ALineTappedWhileThePageTurnsIsNotRead()
    {
        var book = OpenStopped();
        TurnRight();
        // There is no wait after this tap, so the next two taps on the text, at once and 0.3
        // seconds later, fall within the page turn.
        Tap("RightButton");
        TapRightPage();
        Wait(0.3f);
        TapRightPage();
        Wait(3);
        Shot("reader-tapped-in-turn");
        // The first turn leaves the title page for index 0 and the second leads to index 1. The
        // ignored taps must neither add a turn nor alter the text of the page's links.
        Assert.Equal(1, book.CurrentSpreadIndex);
        Assert.Equal(book.Spreads[1].RightPage.Text, LinesOf("TextRight"));
        Quit();
    }

    [Fact]
    public void TheAutoplayLetsABubbleAndATappedLineFinish()
    {
        var book = OpenStopped();
        TurnRight();
        TurnRight();
        Tap("Storybook2SpeechBubble");
        // The coroutine is kept so that the end of this very bubble can be awaited, whatever the
        // property holds later.
        var bubble = book.SpeechBubblePlayingCoro!;
        Tap("AutoPlayButton");
        Wait(0.5f);
        Assert.True(Reads("Worms"));
        Shot("reader-autoplay-in-bubble");
        Until(() => bubble.IsDeleted, seconds: 5);
        Wait(0.8f);
        // Automatic reading leaves a gap after a bubble: nothing is green 0.8 seconds after its
        // end, but the page's line must begin within about one more second.
        Assert.False(Shows(Green));
        Until(static () => Reads("Ada is mixing"), seconds: 1);

        Tap("AutoPlayButton");
        TapRightPage();
        var line = book.PlayingDialogueCoro;
        Tap("AutoPlayButton");
        Wait(0.3f);
        // The same coroutine shows that automatic reading lets the tapped line go on and does not
        // start it anew. Only then does it continue with the next line.
        Assert.Same(line, book.PlayingDialogueCoro);
        Until(static () => Reads("No, Mole, no!"), seconds: 10);
        Quit();
    }

    [Fact]
    public void ATappedThingSpeaksAndTheReadingGoesOnAfterwards()
    {
        var book = Play<Storybook2Activity>(EngineActivityType.Storybook2, new Storybook2ActivityData(WrenfoldStorybookSubLevel.B1, simplified: false));
        Until(static () => Reads("The balloon is red."));
        Tap("AutoPlayButton");
        TurnRight();
        var regions = All("Storybook2InvisibleButton");
        Assert.Equal(2, regions.Count);
        // The regions are expected from left to right, so index 1 below is the right-hand one.
        Assert.True(PlaceOf(regions[0]).X < PlaceOf(regions[1]).X);
        Tap("AutoPlayButton");
        Until(static () => Reads("Here is a car."), seconds: 3);

        Tap(regions[1]);
        var region = book.SpeechBubblePlayingCoro!;
        Wait(0.3f);
        Shot("reader-region");
        // A region has a sound but no words on the page, so nothing is green while it speaks.
        Assert.False(region.IsDeleted || Shows(Green));
        Until(() => region.IsDeleted, seconds: 3);
        // The region interrupted this line, which must be read again without another tap.
        Until(static () => Reads("Here is a car."), seconds: 1);
        Quit();
    }

    /// <summary>The simplified book has its first and its last spread. The first has a region; the last has no text on its right page.</summary>
    [Fact]
    public void ASimplifiedBookLeavesSpreadsOutAndStopsAtAPageWithoutLines()
    {
        var clip = AudioClip.Create("region", 4800, 1, 48000);
        // The cast allows entries to be added. The reader can only find a spread whose folder is
        // listed in these mappings.
        var mappings = (Dictionary<object, string[]>)Asset.Mappings;
        foreach (var (spread, text) in new[] { (1, "One."), (4, "") })
        {
            var folder = $"{Storybook2Data.RootDirSimplified}Series0/Book1/Spread{spread}/";
            mappings.Add(folder, [folder + "LeftPage.asset"]);
            ContentPack.Put(folder + "LeftPage", new PageData { Text = ["Left."] });
            ContentPack.Put(folder + "RightPage", new PageData { Text = text == "" ? [] : [text] });
        }

        var region = new Storybook2InteractableData { AnchorMin = new Vector2(0.1f, 0.4f), AnchorMax = new Vector2(0.4f, 0.9f), AudioClip = clip };
        // The region is stored under the full book's folder, while the pages are under the
        // simplified one. Tapping it below shows that a simplified book takes its regions from the
        // full book.
        ContentPack.Put($"{Storybook2Data.RootDir}Series0/Book1/Spread1/SpreadData", new SpreadData { Interactables = [region] });

        var book = Play<Storybook2Activity>(EngineActivityType.Storybook2, new Storybook2ActivityData(WrenfoldStorybookSubLevel.Introductions, true));
        // Folders count from one and SpreadIndex from zero, so Spread1 and Spread4 become 0 and 3.
        // The spreads between them are left out.
        Assert.Equal([0, 3], book.Spreads.Select(static spread => spread.SpreadIndex));
        Until(static () => Shows("1 / 2"));
        Tap("Storybook2InvisibleButton");
        Until(static () => Shows("2 / 2"), seconds: 20);
        Until(static () => Sees("AutoPlayButton/Play"));
        Wait(10);
        // The index is the position in the shortened list, so the last spread has 1 here although
        // its SpreadIndex is 3. Ten seconds without a change show that the reader waits and does
        // not close the book.
        Assert.Equal(1, book.CurrentSpreadIndex);
        Quit();
    }

    /// <summary>
    /// The letter gives the series, counted from A = 1, and the digit gives the book: C4 is series
    /// 3, book 4. Introductions is series 0, book 1. The conversion must work in both directions.
    /// </summary>
    [Theory]
    [InlineData(WrenfoldStorybookSubLevel.Introductions, 0, 1)]
    [InlineData(WrenfoldStorybookSubLevel.A1, 1, 1)]
    [InlineData(WrenfoldStorybookSubLevel.C4, 3, 4)]
    [InlineData(WrenfoldStorybookSubLevel.I6, 9, 6)]
    public void ALevelNamesItsSeriesAndBook(WrenfoldStorybookSubLevel level, int series, int book)
    {
        Assert.Equal((series, book), StorybookSubLevelHelper.FromSubLevel(level));
        Assert.Equal(level, StorybookSubLevelHelper.FromSeriesNumberAndBookNumber(series, book));
    }

    [Theory]
    [InlineData("0", "", "0 0 0", "0 200 200")]
    [InlineData("5 0 1 1", "500", "1 0 1", "500 200 200")]
    [InlineData("0 1 1", "0 100 300", "0 1 1", "0 100 300")]
    public void ARepairedPageHasALineAndADelayForEachClip(string lines, string delays, string repairedLines, string repairedDelays)
    {
        var page = new PageData { Text = ["One.", "Two."], Clips = [null, null, null], ClipsIndex = Numbers(lines), AudioClipDelays = Numbers(delays) };
        page.Repair();
        Assert.Equal(Numbers(repairedLines), page.ClipsIndex);
        Assert.Equal(Numbers(repairedDelays), page.AudioClipDelays);
    }

    /// <summary>
    /// Removing empty entries lets an empty string stand for an empty list; otherwise int.Parse
    /// would fail on it.
    /// </summary>
    private static List<int> Numbers(string text) => [.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];

    /// <summary>Whether a line or bubble with these words is shown in green.</summary>
    private static bool Reads(string words) => All<RichText>().SelectMany(static text => text.Text.Split('\n'))
        .Any(line => line.StartsWith(Green, StringComparison.Ordinal) && line.Contains(words, StringComparison.Ordinal));

    private static string[] LinesOf(string page) => [.. All(page)[0].Get<RichText>()!.Links.Select(static link => link.Text)];

    /// <summary>
    /// The book starts reading by itself, so a single tap on the button stops it. The caller
    /// receives the book on its title page.
    /// </summary>
    private Storybook2Activity OpenStopped()
    {
        var book = Play<Storybook2Activity>(EngineActivityType.Storybook2, new Storybook2ActivityData(WrenfoldStorybookSubLevel.G2, simplified: true));
        Tap("AutoPlayButton");
        return book;
    }

    /// <summary>
    /// The wait covers the page turn, during which taps on lines are ignored.
    /// </summary>
    private void TurnRight()
    {
        Tap("RightButton");
        Wait(1.5f);
    }

    private void TapRightPage() => Tap(PlaceOf(Find("TextRight")) + new Vector2(0, 20));
}
