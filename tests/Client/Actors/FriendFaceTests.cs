using System.Linq;
using System.Numerics;
using Client;
using Client.Areas;
using Client.Dialogue;
using Client.Physicals;
using Tech.Engine;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Actors;

public sealed class FriendFaceTests : EndToEndTestBase
{
    /// <summary>The cosine of the greatest angle between a friend's sight and the camera at which both eyes are seen.</summary>
    private const float LeastCosine = 0.4f;

    [Theory]
    [InlineData(AreaNames.Kitchen)]
    [InlineData(AreaNames.Observatory)]
    [InlineData(AreaNames.Formal_Garden)]
    [InlineData(AreaNames.RobotStation)]
    public void FriendShowsTheFaceBeforeAndDuringATalk(AreaNames area)
    {
        World.GoTo(area);
        Here.StudentManager.ExitArea();
        var friend = Here.NPCManager.NPCs.Values.First().Actor;
        World.PlacePlayer(friend.InteractionPoint);
        Shot($"friend-{area}");
        Assert.InRange(FacesCamera(friend), LeastCosine, 1);
        Child.Controller.SelectedInteractable(friend);
        Until(GameManager.PlayerIsInDialogue, 10);
        ShotAfter($"friend-{area}-talks", 2);
        Assert.InRange(FacesCamera(friend), LeastCosine, 1);
    }

    /// <summary>The speakers leave the places where the player tapped the friend, and must look at each other at their new ones.</summary>
    /// <param name="loadingSeconds">The least time that the dialogue takes to load. A turn that starts at the tap may end before or after that.</param>
    [Theory]
    [InlineData(AreaNames.FishingHole, 2.2f, 1.2f, 0)]
    [InlineData(AreaNames.Kitchen, -5.7f, -0.2f, 0)]
    [InlineData(AreaNames.RobotStation, null, null, Actor.TurnDuration)]
    public void FriendAndPlayerLookAtEachOtherDuringATalk(AreaNames area, float? friendX, float? friendZ, float loadingSeconds)
    {
        World.GoTo(area);
        Here.StudentManager.ExitArea();
        var npc = Here.NPCManager.NPCs.Values.First();
        var friend = npc.Actor;
        var place = new Vector3(friendX ?? friend.Position.X, friend.Position.Y, friendZ ?? friend.Position.Z);
        var wayToPlayer = Vector3.Normalize(npc.Location.PlayerPosition!.Position - npc.Location.NpcPosition!.Position);
        World.StandAt(place - wayToPlayer);
        friend.ActorController.Warp(place, friend.Rotation);
        Child.Controller.SelectedInteractable(friend);
        Until(static () => DialogueManager.Instance!.Dialogue != null, 10);
        Frames(1, loadingSeconds);
        ShotAfter($"friend-{area}-tapped-from-behind", 2);
        AssertLooksAt(friend, Child);
        AssertLooksAt(Child, friend);
    }

    private static void AssertLooksAt(Actor actor, Actor other)
    {
        const float MostDegrees = 25;
        var away = Yaw.Between(Yaw.Of(actor.Direction), Yaw.Of(other.Position - actor.Position));
        Assert.InRange(away, -MostDegrees, MostDegrees);
    }

    private static float FacesCamera(Actor friend) =>
        Vector3.Dot(friend.Direction, Vector3.Normalize((GameCamera.VirtualCameraRender.Transform.Position - friend.Position).SetY(0)));
}
