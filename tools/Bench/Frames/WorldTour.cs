/*
 * Leads the world edition along one fixed path: setup, welcome screen, figure choice, intro,
 * bedroom, kitchen, hub and two outdoor games. Setup and entry always run, because the later
 * visits start from the world they open; each later visit is skipped if the driver wants none of
 * its views. The steps share one TourDriver, whose waiting, tapping and measuring calls run the
 * engine's frames, so a step starts something and then waits for a condition that shows it has
 * happened.
 */
using System.Linq;
using System.Numerics;
using Client;
using Client.Account;
using Client.Activities;
using Client.Activities.Activities2D.MemoryMatch;
using Client.Activities.Activities2D.MemoryMatch.Physicals;
using Client.Activities.Monster;
using Client.Areas;
using Client.Areas.Generated;
using Client.Areas.Transitions;
using Client.Areas.Tutorials;
using Client.EditorWorldData;
using Client.Entities.ActivityLauncher;
using Client.EntrySequence;
using Client.Learning;
using Client.Physicals;
using Client.Screens;
using Client.Screens.GenderSelect;
using Client.Screens.SetupFlow;
using EngineClient;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using TrackedLearningCategory = Velmont.Wrenfold.Shared.Learning.LearningCategory;

namespace WrenfoldTools.Bench;

/// <summary>A tour of the world edition: a new child, from the first start through the rooms and the hub into the games.</summary>
internal sealed class WorldTour(TourDriver driver)
{
    /// <summary>
    /// These names are printed, matched against the --only text and used as file names of
    /// screenshots. Run and the visits share the constants so that the check before a visit and the
    /// measurement inside it agree.
    /// </summary>
    private const string Bedroom = "Bedroom";
    private const string Wardrobe = "Wardrobe";
    private const string Kitchen = "Kitchen";
    private const string MemoryGame = "Memory game";
    private const string HubWalk = "Hub, walking";
    private const string MonsterRound = "Monster round";
    private const string Mushrooms = "Mushrooms under the spotlight";

    private const double CameraSeconds = 1.5;
    private const double QuickCameraSeconds = 0.5;
    /// <summary>
    /// Applies to full tours only: in a quick one, Measure replaces any requested duration with its
    /// own short one.
    /// </summary>
    private const double MovingViewSeconds = 6;

    /// <summary>The way from a launcher to a place from which the player can tap it.</summary>
    private static readonly Vector3 BesideLauncher = new(0.9f, 0, -1.2f);

    /// <summary>The places in the hub from which the most triangles are in view: the shore and the farm, the middle of the village, and the gardens.</summary>
    internal static readonly Vector3[] HubPlaces =
        [new(-20, 0, 2), new(-16, 0, 2), new(-24, 0, 8), new(-12, 0, 5), new(12, 0, 2), new(24, 0, -1), new(28, 0, 2)];

    private static readonly string[] Words = ["cat", "dog", "pig", "fish", "duck"];

    private static Player Child => GameWorldRuntime.Player;

    /// <summary>
    /// Read anew on each use, because the current area changes with GoTo. It must not be used
    /// before EnterWorld has finished.
    /// </summary>
    private static Area Here => AreaManager.Instance!.Current!;

    /// <summary>
    /// The order matters: VisitBedroom does not travel and expects the player where the intro ends,
    /// so it precedes the visits that change the area. PlayMushrooms comes last because it does not
    /// quit its game.
    /// </summary>
    public void Run()
    {
        // During the tutor's visit to the bedroom, the player could not move.
        MonkeyInstructions.IsDue = false;
        SetUp();
        EnterWorld();
        if (driver.Wants(Bedroom, Wardrobe))
            VisitBedroom();
        if (driver.Wants(Kitchen, MemoryGame))
            VisitKitchen();
        // Names the walk and all standing places, so that "--only hub" or "--only (12, 2)" is
        // enough to get here. A single match still visits every place, but Measure records only
        // the matching ones.
        if (driver.Wants([HubWalk, .. HubPlaces.Select(NameOf)]))
            VisitHub();
        if (driver.Wants(MonsterRound))
            PlayMonsterRound();
        if (driver.Wants(Mushrooms))
            PlayMushrooms();
    }

    private void SetUp()
    {
        // The button can be pressed only once the first panel is up, which makes it the sign that
        // setup has started.
        driver.Until(static () => TourDriver.Button("ContinueButton") != null);
        driver.Settle();
        driver.Measure("Language panel", ViewKind.Flat);
        // Answers one question per frame until no setup screen is left. Measuring the language
        // panel has to come before this, since answering moves past it.
        driver.AnswerSetupUntil(static () => !ScreenManager.Owns<SetupFlow>());
        // Counts as a wait of the user, so its duration goes into the result, unlike that of a
        // plain Until.
        driver.MeasureWait(ScreenManager.CurrentIs<GenericScreen<WelcomeScreen>>);
        driver.Settle();
        driver.Measure("Welcome screen", ViewKind.Flat);
    }

    private void EnterWorld()
    {
        // Marks the tutorials as done before the world is entered, so that the flags are already
        // set when it starts. The cast below needs the welcome screen that SetUp ends on.
        foreach (var flag in FirstStart.Tutorials)
            Pellora.WorldService!.FlagStore.Set(flag, true);
        ((GenericScreen<WelcomeScreen>)ScreenManager.Current!).Physical.EnterGameWorld();
        // The screen becomes current while it is still loading, so its type alone would end the
        // wait too early.
        driver.MeasureWait(static () => ScreenManager.Current is GenderSelectScreen { InLoadingPhase: false });
        driver.Settle();
        driver.Measure("Figure choice", ViewKind.Room);

        ((GenderSelectScreen)ScreenManager.Current!).SaveInfo();
        driver.Until(static () => ScreenManager.Current is IntroSequence { SafeToSkip: true });
        // The flight goes on while it is measured and can end by itself in that time, which is why
        // Skip is called only if the intro is still the current screen.
        driver.Measure("Intro flight", ViewKind.Room, seconds: MovingViewSeconds);
        (ScreenManager.Current as IntroSequence)?.Skip();
        // Both conditions are needed: the visits use the player and the current area, which a
        // running transition could still replace.
        driver.Until(static () => WrenfoldApp.State == ApplicationState.Running && !AreaManager.InTransition);
    }

    private void VisitBedroom()
    {
        driver.Settle();
        driver.Measure(Bedroom, ViewKind.Room);
        // A tap on the wardrobe is made only once, so the player has to be ready to respond to it.
        driver.Until(Child.Controller.IsPlayingDefaultAnimation);
        driver.Tap(Here.GetTrigger(BedroomAreaData.Triggers.Wardrobe).SceneObject);
        driver.Until(static () => TourDriver.All("MirrorPanel").Count > 0);
        driver.Settle();
        driver.Measure(Wardrobe, ViewKind.Flat);
        driver.Click("ButtonExit");
        // Closing the wardrobe takes some frames; later steps need the game world as the current
        // screen again.
        driver.Until(ScreenManager.CurrentIs<GameWorldRuntime>);
        driver.Settle();
    }

    private void VisitKitchen()
    {
        GoTo(AreaNames.Kitchen);
        driver.Measure(Kitchen, ViewKind.Room);

        // Starts the game directly with the five words instead of walking to a launcher.
        var game = ActivityQuickStart.Play(EngineActivityType.MemoryMatch, new WordListActivityData([.. Words.Select(ActivityQuickStart.GetWord)], null));
        // The button ignores clicks until the settings page has loaded its choices.
        driver.Until(() => game.IsMainLoopRunning && TourDriver.Button("ContinueButton") != null);
        driver.Click("ContinueButton");
        // The game shows all cards before the child can turn them.
        driver.Until(() => HasCards(Card.CardState.FaceUp));
        // Waiting for face-down cards alone could succeed before the cards have been shown, and
        // the measurement would then include the showing.
        driver.Until(() => HasCards(Card.CardState.FaceDown));
        driver.Measure(MemoryGame, ViewKind.Flat);
        QuitActivity();

        // False until the main loop is a memory game with a grid. Empty places in the grid are
        // null and do not count against the state.
        bool HasCards(Card.CardState state) =>
            game.MainLoop is MemoryMatchActivity { Grid: { } grid } && grid.AllCards.TrueForAll(card => card == null || card.CurrentState == state);
    }

    private void VisitHub()
    {
        GoTo(AreaNames.World);
        // Only starts the walk. Measuring follows without a wait, so that the recorded frames show
        // the player and the camera in motion.
        Child.Controller.WalkToWorldPoint(HubPlaces[0]);
        driver.Measure(HubWalk, ViewKind.Outdoors, seconds: MovingViewSeconds);
        foreach (var place in HubPlaces)
        {
            StandAt(place);
            driver.Measure(NameOf(place), ViewKind.Outdoors);
        }
    }

    /// <summary>
    /// Leaves out the height: the first place becomes "Hub at (-20, 2)". Two places that differ
    /// only in Y would share a name and a screenshot.
    /// </summary>
    private static string NameOf(Vector3 place) => $"Hub at ({place.X}, {place.Z})";

    private void PlayMonsterRound()
    {
        var data = new MonsterActivityData([], TrackedLearningCategory.ListenUnderstandWord);
        data.CurriculumWords = [.. Words.Select(ActivityQuickStart.GetWord)];
        var configuration = new MonsterActivityConfiguration();
        var executor = configuration.CreateActivityVariationExecutor();
        // The area is set by a coroutine that needs frames to finish. The sequence is created from
        // the executor only after that.
        var choosing = new Coroutine(() => executor.SetCustomArea(AreaNames.Monster_Garden));
        driver.Until(() => choosing.IsDeleted);
        var game = new ActivitySequence(configuration, data, executor);
        game.StartWhenReady();
        // The main loop runs before the first question is asked; waiting for the question makes
        // each tour measure the same stage of the round.
        driver.Until(() => game.IsMainLoopRunning && game.MainLoop is MonsterActivity { MonsterActivityState: MonsterActivity.ActivityState.QuestionAsked });
        driver.Measure(MonsterRound, ViewKind.Outdoors);
        QuitActivity();
    }

    private void PlayMushrooms()
    {
        // The launcher stands in the hub. After VisitHub or a monster round the player may be
        // there already, which saves a transition.
        if (Here.AreaName != AreaNames.World)
            GoTo(AreaNames.World);
        Launch(AreaNames.Mushroom_World);
        // The enabled picture with the overlay texture shows that the spotlight is on screen,
        // which is the view to be measured.
        driver.Until(static () => TourDriver.All<UiPicture>().Any(static overlay => overlay.Enabled && overlay.Texture == GameCanvas.OverlayRenderTexture));
        driver.Measure(Mushrooms, ViewKind.Outdoors);
    }

    private void Launch(AreaNames place)
    {
        // Launchers can appear some frames after the area. No frame runs between this check and
        // the next line, so the second lookup finds the launcher as well.
        driver.Until(() => LauncherOf(place) != null);
        var launcher = LauncherOf(place)!;
        StandAt(launcher.Position + BesideLauncher);
        // Taps are ignored while the player celebrates, for example.
        driver.Until(Child.Controller.IsPlayingDefaultAnimation);
        // A classmate can walk into the way of a tap.
        driver.Until(() => TapSelects(launcher));
        driver.Click("TickButton");
    }

    /// <summary>
    /// A condition with a side effect: each check taps again and runs frames for the tap to take
    /// effect, until the player heads for the launcher or the driver times out.
    /// </summary>
    private bool TapSelects(ActivityLauncherPhysical launcher)
    {
        driver.Tap(launcher.SceneObject);
        return Child.Controller.IsHeadingFor(launcher);
    }

    /// <summary>
    /// Tests whether the launcher is instantiated before it reads the runtime object. Null means
    /// that no such launcher is there yet.
    /// </summary>
    private static ActivityLauncherPhysical? LauncherOf(AreaNames place) =>
        Here.ActivityLauncherManager.Launchers.Find(launcher => launcher.IsInstatiated && launcher.ActivityLauncherRuntimeObject.ActivityVariation == place);

    private void QuitActivity()
    {
        ActivityManager.Instance!.Current!.Quit();
        // The activity can be gone while the way back to its area is still in transition, and GoTo
        // should not start during one.
        driver.Until(static () => ActivityManager.Instance!.Current == null && !AreaManager.InTransition);
        driver.Settle();
    }

    private void GoTo(AreaNames area)
    {
        // Enters at the exit point of the area's first doorway. An area without a doorway makes
        // First throw.
        var doorway = StaticAreaData.AreaData[area].TriggerMapping.Values.OfType<RuntimeObjectTriggerDoorWay>().First();
        var change = AreaManager.EnterArea(area, doorway.ExitPoint, TransitionType.CircleFade);
        driver.Until(() => change.IsDeleted && !AreaManager.InTransition);
        driver.Settle();
    }

    /// <summary>Teleports the player, and waits for the camera to catch up.</summary>
    private void StandAt(Vector3 place)
    {
        Child.MoveToTransform(place, Child.Rotation);
        driver.Wait(driver.IsQuick ? QuickCameraSeconds : CameraSeconds);
    }
}
