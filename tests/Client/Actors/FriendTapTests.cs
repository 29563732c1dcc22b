using System.Numerics;
using Client;
using Client.Areas;
using Client.Physicals;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Actors;

/// <summary>Tests of taps on a friend who walks about.</summary>
public sealed class FriendTapTests : EndToEndTestBase
{
    private static Actor Friend => Here.NPCManager.Get(ActorNames.Otter)!.Actor;

    [Theory]
    [InlineData(0)]
    [InlineData(0.8f)]
    public void FriendStopsAsSoonAsTheFingerTouchesHimOrThePlaceThatHeHasJustLeft(float metresBehind)
    {
        MeetWalkingFriend();
        InputFeed.Move(PlaceOf(Friend.Position - Friend.Direction * metresBehind + new Vector3(0, 0.4f, 0)));
        InputFeed.Press();
        Wait(0.1f);
        var stop = Friend.Position;
        Wait(0.5f);
        Assert.InRange(Friend.Position.Distance2D(stop), 0, 0.1f);
        InputFeed.Release();
        Until(GameManager.PlayerIsInDialogue, 10);
        Assert.InRange(Friend.Position.Distance2D(stop), 0, 0.1f);
    }

    [Fact]
    public void FriendWalksAgainIfAFingerHasTouchedHimOnlyToSteerThePlayer()
    {
        MeetWalkingFriend();
        var away = Child.Position + Vector3.Normalize(Child.Position - Friend.Position);
        InputFeed.Move(PlaceOf(Friend.Position + new Vector3(0, 0.4f, 0)));
        InputFeed.Press();
        Wait(0.1f);
        InputFeed.Move(PlaceOf(away));
        Wait(1);
        InputFeed.Release();
        Assert.False(Friend.IsMoving);
        Until(static () => Friend.IsMoving, 15);
    }

    [Fact]
    public void FriendWaitsWhileThePlayerMakesADetourButNotOnceSheHasTurnedAway()
    {
        const float LongWaitSeconds = 12;
        MeetWalkingFriend();
        Child.Controller.SelectedInteractable(Friend);
        Until(static () => Friend.ActorController.IsStatic, 10);
        // She has come within three metres, is now farther away again, and stays there.
        Friend.Position += Vector3.Normalize(Friend.Position - Child.Position) / 2;
        Child.Controller.Speed = 0.001f;
        var place = Friend.Position;
        Wait(LongWaitSeconds);
        Assert.Equal(place, Friend.Position);
        Child.Controller.StopMoving();
        Until(static () => Friend.IsMoving, LongWaitSeconds);
    }

    [Fact]
    public void FriendWaitsWhileAHeldFingerLeadsThePlayerToHim()
    {
        const float LongWaySeconds = 8;
        MeetWalkingFriend();
        InputFeed.Move(PlaceOf(Friend.Position + new Vector3(0, 0.4f, 0)));
        InputFeed.Press();
        Wait(0.1f);
        Child.Controller.Agent.Speed = 0.001f;
        WaitChecking(LongWaySeconds, static () => Assert.False(Friend.IsMoving));
        InputFeed.Release();
    }

    /// <summary>Lets the player see the otter on his way between his two places, from beyond the distance at which he stops by himself.</summary>
    private void MeetWalkingFriend()
    {
        World.GoTo(AreaNames.FishingHole);
        Here.StudentManager.ExitArea();
        // The camera changes only for a player who walks past its threshold.
        Child.Controller.WalkToWorldPoint(new Vector3(6, 0, 0.5f));
        Until(static () => !Child.IsMoving, 30);
        Until(() => Friend.IsMoving && Child.Position.Distance2D(Friend.Position) > 4, 60);
        Wait(0.2f);
    }
}
