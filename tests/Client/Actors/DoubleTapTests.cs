/*
 * Taps one spot of the screen several times in quick succession and checks what the later taps are
 * taken to mean. The constructor goes to the world area and sends its students away, so that they
 * do not get in the way. A test then places the player, aims the pointer once and calls TapHere
 * repeatedly. The aim must come after PlacePlayer, because a screen place depends on where the
 * camera is.
 */
using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.Areas.Generated;
using Client.InteractiveWorld;
using Client.Physicals;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Actors;

/// <summary>After the first tap the player sets off and the camera follows, so the second tap falls beside what the child means.</summary>
public sealed class DoubleTapTests : EndToEndTestBase
{
    public DoubleTapTests()
    {
        World.GoTo(AreaNames.World);
        Students.ExitArea();
    }

    /// <summary>
    /// The second press begins about 0.35 s after the first in one case and 0.8 s in the other,
    /// both within the one second for which a first tap counts.
    /// </summary>
    [Theory]
    [InlineData(0.1f, 0.25f)]
    [InlineData(0.4f, 0.4f)]
    public void PlayerStillWalksToAFriendWhoWasTappedTwice(float pressSeconds, float pauseSeconds)
    {
        var friend = Here.NPCManager.Get(ActorNames.Squirrel)!.Actor;
        World.PlacePlayer(friend.Position + new Vector3(-4, 0, -1));
        friend.ActorController.StopMoving();
        InputFeed.Move(PlaceOf(friend.SceneObject));
        TapHere(pressSeconds);
        Wait(pauseSeconds);
        TapHere(pressSeconds);
        Assert.Same(friend, Child.Controller.Chosen);
    }

    [Theory]
    [InlineData(0.1f, 0.25f)]
    [InlineData(0.4f, 0.4f)]
    public void PlayerStopsAtAClassmateWhoWasTappedTwice(float pressSeconds, float pauseSeconds)
    {
        var start = Child.Position;
        var classmate = PlaceClassmate(start + new Vector3(3, 0, 1));
        World.PlacePlayer(start);
        InputFeed.Move(PlaceOf(classmate.Position + Vector3.UnitY * 0.5f));
        TapHere(pressSeconds);
        Wait(pauseSeconds);
        TapHere(pressSeconds);
        // Leaves time for a walk of about 3.2 m. The lower bound fails a player who runs into the
        // classmate, the upper one a player who stays at the start.
        Wait(4);
        Assert.InRange(Child.Position.Distance2D(classmate.Position), 0.3f, 1.2f);
    }

    [Fact]
    public void SecondTapReachesAFriendBeforeWhomAClassmateHasWalkedAway()
    {
        var friend = Here.NPCManager.Get(ActorNames.Squirrel)!.Actor;
        World.PlacePlayer(friend.Position + new Vector3(-4, 0, -1));
        friend.ActorController.StopMoving();
        var place = PlaceOf(friend.SceneObject);
        // With the height left out, one metre in this direction puts the classmate on the friend's
        // level and in front of him as the camera sees it.
        var toCamera = Vector3.Normalize((GameCamera.VirtualCameraRender.Transform.Position - friend.Position).SetY(0));
        var classmate = PlaceClassmate(friend.Position + toCamera);
        Frames();
        Assert.Same(classmate, Child.Controller.GetRaycastResultAtMousePos(place).Physical);
        InputFeed.Move(place);
        TapHere(0.1f);
        // With the classmate gone, the second tap can only mean the friend behind him, although
        // the first one hit the classmate.
        classmate.SetActive(false);
        Wait(0.1f);
        TapHere(0.1f);
        Assert.Same(friend, Child.Controller.Chosen);
    }

    [Fact]
    public void ToyReactsToBothTapsAndThePlayerStopsBesideIt()
    {
        var drum = All<SceneryToy>().First(static toy => toy.SceneObject.Name == "Drum");
        World.PlacePlayer(drum.FindMiddle().SetY(0) + new Vector3(-4, 0, -1));
        var taps = 0;
        drum.Tapped += () => taps++;
        InputFeed.Move(PlaceOf(drum.FindMiddle()));
        TapHere(0.1f);
        Wait(0.25f);
        TapHere(0.1f);
        Assert.Equal(2, taps);
        Wait(3);
        Assert.InRange(Child.Position.Distance2D(drum.FindMiddle()), 0.3f, 1.5f);
    }

    /// <summary>A child who taps her way through the world must not be held by something that she has left behind.</summary>
    [Fact]
    public void QuickTapsMeanTheFirstTappedToyForOneSecondOnly()
    {
        var drum = All<SceneryToy>().First(static toy => toy.SceneObject.Name == "Drum");
        var holder = new SceneObject("Holder").Transform;
        drum.Transform.SetParent(holder);
        World.PlacePlayer(drum.FindMiddle().SetY(0) + new Vector3(-4, 0, -1));
        var taps = 0;
        drum.Tapped += () => taps++;
        InputFeed.Move(PlaceOf(drum.FindMiddle()));
        TapHere(0.1f);
        // Moving the parent takes the drum from under the pointer, so a later tap reaches it only
        // if the first one is remembered.
        holder.Position = new Vector3(0, -100, 0);
        for (var more = 0; more < 4; more++)
        {
            Wait(0.25f);
            TapHere(0.1f);
        }

        // The later presses begin about 0.35, 0.7, 1.05 and 1.4 s after the first. Two fall within
        // the second, which makes 3 with the first tap. If a repeated tap renewed the second, the
        // count would be 5.
        Assert.Equal(3, taps);
    }

    [Fact]
    public void SecondTapDoesNotMeanWhatIsGone()
    {
        var bench = WorldAreaData.Interactives.Bench3;
        World.PlacePlayer(bench.InteractionPoint + new Vector3(3, 0, -2));
        InputFeed.Move(PlaceOf(bench.SceneObjRef!.Object!.Find("Seat")!.Transform.Position + Vector3.UnitY * 0.3f));
        TapHere(0.1f);
        var tapped = Child.Controller.Chosen!;
        var uses = 0;
        // Counting starts after the first tap, so a use can only come from what happens once the
        // bench is gone.
        tapped.OnPreInteract += _ => uses++;
        tapped.SceneObject.Active = false;
        tapped.Delete();
        Wait(0.25f);
        TapHere(0.1f);
        Assert.Equal(0, uses);
    }

    private static StudentBot PlaceClassmate(Vector3 place)
    {
        var classmate = Students.AllStudents[0];
        classmate.SetActive(true);
        classmate.Position = place;
        return classmate;
    }

    /// <summary>
    /// Presses wherever the pointer already is, so the caller must aim it first. The frames at the
    /// end let the game handle the release before anything is asserted.
    /// </summary>
    private void TapHere(float seconds)
    {
        InputFeed.Press();
        Wait(seconds);
        InputFeed.Release();
        Frames();
    }
}
