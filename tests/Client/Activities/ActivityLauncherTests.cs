/*
 * Plays the activity launchers of the game world end to end. A test goes to an area, interacts
 * with a launcher or taps it, and answers the prompt; a yes leads to an activity sequence, which
 * is followed through ActivityManager until none is current. Area, display mode or the child's
 * position are noted beforehand and compared after the return. Two tests use
 * CreateTimelineLauncher, whose activity is a recording one, to check the prompt's timeline and a
 * change of area.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using System.Runtime.CompilerServices;
using Client.Activities;
using Client.Areas;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using Client.Physicals;
using Client.Screens;
using Client.Screens.Common;
using Client.Sequences.ActivityLauncher;
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Activities;

public sealed class ActivityLauncherTests : EndToEndTestBase
{
    private static ActivitySequence? Current => ActivityManager.Instance!.Current;

    /// <summary>
    /// Goes through Here at each read, so after a return from an activity it gives the present
    /// launchers, not those a test saw earlier.
    /// </summary>
    private static List<ActivityLauncherPhysical> Launchers => Here.ActivityLauncherManager.Launchers;

    /// <summary>
    /// First throws if nothing matches, so the area that holds this rhyme must be loaded before.
    /// </summary>
    private static ActivityLauncherPhysical RhymeLauncher =>
        Launchers.First(static launcher => launcher.ActivityData is NurseryRhymeActivityData { NurseryRhymeID: "ICanSeeARainbow" });

    /// <summary>The drum on the screen. A tap on the gap between drum and rainbow can mean a star of the trail that is seen there.</summary>
    private static Vector2 RhymeDrum => PlaceOf(RhymeLauncher.SceneObject.GetBelow<MeshRenderer>()[0].Bounds.Centre);

    [Fact]
    public void ActivityLauncherPlaysARhymeOnceConfirmedAndReturnsThePlayer()
    {
        World.GoTo(AreaNames.World);
        // Kept in a variable because the launcher is replaced during the activity: the property
        // would later find the new one, while the wait below must see this one deleted.
        var launcher = RhymeLauncher;
        World.StandAt(launcher.Position + new Vector3(1.6f, 0, -0.6f));
        ShotAfter("launcher", seconds: 2);
        var mode = CommonUI.CurrentDisplayMode;
        Assert.NotEmpty(All("NPCQuestEffect"));
        Tap(RhymeDrum);
        Answer(yes: false);
        Until(() => CommonUI.CurrentDisplayMode == mode, seconds: 3);
        Assert.Null(Current);

        Tap(RhymeDrum);
        Answer(yes: true);
        var place = Child.Position;
        Until(() => Shows("purple"));
        Shot("launcher-rhyme");
        Until(() => Current == null, seconds: 90);
        // TrueForAll is true for an empty list, so the count is tested too; without it the wait
        // could end between the deletion of the old launchers and the arrival of the new ones.
        Until(() => launcher.IsDeleted && Launchers.Count > 0 && Launchers.TrueForAll(static fresh => fresh.IsActive), seconds: 3);
        ShotAfter("launcher-back", seconds: 2);
        // The friend with something to say sparkles again.
        Assert.NotEmpty(All("NPCQuestEffect"));
        Assert.True(Child.IsActive);
        Assert.True(Vector3.Distance(place, Child.Position) < 0.2f);
        Assert.Equal(mode, CommonUI.CurrentDisplayMode);
        World.AssertPlayerCanWalk(new Vector3(1.5f, 0, -0.5f));
    }

    /// <summary>Only books lie so flat that the player may stand on them.</summary>
    [Theory]
    [InlineData(AreaNames.World)]
    [InlineData(AreaNames.FishingHole)]
    [InlineData(AreaNames.Kitchen)]
    [InlineData(AreaNames.Observatory)]
    public void PlayerCannotStandInsideALauncher(AreaNames area)
    {
        const float FlatMetres = 0.5f;
        World.GoTo(area);
        Until(static () => Launchers.Count > 0 && Launchers.TrueForAll(static launcher => launcher.IsInstatiated));
        var colliders = Launchers.SelectMany(static launcher => launcher.SceneObject.GetBelow<Collider>());
        // Height decides: a body 0.4 high is left out, one 0.6 high is checked.
        var bodies = colliders.Where(static body => body.Bounds.Size.Y > FlatMetres).ToArray();
        // Assert.All passes on an empty array, so an area without tall bodies has to fail here.
        Assert.NotEmpty(bodies);
        Assert.All(bodies, static body =>
        {
            // Drops the centre to height 0, so that (2, 1.5, 3) is looked up as (2, 0, 3). The
            // test fails if navigation finds a walkable point within 0.3 of it.
            var middle = body.Bounds.Centre with { Y = 0 };
            Assert.False(Navigation.NearestPoint(middle, 0.3f, Navigation.AllAreas, out _), $"{body.SceneObject.Name} at {middle} is on walkable ground");
        });
    }

    /// <summary>A finished activity that a static field still refers to, for example, would keep all that it has loaded.</summary>
    [Theory]
    [InlineData(AreaNames.World, EngineActivityType.NurseryRhyme)]
    [InlineData(AreaNames.World, EngineActivityType.Mushroom)]
    [InlineData(AreaNames.FishingHole, EngineActivityType.Fishing)]
    [InlineData(AreaNames.Formal_Garden, EngineActivityType.Drawing)]
    [InlineData(AreaNames.Observatory, EngineActivityType.Firework)]
    [InlineData(AreaNames.World, EngineActivityType.Battle)]
    [InlineData(AreaNames.World, EngineActivityType.Songs)]
    [InlineData(AreaNames.Kitchen, EngineActivityType.Storybook2)]
    public void ActivityIsReleasedFromMemoryAfterItsEnd(AreaNames area, EngineActivityType type)
    {
        World.GoTo(area);
        var activity = PlayBriefly(type);
        Wait(5);
        // The weak reference doesn't keep the main loop alive, so after a full collection it is
        // dead unless something else still refers to the loop.
        GC.Collect();
        Assert.False(activity.IsAlive);
    }

    [Theory]
    [InlineData(AreaNames.Bedroom, "This is Mia.")]
    [InlineData(AreaNames.Kitchen, "birthday")]
    public void ActivityLauncherOpensABookAndReturnsToItsRoom(AreaNames area, string words)
    {
        World.GoTo(area);
        var mode = CommonUI.CurrentDisplayMode;
        Launchers.Single(static launcher => launcher.ActivityConfig.Type == EngineActivityType.Storybook2).Interact(Child);
        Until(static () => YesNoPrompt.Current is { IsDeleted: false });
        Wait(1);
        Tap("ButtonLayout/TickButton");
        Until(() => Shows(words));
        ShotAfter("launcher-book", seconds: 2);
        Tap("Quit");
        Until(() => Current == null && ScreenManager.Current is GameWorldRuntime, seconds: 5);
        Assert.Equal(area, Here.AreaName);
        Assert.Equal(mode, CommonUI.CurrentDisplayMode);
    }

    /// <summary>
    /// quitAfter names the recorded step after which the test quits; never is not a step, so that
    /// case runs to its own end. Quitting while loading leaves out started and finished, but still
    /// gives run finished, cleanup and exit.
    /// </summary>
    [Theory]
    [InlineData("never", "loading, started, run, cleanup, wow, run finished, exit, finished")]
    [InlineData("loading", "loading, run finished, cleanup, exit")]
    [InlineData("run", "loading, started, run, run finished, cleanup, exit, finished")]
    [InlineData("wow", "loading, started, run, cleanup, wow, run finished, exit, finished")]
    public void ActivityManagerRaisesEachEventOnceAndInOrder(string quitAfter, string steps)
    {
        World.GoTo(AreaNames.Kitchen);
        var activity = new RecordingActivityConfiguration().RecordManagerEvents();
        var sequence = new ActivitySequence(activity, ActivityData.Default);
        sequence.StartWhenReady();
        // For never and wow the wait ends at run, since wow comes only after the main loop is
        // completed below.
        Until(() => activity.Steps.Contains(quitAfter) || activity.Steps.Contains("run"));
        // Left false for loading and run, so that the loop doesn't end by itself before the quit.
        sequence.MainLoop.Completed = quitAfter is "never" or "wow";
        Until(() => activity.Steps.Contains(quitAfter) || sequence.IsDeleted);
        if (!sequence.IsDeleted)
            sequence.Quit();
        Until(() => Current == null);
        // Comparing the joined text checks count as well as order: a step raised twice would
        // appear twice.
        Assert.Equal(steps, string.Join(", ", activity.Steps));
    }

    [Fact]
    public void RestartDuringARhymeEndsTheRhyme()
    {
        World.GoTo(AreaNames.Bedroom);
        Launchers.Single(static launcher => launcher.ActivityConfig.Type == EngineActivityType.NurseryRhyme).Interact(Child);
        Answer(yes: true);
        Until(() => Shows("wheels"));
        Restart();
        Until(() => Launchers.Count > 0);
        Assert.Null(Current);
        Assert.True(Child.IsActive);
        Assert.False(Shows("wheels"));
    }

    [Fact]
    public void ActivityLauncherTimelineLoopsUntilItsPromptIsAnswered()
    {
        World.GoTo(AreaNames.Kitchen);
        CreateTimelineLauncher(Child.Position + Vector3.UnitX, out var director).Interact(Child);
        // The helper's last signal is at second 6, and the prompt is shown between 1 and 2. If the
        // time rises above 1.6 and then falls below 1.4 without an answer, the timeline has jumped
        // back.
        Wait(6);
        Until(() => director.Time > 1.6, seconds: 2);
        Until(() => director.Time < 1.4, seconds: 2);
        Answer(yes: false);
        Until(static () => ActivityLauncherSequence.Current == null, seconds: 3);
        Assert.Null(Current);
    }

    /// <summary>The area's own camera can't follow a cutscene at the edge of the area.</summary>
    [Fact]
    public void ActivityLauncherTimelineIsShownByItsOwnCamera()
    {
        World.GoTo(AreaNames.FishingHole);
        Until(static () => Launchers.Count > 0);
        Launchers.First(static launcher => launcher.ActivityLauncherRuntimeObject.PlayableDirectorReference?.Object != null).Interact(Child);
        Until(static () => YesNoPrompt.Current is { IsDeleted: false });
        ShotAfter("launcher-timeline", seconds: 1);
        var place = GameCamera.VirtualCameraRender.WorldToViewport(Child.Position);
        // Viewport coordinates run from 0 to 1, so the child must be within the middle half of the
        // picture in both directions.
        Assert.InRange(place.X, 0.25f, 0.75f);
        Assert.InRange(place.Y, 0.25f, 0.75f);
    }

    [Fact]
    public void ActivityInAnotherAreaReturnsThePlayerToTheLauncher()
    {
        World.GoTo(AreaNames.Kitchen);
        var place = Child.Position;
        CreateTimelineLauncher(place + Vector3.UnitX, out _).Interact(Child);
        Answer(yes: true);
        Until(() => Current is { IsMainLoopRunning: true } && Here.AreaName == AreaNames.Monster_Kitchen);
        // Kept to tell the loops apart: after Restart, IsMainLoopRunning could still be true for
        // the old one.
        var first = Current!.MainLoop;
        Current.Restart();
        Until(() => Current.MainLoop != first && Current.IsMainLoopRunning);
        Current.Quit();
        Until(() => Current == null);
        // The restart took place in the other area, yet the way back must still lead to the place
        // of the first start.
        Assert.Equal(AreaNames.Kitchen, Here.AreaName);
        Assert.True(Child.Controller.OnNavMesh);
        Assert.True(Vector3.Distance(place, Child.Position) < 0.2f);
    }

    /// <summary>
    /// Makes a launcher in the current area from the fishing beach's record, moving that record's
    /// own timeline object to the given place. The object gets its new signals and timeline before
    /// Create is called.
    /// </summary>
    private static ActivityLauncherPhysical CreateTimelineLauncher(Vector3 place, out TimelineDirector director)
    {
        string[] signals =
        [
            ActivityLauncherSequence.KPromptShow, ActivityLauncherSequence.KPromptShowFinished, ActivityLauncherSequence.KPromptConfirmed,
            ActivityLauncherSequence.KPromptConfirmedFinished, ActivityLauncherSequence.KPromptCancelled, ActivityLauncherSequence.KPromptCancelledFinished,
        ];
        var track = new ActiveTrack();
        // Index counts from 0, so the six signals fall on seconds 1 to 6: KPromptShow on 1,
        // KPromptShowFinished on 2, and so on.
        foreach (var (second, signal) in signals.Index())
            track.AddMarker(second + 1, signal);
        var record = Client.Areas.Generated.WorldAreaData.ActivityLaunchers.TimelineLaunchers_FishingBeachActivityLauncher;
        var timelineObject = record.PlayableDirectorReference!.Object!;
        timelineObject.Transform.Position = place;
        timelineObject.Active = true;
        new SceneObject(ActivityLauncherSequence.KPlayerContainer).Transform.SetParent(timelineObject.Transform, keepWorld: false);
        (timelineObject.Get<SignalReactions>() ?? timelineObject.Add<SignalReactions>()).Signals = signals;
        director = timelineObject.Get<TimelineDirector>()!;
        director.Timeline = new Timeline("film", [track]);
        var variation = new RecordingActivityConfiguration.KitchenVariation();
        return ActivityLauncherPhysical.Create(Here, record, new RecordingActivityConfiguration(), ActivityData.Default, variation, null);
    }

    /// <summary>Answers the question whether to start the activity.</summary>
    private void Answer(bool yes)
    {
        // The pattern rejects null as well as a prompt that is already deleted, such as one left
        // over from an earlier answer.
        Until(static () => YesNoPrompt.Current is { IsDeleted: false });
        Wait(1);
        Find("ButtonLayout/Topic");
        Shot("launcher-asks");
        Tap(yes ? "ButtonLayout/TickButton" : "ButtonLayout/CrossButton");
    }

    /// <summary>Plays for a moment. This is a method of its own, so that none of the test's variables refers to the activity any more.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private WeakReference PlayBriefly(EngineActivityType type)
    {
        World.FindLauncher(launcher => launcher.IsInstatiated && launcher.ActivityConfig.Type == type).Interact(Child);
        Answer(yes: true);
        Until(static () => Current is { IsMainLoopRunning: true });
        Wait(10);
        // Taken before Quit, since Current is null afterwards. It refers to the main loop, not to
        // the sequence.
        var activity = new WeakReference(Current!.MainLoop);
        Current.Quit();
        Until(static () => Current == null);
        return activity;
    }
}
