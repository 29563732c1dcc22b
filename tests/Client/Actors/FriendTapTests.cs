using System.Numerics;
using Client;
using Client.Areas;
using Client.Physicals;
using Client.Stories;
using Tech.Engine;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Actors;

/// <summary>Tests of taps on a friend who walks about.</summary>
public sealed class FriendTapTests : EndToEndTestBase
{
    private static Actor Friend => Here.NPCManager.Get(ActorNames.Otter)!.Actor;

    [Fact]
    public void FriendStopsWhenThePlayerSetsOffForHim()
    {
        MeetWalkingFriend();
        Tap(PlaceOf(Friend.Position + new Vector3(0, 0.4f, 0)));
        var stop = Friend.Position;
        Until(GameManager.PlayerIsInDialogue, 10);
        Assert.InRange(Friend.Position.Distance2D(stop), 0, 0.3f);
    }

    [Fact]
    public void FriendWalksAgainWhenThePlayerTurnsAwayOnTheWayToHim()
    {
        MeetWalkingFriend();
        Child.Controller.SelectedInteractable(Friend);
        Wait(0.5f);
        Assert.False(Friend.IsMoving);
        Child.Controller.StopMoving();
        Until(static () => Friend.IsMoving, 10);
    }

    /// <summary>Lets the player see the otter on his way between his two places, from beyond the distance at which he stops by himself.</summary>
    private void MeetWalkingFriend()
    {
        World.GoTo(AreaNames.FishingHole);
        Here.StudentManager.ExitArea();
        // The camera changes only for a player who walks past its threshold.
        Child.Controller.WalkToWorldPoint(new Vector3(5.2f, 0, 0.5f));
        Until(static () => !Child.IsMoving, 30);
        // The camera is still catching up.
        Wait(2);
        Until(() => Friend.IsMoving && Child.Position.Distance2D(Friend.Position) > 3.3f, 60);
        Wait(0.2f);
    }
}
