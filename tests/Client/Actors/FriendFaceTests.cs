using System.Linq;
using System.Numerics;
using Client;
using Client.Areas;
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

    private static float FacesCamera(Actor friend) =>
        Vector3.Dot(friend.Direction, Vector3.Normalize((GameCamera.VirtualCameraRender.Transform.Position - friend.Position).SetY(0)));
}
