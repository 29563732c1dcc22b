/*
 * Checks where the texts above students and learning objects appear and when they hide. The tests
 * find the WorldText in the scene below its owner, let the game run until it has settled, and then
 * compare places on the screen or ask whether the text is active. Waits matter here, since the
 * texts react to the camera and the player only as time passes.
 */
using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.Enums;
using Client.Physicals;
using Client.Stories;
using GameEngine;
using Tech.Flow;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Actors;

public sealed class NameTagTests : EndToEndTestBase
{
    [Fact]
    public void NameTagStaysAboveItsStudentAndHidesDuringCloseUps()
    {
        World.EnterOpenGround();
        Students.CreateStudentNamed(ActorNames.Kim, out var kim);
        kim.ActorController.Warp(Child.Position + Vector3.UnitX, Child.Rotation);
        Wait(2);
        var nameTag = kim.SceneObject.GetBelow<WorldText>().Single();
        Assert.Equal("Kim", nameTag.Text);
        // The comparison is made on the screen, so a tag that is drawn nearer to the camera than
        // the student also passes.
        var aboveHead = PlaceOf(kim.Position + new Vector3(0, 1.53f, 0));
        Assert.InRange(Vector2.Distance(PlaceOf(nameTag.Transform.Position), aboveHead), 0, 15);
        Shot("name");

        var scale = nameTag.Transform.Scale.X;
        var closeUp = GameCamera.CreateCloseUpOfPositions([kim.Position], 5, LerpMode.Snap);
        Wait(0.7f);
        Assert.False(nameTag.SceneObject.ActiveInScene);
        closeUp.Delete(LerpMode.Snap);
        // The tag is still hidden 0.5 s after the close-up ends and must be back at 2 s, with the
        // scale it had before.
        Wait(0.5f);
        Assert.False(nameTag.SceneObject.ActiveInScene);
        Wait(1.5f);
        Assert.True(nameTag.SceneObject.ActiveInScene);
        Assert.Equal(scale, nameTag.Transform.Scale.X, 2);
    }

    [Fact]
    public void NameTagStaysAboveAStudentWhoTurnsAround()
    {
        World.EnterOpenGround();
        Students.CreateStudentNamed(ActorNames.Kim, out var kim);
        kim.ActorController.Warp(Child.Position + Vector3.UnitX, Child.Rotation);
        Wait(2);
        var nameTag = kim.SceneObject.GetBelow<WorldText>().Single();
        var place = PlaceOf(nameTag.Transform.Position);

        const float TurnSeconds = 0.5f;
        Glidex.RotateTo(kim.SceneObject, new Vector3(0, 90, 0), TurnSeconds, Glidex.EaseType.linear);
        // The tag lies below the student in the scene and could swing round with him, so its place
        // is checked throughout the turn and not just at the end.
        WaitChecking(TurnSeconds, () => Assert.InRange(Vector2.Distance(PlaceOf(nameTag.Transform.Position), place), 0, 5));
    }

    [Fact]
    public void WordAppearsNearItsObjectUnlessSomethingBlocksThePlayer()
    {
        World.GoTo(AreaNames.World);
        Here.StudentManager.ExitArea();
        var pig = LearningObjects.Find(static thing => thing.Word == "Pig")!;
        // The text hangs below the pig's parent, not the pig. It may still be hidden while the
        // player is far away, so inactive objects are searched too.
        var word = pig.Transform.Parent!.SceneObject.GetBelow<WorldText>(inactiveToo: true).Single();
        Assert.Equal("pig", word.Text);
        World.PlacePlayer(pig.Position + new Vector3(1.5f, 0, 0));
        ShotAfter("word", seconds: 1);
        Assert.True(word.SceneObject.ActiveInScene);

        // Deleting the blocker is enough to lift the block; the test does not take it out of the
        // list.
        var blocker = new Transient();
        Child.Controller.InteractBlockers.Add(blocker);
        Wait(1);
        Assert.False(word.SceneObject.ActiveInScene);
        blocker.Delete();
        Wait(1);
        Assert.True(word.SceneObject.ActiveInScene);

        // The word shows at 1.5 m and hides at 2.7 m, so the limit lies between. The blocker is
        // gone by now, which leaves the distance as the only reason.
        World.PlacePlayer(pig.Position + new Vector3(2.7f, 0, 0));
        Wait(1);
        Assert.False(word.SceneObject.ActiveInScene);
    }
}
