using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Common.UITutorial;
using Client.Areas;
using Client.Areas.Guidance;
using Client.Areas.Triggers;
using Client.Dialogue;
using Client.InteractiveWorld;
using Client.Learning;
using Client.Physicals;
using Client.Screens.Common;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Areas;

public sealed class BreadCrumbsTests : EndToEndTestBase
{
    /// <summary>The distance from the middle of a word's picture to the head of the pictured animal.</summary>
    private static readonly Vector3 PictureHead = Vector3.UnitY * 0.2f;

    public BreadCrumbsTests() => World.GoTo(AreaNames.World);

    private static BreadCrumbs Trail => BreadCrumbs.Instance!;

    private static IEnumerable<BreadCrumbs.Crumb> Letters => Trail.VisibleCrumbs.Where(static crumb => crumb.Type == BreadCrumbPhysical.CrumbType.Phoneme);

    [Fact]
    public void TrailDoesNotLeadToAGameThatNeedsAMissingMicrophone()
    {
        Assert.Empty(GameEngine.Microphone.Devices);
        Tutor.EnterHub();
        WorldDriver.FinishAllStories();
        World.GoTo(AreaNames.RobotStation);
        Assert.Contains(Here.ActivityLauncherManager.Launchers, static launcher => launcher.IsInstatiated && launcher.ActivityConfig.RequiresMicrophone);
        for (var trail = 0; trail < 5; trail++)
        {
            BreadCrumbs.Instance!.ForceNewPath();
            Assert.False(BreadCrumbs.Instance.FindGoal() is ActivityLauncherPhysical { ActivityConfig.RequiresMicrophone: true });
        }
    }

    [Fact]
    public void BreadCrumbsPlayTheirLettersAndLeadToTheGoal()
    {
        const float ArrivalMetres = 2.5f;
        Here.StudentManager.ExitArea();
        Until(static () => Trail.VisibleCrumbs.Count > 0);
        var goal = Trail.CalculateDestination();
        // Start far from the goal, so that the way has several letters.
        World.StandAt(new Vector3(goal.X + (goal.X < 0 ? 24 : -24), 0, 17));
        Trail.ForceNewPath();
        var letters = new HashSet<AudioClip>();
        var lettersPlayed = 0;
        FMODEvent.EventAdded += sound =>
        {
            if (sound.HasProgrammerSounds && sound.ProgrammerSoundsData[0].Data is AudioClip clip && letters.Contains(clip))
                lettersPlayed++;
        };
        for (var step = 0; step < 40 && Child.Position.Distance2D(Trail.CalculateDestination()) > ArrivalMetres; step++)
        {
            Until(static () => Trail.VisibleCrumbs.Count > 0 && Trail.VisibleCrumbs.All(static crumb => crumb.IsVisible), 20);
            Shot("trail" + step);
            letters.UnionWith(Trail.VisibleCrumbs.Select(static crumb => crumb.AudioClip).OfType<AudioClip>());
            Child.Controller.WalkToWorldPoint(Trail.VisibleCrumbs.Take(6).Last().Position);
            Until(static () => !Child.IsMoving);
        }

        Assert.True(Child.Position.Distance2D(Trail.CalculateDestination()) <= ArrivalMetres);
        Assert.True(Trail.HasPhonics);
        Assert.InRange(lettersPlayed, 2, int.MaxValue);
    }

    [Fact]
    public void TrailDoesNotLeadBackAndForthWhenThePlayerHasWalkedBesideIt()
    {
        const float BesideMetres = 1.6f;
        const float LongestDetour = 3;
        Here.StudentManager.ExitArea();
        Until(static () => Trail.VisibleCrumbs.Count > 0);
        var goal = Trail.CalculateDestination();
        World.StandAt(new Vector3(goal.X + (goal.X < 0 ? 24 : -24), 0, 17));
        Trail.ForceNewPath();
        Until(static () => Trail.VisibleCrumbs.Count > 6, 10);
        Wait(2);
        Shot("beside-before");
        var letterAhead = Letters.First();
        Child.Controller.WalkToWorldPoint(Trail.VisibleCrumbs[1].Position + new Vector3(0, 0, BesideMetres));
        Until(static () => !Child.IsMoving);
        Child.Controller.WalkToWorldPoint(Trail.VisibleCrumbs[^1].Position + new Vector3(0, 0, BesideMetres));
        while (Child.IsMoving)
        {
            Wait(0.25f);
            var places = Trail.VisibleCrumbs.Select(static crumb => crumb.Position).Prepend(Child.Position).ToList();
            var length = places.Zip(places.Skip(1), Vector3.Distance).Sum();
            Shot("beside" + (int)(Clock.Game * 4));
            Assert.InRange(length - Vector3.Distance(places[0], places[^1]), 0, LongestDetour);
            if (MathF.Abs(letterAhead.Position.X - goal.X) + 1 < MathF.Abs(Child.Position.X - goal.X))
                Assert.Contains(letterAhead, Letters);
        }
    }

    /// <summary>The player walks from a loudspeaker to a toy car. The way on to the gate leads away from the camera.</summary>
    [Fact]
    public void TrailLeadsStraightOnFromWhereThePlayerStopsAndItsStarsDoNotOverlap()
    {
        const float StarMetres = 0.26f;
        var loudspeaker = new Vector3(3.2f, 0, -4.1f);
        World.GoTo(AreaNames.RobotStation);
        Here.StudentManager.ExitArea();
        World.PlacePlayer(loudspeaker);
        Assert.IsType<DoorwayTrigger>(Trail.FindGoal());
        Until(static () => Trail.VisibleCrumbs.Count > 3);
        var ahead = Trail.VisibleCrumbs[^1];
        Child.Controller.WalkToWorldPoint(new Vector3(1.6f, 0, -8.3f));
        Until(static () => Child.IsMoving);
        Until(static () => !Child.IsMoving);
        ShotAfter("trail-from-car", seconds: 3);
        // It may be a letter, or the picture that the child walks to.
        Assert.Contains(ahead, Trail.VisibleCrumbs);
        Assert.All(Trail.VisibleCrumbs, crumb => Assert.InRange(crumb.Position.Distance2D(loudspeaker), 1.5f, 9));
        var stars = Trail.VisibleCrumbs.Select(static crumb => crumb.Physical).OfType<BreadCrumbPhysical>().ToList();
        Assert.InRange(stars.Count, 3, 9);
        var starWidth = GameCamera.GetMainCamera().Transform.Right * StarMetres;
        foreach (var (near, far) in stars.Zip(stars.Skip(1)))
        {
            var place = PlaceOf(far.Position);
            Assert.InRange(Vector2.Distance(PlaceOf(near.Position), place), Vector2.Distance(PlaceOf(far.Position + starWidth), place), float.MaxValue);
        }
    }

    [Fact]
    public void TrailKeepsAllLettersWhenThePlayerStepsAside()
    {
        const float GoalMetres = 7;
        const float AsideMetres = 4;
        Here.StudentManager.ExitArea();
        Until(static () => Trail.VisibleCrumbs.Count > 0);
        var goal = Trail.CalculateDestination();
        World.PlacePlayer(goal.SetY(0) + new Vector3(goal.X < 0 ? GoalMetres : -GoalMetres, 0, 0));
        Trail.ForceNewPath();
        Until(static () => Trail.VisibleCrumbs.Count > 6 && Trail.VisibleCrumbs.All(static crumb => crumb.IsVisible), 20);
        // A word of which the player has collected the first letter.
        Show(1, "a");
        Show(6, "t");
        ShotAfter("aside-before", seconds: 0.5f);

        Child.Controller.WalkToWorldPoint(Child.Position + new Vector3(0, 0, -AsideMetres));
        Until(static () => Child.IsMoving);
        Until(static () => !Child.IsMoving);
        ShotAfter("aside-after", seconds: 2);
        Assert.Equal("at", string.Concat(Letters.Select(static letter => letter.Text)));

        static void Show(int number, string letter)
        {
            var crumb = Trail.VisibleCrumbs[number];
            crumb.Type = BreadCrumbPhysical.CrumbType.Phoneme;
            crumb.Text = letter;
        }
    }

    [Fact]
    public void CollectedPictureOfTheTrailIsShownAbovePlayersHead()
    {
        Here.StudentManager.ExitArea();
        Until(static () => Trail.VisibleCrumbs.Count > 4 && Trail.VisibleCrumbs.All(static crumb => crumb.IsVisible), 20);
        var picture = Trail.VisibleCrumbs[3];
        picture.Type = BreadCrumbPhysical.CrumbType.Icon;
        Child.Controller.WalkToWorldPoint(picture.Position);
        Until(() => !Trail.VisibleCrumbs.Contains(picture), 10);
        ShotAfter("picture-collected", seconds: 0.6f);
        Assert.InRange(picture.Physical!.Position.Y - Child.Position.Y, 1.4f, 2);
        Until(() => picture.Physical == null, 1);
    }

    [Fact]
    public void BreadCrumbsStandAboveTheEdgeOfThePodium()
    {
        const float LeastMetres = 0.15f;
        World.GoTo(AreaNames.RobotStation);
        World.StandAt(new Vector3(-19, 0, -6.8f));
        Until(static () => Trail.VisibleCrumbs.Any(static crumb => crumb.Lift > 0) && Trail.VisibleCrumbs.All(static crumb => crumb.IsVisible), 20);
        Assert.All(Trail.VisibleCrumbs, static crumb =>
        {
            foreach (var side in new[] { Vector3.UnitX, -Vector3.UnitX, Vector3.UnitZ, -Vector3.UnitZ })
            {
                var above = crumb.Physical!.Position + side * 0.2f + Vector3.UnitY;
                Assert.True(Physics.RayCast(new Ray(above, -Vector3.UnitY), out var ground, mask: 1 << Layers.Number("GROUND")));
                Assert.InRange(ground.Distance - 1, LeastMetres, float.MaxValue);
            }
        });
    }

    [Fact]
    public void TrailLeadsBackToTheHubWhenTheChildHasPlayedAllGamesOfAnArea()
    {
        WorldDriver.FinishAllStories();
        World.GoTo(AreaNames.Formal_Garden);
        var goal = new TrailGoal(Child);
        var launchers = Here.ActivityLauncherManager.Launchers;
        Until(() => launchers.Count > 1 && launchers.TrueForAll(static launcher => launcher.IsInstatiated));
        foreach (var launcher in launchers)
        {
            goal.UpdateTargetedActivityLauncherPositions();
            Assert.Contains(goal.Find(), launchers);
            goal.NoteDone(launcher);
        }

        goal.UpdateTargetedActivityLauncherPositions();
        var wayOut = Assert.IsType<DoorwayTrigger>(goal.Find());
        Assert.Equal(AreaNames.World, wayOut.TargetArea);
        Assert.InRange(goal.CalculateDestination().Distance2D(wayOut.InteractionPoint), 0, 1);
    }

    /// <summary>Behind the drum of a rhyme, the player would be hidden.</summary>
    [Fact]
    public void TrailToARhymeEndsBesideItsDrum()
    {
        WorldDriver.FinishAllStories();
        World.GoTo(AreaNames.Observatory);
        var goal = new TrailGoal(Child);
        var launchers = Here.ActivityLauncherManager.Launchers;
        Until(() => launchers.Count > 1 && launchers.TrueForAll(static launcher => launcher.IsInstatiated));
        foreach (var rhyme in launchers.Where(static launcher => launcher.ActivityConfig.Type == EngineActivityType.NurseryRhyme))
        {
            do
                goal.UpdateTargetedActivityLauncherPositions();
            while (goal.Find() != rhyme);
            var fromDrum = goal.CalculateDestination() - rhyme.Position;
            Assert.InRange(MathF.Abs(fromDrum.X), 0.5f, 1);
            Assert.InRange(fromDrum.Z, -0.3f, 0.3f);
        }
    }

    [Fact]
    public void TrailLeadsElsewhereWhenTheChildRefusesItsGame()
    {
        WorldDriver.FinishAllStories();
        World.GoTo(AreaNames.Formal_Garden);
        Until(static () => Trail.FindGoal() is ActivityLauncherPhysical { IsInstatiated: true });
        for (var refusals = 0; refusals < 2; refusals++)
        {
            var game = Assert.IsType<ActivityLauncherPhysical>(Trail.FindGoal());
            World.StandAt(game.InteractionPoint);
            Child.Controller.SelectedInteractable(game);
            Until(static () => Sees("CrossButton"), 20);
            Tap("CrossButton");
            Until(() => Trail.FindGoal() != game, 20);
        }

        Assert.IsType<DoorwayTrigger>(Trail.FindGoal());
    }

    [Fact]
    public void LettersOfTheTrailRiseAboveAFence()
    {
        Here.StudentManager.ExitArea();
        World.PlacePlayer(new Vector3(-17, 0, 15.4f));
        Trail.ForceNewPath();
        Until(static () => Letters.Any() && Trail.VisibleCrumbs.All(static crumb => crumb.IsVisible), 20);
        Shot("letters-behind-fence");
        Assert.Contains(Letters, static letter => letter.ReadingLift > 0);
        AssertLettersAreReadable();
        // The rails of the fence come before other letters as the camera follows the player.
        for (var walks = 0; walks < 3; walks++)
        {
            Child.Controller.WalkToWorldPoint(Trail.VisibleCrumbs[^1].Position);
            Until(static () => Child.IsMoving, 2);
            Until(static () => !Child.IsMoving);
            Wait(1.5f);
            Shot("letters-behind-fence" + walks);
            AssertLettersAreReadable();
        }

        static void AssertLettersAreReadable() => Assert.All(Letters, static letter =>
        {
            foreach (var height in new[] { -0.15f, -0.08f, 0, 0.08f, 0.15f })
                Assert.True(GameCamera.VirtualCameraRender.HasClearViewOf(letter.Physical!.Position + Vector3.UnitY * height, letter.Physical.SceneObject));
        });
    }

    [Fact]
    public void PictureOfTheTrailRisesAboveWhatHidesIt()
    {
        Here.StudentManager.ExitArea();
        World.PlacePlayer(new Vector3(-17, 0, 15.4f));
        Trail.ForceNewPath();
        Until(static () => Letters.Any(), 20);
        var picture = Letters.First(static letter => letter.Physical == null);
        picture.Type = BreadCrumbPhysical.CrumbType.Icon;
        Until(() => picture.IsVisible, 20);
        Shot("picture-behind-fence");
        Assert.InRange(picture.ReadingLift, 0.05f, 1);
        Assert.True(GameCamera.VirtualCameraRender.HasClearViewOf(picture.Physical!.Position, picture.Physical.SceneObject));
    }

    [Fact]
    public void TrailAppearsSoonAfterThePlayerHasJumpedFarAway()
    {
        Here.StudentManager.ExitArea();
        Until(static () => Trail.VisibleCrumbs.Count > 0);
        World.PlacePlayer(new Vector3(-37, 0, 14));
        Until(static () => Trail.VisibleCrumbs.Count > 2 && Trail.VisibleCrumbs.All(static crumb => crumb.IsVisible), 3);
        Shot("trail-after-jump");
    }

    [Fact]
    public void PlayerWalksToATappedCrumbOfTheTrail()
    {
        Here.StudentManager.ExitArea();
        Until(static () => FindFreeCrumb() != null, 20);
        Wait(1);
        var crumb = FindFreeCrumb()!;
        Tap(PlaceOf(crumb.Physical!.Position));
        Until(static () => !Child.IsMoving, 10);
        Assert.InRange(Child.Position.Distance2D(crumb.Position), 0, 0.2f);
        Assert.DoesNotContain(crumb, Trail.VisibleCrumbs);

        // A launcher or an animal may stand in front of a crumb.
        static BreadCrumbs.Crumb? FindFreeCrumb() => Trail.VisibleCrumbs.Skip(2).FirstOrDefault(static crumb =>
            crumb.IsVisible && Child.Controller.GetRaycastResultAtMousePos(PlaceOf(crumb.Physical!.Position)).Physical == null);
    }

    [Fact]
    public void TapBetweenTwoCrumbsReachesTheNearerOne()
    {
        Here.StudentManager.ExitArea();
        Until(static () => Trail.VisibleCrumbs.Count > 2 && Trail.VisibleCrumbs.All(static crumb => crumb.IsVisible), 20);
        foreach (var (near, far) in Trail.VisibleCrumbs.Zip(Trail.VisibleCrumbs.Skip(1)))
        {
            Assert.Same(near, FindAt(near, far, 0.4f));
            Assert.Same(far, FindAt(near, far, 0.6f));
        }

        static BreadCrumbs.Crumb? FindAt(BreadCrumbs.Crumb near, BreadCrumbs.Crumb far, float share)
        {
            var place = PlaceOf(Vector3.Lerp(near.Physical!.Position, far.Physical!.Position, share));
            return Trail.FindCrumb(GameCamera.VirtualCameraRender.RayThrough(place), float.MaxValue);
        }
    }

    [Fact]
    public void TapOnTheEdgeOfALetterMeansItAlthoughTheMiddleOfAStarIsNearer()
    {
        Here.StudentManager.ExitArea();
        Until(static () => Trail.VisibleCrumbs.Count(static crumb => crumb.Physical != null) > 2, 20);
        var crumbs = Trail.VisibleCrumbs.Where(static crumb => crumb.Physical != null).ToList();
        crumbs[0].Type = BreadCrumbPhysical.CrumbType.Phoneme;
        crumbs[1].Type = BreadCrumbPhysical.CrumbType.Dot;
        Frames();
        var right = GameCamera.GetMainCamera().Transform.Right;
        var letter = crumbs[0].Physical!;
        crumbs[1].Physical!.Position = letter.Position + right * 0.38f;
        var edge = PlaceOf(letter.Position + right * 0.2f);
        Assert.Same(crumbs[0], Trail.FindCrumb(GameCamera.VirtualCameraRender.RayThrough(edge), float.MaxValue));
    }

    [Fact]
    public void TapOnALetterBesideThePointingHandCollectsThatLetter()
    {
        Here.StudentManager.ExitArea();
        Until(static () => TutorialHand.CurrentGesture != null, 15);
        var hand = PlaceOf(Find("TutorialHand/Tapping").Transform.Parent!.SceneObject);
        var pointedAt = Trail.VisibleCrumbs.MinBy(crumb => Vector2.Distance(hand, PlaceOf(crumb.Position)))!;
        var next = Trail.VisibleCrumbs.First(crumb => crumb.Number == pointedAt.Number - 1);
        Shot("letter-beside-hand");
        // The hand also takes taps close to its target, and a letter is wide enough to reach into that area.
        var place = PlaceOf(Vector3.Lerp(next.Position, pointedAt.Position, 0.35f));
        Assert.NotNull(Child.Controller.TutorialTarget!(place));
        Tap(place);
        Until(static () => !Child.IsMoving, 10);
        Assert.DoesNotContain(next, Trail.VisibleCrumbs);
    }

    [Fact]
    public void TapBesideThePointingHandIsNotTakenByItsSpreadingRing()
    {
        Until(static () => TutorialHand.CurrentGesture != null, 15);
        var hand = PlaceOf(Find("TutorialHand/Tapping").Transform.Parent!.SceneObject);
        // The tapping hand lies below its target.
        var beside = hand + new Vector2(40, 60);
        for (var frame = 0; frame < 60; frame++)
        {
            Assert.Null(Child.Controller.TutorialTarget!(beside));
            Wait(0.02f);
        }
    }

    [Fact]
    public void TapOnACrumbThatIsSeenAboveABenchCollectsIt()
    {
        Here.StudentManager.ExitArea();
        World.PlacePlayer(new Vector3(-8, 0, 17));
        Trail.ForceNewPath();
        Until(static () => Trail.VisibleCrumbs.Count > 4 && Trail.VisibleCrumbs.All(static crumb => crumb.IsVisible), 20);
        var crumb = Trail.VisibleCrumbs[3];
        var bench = InteractiveProps.Find(static prop => prop.Record.Name == "Bench1")!;
        var away = Vector3.Normalize(GameCamera.GetMainCamera().Transform.Forward.SetY(0));
        // Move the bench towards the camera until only its collider covers the crumb.
        var metres = 0.5f;
        do
        {
            Assert.InRange(metres, 0, 4);
            bench.Position = crumb.Position - away * metres;
            metres += 0.1f;
            Frames();
        }
        while (!GameCamera.VirtualCameraRender.HasClearViewOf(crumb.Physical!.Position, crumb.Physical.SceneObject));
        Assert.Same(bench, Child.Controller.GetRaycastResultAtMousePos(PlaceOf(crumb.Physical!.Position)).Physical);

        Shot("crumb-above-bench");
        Tap(PlaceOf(crumb.Physical.Position));
        Until(static () => !Child.IsMoving, 10);
        Assert.DoesNotContain(crumb, Trail.VisibleCrumbs);
    }

    /// <summary>A child who has just seen the crumb decided on it before the rhyme hid it.</summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(3, true)]
    public void TapOnThePictureOfARhymeBeforeACrumbMeansTheRhymeUnlessTheCrumbWasJustSeen(float hiddenSeconds, bool isRhymeMeant)
    {
        Here.StudentManager.ExitArea();
        Until(static () => Trail.VisibleCrumbs.Count > 4 && Trail.VisibleCrumbs.All(static crumb => crumb.IsVisible), 20);
        var crumb = Trail.VisibleCrumbs[3];
        var launcher = Here.ActivityLauncherManager.Launchers.Find(static one => one.IsInstatiated && one.SceneObject.GetBelow<SpriteRenderer>().Count > 0)!;
        var picture = launcher.SceneObject.GetBelow<SpriteRenderer>().MaxBy(static sprite => sprite.Bounds.Size.Y)!;
        // Move the picture to the line between the camera and the crumb, without lifting it.
        var middle = picture.Bounds.Centre;
        var star = crumb.Physical!.Position;
        var toCamera = GameCamera.GetMainCamera().Transform.Position - star;
        launcher.Position += star + toCamera * ((middle.Y - star.Y) / toCamera.Y) - middle;
        Wait(hiddenSeconds);

        Shot("crumb-behind-rhyme");
        Tap(PlaceOf(crumb.Physical.Position));
        Wait(5);
        Assert.Equal(isRhymeMeant, YesNoPrompt.Current != null);
    }

    [Fact]
    public void TapOnAGameBesideAStarInFrontOfItMeansTheGame()
    {
        Here.StudentManager.ExitArea();
        Until(static () => Trail.VisibleCrumbs.Count > 4 && Trail.VisibleCrumbs.All(static crumb => crumb.IsVisible), 20);
        var star = Trail.VisibleCrumbs[3];
        var game = World.FindLauncher(static launcher => launcher.ActivityLauncherRuntimeObject.ActivityVariation == AreaNames.Mushroom_World);
        var view = GameCamera.GetMainCamera().Transform;
        game.Position = star.Position + Vector3.Normalize(view.Forward.SetY(0)) * 0.8f;
        var besideStar = star.Physical!.Position + view.Right * 0.15f + Vector3.UnitY * 0.25f;
        Frames();

        Shot("star-before-game");
        Tap(PlaceOf(besideStar));
        Until(static () => YesNoPrompt.Current != null, 10);
    }

    /// <summary>During a slow tap on a near star, the player already collects it, and the pointer then lies on the game.</summary>
    [Theory]
    [InlineData(0, 0.3f)]
    [InlineData(3, 0.05f)]
    public void TapOnAStarBeforeAGameCollectsTheStar(int number, float pressSeconds)
    {
        Here.StudentManager.ExitArea();
        Until(static () => Trail.VisibleCrumbs.Count > 4 && Trail.VisibleCrumbs.All(static crumb => crumb.IsVisible), 20);
        var star = Trail.VisibleCrumbs[number];
        // Its picture and notes are wider than the drum below them.
        var rhyme = World.FindLauncher(static launcher => launcher.SceneObject.GetBelow<SpriteRenderer>().Count > 0);
        rhyme.Position = FindPlaceBehind(star, metres: 0.5f);
        Frames();
        Assert.Same(rhyme, Child.Controller.GetRaycastResultAtMousePos(PlaceOf(star.Physical!.Position)).Physical);

        Shot($"star-{number}-before-rhyme");
        TapAndCollect(star, pressSeconds: pressSeconds);
    }

    [Fact]
    public void TapOnTheEdgeOfAStarOfATrailIntoTheDistanceDoesNotReachTheGame()
    {
        Here.StudentManager.ExitArea();
        Until(static () => Trail.VisibleCrumbs.Count > 4);
        // Let the trail lead away from the camera, past the player's left. A wall would hide it there.
        InteractiveProps.Find(static prop => prop.Record.Name == "Wallball")!.SetActive(false);
        World.PlacePlayer(Trail.CalculateDestination().SetY(0) + new Vector3(1, 0, -4));
        Trail.ForceNewPath();
        Until(static () => Trail.VisibleCrumbs.Count > 5 && Trail.VisibleCrumbs.All(static crumb => crumb.IsVisible), 20);
        var star = Trail.VisibleCrumbs.Skip(2).First(static crumb => crumb.Physical != null);
        var edge = PlaceOf(star.Physical!.Position - Vector3.UnitX * 0.09f);
        var game = World.FindLauncher(static launcher => launcher.ActivityLauncherRuntimeObject.ActivityVariation == AreaNames.Mushroom_World);
        game.Position = FindPlaceBehind(star, metres: 1.5f);
        Frames();
        Assert.Same(game, Child.Controller.GetRaycastResultAtMousePos(edge).Physical);

        Shot("distant-star-before-game");
        Tap(edge);
        Wait(6);
        Assert.DoesNotContain(star, Trail.VisibleCrumbs);
        Assert.Null(YesNoPrompt.Current);
    }

    /// <summary>The player collects the star after the first tap, and the pointer then lies on a game or friend.</summary>
    [Theory]
    [InlineData(0.7f, false, false)]
    [InlineData(0.7f, true, false)]
    [InlineData(1.5f, false, true)]
    public void SecondTapWhereAStarWasAMomentAgoDoesNotReachWhatIsBehindIt(float secondsBetween, bool isFriendBehind, bool isReached)
    {
        Tutor.EnterHub();
        Here.StudentManager.ExitArea();
        Until(static () => Trail.VisibleCrumbs.Count > 4 && Trail.VisibleCrumbs.All(static crumb => crumb.IsVisible), 20);
        var star = Trail.VisibleCrumbs.First(static crumb => crumb.Physical != null);
        var friends = Here.NPCManager.NPCs.Values.Select(static npc => npc.Actor);
        Interactable behind = isFriendBehind
            ? friends.First(static one => one is { IsInstatiated: true, ActorName: ActorNames.Squirrel })!
            : World.FindLauncher(static launcher => launcher.ActivityLauncherRuntimeObject.ActivityVariation == AreaNames.Mushroom_World);
        var place = PlaceOf(star.Physical!.Position);

        Tap(place);
        Wait(secondsBetween);
        Assert.DoesNotContain(star, Trail.VisibleCrumbs);
        var ray = GameCamera.VirtualCameraRender.RayThrough(place);
        behind.Position = ray.PointAt((0.3f - ray.Origin.Y) / ray.Direction.Y).SetY(0);
        Frames();
        Assert.Same(behind, Child.Controller.GetRaycastResultAtMousePos(place).Physical);
        Shot($"star-collected-{secondsBetween}-{isFriendBehind}");
        Tap(place);
        Wait(8);
        Assert.Equal(isReached, YesNoPrompt.Current != null || DialogueManager.Instance!.Dialogue != null);
    }

    [Theory]
    [InlineData(1.8f, false)]
    [InlineData(3, true)]
    public void TapWhereTheTrailHasJustVanishedDoesNotReachTheGameBehind(float secondsBetween, bool isReached)
    {
        Here.StudentManager.ExitArea();
        Until(static () => Trail.VisibleCrumbs.Count > 4 && Trail.VisibleCrumbs.All(static crumb => crumb.IsVisible), 20);
        var star = Trail.VisibleCrumbs[3];
        var rhyme = World.FindLauncher(static launcher => launcher.SceneObject.GetBelow<SpriteRenderer>().Count > 0);
        rhyme.Position = FindPlaceBehind(star, metres: 0.5f);
        Wait(0.3f);
        var place = PlaceOf(star.Physical!.Position);
        Trail.VisibleBlockers.Add(new Transient());
        Wait(secondsBetween);
        Shot($"star-vanished-{secondsBetween}");
        Assert.Empty(Trail.VisibleCrumbs);

        Tap(place);
        Wait(5);
        Assert.Equal(isReached, YesNoPrompt.Current != null);
        Assert.Equal(!isReached, Child.Position.Distance2D(star.Position) < 0.2f);
    }

    [Fact]
    public void TapOnAGameThatHasComeBeforeAVanishedStarMeansTheGame()
    {
        Here.StudentManager.ExitArea();
        Until(static () => Trail.VisibleCrumbs.Count > 4 && Trail.VisibleCrumbs.All(static crumb => crumb.IsVisible), 20);
        Wait(0.3f);
        var star = Trail.VisibleCrumbs[3];
        var place = star.Physical!.Middle;
        Trail.VisibleBlockers.Add(new Transient());
        World.PlacePlayer(Child.Position + Vector3.UnitX);
        Wait(0.7f);
        var rhyme = World.FindLauncher(static launcher => launcher.SceneObject.GetBelow<SpriteRenderer>().Count > 0);
        rhyme.Position = FindPlaceBehind(star, metres: -0.7f);
        Frames();
        Assert.Same(rhyme, Child.Controller.GetRaycastResultAtMousePos(PlaceOf(place)).Physical);

        Shot("game-before-vanished-star");
        Tap(PlaceOf(place));
        Until(static () => YesNoPrompt.Current != null, 10);
    }

    [Fact]
    public void TapOnTheFingertipThatPointsAtAGameBehindAStarMeansTheGame()
    {
        Here.StudentManager.ExitArea();
        Until(static () => Trail.VisibleCrumbs.Count > 4 && Trail.VisibleCrumbs.All(static crumb => crumb.IsVisible), 20);
        var star = Trail.VisibleCrumbs[3];
        var game = World.FindLauncher(static launcher => launcher.ActivityLauncherRuntimeObject.ActivityVariation == AreaNames.Mushroom_World);
        game.Position = FindPlaceBehind(star, metres: 0.5f);
        var hand = World.Spawn(new TutorialHand(Here), default);
        hand.LeadTapsTo(game.Position, hand.Gesture(TutorialHand.GestureType.Tapping, star.Physical!.Position), game);
        Frames();

        Shot("hand-at-game-behind-star");
        Tap(PlaceOf(star.Physical.Position));
        Until(static () => YesNoPrompt.Current != null, 10);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void StarAtTheFeetOfAFriendAndTheFriendCanBothBeTapped(bool isFriendTapped)
    {
        Tutor.EnterHub();
        Here.StudentManager.ExitArea();
        Until(static () => Trail.VisibleCrumbs.Count > 4 && Trail.VisibleCrumbs.All(static crumb => crumb.IsVisible), 20);
        var star = Trail.VisibleCrumbs[3];
        var friends = Here.NPCManager.NPCs.Values.Select(static npc => npc.Actor);
        var friend = friends.First(static one => one is { IsInstatiated: true, ActorName: ActorNames.Squirrel })!;
        friend.Position = FindPlaceBehind(star, metres: 0.4f);
        Frames();
        Assert.Same(friend, Child.Controller.GetRaycastResultAtMousePos(PlaceOf(star.Physical!.Position)).Physical);

        Shot("star-before-friend");
        if (isFriendTapped)
        {
            Tap(PlaceOf(friend.Position + Vector3.UnitY * 0.6f));
            Until(static () => DialogueManager.Instance!.Dialogue != null, 10);
        }
        else
        {
            TapAndCollect(star);
        }
    }

    /// <summary>The child has decided on the star before the classmate comes. Hats are hidden and found otherwise than bodies.</summary>
    [Theory]
    [InlineData(0.6f)]
    [InlineData(1.1f)]
    public void TapOnAStarThatAClassmateHidesDoesNotReachTheGameBehind(float hidingHeight)
    {
        Students.BehaviourOrganizer.Stop();
        var classmate = Students.AllStudents.Find(static student => student.Customizer.Hat?.SceneObject.GetBelow<MeshRenderer>().Count > 0)!;
        Students.AllStudents.ForEach(student => student.SetActive(student == classmate));
        Until(static () => Trail.VisibleCrumbs.Count > 4 && Trail.VisibleCrumbs.All(static crumb => crumb.IsVisible), 20);
        var star = Trail.VisibleCrumbs[3];
        var rhyme = World.FindLauncher(static launcher => launcher.SceneObject.GetBelow<SpriteRenderer>().Count > 0);
        rhyme.Position = FindPlaceBehind(star, metres: 0.5f);
        var sight = GameCamera.VirtualCameraRender.RayThrough(PlaceOf(star.Physical!.Position));
        classmate.Position = sight.PointAt((hidingHeight - sight.Origin.Y) / sight.Direction.Y).SetY(0);
        Frames();

        Shot($"star-behind-classmate-{hidingHeight}");
        TapAndCollect(star);
    }

    [Fact]
    public void TapOnAFruitBesideAStarInFrontOfItMeansTheFruit()
    {
        Here.StudentManager.ExitArea();
        Until(static () => Trail.VisibleCrumbs.Count > 4 && Trail.VisibleCrumbs.All(static crumb => crumb.IsVisible), 20);
        var star = Trail.VisibleCrumbs[3].Physical!;
        var view = GameCamera.GetMainCamera().Transform;
        var apple = LearningObjects.Find(static thing => thing.Word == "Apple")!;
        apple.Position = star.Position.SetY(0) + Vector3.Normalize(view.Forward.SetY(0)) * 0.6f + view.Right * 0.22f;
        Frames();

        Shot("star-before-fruit");
        Tap(PlaceOf(apple.Position + Vector3.UnitY * 0.25f));
        Until(static () => Here.InteractiveWorld!.IsInteracting, 1);
    }

    [Fact]
    public void TapOnAWallBesideAStarInFrontOfItMeansTheWall()
    {
        Here.StudentManager.ExitArea();
        Until(static () => Trail.VisibleCrumbs.Count > 4 && Trail.VisibleCrumbs.All(static crumb => crumb.IsVisible), 20);
        var star = Trail.VisibleCrumbs[3];
        var wall = InteractiveProps.Find(static prop => prop.Record.Name == "Wallball")!;
        wall.Position = FindPlaceBehind(star, metres: 0.6f);
        var isUsed = false;
        wall.OnInteract += _ => isUsed = true;
        Frames();

        Shot("star-before-wall");
        Tap(PlaceOf(star.Physical!.Position + Vector3.UnitY * 0.2f));
        Until(() => isUsed, 10);
    }

    [Fact]
    public void TapOnThePictureOfAWordBeforeTheTrailsDoorDoesNotLeadThroughTheDoor()
    {
        World.GoTo(AreaNames.FishingHole);
        Here.StudentManager.ExitArea();
        World.PlacePlayer(new Vector3(-8, 0, 3));
        Trail.ForceNewPath();
        Until(static () => FindCrumbAtDoor() is { IsVisible: true }, 20);
        var crumb = FindCrumbAtDoor()!;
        crumb.Type = BreadCrumbPhysical.CrumbType.Icon;
        Wait(0.5f);

        Shot("picture-before-door");
        Tap(PlaceOf(crumb.Physical!.Middle + PictureHead));
        Until(static () => !Child.IsMoving, 10);
        Assert.DoesNotContain(crumb, Trail.VisibleCrumbs);
        Assert.False(Child.Controller.IsAboutToSwitchArea);

        static BreadCrumbs.Crumb? FindCrumbAtDoor() => Trail.FindGoal() is not DoorwayTrigger door ? null : Trail.VisibleCrumbs.FirstOrDefault(crumb =>
            crumb.Physical is { } shown && Child.Controller.GetRaycastResultAtMousePos(PlaceOf(shown.Position)).Physical == door);
    }

    [Fact]
    public void TapOnThePictureOfAWordBeforeTheTrailsGameCollectsThePicture()
    {
        Here.StudentManager.ExitArea();
        WorldDriver.FinishAllStories();
        // The trail may reach a game from behind.
        for (var path = 0; FindCrumbAtGame() == null; path++)
        {
            Assert.InRange(path, 0, 500);
            Trail.ForceNewPath();
            Wait(0.1f);
            // The trail ends on one side of the game, and the player stands on the other.
            if (Trail.FindGoal() is not ActivityLauncherPhysical { ActivityConfig.Type: EngineActivityType.NurseryRhyme } game
                || Trail.CalculateDestination().X > game.Position.X)
            {
                continue;
            }

            World.PlacePlayer(game.Position + new Vector3(1.5f, 0, -3));
            Wait(3);
        }

        Until(static () => FindCrumbAtGame() is { IsVisible: true }, 20);
        var crumb = FindCrumbAtGame()!;
        crumb.Type = BreadCrumbPhysical.CrumbType.Icon;
        Wait(0.5f);

        Shot("picture-before-game");
        TapAndCollect(crumb, PictureHead);

        // Finds the crumb nearest to the game that is seen before it. It is less than a metre in front of it.
        static BreadCrumbs.Crumb? FindCrumbAtGame() => Trail.FindGoal() is not ActivityLauncherPhysical game ? null : Trail.VisibleCrumbs.LastOrDefault(crumb =>
            crumb.Physical is { } shown && GameCamera.VirtualCameraRender.HasClearViewOf(shown.Position, shown.SceneObject)
            && Child.Controller.GetRaycastResultAtMousePos(PlaceOf(shown.Position)).Physical == game);
    }

    [Theory]
    [InlineData(1.5f, typeof(NewInteractiveObject))]
    [InlineData(5.5f, typeof(DoorwayTrigger))]
    public void TapOnACrumbInFrontOfATreeOrHouseCollectsIt(float x, Type obstacle)
    {
        Here.StudentManager.ExitArea();
        World.PlacePlayer(new Vector3(x, 0, 18));
        Trail.ForceNewPath();
        Until(() => FindCrumbBefore(obstacle) is { IsVisible: true }, 20);
        var crumb = FindCrumbBefore(obstacle)!;
        Shot("crumb-before-" + obstacle.Name);
        Tap(PlaceOf(crumb.Physical!.Position));
        Until(static () => !Child.IsMoving, 10);
        Assert.DoesNotContain(crumb, Trail.VisibleCrumbs);

        static BreadCrumbs.Crumb? FindCrumbBefore(Type obstacle) => Trail.VisibleCrumbs.FirstOrDefault(crumb =>
        {
            if (crumb.Physical is not { } shown)
                return false;
            var behind = Child.Controller.GetRaycastResultAtMousePos(PlaceOf(shown.Position));
            var gap = behind.HitInfo.Distance - Vector3.Distance(GameCamera.GetMainCamera().Transform.Position, shown.Position);
            return obstacle.IsInstanceOfType(behind.Physical) && gap is > 0.1f and < 0.9f;
        });
    }

    [Fact]
    public void BreadCrumbsAreHiddenWhileBlockedOrSwitchedOffAndIndoors()
    {
        Until(static () => All("Dot").Exists(static dot => dot.Get<MeshRenderer>() != null));
        var blocker = new Transient();
        Trail.VisibleBlockers.Add(blocker);
        Frames(2);
        Assert.DoesNotContain(All("Dot"), static dot => dot.Get<MeshRenderer>() != null);
        blocker.Delete();
        Until(static () => Trail.VisibleCrumbs.Count > 0, 1);
        Trail.SetActive(false);
        Frames(2);
        Assert.Empty(Trail.VisibleCrumbs);
        Trail.SetActive(true);
        Until(static () => Trail.VisibleCrumbs.Count > 0, 1);
        World.GoTo(AreaNames.Kitchen);
        Wait(1);
        Assert.Empty(Trail.VisibleCrumbs);
    }

    /// <summary>Finds the place on the ground behind a crumb, as the camera sees it.</summary>
    private static Vector3 FindPlaceBehind(BreadCrumbs.Crumb crumb, float metres) =>
        crumb.Position.SetY(0) + Vector3.Normalize(GameCamera.GetMainCamera().Transform.Forward.SetY(0)) * metres;

    private void TapAndCollect(BreadCrumbs.Crumb crumb, Vector3 besideMiddle = default, float pressSeconds = 0.05f)
    {
        InputFeed.Move(PlaceOf(crumb.Physical!.Middle + besideMiddle));
        InputFeed.Press();
        Wait(pressSeconds);
        InputFeed.Release();
        Wait(0.1f);
        Until(static () => !Child.IsMoving, 10);
        Assert.DoesNotContain(crumb, Trail.VisibleCrumbs);
        Assert.Null(YesNoPrompt.Current);
        Assert.Null(DialogueManager.Instance!.Dialogue);
    }
}
