/*
 * Checks how the game guides a child who hesitates, strays or has coins to spend, by the hand that
 * points, the trail of crumbs and the way home to the wardrobe. A test enters an area, puts the
 * player and other objects where the case needs them, and waits with a limit for the hand or the
 * trail before it taps. Hand and trail are reached through static members, so a test sees
 * whichever hand is current, whoever made it. PlaceOf turns positions into pixels for the present
 * view, so places are taken only after the player stands where she should. WinCoinsFarFromHome and
 * PutGameBelowHand set up the scenes that several tests share.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities;
using Client.Activities.Common.UITutorial;
using Client.Areas;
using Client.Areas.Generated;
using Client.Areas.Guidance;
using Client.Areas.Transitions;
using Client.Areas.Triggers;
using Client.Dialogue;
using Client.Learning;
using Client.Physicals;
using Client.Screens.Common;
using Client.Screens.Fitting;
using Client.Sequences.RewardCoinsOrItem;
using Client.Sequences.RewardCoinsOrItem.Physicals;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Velmont.Wrenfold.API.Models.Shared;
using Xunit;
using static Client.Sequences.RewardCoinsOrItem.RewardCoinsOrItemSequence;
using static Tests.Support.GameState;

namespace Tests.Areas;

public sealed class WorldGuideTests : EndToEndTestBase
{
    [Fact]
    public void TapOnTheHandThatHelpsAHesitatingChildLeadsOutOfARoomWithoutTrail()
    {
        World.GoTo(AreaNames.MusicRoom);
        // The two waits frame the moment at which the hand comes: not within the first four
        // seconds, but before six have passed.
        Wait(4);
        Assert.Null(TutorialHand.CurrentGesture);
        Wait(2);
        Assert.NotNull(TutorialHand.CurrentGesture);
        Tap("TutorialHand/Tapping");
        Until(static () => AreaManager.CurrentAreaIs(AreaNames.World));
    }

    [Fact]
    public void HandHelpsAChildWhoPlaysWithSomethingThatNeverEnds()
    {
        Tutor.EnterHub();
        // The prop is recognised by its interaction point, which has to equal the one in the area
        // data exactly.
        var wall = InteractiveProps.Find(static prop => prop.InteractionPoint == WorldAreaData.Interactives.Wallball.InteractionPoint)!;
        World.StandAt(wall.InteractionPoint);
        Child.Controller.SelectedInteractable(wall);
        Until(() => Child.Controller.IsInteractingWithNewInteractiveObject && !Child.IsMoving);
        Wait(2);
        Until(static () => TutorialHand.CurrentGesture != null, 10);
        Shot("hand-at-ball-wall");
        // A slow press, during which the hand disappears, and which the player needs for getting free.
        InputFeed.Move(PlaceOf(Find("TutorialHand/Tapping")));
        InputFeed.Press();
        Wait(0.5f);
        InputFeed.Release();
        // Getting free comes first and the walk after it, so the two are awaited in this order.
        // Together they show that the slow press still counted as a tap on the hand.
        Until(() => !Child.Controller.IsInteractingWithNewInteractiveObject, 3);
        Until(static () => Child.IsMoving, 1);
    }

    [Fact]
    public void HandHelpsAChildWhoOnlyWalksUpAndDownARoom()
    {
        World.GoTo(AreaNames.MusicRoom);
        var middle = Child.Position;
        // She goes left on even walks and right on odd ones, two seconds each. Seven walks may
        // pass without a hand; an eighth fails the range check.
        for (var walks = 0; TutorialHand.CurrentGesture == null; walks++)
        {
            Assert.InRange(walks, 0, 6);
            Tap(PlaceOf(middle with { X = walks % 2 == 0 ? -1.5f : 1.5f }));
            Wait(2);
        }
    }

    [Fact]
    public void HandHelpsAChildWhoKeepsTryingALockedDoor()
    {
        World.GoTo(AreaNames.World);
        Here.StudentManager.ExitArea();
        World.PlacePlayer(new Vector3(-21, 0, 17.4f));
        var door = new Vector3(-21, 1, 19.9f);
        // Ten tries of 1.5 seconds make 15 seconds in which she is never idle for long, so the
        // hand has to come because of the failed taps.
        for (var tries = 0; tries < 10; tries++)
        {
            Tap(PlaceOf(door));
            Wait(1.5f);
        }

        Assert.True(Sees("TutorialHand/Tapping"));
        // One more tap on the door must not drive the hand away, as she has still got nowhere.
        Tap(PlaceOf(door));
        Wait(0.5f);
        Assert.True(Sees("TutorialHand/Tapping"));
    }

    [Fact]
    public void PlayerShrugsAtTapsThatLeadNowhereAndTheThirdBringsTheHand()
    {
        World.GoTo(AreaNames.Formal_Garden);
        Here.StudentManager.ExitArea();
        World.PlacePlayer(new Vector3(0, 0, 5.2f));
        for (var taps = 0; taps < 3; taps++)
        {
            // Checked before each tap, so a hand that came after the first or second shrug would
            // fail here.
            Assert.Null(TutorialHand.CurrentGesture);
            Tap(PlaceOf(new Vector3(0, 2.5f, 5.5f)));
            Until(static () => Child.IsPlayingAnimation(new Client.Animation("Shrug")), 2);
            Shot($"shrug-{taps}");
            // The shrug must be over before the next tap, or the next round could take the old
            // shrug for a new one.
            Until(Child.Controller.IsPlayingDefaultAnimation, 3);
        }

        Until(static () => TutorialHand.CurrentGesture != null, 1);
    }

    [Fact]
    public void HandHelpsAChildWhoseWalkToSomethingWasBrokenOff()
    {
        Tutor.EnterHub();
        var wall = InteractiveProps.Find(static prop => prop.InteractionPoint == WorldAreaData.Interactives.Wallball.InteractionPoint)!;
        // Starting eight metres to the side leaves a walk long enough to be broken off before she
        // arrives.
        World.StandAt(wall.InteractionPoint + new Vector3(-8, 0, 0));
        Child.Controller.SelectedInteractable(wall);
        Until(static () => Child.IsMoving);
        Child.Controller.StopMoving();
        Until(static () => TutorialHand.CurrentGesture != null, 10);
    }

    [Fact]
    public void HandLeavesAChildAloneWhoListensToTheWordsAround()
    {
        World.GoTo(AreaNames.World);
        Here.StudentManager.ExitArea();
        var thing = LearningObjects[0];
        World.PlacePlayer(thing.Position - new Vector3(0, 0, 1.5f));
        // The same ten taps at the same pace as at the locked door, where the hand has to come.
        // Here each tap has an effect, so it must stay away.
        for (var taps = 0; taps < 10; taps++)
        {
            Tap(thing.SceneObject);
            Wait(1.5f);
            Assert.False(Sees("TutorialHand/Tapping"));
        }
    }

    [Fact]
    public void FriendStopsWalkingWhenTheHandPointsAtHim()
    {
        const float LongestStaySeconds = 25;
        Tutor.EnterHub();
        World.GoTo(AreaNames.Kitchen);
        // The cast also checks that the trail leads to a person here and not to a game or a door.
        var friend = (Actor)BreadCrumbs.Instance!.FindGoal()!;
        Until(static () => TutorialHand.CurrentGesture != null, 15);
        // The place is kept from before the long wait. The tap on it can only start the dialogue
        // if the friend is still standing there.
        var place = PlaceOf(Find("TutorialHand/Tapping").Transform.Parent!.SceneObject);
        WaitChecking(LongestStaySeconds, () => Assert.False(friend.IsMoving));
        Shot("hand-at-friend");
        Tap(place);
        Until(static () => DialogueManager.Instance!.Dialogue != null, 15);
    }

    /// <summary>A spoken word would also delay the hand.</summary>
    [Fact]
    public void TapOnTheHairOfAClassmateDoesNotReachTheFruitBehind()
    {
        const float HairMetres = 1.19f;
        Tutor.EnterHub();
        World.GoTo(AreaNames.Kitchen);
        var place = new Vector3(5, 0, -0.5f);
        World.PlacePlayer(place);
        var fruit = LearningObjects.Find(static thing => thing.Word == "Olive")!;
        var sight = GameCamera.VirtualCameraRender.RayThrough(PlaceOf(fruit.SceneObject));
        // Finds where the line of sight passes the height of the hair. With a camera at height 5
        // and a direction that falls by 0.5 per metre, it is (1.19 - 5) / -0.5 = 7.62 metres along
        // the line. The direction must not be level, as its Y is the divisor.
        var hair = sight.PointAt((HairMetres - sight.Origin.Y) / sight.Direction.Y);
        var classmate = Students.AllStudents[0];
        // With his feet on the ground right below that point, his hair covers the fruit.
        classmate.Position = hair with { Y = 0 };
        // The other classmates are hidden so that none of them can catch the tap instead.
        Students.AllStudents.Skip(1).ToList().ForEach(static other => other.SetActive(false));
        Shot("classmate-before-fruit");
        Tap(PlaceOf(fruit.SceneObject));
        WaitChecking(2, static () => Assert.False(Here.InteractiveWorld!.IsInteracting));
        // As while the player learns to walk.
        classmate.IgnoreRaycast = true;
        // The first tap may have moved the player or the classmate. The line of sight was taken
        // with the player at this place, so both go back before the second tap.
        World.PlacePlayer(place);
        classmate.Position = hair with { Y = 0 };
        Tap(PlaceOf(fruit.SceneObject));
        Until(static () => Here.InteractiveWorld!.IsInteracting, 2);
        Students.ExitArea();
        World.PlacePlayer(place);
        Tap(PlaceOf(fruit.SceneObject));
        Until(static () => Here.InteractiveWorld!.IsInteracting, 2);
    }

    [Fact]
    public void TapOnTheHairOfAClassmateBeforeAnAnimalReachesTheGameBehind()
    {
        const float HairMetres = 1.19f;
        World.GoTo(AreaNames.World);
        Students.BehaviourOrganizer.Stop();
        // A classmate who can be talked to would have a claim of his own to the tap, so one is
        // taken who cannot.
        var classmate = Students.AllStudents.Find(static student => !student.CanInteract())!;
        Students.AllStudents.ForEach(student => student.SetActive(student == classmate));
        var game = World.FindLauncher(static launcher => launcher.ActivityLauncherRuntimeObject.ActivityVariation == AreaNames.Mushroom_World);
        World.PlacePlayer(game.Position + new Vector3(1.5f, 0, -1.2f));
        var place = PlaceOf(game.SceneObject);
        var sight = GameCamera.VirtualCameraRender.RayThrough(place);
        var hair = sight.PointAt((HairMetres - sight.Origin.Y) / sight.Direction.Y);
        classmate.Position = hair with { Y = 0 };
        var animal = LearningObjects.Find(static thing => thing.Word.ToLower() == "dog")!;
        // Two metres behind the classmate, so that the tap meets the hair, then the animal, and
        // the game.
        animal.Position = classmate.Position + Vector3.UnitZ * 2;
        Frames();
        // Proves the setting: a plain raycast at this place finds the animal. The tap must
        // nevertheless bring up the question of the game.
        Assert.Same(animal, Child.Controller.GetRaycastResultAtMousePos(place).Physical);
        Tap(place);
        Until(static () => YesNoPrompt.Current is { IsDeleted: false }, 10);
    }

    [Fact]
    public void TutorialHandKeepsItsTargetWhenANewerHandEnds()
    {
        Tutor.EnterHub();
        var games = Here.ActivityLauncherManager.Launchers.FindAll(static launcher => launcher.IsInstatiated);
        // The order of the two matters: the hand made last decides what is pointed at, and when it
        // goes the older one takes over again. Only when both are gone is there no target.
        var older = World.Spawn(new TutorialHand(Here), default).Gesture(TutorialHand.GestureType.Tapping, games[0]);
        var newer = World.Spawn(new TutorialHand(Here), default).Gesture(TutorialHand.GestureType.Tapping, games[1]);
        Assert.Equal(games[1], TutorialHand.PointedAt);
        newer.Delete();
        Assert.Equal(games[0], TutorialHand.PointedAt);
        older.Delete();
        Assert.Null(TutorialHand.PointedAt);
    }

    [Fact]
    public void HandHelpsAHesitatingChildAfterTheProgressReportWasClosed()
    {
        Tutor.EnterHub();
        Tap("TopUI/Settings");
        Tap("ChangeStudentButton");
        // The pointer then rests on a button of the world.
        Tap("CloseButton");
        Until(static () => TutorialHand.CurrentGesture != null, 15);
    }

    [Fact]
    public void ChildWhoHasHeardTheStoryIsLedToTheActivityOfARoomWithoutTrail()
    {
        Tutor.EnterHub();
        WorldDriver.FinishAllStories();
        World.GoTo(AreaNames.Kitchen);
        // With no story left to tell, the goal in the kitchen has to become a game, within the
        // five seconds given.
        Until(static () => BreadCrumbs.Instance!.FindGoal() is ActivityLauncherPhysical, 5);
    }

    /// <summary>The kitchen has a game with the child's own words, and a storybook, which is only offered if the trail leads to it.</summary>
    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 2)]
    public void HandLeadsToEachGameOfARoomOnceAndThenToItsDoor(bool hasStory, int games)
    {
        Tutor.EnterHub();
        if (hasStory)
            StoryThreadStarter.DefaultStoryThread.CurrentStoryPoint!.Finish();
        else
            WorldDriver.FinishAllStories();
        World.GoTo(AreaNames.Kitchen);
        Wait(1);
        // The storybook is offered only while the trail leads to it, so new paths are forced until
        // one does. With the story still going on this is skipped, which leaves one game instead
        // of two.
        while (!hasStory && BreadCrumbs.Instance!.FindGoal() is not ActivityLauncherPhysical { ActivityConfig.Type: EngineActivityType.Storybook2 })
            BreadCrumbs.Instance.ForceNewPath();
        // Each question is refused, and a refused game must not be pointed at again. With two
        // games, the first two hands lead to questions and the third to the door.
        for (var refusals = 0; refusals < games; refusals++)
        {
            FollowHand();
            Until(static () => YesNoPrompt.Current != null);
            Tap("CrossButton");
            Until(static () => YesNoPrompt.Current == null);
        }

        FollowHand();
        Until(static () => AreaManager.CurrentAreaIs(AreaNames.World));

        void FollowHand()
        {
            // Waits until the hand can be seen, not merely until it exists, because the tap goes
            // to its place on the screen.
            Until(static () => Sees("TutorialHand/Tapping"), 10);
            Tap("TutorialHand/Tapping");
        }
    }

    /// <summary>From where the storybook was read, the monster's pot lies off screen, beside the button for the map.</summary>
    [Fact]
    public void HandThatPointsOffScreenIsWholeAndCanBeTapped()
    {
        Tutor.EnterHub();
        WorldDriver.FinishAllStories();
        World.GoTo(AreaNames.Kitchen);
        // The buttons have to be shown, as the check below is about a hand that keeps clear of
        // them.
        CommonUI.SetVisible(CommonUI.DisplayMode.Main);
        Wait(1);
        // Forces new paths until the trail leads to the battle, the game that is off screen from
        // where the player is put next.
        while (BreadCrumbs.Instance!.FindGoal() is not ActivityLauncherPhysical { ActivityConfig.Type: EngineActivityType.Battle })
            BreadCrumbs.Instance.ForceNewPath();
        World.PlacePlayer(new Vector3(-0.5f, 0, -1.5f));
        Until(static () => Sees("TutorialHand/Tapping"), 10);
        ShotAfter("hand-points-off-screen", seconds: 0.3f);
        var hand = Find("TutorialHand/Tapping/Hand").Get<UiRect>()!;
        // All four corners are checked for two things: that they are on the screen, and that no
        // part of the interface lies there to catch a tap.
        foreach (var corner in hand.WorldCorners)
        {
            var point = PlaceOf(corner, GameCanvas.CanvasCamera);
            Assert.True(GameCanvas.CanvasCamera.PixelArea.Contains(point), $"The edge cuts off the hand at {point}.");
            var hits = new List<UiHit>();
            GameCanvas.GraphicRayCaster.CollectHits(point, hits);
            Assert.Empty(hits);
        }

        // Taps the picture of the hand and not its fingertip, since a child may hit either. The
        // limit leaves time for the walk to the game.
        Tap("TutorialHand/Tapping/Hand");
        Until(static () => YesNoPrompt.Current != null, 15);
    }

    [Fact]
    public void FruitBesideTheFingertipOfTheHandCanBeTapped()
    {
        const float PixelsBesideFingertip = 45;
        Tutor.EnterHub();
        World.GoTo(AreaNames.Kitchen);
        Until(static () => TutorialHand.PointedAt is Actor, 10);
        var fingertip = PlaceOf(Find("TutorialHand/Tapping").Transform.Parent!.SceneObject);
        var sight = GameCamera.VirtualCameraRender.RayThrough(fingertip - new Vector2(PixelsBesideFingertip, 0));
        var fruit = LearningObjects[0];
        // The way from the fruit's position to the middle of its collider. It is subtracted below
        // so that the middle, and not the position, comes to lie on the line of sight.
        var middle = fruit.Colliders![0].Bounds.Centre - fruit.Position;
        // One metre nearer to the camera than the friend, so that the fruit is in front of him and
        // the tap beside the fingertip belongs to it.
        fruit.Position = sight.PointAt(Vector3.Distance(sight.Origin, TutorialHand.PointedAt!.Position) - 1) - middle;
        ShotAfter("fruit-beside-hand", seconds: 0.1f);
        Tap(PlaceOf(fruit.SceneObject));
        Until(static () => Here.InteractiveWorld!.IsInteracting, 2);
    }

    [Fact]
    public void HandThatPointsAtADoorBehindThePlayerLeavesHerFaceFree()
    {
        const float FacePixels = 50;
        Tutor.EnterHub();
        World.GoTo(AreaNames.RobotStation);
        World.PlacePlayer(new Vector3(0, 0, -2.9f));
        Until(static () => TutorialHand.PointedAt is DoorwayTrigger, 10);
        ShotAfter("hand-at-door-behind-player", seconds: 0.3f);
        var face = PlaceOf(Child.Position + GameCamera.FocusOffset);
        var hand = Find("TutorialHand/Tapping/Hand").Get<UiRect>()!;
        // The middle of the picture is given in its own coordinates, so it goes to the world first
        // and from there to pixels of the canvas camera.
        var palm = PlaceOf(hand.Transform.PointToWorld(new Vector3(hand.Rect.Centre, 0)), GameCanvas.CanvasCamera);
        // Fingertip and palm are checked apart, because a hand that points past her face could
        // still cover it with its palm.
        Assert.True(Vector2.Distance(face, PlaceOf(Find("TutorialHand/Tapping"))) > FacePixels, "The hand points at her face.");
        Assert.True(Vector2.Distance(face, palm) > FacePixels, "The palm hides her face.");
    }

    [Fact]
    public void TrailDoesNotLeadToAGameThatNeedsAMissingMicrophone()
    {
        // A condition of the test: on a machine with a microphone, the trail would be free to lead
        // to such games.
        Assert.Empty(GameEngine.Microphone.Devices);
        Tutor.EnterHub();
        WorldDriver.FinishAllStories();
        World.GoTo(AreaNames.RobotStation);
        // Makes sure that such a game is there and loaded. Without one, the trail could not lead
        // to it anyway and the loop would prove nothing.
        Assert.Contains(Here.ActivityLauncherManager.Launchers, static launcher => launcher.IsInstatiated && launcher.ActivityConfig.RequiresMicrophone);
        // The goal may change with each forced path, so five are tried and not just one.
        for (var trail = 0; trail < 5; trail++)
        {
            BreadCrumbs.Instance!.ForceNewPath();
            Assert.False(BreadCrumbs.Instance.FindGoal() is ActivityLauncherPhysical { ActivityConfig.RequiresMicrophone: true });
        }
    }

    /// <summary>The microphone is itself a toy, which must not drive the hand away.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1.5f)]
    public void HandPointsAtTheMicrophoneOfAGameAndNotBesideIt(float metresToTheRight)
    {
        Tutor.EnterHub();
        WorldDriver.FinishAllStories();
        World.GoTo(AreaNames.RobotStation);
        // Comes before the trail is sent to the game, because without a microphone the trail leads
        // to no game that needs one and the loop below would not end.
        TutorDriver.SayIntoMicrophone(null);
        var game = World.FindLauncher(static launcher => launcher.ActivityConfig.RequiresMicrophone);
        Wait(1);
        World.PlacePlayer(game.Position + new Vector3(metresToTheRight, 0, -2));
        while (BreadCrumbs.Instance!.FindGoal() != game)
            BreadCrumbs.Instance.ForceNewPath();
        Until(static () => TutorialHand.CurrentGesture != null, 15);
        ShotAfter("hand-at-microphone" + metresToTheRight, seconds: 0.3f);
        var hand = PlaceOf(Find("TutorialHand/Tapping").Transform.Parent!.SceneObject);
        // What lies under the fingertip must be the game itself, both when she stands straight
        // before it and when she stands 1.5 metres to the side.
        Assert.Same(game, Child.Controller.GetRaycastResultAtMousePos(hand).Physical);
    }

    [Fact]
    public void TapOnTheHandThatHelpsAHesitatingChildCollectsACoin()
    {
        Tutor.EnterHub();
        // Creating the sequence is enough to start it, so the object itself is not kept. The coin
        // comes a little later, hence the wait for it.
        _ = new RewardCoinsOrItemSequence(1, null);
        Until(static () => RewardObjects.Count == 1);
        Until(static () => TutorialHand.CurrentGesture != null, 15);
        Shot("hand-at-coin");
        Tap("TutorialHand/Tapping");
        Until(static () => RewardObjects.Count == 0, 10);
        Assert.Equal(1, Coins);
    }

    [Fact]
    public void HandShowsTheTrailToAChildWhoHasLeftACoinFarBehind()
    {
        Tutor.EnterHub();
        _ = new RewardCoinsOrItemSequence(1, null);
        Until(static () => RewardObjects.Count == 1);
        Wait(3);
        // Twelve metres away, the coin is too far behind to be what the hand should show.
        RewardObjects[0].Position = Child.Position - Vector3.UnitX * 12;
        Until(static () => TutorialHand.CurrentGesture != null, 15);
        ShotAfter("coin-far-behind", seconds: 0.3f);
        Tap("TutorialHand/Tapping");
        Until(static () => Child.IsMoving, 1);
        // A walk may be a journey with a destination of its own. If there is none, the agent knows
        // where she is going.
        var destination = Child.Controller.CurrentJourney?.Destination ?? Child.Controller.Agent.Destination;
        // A destination within half a metre of a crumb shows that the tap led along the trail and
        // not back to the coin.
        Assert.Contains(BreadCrumbs.Instance!.VisibleCrumbs, crumb => crumb.Position.Distance2D(destination) < 0.5f);
    }

    /// <summary>A coin that is seen beside the player's head is pointed at. For one behind it, the hand stands beside the player.</summary>
    [Theory]
    [InlineData(0, 80)]
    [InlineData(-0.2f, 50)]
    [InlineData(-0.55f, 20)]
    public void HandPointsAtACoinBehindThePlayerWithoutPointingAtThePlayer(float metresToTheRight, float farthestPixels)
    {
        const float PlayerRadiusPixels = 50;
        Tutor.EnterHub();
        _ = new RewardCoinsOrItemSequence(1, null);
        Until(static () => RewardObjects.Count == 1);
        Wait(3);
        var camera = GameCamera.GetMainCamera().Transform;
        // The view direction is laid flat on the ground first, so that the coin ends up 1.3 metres
        // behind her as the camera sees it, and not below the floor. Negative values move it to
        // the left.
        RewardObjects[0].Position = Child.Position + Vector3.Normalize(camera.Forward.SetY(0)) * 1.3f + camera.Right * metresToTheRight;
        Until(static () => TutorialHand.CurrentGesture != null, 15);
        ShotAfter("hand-at-coin" + metresToTheRight, seconds: 0.3f);
        var hand = PlaceOf(Find("TutorialHand/Tapping").Transform.Parent!.SceneObject);
        // Both distances count. With the coin right behind her, the hand has to be more than 50
        // pixels from her middle but at most 80 from the coin. The farther the coin is to the
        // side, the closer the hand must get to it.
        Assert.True(Vector2.Distance(hand, PlaceOf(Child.Position + Vector3.UnitY / 2)) > PlayerRadiusPixels, "The hand points at the player.");
        Assert.InRange(Vector2.Distance(hand, PlaceOf(((ThrownReward)RewardObjects[0]).Middle)), 0, farthestPixels);
        Tap("TutorialHand/Tapping");
        Until(static () => RewardObjects.Count == 0, 10);
    }

    [Fact]
    public void GameUnderThePalmOfTheHandThatPointsAtTheTrailCanBeTapped()
    {
        // At 2.2 metres before the crumb, the game lies lower on the screen, under the palm and
        // clear of the fingertip.
        PutGameBelowHand(metresBeforeCrumb: 2.2f);
        Tap("TutorialHand/Tapping/Hand");
        Until(static () => YesNoPrompt.Current != null, 10);
    }

    [Fact]
    public void FingertipThatPointsAtTheTrailBesideAGameLeadsAlongTheTrail()
    {
        // At 0.4 metres the game is right beside the fingertip, where the tap is still meant for
        // the trail.
        var crumb = PutGameBelowHand(metresBeforeCrumb: 0.4f);
        Tap("TutorialHand/Tapping");
        // The crumb at which the hand pointed goes from the trail once she has followed it. That
        // and the missing question show which way the tap was taken.
        Until(() => !BreadCrumbs.Instance!.VisibleCrumbs.Contains(crumb), 5);
        Assert.Null(YesNoPrompt.Current);
    }

    [Fact]
    public void HandLeadsAChildWithCoinsHomeToBuyClothesUntilSheRefuses()
    {
        WinCoinsFarFromHome();
        var home = Here.GetDoorwayToArea(AreaNames.Bedroom)!;
        Until(() => TutorialHand.PointedAt == home, 15);
        Shot("hand-to-house");
        // The trail leads elsewhere, so it must stay hidden while the hand leads home.
        Assert.Empty(BreadCrumbs.Instance!.VisibleCrumbs);
        // Her refusal: a single walk to somewhere else, after which the next hand must have
        // another target.
        Tap(PlaceOf(Child.Position - new Vector3(2, 0, 1)));
        Until(static () => Child.IsMoving, 2);

        Until(static () => TutorialHand.CurrentGesture != null, 15);
        Assert.NotEqual(home, TutorialHand.PointedAt);
    }

    /// <summary>At the height of her house, the hand would lie on the house beside the player.</summary>
    [Theory]
    [InlineData(13.5f)]
    [InlineData(23.5f)]
    [InlineData(33.5f)]
    public void HandThatLeadsHomeFromAfarLiesOnTheWayAndNotOnAnotherHouse(float x)
    {
        WinCoinsFarFromHome();
        // Without classmates, only the houses and what else stands in the world can lie under the
        // hand.
        Students.ExitArea();
        World.PlacePlayer(new Vector3(x, 0, 17));
        Until(static () => TutorialHand.PointedAt is DoorwayTrigger, 15);
        ShotAfter("hand-on-way-home" + x, seconds: 1.2f);
        var hand = Find("TutorialHand/Tapping/Hand").Get<UiRect>()!;
        var palm = PlaceOf(hand.Transform.PointToWorld(new Vector3(hand.Rect.Centre, 0)), GameCanvas.CanvasCamera);
        // The target is a door, but from afar neither the palm nor the fingertip may lie on one,
        // because it would be the door of some other house.
        Assert.False(Child.Controller.GetRaycastResultAtMousePos(palm).Physical is DoorwayTrigger);
        Assert.False(Child.Controller.GetRaycastResultAtMousePos(PlaceOf(Find("TutorialHand/Tapping"))).Physical is DoorwayTrigger);
    }

    /// <summary>The head is wider than the classmate's collider.</summary>
    [Fact]
    public void HandPointsAtNoStarBehindAClassmatesHead()
    {
        const float FaceMetres = 0.95f;
        const float MetresBesideMiddle = 0.25f;
        Tutor.EnterHub();
        Until(static () => TutorialHand.CurrentGesture != null, 15);
        var trail = BreadCrumbs.Instance!;
        var star = FindStarAtHand();
        var place = PlaceOf(star.Physical!.Middle);
        var sight = GameCamera.VirtualCameraRender.RayThrough(place);
        var classmate = Students.AllStudents[0];
        classmate.SetActive(true);
        // The line of sight is followed to the height of the face, and he is then moved a quarter
        // of a metre aside. His collider no longer meets the line, though his head still hides the
        // star.
        classmate.Position = sight.PointAt((FaceMetres - sight.Origin.Y) / sight.Direction.Y).SetY(0) + Vector3.UnitX * MetresBesideMiddle;
        Frames();
        // Proves the setting: a raycast does not find him, so the hand has to take account of his
        // head in some other way.
        Assert.NotSame(classmate, Child.Controller.GetRaycastResultAtMousePos(place).Physical);
        // Deleting the current hand makes a new one choose its target, now with the classmate in
        // the way.
        TutorialHand.CurrentGesture!.Delete();
        Until(static () => TutorialHand.CurrentGesture != null, 15);
        ShotAfter("hand-beside-classmate", seconds: 0.3f);
        Assert.NotSame(star, FindStarAtHand());

        BreadCrumbs.Crumb FindStarAtHand()
        {
            var hand = PlaceOf(Find("TutorialHand/Tapping").Transform.Parent!.SceneObject);
            // Only crumbs with a physical can be seen and compared. Of these, the star at the hand
            // is the one nearest to it in pixels.
            return trail.VisibleCrumbs.Where(static crumb => crumb.Physical != null).MinBy(crumb => Vector2.Distance(hand, PlaceOf(crumb.Physical!.Middle)))!;
        }
    }

    [Fact]
    public void TrailComesBackWhileAChildWithCoinsKeepsWalkingElsewhere()
    {
        WinCoinsFarFromHome();
        var home = Here.GetDoorwayToArea(AreaNames.Bedroom)!;
        Until(() => TutorialHand.PointedAt == home, 15);
        // The trail must be gone first, or the loop below would end before she has taken a step.
        Until(static () => BreadCrumbs.Instance!.VisibleCrumbs.Count == 0, 1);
        while (BreadCrumbs.Instance!.VisibleCrumbs.Count == 0)
        {
            Tap(PlaceOf(Child.Position - new Vector3(2, 0, 1)));
            Wait(0.5f);
            // She has to be on the move at each check, so that the trail returns because she keeps
            // walking and not because she stands still.
            Assert.True(Child.IsMoving);
        }
    }

    /// <summary>The trail leads elsewhere, so it must not appear in between.</summary>
    [Fact]
    public void HandStillLeadsHomeAfterALookAtTheMap()
    {
        WinCoinsFarFromHome();
        var home = Here.GetDoorwayToArea(AreaNames.Bedroom)!;
        Until(() => TutorialHand.PointedAt == home, 15);
        Tap("MainBottomDisplay/WorldMap");
        // The way back can be tapped only when the map is there and the clouds have gone.
        Until(static () => All("WorldMap/Map").Count == 1 && All("CloudTransition").Count == 0);
        Tap("WorldMap/Exit");
        // Also stops when the trail appears, so that a trail that comes before the hand fails the
        // check below instead of going unnoticed.
        Until(() => TutorialHand.PointedAt == home || BreadCrumbs.Instance!.VisibleCrumbs.Count > 0, 15);
        Assert.Same(home, TutorialHand.PointedAt);
    }

    [Fact]
    public void HandComesAtOnceWhenTheChildHasFollowedTheTrailToAGate()
    {
        Tutor.EnterHub();
        World.GoTo(AreaNames.Formal_Garden);
        var gate = Assert.IsType<DoorwayTrigger>(BreadCrumbs.Instance!.FindGoal());
        World.PlacePlayer(gate.InteractionPoint - new Vector3(0, 0, 3));
        Until(static () => BreadCrumbs.Instance!.VisibleCrumbs.Count > 0, 5);
        Child.Controller.WalkToWorldPoint(BreadCrumbs.Instance!.VisibleCrumbs[^1].Position);
        // The walk may not start at once. Without this wait, the next one would be over before she
        // has moved.
        Until(static () => Child.IsMoving);
        Until(static () => !Child.IsMoving);
        // Two seconds, where other tests allow up to fifteen: she has done what the trail asked
        // and should not have to wait.
        Until(() => TutorialHand.PointedAt == gate, 2);
    }

    [Fact]
    public void HandDoesNotLeadAwayAtOnceWhileTheGameOfTheTrailLoadsAgain()
    {
        Tutor.EnterHub();
        WorldDriver.FinishAllStories();
        World.GoTo(AreaNames.RobotStation);
        var game = World.FindLauncher(static launcher => launcher is { IsInstatiated: true, ActivityConfig.Type: EngineActivityType.NurseryRhyme });
        // The way out is in view from there.
        game.Position = new Vector3(1.6f, 0, -8.3f);
        // At least one new path is forced after the game was moved, so that the trail leads to its
        // new place even if it was the goal before.
        do
            BreadCrumbs.Instance!.ForceNewPath();
        while (BreadCrumbs.Instance.FindGoal() != game);
        World.StandAt(game.Position);
        game.Delete();
        // With the game gone, the way out becomes the goal. The hand must still hold back for
        // three seconds, since the game may be about to return.
        Until(static () => BreadCrumbs.Instance!.FindGoal() is DoorwayTrigger, 1);
        WaitChecking(seconds: 3, static () => Assert.Null(TutorialHand.CurrentGesture));
    }

    [Fact]
    public void OneTapOnTheHandLeadsThroughTheDoorAtTheEndOfTheTrail()
    {
        Tutor.EnterHub();
        var door = (DoorwayTrigger)BreadCrumbs.Instance!.FindGoal()!;
        // Away from the door, so that the one tap has to bring about both the walk and the passage
        // through it.
        World.PlacePlayer(door.InteractionPoint + new Vector3(3, 0, -4));
        Until(static () => TutorialHand.CurrentGesture != null, 15);
        ShotAfter("hand-at-door", seconds: 0.3f);
        Tap("TutorialHand/Tapping");
        Until(() => AreaManager.CurrentAreaIs(door.TargetArea), 15);
    }

    [Fact]
    public void HandLeadsAChildWithCoinsHomeAsSoonAsSheLeavesAHouse()
    {
        const float OneGlance = 2;
        WinCoinsFarFromHome();
        World.GoTo(AreaNames.Kitchen);
        AreaManager.EnterArea(AreaNames.World, new Vector3(-1.2f, 0, 8), TransitionType.CircleFade);
        // The two seconds of the glance count from the end of the transition, so it is awaited
        // first.
        Until(static () => !AreaManager.InTransition, 10);
        Until(static () => TutorialHand.PointedAt == Here.GetDoorwayToArea(AreaNames.Bedroom), OneGlance);
        Assert.Empty(BreadCrumbs.Instance!.VisibleCrumbs);
    }

    /// <summary>The visits to other houses are her refusals.</summary>
    [Fact]
    public void TrailComesBackWhenAChildWithCoinsKeepsVisitingOtherHouses()
    {
        WinCoinsFarFromHome();
        var home = Here.GetDoorwayToArea(AreaNames.Bedroom)!;
        for (var visits = 0; visits < 3; visits++)
        {
            World.GoTo(AreaNames.Kitchen);
            // She comes out 4, 8 and then 12 metres beside her own house, so she could go home
            // each time but enters the kitchen again.
            AreaManager.EnterArea(AreaNames.World, home.InteractionPoint + new Vector3(4 + 4 * visits, 0, -1), TransitionType.CircleFade);
            Until(static () => !AreaManager.InTransition, 10);
            // Gives the guidance time to appear after each visit. Either kind will do, as it is
            // open at which visit the trail returns.
            Until(static () => TutorialHand.CurrentGesture != null || BreadCrumbs.Instance!.VisibleCrumbs.Count > 0, 3);
        }

        Until(static () => BreadCrumbs.Instance!.VisibleCrumbs.Count > 0, 8);
    }

    [Fact]
    public void HandLeadsHomeAgainAfterTapsOnAnAnimalThatIsFartherAway()
    {
        WinCoinsFarFromHome();
        Students.ExitArea();
        var home = Here.GetDoorwayToArea(AreaNames.Bedroom)!;
        var animal = LearningObjects.MinBy(static thing => thing.Position.Distance2D(Child.Position))!;
        for (var taps = 0; taps < 2; taps++)
        {
            Until(() => TutorialHand.PointedAt == home, 15);
            // The animal is put on her far side, so that going to it takes her away from home.
            // This must not count as a refusal.
            animal.Position = Child.Position - new Vector3(2.8f, 0, 0.5f);
            Frames();
            Tap(animal.SceneObject);
            // The tap makes the hand go. Only after that can the wait below tell a new hand from
            // the old one.
            Until(static () => TutorialHand.CurrentGesture == null, 2);
            Until(() => Child.Position.Distance2D(animal.Position) < 1.2f, 5);
            // The trail must not appear in between, because it leads elsewhere.
            Until(() => TutorialHand.PointedAt == home || BreadCrumbs.Instance!.VisibleCrumbs.Count > 0, 15);
            Assert.Same(home, TutorialHand.PointedAt);
        }
    }

    [Fact]
    public void HandLeadsHomeAgainAfterPlayAtABallWallThatIsFartherAway()
    {
        WinCoinsFarFromHome();
        var home = Here.GetDoorwayToArea(AreaNames.Bedroom)!;
        Students.ExitArea();
        var wall = InteractiveProps.Find(static prop => prop.InteractionPoint == WorldAreaData.Interactives.Wallball.InteractionPoint)!;
        var toHome = home.Position - wall.InteractionPoint;
        // Three metres from the wall on the side of home, so that the walk to the wall leads away
        // from the house.
        World.PlacePlayer(wall.InteractionPoint + Vector3.Normalize(toHome) * 3);
        Until(() => TutorialHand.PointedAt == home, 15);
        Child.Controller.SelectedInteractable(wall);
        Until(static () => Child.Controller.IsInteractingWithNewInteractiveObject, 5);
        Until(static () => TutorialHand.CurrentGesture != null, 20);
        // Playing is no refusal: the hand that comes next, while or after she plays, has to show
        // the same door.
        Assert.Same(home, TutorialHand.PointedAt);
    }

    [Fact]
    public void HandLeadsHomeAgainAfterBrokenOffWalksRoundAFence()
    {
        const float WalkMetres = 1.2f;
        WinCoinsFarFromHome();
        World.PlacePlayer(new Vector3(-25, 0, 14));
        for (var walks = 0; walks < 2; walks++)
        {
            Until(static () => TutorialHand.PointedAt is DoorwayTrigger, 15);
            var start = Child.Position;
            Tap("TutorialHand/Tapping");
            // Measured in a straight line from where she started, to be sure that each walk had
            // begun before it is broken off.
            Until(() => Vector3.Distance(start, Child.Position) > WalkMetres, 5);
            Child.Controller.StopMoving();
        }

        Until(static () => TutorialHand.CurrentGesture != null, 15);
        // Two walks that were cut short must not be taken for two refusals, as she set out for
        // home both times.
        Assert.IsType<DoorwayTrigger>(TutorialHand.PointedAt);
    }

    /// <summary>The house is off the screen. A slow press makes the hand disappear before it ends.</summary>
    [Theory]
    [InlineData(0.1f)]
    [InlineData(0.8f)]
    public void TapOnTheHandLeadsAChildWithCoinsAllTheWayToTheWardrobe(float pressSeconds)
    {
        WinCoinsFarFromHome();
        Until(static () => TutorialHand.PointedAt is DoorwayTrigger, 15);
        ShotAfter("hand-to-distant-house", 0.3f);
        InputFeed.Move(PlaceOf(Find("TutorialHand/Tapping")));
        InputFeed.Press();
        Wait(pressSeconds);
        InputFeed.Release();
        // If the press had counted as a step elsewhere, the trail would come back. It has to stay
        // away both after a short tap and after a press that outlasts the hand.
        WaitChecking(seconds: 2, static () => Assert.Empty(BreadCrumbs.Instance!.VisibleCrumbs));
        Until(static () => AreaManager.CurrentAreaIs(AreaNames.Bedroom), 40);
        // The way has two parts: the first tap brings her to the bedroom, and a second hand there
        // leads to the wardrobe.
        Until(static () => Sees("TutorialHand/Tapping"), 10);
        Tap("TutorialHand/Tapping");
        Until(static () => ScreenManager.CurrentIs<FittingScreen>(), 15);
    }

    /// <summary>The wardrobe's tutorial ends without a record when the child takes off what she was shown, or leaves immediately after a purchase.</summary>
    [Fact]
    public void HandDoesNotLeadAChildHomeWhoHasBoughtClothesAlone()
    {
        const int ManyCoins = 45;
        Tutor.EnterHub();
        Flags.Set(InGameFlags.Coins, ManyCoins);
        new WardrobeDriver(this).Open(ManyCoins);
        Tap("IconGroupHeader/Top");
        Tap(WardrobeDriver.OnSale.SceneObject);
        Wait(2);
        // Takes off what she was shown and puts it on again before she buys it and leaves at once,
        // which covers both ways in which the tutorial goes unrecorded.
        Tap("ButtonRevert");
        Tap(WardrobeDriver.OnSale.SceneObject);
        Tap(PlaceOf(Find("ButtonCart")));
        Tap("ButtonExit");
        Until(static () => !ScreenManager.CurrentIs<FittingScreen>());
        // The purchase itself is recorded, which is what must keep the hand from leading her home
        // below.
        Assert.True(Flags.GetFlag(InGameFlags.FittingTutorial_DidBuyOutfit, false));
        World.GoTo(AreaNames.World);
        // Gives her coins for clothes once more, so that the purchase alone makes the difference
        // to the tests in which the hand leads home.
        WinCoinsFarFromHome();
        Until(static () => TutorialHand.CurrentGesture != null, 15);
        Assert.False(TutorialHand.PointedAt is DoorwayTrigger);
    }

    /// <summary>Ends a game in the hub with enough coins for the cheapest clothes.</summary>
    private void WinCoinsFarFromHome()
    {
        const int Price = 3;
        Tutor.EnterHub();
        World.PlacePlayer(new Vector3(-1.2f, 0, 8));
        Tutor.StartActivity();
        ActivityManager.Instance!.Current!.Quit();
        Until(static () => ActivityManager.Instance!.Current == null);
        // Set last and not added, so that she has exactly three coins whatever the game or an
        // earlier step has given her.
        Flags.Set(InGameFlags.Coins, Price);
    }

    /// <summary>Waits until the hand points at the trail, and moves a game between the camera and the trail.</summary>
    /// <returns>The crumb at which the hand points.</returns>
    private BreadCrumbs.Crumb PutGameBelowHand(float metresBeforeCrumb)
    {
        Tutor.EnterHub();
        Until(static () => TutorialHand.CurrentGesture != null, 15);
        // Only a game that has loaded and has a range to interact in can compete with the trail
        // for the tap.
        var launcher = Here.ActivityLauncherManager.Launchers.Find(static one => one is { IsInstatiated: true, InteractRange: > 0 })!;
        var hand = PlaceOf(Find("TutorialHand/Tapping").Transform.Parent!.SceneObject);
        // The hand is placed in pixels, so the crumb it means is the nearest one on the screen and
        // not the nearest in the world.
        var crumb = BreadCrumbs.Instance!.VisibleCrumbs.MinBy(shown => Vector2.Distance(hand, PlaceOf(shown.Position)))!;
        var away = Vector3.Normalize(GameCamera.GetMainCamera().Transform.Forward.SetY(0));
        // Moved from the crumb towards the camera along the ground. The hand was chosen before
        // this, so it still points at the trail with the game now below it.
        launcher.Position = crumb.Position - away * metresBeforeCrumb;
        ShotAfter("launcher-under-hand", seconds: 0.2f);
        return crumb;
    }
}
