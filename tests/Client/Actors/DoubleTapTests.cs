using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.InteractiveWorld;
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

    [Fact]
    public void PlayerStillWalksToAFriendWhoWasTappedTwice()
    {
        var friend = Here.NPCManager.Get(ActorNames.Squirrel)!.Actor;
        World.PlacePlayer(friend.Position + new Vector3(-4, 0, -1));
        friend.ActorController.StopMoving();
        TapTwice(PlaceOf(friend.SceneObject));
        Assert.Same(friend, Child.Controller.Chosen);
    }

    [Fact]
    public void ToyReactsToBothTapsAndThePlayerStopsBesideIt()
    {
        var drum = All<SceneryToy>().First(static toy => toy.SceneObject.Name == "Drum");
        World.PlacePlayer(drum.FindMiddle().SetY(0) + new Vector3(-4, 0, -1));
        var taps = 0;
        drum.Tapped += () => taps++;
        TapTwice(PlaceOf(drum.FindMiddle()));
        Assert.Equal(2, taps);
        Wait(3);
        Assert.InRange(Child.Position.Distance2D(drum.FindMiddle()), 0.3f, 1.5f);
    }

    private void TapTwice(Vector2 place)
    {
        const float PressSeconds = 0.1f;
        const float PauseSeconds = 0.25f;
        InputFeed.Move(place);
        for (var taps = 0; taps < 2; taps++)
        {
            InputFeed.Press();
            Wait(PressSeconds);
            InputFeed.Release();
            Wait(PauseSeconds);
        }
    }
}
