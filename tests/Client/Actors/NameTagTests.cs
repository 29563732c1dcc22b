using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.Enums;
using Client.InteractiveWorld;
using Client.Physicals;
using Client.Screens.Common;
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
    public void WordAppearsOnlyForAnObjectThatTheChildSees()
    {
        const float PassingSeconds = 0.3f;
        var peach = StandBeside("Peach", new Vector3(1.5f, 0, 0.5f));
        Students.CreateStudentNamed(ActorNames.Kim, out var kim);
        Assert.True(IsWordShown("peach"));

        var besidePeach = kim.Position;
        HidePeach();
        Wait(PassingSeconds);
        kim.ActorController.Warp(besidePeach, kim.Rotation);
        WaitChecking(1, static () => Assert.True(IsWordShown("peach")));

        HidePeach();
        ShotAfter("word-of-hidden-object", 1.5f);
        Assert.False(IsWordShown("peach"));

        void HidePeach()
        {
            var toCamera = Vector3.Normalize((GameCamera.VirtualCameraRender.Transform.Position - peach.Position).SetY(0));
            kim.ActorController.Warp(peach.Position + toCamera * 0.6f, kim.Rotation);
        }
    }

    /// <summary>Above the player's face, the word would seem to name her.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void WordIsHiddenWhileThePlayerStandsBehindOrBeforeItsObject(float metresBehind)
    {
        var pig = StandBeside("Pig", new Vector3(0, 0, metresBehind));
        Shot($"pig-{metresBehind}");
        Assert.False(IsWordShown("pig"));

        World.PlacePlayer(pig.Position + new Vector3(1.5f, 0, 0));
        ShotAfter("word-above-object", 1);
        Assert.True(IsWordShown("pig"));
    }

    [Fact]
    public void PlayerInFrontOfAnObjectDoesNotReadTheWordOfItsNeighbour()
    {
        World.GoTo(AreaNames.Kitchen);
        Here.StudentManager.ExitArea();
        World.PlacePlayer(new Vector3(-1.6f, 0, -1));
        ShotAfter("player-before-banana", 1);
        Assert.False(IsWordShown("apple"));
    }

    /// <summary>A word that appears after a tap would seem to name the tapped object.</summary>
    [Fact]
    public void TappedObjectShowsNoWordOfItsNeighbour()
    {
        var rat = StandBeside("Rat", new Vector3(-0.9f, 0, -1.6f));
        Tap(PlaceOf(rat.FindRestingBounds().Centre));
        Until(static () => IsWordShown("rat"), 1);
        WaitChecking(6, static () => Assert.False(IsWordShown("tree")));

        var bush = InteractiveProps.Find(static prop => prop.Record.Name == "Vine4")!;
        World.PlacePlayer(bush.InteractionPoint - Vector3.UnitZ * 2);
        Tap(PlaceOf(bush.FindRestingBounds().Centre));
        Wait(0.5f);
        WaitChecking(8, static () => Assert.False(IsWordShown("tomato")));
    }

    /// <summary>A child who sees a game's question beside the word "bat" would take it for the name of the game.</summary>
    [Fact]
    public void QuestionBeforeAGameHidesTheWordsOfItsNeighbours()
    {
        World.GoTo(AreaNames.World);
        Here.StudentManager.ExitArea();
        var game = Here.ActivityLauncherManager.Launchers.MinBy(static game => LearningObjects.Min(thing => thing.Position.Distance2D(game.Position)))!;
        World.StandAtLauncher(game, new Vector3(0, 0, -1.5f));
        Tap(PlaceOf(game.FindRestingBounds().Centre));
        Until(static () => YesNoPrompt.Current != null, 10);
        Wait(1);
        Shot("question");
        WaitChecking(2, static () => Assert.DoesNotContain(LearningObjects, static thing => IsWordShown(thing.Word.ToLower())));
    }

    [Fact]
    public void WordOfAnObjectLeavesTheFaceOfAFriend()
    {
        const float FaceMetres = 0.6f;
        World.GoTo(AreaNames.Kitchen);
        Here.StudentManager.ExitArea();
        var friend = Here.NPCManager.Get(ActorNames.Bulldog)!.Actor;
        PlaceFriend(new Vector3(4, 0, 1));
        World.PlacePlayer(new Vector3(-0.7f, 0, -1));
        var word = All<RichText>().Single(static text => text.Text == "banana").Transform;
        Shot("word");
        Assert.InRange(word.Scale.X, 0.001f, 1);

        var eye = Camera.Main!.Transform.Position;
        var sight = word.Position - eye;
        PlaceFriend(eye + sight * ((FaceMetres - eye.Y) / sight.Y));
        ShotAfter("word-before-friend", 1.5f);
        Assert.Equal(0, word.Scale.X);

        void PlaceFriend(Vector3 place)
        {
            friend.ActorController.StopMoving();
            friend.ActorController.Warp(place.SetY(0), friend.Rotation);
        }
    }

    private static bool IsWordShown(string word) => All<RichText>().Exists(text => text.Text == word && text.Transform.Scale.X > 0.001f);

    /// <summary>Puts the player near the southernmost learning object of a word, without any classmates.</summary>
    private DynamicInteractable StandBeside(string word, Vector3 offset)
    {
        World.GoTo(AreaNames.World);
        Here.StudentManager.ExitArea();
        var thing = LearningObjects.Where(thing => thing.Word == word).MinBy(static thing => thing.Position.Z)!;
        World.PlacePlayer(thing.Position + offset);
        return thing;
    }
}
