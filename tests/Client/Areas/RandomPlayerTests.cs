using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities;
using Client.Areas;
using Client.Dialogue;
using Client.Physicals;
using Client.Screens;
using Client.Screens.Common;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Areas;

/// <summary>Plays the world by tapping and dragging at random. WRENFOLD_SEEDS=7,8,9 runs it with other seeds.</summary>
public sealed class RandomPlayerTests : EndToEndTestBase
{
    private const int Rounds = 10;
    private const int SecondsPerRound = 20;

    /// <summary>The drags among all actions.</summary>
    private const int DragPercent = 15;

    /// <summary>The taps at any point of the screen, instead of at an object, among all taps.</summary>
    private const int BlindTapPercent = 35;

    /// <summary>The taps at buttons among the others, while the player could also tap things in the world.</summary>
    private const int ButtonTapPercent = 7;

    /// <summary>The limit for getting back to the world, in seconds. It is long, because random taps can take minutes to end an activity.</summary>
    private const int MostSecondsToReturn = 900;

    /// <summary>A tap this near to the middle of a button may hit it.</summary>
    private const float ButtonRadiusPixels = 60;

    private static readonly AreaNames[] StartAreas =
        [AreaNames.World, AreaNames.Bedroom, AreaNames.FishingHole, AreaNames.Observatory, AreaNames.Formal_Garden, AreaNames.RobotStation, AreaNames.Kitchen];

    /// <summary>Parts of the names of the buttons that lead back to the world.</summary>
    private static readonly string[] ExitNames = ["Exit", "Done", "Close", "Back", "Quit", "Home", "Okay", "Yes"];

    private Random _random = null!;

    public static TheoryData<int> Seeds => SeedsOr(7);

    private static Vector2 ViewSize => GameCanvas.CanvasCamera.PixelArea.Size;

    private static bool IsInTheWorld => ScreenManager.Current is GameWorldRuntime && ActivityManager.Instance!.Current == null
        && DialogueManager.Instance!.Dialogue == null && Child.Controller.CanMove(ViewSize / 2);

    [Theory]
    [MemberData(nameof(Seeds))]
    public void RandomTapsInTheWorldCauseNoErrorAndNeverTrapThePlayer(int seed)
    {
        _random = new Random(seed);
        Rand.Seed(seed);
        World.GoTo(StartAreas[seed % StartAreas.Length]);
        for (var round = 0; round < Rounds; round++)
        {
            TapRandomLauncherOrNpc();
            for (var end = Clock.Game + SecondsPerRound; Clock.Game < end && !HasErrors;)
                TapOrDragAtRandom();
            Assert.False(HasErrors, string.Join('\n', TakeErrors().Distinct().Take(5)));
            Assert.True(ReturnToWorldAndWalk(), $"Stuck in round {round}: {Describe()}");
        }
    }

    private static string Describe() =>
        $"{ScreenManager.Current} in {AreaManager.Instance?.Current?.AreaName} at {Child.Position}, activity {ActivityManager.Instance?.Current?.MainLoop}, "
        + $"talk {DialogueManager.Instance?.Dialogue}, question {YesNoPrompt.Current}, "
        + $"denied {Child.Controller.DenialOfMoving}, static {Child.Controller.IsStatic}, "
        + $"leaving {Child.Controller.IsAboutToSwitchArea}, busy {Child.Controller.IsInteractingWithNewInteractiveObject}, "
        + $"at ease {Child.Controller.IsPlayingDefaultAnimation()}, buttons {string.Join(' ', VisibleButtons().Select(static button => button.Name))}";

    private static bool IsInView(Vector2 place) => GameCanvas.CanvasCamera.PixelArea.Contains(place);

    private static SceneObject[] VisibleButtons() =>
        [.. All<Component>().Where(static part => part is IPointerClick and not UiControl { Interactable: false })
            .Select(static part => part.SceneObject).Where(static button => IsInView(PlaceOf(button)))];

    /// <summary>The launchers that have loaded. They are created again after each activity.</summary>
    private static IEnumerable<ActivityLauncherPhysical> LaunchersOf(Area area) =>
        area.ActivityLauncherManager.Launchers.Where(static launcher => launcher.IsInstatiated);

    private static SceneObject[] VisibleInteractables()
    {
        var things = All<Collider>().Select(static collider => collider.SceneObject);
        return [.. things.Where(static thing => thing.Layer == Physical.InteractLayer && IsInView(PlaceOf(thing)))];
    }

    private Vector2 RandomPoint() => new Vector2(_random.NextSingle(), _random.NextSingle()) * ViewSize;

    private Vector2 PointOfRandom(SceneObject[] things) => things.Length > 0 ? PlaceOf(things[_random.Next(things.Length)]) : RandomPoint();

    /// <summary>Goes to a launcher or NPC, which random taps alone would seldom reach, and taps it.</summary>
    private void TapRandomLauncherOrNpc()
    {
        Interactable[] things = [.. LaunchersOf(Here), .. Here.NPCManager.NPCs.Values.Select(static npc => npc.Actor)];
        if (things.Length == 0)
            return;
        var thing = things[_random.Next(things.Length)];
        World.StandAt(thing.InteractionPoint - Vector3.UnitZ);
        // The teleport skipped the thresholds at which the camera changes. There can be two on the way, in either order.
        foreach (var threshold in Here.CameraThresholds.Concat(Here.CameraThresholds))
            threshold.PlayerCrossedCameraThreshold(threshold);
        Wait(1);
        Tap(PlaceOf(thing.SceneObject));
        Wait(_random.NextSingle() * 3);
    }

    private bool HappensAt(int percent) => _random.Next(100) < percent;

    private void TapOrDragAtRandom()
    {
        if (HappensAt(DragPercent))
            Drag(RandomPoint(), RandomPoint(), _random.Next(2, 90));
        else
            Tap(RandomTarget());
        Wait(_random.Next(3) == 0 ? _random.NextSingle() * 2.5f : 0);
    }

    private Vector2 RandomTarget()
    {
        if (HappensAt(BlindTapPercent))
            return RandomPoint();
        return PointOfRandom(!IsInTheWorld || HappensAt(ButtonTapPercent) ? VisibleButtons() : VisibleInteractables());
    }

    /// <summary>Leaves whatever is open, and walks a step. Returns false if that does not succeed.</summary>
    private bool ReturnToWorldAndWalk()
    {
        for (var end = Clock.Game + MostSecondsToReturn; Clock.Game < end;)
        {
            if (!IsInTheWorld)
                TapTowardsExit();
            else if (TryWalk())
                return true;
        }

        Shot("stuck");
        return false;
    }

    private void TapTowardsExit()
    {
        // While the tutor's hand is shown, usually only the object that it points at reacts.
        if (All("TutorialHand/Tapping") is [var hand, ..])
        {
            Tap(_random.Next(2) == 0 ? PlaceOf(hand.Transform.Position, GameCanvas.CanvasCamera) : PointOfRandom(VisibleInteractables()));
            Wait(2);
        }

        var buttons = Array.FindAll(VisibleButtons(), static button => !button.Name.Contains("Restart", StringComparison.Ordinal));
        var exits = Array.FindAll(buttons, static button => Array.Exists(ExitNames, word => button.Name.Contains(word, StringComparison.Ordinal)));
        var place = _random.Next(4) switch { 0 => RandomPoint(), 1 => PointOfRandom(buttons), _ => PointOfRandom(exits.Length > 0 ? exits : buttons) };
        if (!MayStartActivity(place))
            Tap(place);
        Wait(1);
    }

    /// <summary>Whether a tap might hit a restart button, a launcher, or the button that confirms starting an activity.</summary>
    private static bool MayStartActivity(Vector2 place)
    {
        var starters = VisibleButtons().Where(static button => button.Name.Contains("Restart", StringComparison.Ordinal));
        if (ActivityManager.Instance!.Current == null && AreaManager.Instance?.Current is { } area && ScreenManager.Current is GameWorldRuntime)
            starters = [.. starters, .. All("TickButton"), .. LaunchersOf(area).Select(static launcher => launcher.SceneObject)];
        return starters.Any(starter => Vector2.Distance(PlaceOf(starter), place) < ButtonRadiusPixels);
    }

    /// <summary>Taps the ground nearby, and returns whether the player went there.</summary>
    private bool TryWalk()
    {
        var from = Child.Position;
        var goal = from + Vector3.Transform(Vector3.UnitX * 1.2f, Rotations.FromEuler(0, _random.Next(360), 0));
        if (MayStartActivity(PlaceOf(goal)))
        {
            // Time must pass, so that a caller that tries again and again ends at its limit.
            Wait(0.1f);
            return false;
        }

        Tap(PlaceOf(goal));
        Wait(1.5f);
        return IsInTheWorld && Child.Position.Distance2D(goal) < 0.5f;
    }
}
