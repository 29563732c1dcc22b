/*
 * Makes one change in the signed-in child's world, disposes the host while the screen or activity
 * is still open, and then reads what the backend has stored. Enter prepares this by signing in,
 * travelling to the area and waiting until earlier changes are sent, so that the shutdown has
 * little more than the tested change to deliver. The assertions look at the backend's data, since
 * the game no longer runs by then.
 */
using System.Linq;
using System.Numerics;
using Client;
using Client.Areas;
using Client.EntrySequence;
using Client.StickerBook;
using GameWorld.Learning.Core;
using Newtonsoft.Json.Linq;
using Tests.Parents;
using Tests.Support;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Shared.Learning;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Customisation;

/// <summary>Tests that changes reach the child's account even if the program ends before a screen, an activity or a reward does.</summary>
public sealed class ClosedWindowTests : SignedInParentTestBase
{
    private JObject Data => (JObject)Backend.Accounts["child"].Data["world"]!;

    [Fact]
    public void ClosedWindowKeepsStickersOfTheOpenPage()
    {
        Enter(AreaNames.World);
        var id = FirstWords[0].ID.ToString()!;
        // The progress must be there before the book opens, so that the word's sticker can be
        // found and dragged.
        PlayerStickerTracker.GetInstance().AddProgression(new() { [id] = 2 });
        Tap("Crest/Book");
        Find("Tray");
        Wait(0.5f);
        // Drops the sticker 50 pixels to the left of and below the place of the page.
        Drag(PlaceOf(Find($"Sticker_{id}")), PlaceOf(Find("MainPage")) - new Vector2(50, 50));
        Wait(0.6f);

        Host.Dispose();
        Assert.Equal(1, (int)StickerOf(id)["Page"]!);
    }

    [Fact]
    public void ClosedWindowKeepsTheStickerPointsOfAnActivity()
    {
        Enter(AreaNames.World);
        var word = FirstWords[0].ID;
        Tutor.StartActivity();
        // One correct answer is worth one point. The activity is left running, so its normal end
        // cannot be what stores it.
        AdaptiveLearning.GetInstance().RegisterResult(word, LearningCategory.ListenUnderstandWord, true);

        Host.Dispose();
        Assert.Equal(1, (int)StickerOf(word.ToString()!)["Progression"]!);
    }

    [Fact]
    public void ClosedWindowKeepsTheColoursOfTheBedroom()
    {
        Enter(AreaNames.Bedroom);
        Tap("CustomizeBedroom");
        Wait(2);
        Tap(PlaceOf(Find("BedroomCustomisationUI/Floor")));

        Host.Dispose();
        Assert.Equal(1, Backend.Accounts["child"].Flag((int)InGameFlags.Floor));
    }

    [Fact]
    public void ClosedWindowKeepsTheNewLookAndItsPortrait()
    {
        Enter(AreaNames.Bedroom);
        new WardrobeDriver(this).Open(coins: 0);
        Tap("Colour4Skin4");

        Host.Dispose();
        Assert.Equal(WardrobeDriver.FourthOfSixColours, (float)Data["User"]!["Avatar"]!["SkinValue"]!);
        // The portrait travels in a request of its own, so the request list is searched instead of
        // the world data.
        Assert.Contains(Backend.Requests, static request => request.Address == "world/api/Avatars/image");
    }

    /// <summary>
    /// Fails if the word has no entry or more than one.
    /// </summary>
    private JToken StickerOf(string word) => Data["StickerbookEntries"]!.Single(sticker => (string?)sticker["Key"] == word);

    private void Enter(AreaNames area)
    {
        SignIn("child");
        GoOnUntil(static () => WrenfoldApp.State == ApplicationState.Running);
        World.GoTo(area);
        // When the program ends, it waits for the backend only briefly, which may not be enough for everything that the start has changed.
        UntilSent();
    }
}
