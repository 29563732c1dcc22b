/*
 * Plays the game at random and checks that nothing breaks and that the child can still walk. Each
 * round taps a launcher or an animal, then taps and drags until its time is over or an error
 * appears, and at last has to get back to the world and take a short walk. The choices are drawn
 * from _whim, which the test must seed before any helper is used. The helpers turn objects into
 * places on the screen, so that what is tapped depends on what is in view at that moment.
 */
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

/// <summary>A child who taps and drags wherever she likes. WRENFOLD_SEEDS=7,8,9 plays other children.</summary>
public sealed class WildChildTests : EndToEndTestBase
{
    private const int Rounds = 10;
    private const int SecondsOfARound = 20;

    /// <summary>In pixels: a tap this near to the middle of a button may hit it.</summary>
    private const float ButtonRadius = 60;

    /// <summary>
    /// The seed picks the start by its remainder: of seven areas, seed 7 begins in the world and
    /// seed 8 in the bedroom.
    /// </summary>
    private static readonly AreaNames[] Starts =
        [AreaNames.World, AreaNames.Bedroom, AreaNames.FishingHole, AreaNames.Observatory, AreaNames.Formal_Garden, AreaNames.RobotStation, AreaNames.Kitchen];

    /// <summary>The buttons that lead back to the world, the most direct first.</summary>
    private static readonly string[] WaysOut = ["Exit", "Done", "Close", "Back", "Quit", "Home", "Okay", "Yes"];

    private Random _whim = null!;

    /// <summary>
    /// Without the variable only seed 7 plays. A part that is not a whole number throws before any
    /// child has played.
    /// </summary>
    public static TheoryData<int> Seeds => [.. (Environment.GetEnvironmentVariable("WRENFOLD_SEEDS") ?? "7").Split(',').Select(int.Parse)];

    private static Vector2 View => GameCanvas.CanvasCamera.PixelArea.Size;

    /// <summary>
    /// An open world screen is not enough: an activity, a dialogue or a controller that refuses a
    /// walk to the middle of the view also counts as being away.
    /// </summary>
    private static bool IsInTheWorld => ScreenManager.Current is GameWorldRuntime && ActivityManager.Instance!.Current == null
        && DialogueManager.Instance!.Dialogue == null && Child.Controller.CanMove(View / 2);

    [Theory]
    [MemberData(nameof(Seeds))]
    public void NothingBreaksAndSheCanStillWalk(int seed)
    {
        _whim = new Random(seed);
        Rand.Seed(seed);
        World.GoTo(Starts[seed % Starts.Length]);
        for (var round = 0; round < Rounds; round++)
        {
            TapSomethingImportant();
            // The clock is read only between two actions, so the last one may run past the end of
            // the round.
            for (var end = Clock.Game + SecondsOfARound; Clock.Game < end && !HasErrors;)
                DoAnything();
            Assert.False(HasErrors, string.Join('\n', TakeErrors().Distinct().Take(5)));
            Assert.True(FindsBackAndWalks(), $"Stuck in round {round}: {Describe()}");
        }
    }

    /// <summary>
    /// Built after each round, even a good one, because the message is put together before the
    /// assertion looks at its condition. Hence the question marks where a manager, area or activity
    /// may be missing.
    /// </summary>
    private static string Describe() =>
        $"{ScreenManager.Current} in {AreaManager.Instance?.Current?.AreaName} at {Child.Position}, activity {ActivityManager.Instance?.Current?.MainLoop}, "
        + $"talk {DialogueManager.Instance?.Dialogue}, question {YesNoPrompt.Current}, "
        + $"denied {Child.Controller.DenialOfMoving}, static {Child.Controller.IsStatic}, "
        + $"leaving {Child.Controller.IsAboutToSwitchArea}, busy {Child.Controller.IsInteractingWithNewInteractiveObject}, "
        + $"at ease {Child.Controller.IsPlayingDefaultAnimation()}, buttons {string.Join(' ', Buttons().Select(static button => button.Name))}";

    private static bool IsInView(Vector2 place) => GameCanvas.CanvasCamera.PixelArea.Contains(place);

    private static SceneObject[] Buttons() =>
        [.. All<Component>().Where(static part => part is IPointerClick and not UiControl { Interactable: false })
            .Select(static part => part.SceneObject).Where(static button => IsInView(PlaceOf(button)))];

    /// <summary>After a game the launchers are made anew, and can be seen only once they have loaded.</summary>
    private static IEnumerable<ActivityLauncherPhysical> LaunchersOf(Area area) =>
        area.ActivityLauncherManager.Launchers.Where(static launcher => launcher.IsInstatiated);

    /// <summary>
    /// An object with several colliders is listed once for each, and is then drawn more often.
    /// </summary>
    private static SceneObject[] Things()
    {
        var things = All<Collider>().Select(static collider => collider.SceneObject);
        return [.. things.Where(static thing => thing.Layer == Physical.InteractLayer && IsInView(PlaceOf(thing)))];
    }

    private Vector2 Anywhere() => new Vector2(_whim.NextSingle(), _whim.NextSingle()) * View;

    /// <summary>
    /// With nothing to choose from, the tap goes anywhere, since an empty array has no element to
    /// draw.
    /// </summary>
    private Vector2 AnyOf(SceneObject[] things) => things.Length > 0 ? PlaceOf(things[_whim.Next(things.Length)]) : Anywhere();

    /// <summary>By herself she would seldom get as far as a launcher or an animal.</summary>
    private void TapSomethingImportant()
    {
        Interactable[] things = [.. LaunchersOf(Here), .. Here.NPCManager.NPCs.Values.Select(static npc => npc.Actor)];
        if (things.Length == 0)
            return;
        var thing = things[_whim.Next(things.Length)];
        World.StandAt(thing.InteractionPoint - Vector3.UnitZ);
        // She has jumped over the thresholds at which the camera changes.
        foreach (var threshold in Here.CameraThresholds)
            threshold.PlayerCrossedCameraThreshold(threshold);
        Wait(1);
        Tap(PlaceOf(thing.SceneObject));
        Wait(_whim.NextSingle() * 3);
    }

    private void DoAnything()
    {
        // Of a hundred whims, 15 drag and 30 tap anywhere. The next 51 tap a thing while she is in
        // the world, and the last 4 a button. Away from the world, all 55 go to buttons.
        var whim = _whim.Next(100);
        if (whim < 15)
            Drag(Anywhere(), Anywhere(), _whim.Next(2, 90));
        else
            Tap(whim < 45 ? Anywhere() : whim < 96 && IsInTheWorld ? AnyOf(Things()) : AnyOf(Buttons()));
        Wait(_whim.Next(3) == 0 ? _whim.NextSingle() * 2.5f : 0);
    }

    /// <summary>Does what a calm person would: leaves whatever is open, and taps the ground.</summary>
    private bool FindsBackAndWalks()
    {
        // A walk that fails costs a try just as a search for the way out does, and one good walk
        // is enough.
        for (var tries = 0; tries < 120; tries++)
        {
            if (!IsInTheWorld)
                LookForAWayOut();
            else if (Walks())
                return true;
        }

        Shot("stuck");
        return false;
    }

    private void LookForAWayOut()
    {
        // While the tutor's hand waits, the way out leads past what it points at.
        if (All("TutorialHand/Tapping") is [var hand, ..])
        {
            Tap(_whim.Next(2) == 0 ? PlaceOf(hand.Transform.Position, GameCanvas.CanvasCamera) : AnyOf(Things()));
            Wait(2);
        }

        var buttons = Array.FindAll(Buttons(), static button => !button.Name.Contains("Restart", StringComparison.Ordinal));
        // Part of a name suffices, so ButtonExit counts as an exit. The order of the names has no
        // effect here, because the exit is drawn at random.
        var exits = Array.FindAll(buttons, static button => Array.Exists(WaysOut, word => button.Name.Contains(word, StringComparison.Ordinal)));
        // Half of the draws take an exit, a quarter any button and a quarter any place. The last
        // two get her out where no button has a known name.
        var place = _whim.Next(4) switch { 0 => Anywhere(), 1 => AnyOf(buttons), _ => AnyOf(exits.Length > 0 ? exits : buttons) };
        // A refused place is not replaced at once. The next try draws a new one.
        if (!StartsAGame(place))
            Tap(place);
        Wait(1);
    }

    /// <summary>Whether a tap might hit a restart button, or between two games a launcher or the yes to its question.</summary>
    private static bool StartsAGame(Vector2 place)
    {
        var starters = Buttons().Where(static button => button.Name.Contains("Restart", StringComparison.Ordinal));
        // While an activity runs, only the restart buttons count, since launchers and the yes
        // matter only in the world.
        if (ActivityManager.Instance!.Current == null && AreaManager.Instance?.Current is { } area && ScreenManager.Current is GameWorldRuntime)
            starters = [.. starters, .. All("TickButton"), .. LaunchersOf(area).Select(static launcher => launcher.SceneObject)];
        return starters.Any(starter => Vector2.Distance(PlaceOf(starter), place) < ButtonRadius);
    }

    private bool Walks()
    {
        var from = Child.Position;
        // The goal lies 1.2 away in a random direction. A child who stays where she is misses the
        // limit of 0.5 below, so only a real walk passes.
        var goal = from + Vector3.Transform(Vector3.UnitX * 1.2f, Rotations.FromEuler(0, _whim.Next(360), 0));
        if (StartsAGame(PlaceOf(goal)))
            return false;
        Tap(PlaceOf(goal));
        Wait(1.5f);
        return IsInTheWorld && Child.Position.Distance2D(goal) < 0.5f;
    }
}
