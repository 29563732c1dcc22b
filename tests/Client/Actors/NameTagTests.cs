using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.Areas.Guidance;
using Client.Enums;
using Client.Physicals;
using Client.Stories;
using GameEngine;
using Tech.Engine;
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
        // Name tags are placed nearer to the camera than their students, so only their screen position can be compared.
        var aboveHead = PlaceOf(kim.Position + new Vector3(0, 1.35f, 0));
        Assert.InRange(Vector2.Distance(PlaceOf(nameTag.Transform.Position), aboveHead), 0, 15);
        Shot("name");

        var scale = nameTag.Transform.Scale.X;
        var closeUp = GameCamera.CreateCloseUpOfPositions([kim.Position], 5, LerpMode.Snap);
        Wait(0.7f);
        Assert.False(nameTag.SceneObject.ActiveInScene);
        closeUp.Delete(LerpMode.Snap);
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
        WaitChecking(TurnSeconds, () => Assert.InRange(Vector2.Distance(PlaceOf(nameTag.Transform.Position), place), 0, 5));
    }

    [Fact]
    public void NameYieldsToALetterOfTheTrail()
    {
        World.EnterOpenGround();
        var letter = WaitForLetter();
        Students.CreateStudentNamed(ActorNames.Kim, out var kim);
        kim.ActorController.Warp(letter.Position, Child.Rotation);
        Wait(2);
        var name = kim.SceneObject.GetBelow<WorldText>().Single().Transform;
        Assert.InRange(name.Scale.X, 0.01f, 1);

        const float NameHeightMetres = 1.1f;
        letter.ReadingLift = NameHeightMetres;
        ShotAfter("name-behind-letter", 0.5f);
        Assert.Equal(0, name.Scale.X);
    }

    [Fact]
    public void WordOfAnObjectRisesAboveTheLetterOverThePlayersFace()
    {
        const float FaceMetres = 0.8f;
        const float LetterPixels = 45;
        World.EnterOpenGround();
        var letter = WaitForLetter();
        World.PlacePlayer(letter.Position - Vector3.UnitZ);
        while (PlaceOf(letter.Physical!.Position).Y < PlaceOf(Child.Top).Y + LetterPixels)
        {
            letter.ReadingLift += 0.05f;
            Frames();
        }

        var word = World.Spawn(new InteractiveObjectNameTag(Here), Child.Position + Vector3.UnitY * FaceMetres);
        word.Initialise("tree");
        word.ShowNameTag();
        Wait(2);
        Shot("word-above-letter");
        Assert.True(PlaceOf(word.Position).Y > PlaceOf(letter.Physical!.Position).Y);
    }

    [Fact]
    public void WordOfAnObjectYieldsToTheFaceOfAFriend()
    {
        const float FaceMetres = 0.6f;
        World.GoTo(AreaNames.Kitchen);
        Here.StudentManager.ExitArea();
        var friend = Here.NPCManager.Get(ActorNames.Bulldog)!.Actor;
        PlaceFriend(new Vector3(4, 0, 1));
        World.PlacePlayer(new Vector3(-1.6f, 0, -1));
        var word = All<RichText>().Single(static text => text.Text == "banana").Transform;
        Shot("word");
        Assert.InRange(word.Scale.X, 0.001f, 1);

        var eye = Camera.Main!.Transform.Position;
        var sight = word.Position - eye;
        PlaceFriend(eye + sight * ((FaceMetres - eye.Y) / sight.Y));
        ShotAfter("word-before-friend", 0.5f);
        Assert.Equal(0, word.Scale.X);

        void PlaceFriend(Vector3 place)
        {
            friend.ActorController.StopMoving();
            friend.ActorController.Warp(place.SetY(0), friend.Rotation);
        }
    }

    private BreadCrumbs.Crumb WaitForLetter()
    {
        var trail = BreadCrumbs.Instance!;
        Until(() => trail.VisibleCrumbs.Any(IsLetter) && trail.VisibleCrumbs.All(static crumb => crumb.IsVisible), 20);
        return trail.VisibleCrumbs.First(IsLetter);

        static bool IsLetter(BreadCrumbs.Crumb crumb) => crumb is { Type: BreadCrumbPhysical.CrumbType.Phoneme, Physical: not null };
    }
}
