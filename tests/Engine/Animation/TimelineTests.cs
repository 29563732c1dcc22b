/*
 * Checks how a timeline director runs its graph: the order of clip callbacks, signals, the
 * behaviour at the end, and the tracks that animate or activate objects. A test fills tracks,
 * assigns the timeline, sets targets on the outputs that result from it, calls Play and then steps
 * frames. Traced clips and signal handlers write into one shared list, so a single comparison
 * covers both what happened and in which order. Most times follow from the step of 0.1 s, so
 * changing a clip's start or length usually changes the expected trace too.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Animation;

public sealed class TimelineTests : EngineTest
{
    /// <summary>
    /// Shared by the clips and handlers of a test, which makes the order between different clips
    /// visible.
    /// </summary>
    private readonly List<string> _trace = [];
    private readonly PlainTrack _track = new();
    private readonly TimelineDirector _director;

    public TimelineTests() => _director = new SceneObject("director").Add<TimelineDirector>();

    [Fact]
    public void TimelineClipReceivesEveryCallbackOfItsLifetime()
    {
        _track.AddClip(new TracedClip("a", _trace), 0, 0.3);
        // This clip starts exactly where the first one ends, so the change between them falls on
        // one frame.
        _track.AddClip(new TracedClip("b", _trace), 0.3, 0.3);
        _director.Timeline = new Timeline("t", [_track]);

        _director.Play();
        Assert.True(_director.Graph!.IsValid);
        // Play creates and starts the behaviours of both clips before any frame runs, even for the
        // clip that begins later.
        _trace.AssertAndClear("a created", "b created", "a started", "b started");
        _director.Pause();
        Step(2);
        _trace.AssertAndClear();

        _director.Resume();
        Step(1);
        _trace.AssertAndClear("a play", "a frame");
        _director.Pause();
        _trace.AssertAndClear("a pause");
        Step(3);
        // Only the one frame between Resume and Pause has counted; the paused frames before and
        // after it add nothing.
        Assert.Equal(0.1, _director.Time, 5);
        _director.Resume();
        Step(1);
        _trace.AssertAndClear("a resumed", "a frame");

        // Pausing only the root stops the time without a callback.
        _director.Graph.Root.IsPaused = true;
        Step(3);
        _director.Graph.Root.IsPaused = false;
        Step(1);
        // The time goes from 0.2 to 0.3, which is the end of the first clip and the start of the
        // second. The end of a clip no longer belongs to it.
        _trace.AssertAndClear("a pause", "b play", "b frame");

        // Deactivating the object pauses the clip at once but leaves the director's state at
        // Playing, so that reactivating it is enough to continue.
        _director.SceneObject.Active = false;
        _trace.AssertAndClear("b pause");
        Assert.Equal(DirectorState.Playing, _director.State);
        _director.SceneObject.Active = true;
        Step(1);
        _trace.AssertAndClear("b resumed", "b frame");
        _director.Stop();
        // Stop first pauses the running clip and then removes the behaviours, including that of
        // the clip which ended earlier.
        _trace.AssertAndClear("b pause", "a removed", "b removed");
        Assert.Equal(0, _director.Time);
    }

    [Fact]
    public void TimelineGraphStaysValidForOneFrameAfterTheEnd()
    {
        _track.AddClip(new TracedClip("a", _trace), 0, 0.2);
        _director.Timeline = new Timeline("t", [_track]);
        _director.Play();
        var graph = _director.Graph!;
        Step(2);
        // The timeline is at its end, but a callback can still jump back.
        Assert.True(graph.IsValid);
        Assert.False(graph.IsDone);
        Assert.Equal(0.2, _director.Time, 5);
        // Setting the time back while the graph is still valid cancels the end. The next two
        // frames reach 0.1 and 0.2 again, and only the third removes the graph.
        _director.Time = 0;
        Step(2);
        Assert.True(graph.IsValid);
        Assert.False(graph.IsDone);
        Step(1);
        Assert.False(graph.IsValid);
        Assert.Equal(DirectorState.Stopped, _director.State);
        // Resume does not bring back a director that has stopped; only Play builds a new graph.
        _director.Resume();
        Assert.Equal(DirectorState.Stopped, _director.State);
        // The second round begins with "play" and not "resumed", because the clip was left through
        // its end and not by pausing the director.
        _trace.AssertAndClear("a created", "a started", "a play", "a frame", "a pause", "a play", "a frame", "a pause", "a removed");
    }

    [Theory]
    [InlineData(TimelineEnd.Stop, false, DirectorState.Stopped, 0.1)]
    [InlineData(TimelineEnd.Hold, true, DirectorState.Stopped, 0.1)]
    // Playing a timeline that still loops does not start it again.
    [InlineData(TimelineEnd.Loop, true, DirectorState.Playing, 0.2)]
    public void TimelineAtItsEndStopsHoldsOrLoops(TimelineEnd atEnd, bool isValid, DirectorState state, double timeAfterNextFrame)
    {
        _track.AddClip(null, 0, 0.25);
        _director.Timeline = new Timeline("t", [_track]);
        _director.AtEnd = atEnd;
        _director.Play();
        var graph = _director.Graph!;
        // Six frames cover 0.6 s, well past the end at 0.25. A loop has by then wrapped twice and
        // stands at 0.1.
        Step(6);
        Assert.Equal(isValid, graph.IsValid);
        Assert.Equal(state, _director.State);
        _director.Play();
        Step(1);
        // After stopping or holding, Play starts from 0 and one frame gives 0.1. The loop just
        // goes on: 0.7 less two rounds of 0.25 is 0.2.
        Assert.Equal(timeAfterNextFrame, _director.Time, 5);
    }

    [Fact]
    public void TimelineThatHoldsItsLastFrameStartsAgainAtTheTimeThatIsSet()
    {
        _track.AddClip(null, 0, 0.25);
        _director.Timeline = new Timeline("t", [_track]);
        _director.AtEnd = TimelineEnd.Hold;
        _director.Play();
        Step(6);
        // Without this, Play would start a held timeline from 0. The time set here is kept, and
        // one frame later it is 0.225.
        _director.Time = 0.125;
        _director.Play();
        Step(1);
        Assert.Equal(DirectorState.Playing, _director.State);
        Assert.Equal(0.225, _director.Time, 5);
    }

    [Fact]
    public void TimelineContinuesWhereAClipSetsItsTime()
    {
        var jumps = 0;
        var clip = new TracedClip("loop", _trace);
        clip.Then = (call, root) =>
        {
            // The count is compared before it is raised, so the first two pauses jump back and the
            // third lets the time run on.
            if (call == "pause" && jumps++ < 2)
                root.Time = 0.125;
        };
        _track.AddClip(clip, 0.125, 0.25);
        _track.AddMarker(0.125, "begin");
        _track.AddMarker(0.4, "later");
        // The long empty clip keeps the timeline running after the traced clip has ended at 0.375,
        // so that the later marker can be reached.
        _track.AddClip(null, 0, 1);
        _director.Timeline = new Timeline("t", [_track]);
        var reactions = _director.SceneObject.Add<SignalReactions>();
        reactions.Add("begin").Raised += () => _trace.Add("begin!");
        reactions.Add("later").Raised += () => _trace.Add("later!");
        _director.Play();
        // Frames of 0.125 s hit the start and the end of the clip exactly. Two jumps of 0.25 s
        // back leave the time at 0.75 after ten frames, still before the end.
        Step(10, 0.125f);
        // The marker "later" comes after the end of the clip, from which the time jumps back. So it is reached only after the last jump.
        _trace.AssertAndClear(
            "loop created", "loop started",
            "loop play", "loop frame", "begin!", "loop pause",
            "loop play", "loop frame", "begin!", "loop pause",
            "loop play", "loop frame", "begin!", "loop pause",
            "later!");
    }

    [Fact]
    public void TimelineCanBeEvaluatedAgainInTheFrameInWhichAClipSetsItsTime()
    {
        var jump = new TracedClip("jump", _trace);
        jump.Then = (call, root) =>
        {
            // The action runs in each callback, so without this check the frame and pause
            // callbacks would set the time again.
            if (call != "play")
                return;
            root.Time = 2;
            // This only requests another pass. The current one still finishes, which is why "jump
            // frame" comes before "jump pause" and the target's callbacks.
            _director.EvaluateAgain();
        };
        _track.AddClip(jump, 0, 1);
        _track.AddClip(new TracedClip("target", _trace), 2, 1);
        _director.Timeline = new Timeline("t", [_track]);
        _director.Play();
        // Drops the callbacks that Play itself has caused, so that the trace covers just the next
        // frame.
        _trace.Clear();
        Step(1);
        _trace.AssertAndClear("jump play", "jump frame", "jump pause", "target play", "target frame");
        // The second pass adds no time of its own, so the director stands exactly where the clip
        // has put it.
        Assert.Equal(2, _director.Time);
        Step(1);
        Assert.Equal(2.1, _director.Time, 5);
    }

    [Fact]
    public void TimelineSignalAtTheEndIsSentOnceInEachLoop()
    {
        _track.AddClip(null, 0, 0.3);
        _track.AddMarker(0.3, "end");
        _director.Timeline = new Timeline("t", [_track]);
        _director.AtEnd = TimelineEnd.Loop;
        _director.SceneObject.Add<SignalReactions>().Add("end").Raised += () => _trace.Add($"{_director.Time:0.0}");
        _director.Play();
        // Eight frames cover 0.8 s and pass the ends at 0.3 and 0.6, but not a third one.
        Step(8);
        _trace.AssertAndClear("0.3", "0.3");
    }

    [Fact]
    public void TimelineSignalAtTheStartIsSentInEachLoop()
    {
        // The end lies between two frames, so that no frame is exactly at the start of a later round.
        _track.AddClip(null, 0, 0.25);
        _track.AddMarker(0, "start");
        _director.Timeline = new Timeline("t", [_track]);
        _director.AtEnd = TimelineEnd.Loop;
        _director.SceneObject.Add<SignalReactions>().Add("start").Raised += () => _trace.Add("start");
        _director.Play();
        // Rounds begin at 0, 0.25 and 0.5 s, and seven frames reach 0.7 s, which makes three
        // signals.
        Step(7);
        _trace.AssertAndClear("start", "start", "start");
    }

    [Fact]
    public void TimelineClipShorterThanAFrameIsStillPlayed()
    {
        _track.AddClip(new TracedClip("a", _trace), 0.1, 0.1);
        _track.AddClip(null, 0.5, 1);
        _director.Timeline = new Timeline("t", [_track]);
        _director.Play();
        // The clip lies from 0.1 to 0.2, so this frame jumps from 0 to 0.3 across all of it. It
        // must still get its full set of callbacks.
        Host.Step(0.3f);
        Host.Step(0.1f);
        _trace.AssertAndClear("a created", "a started", "a play", "a frame", "a pause");
    }

    [Fact]
    public void ExceptionInATimelineClipDoesNotStopOtherClips()
    {
        // The action throws in each callback, but only after the call has been recorded, so the
        // failing clip still appears in the trace.
        var bad = new TracedClip("bad", _trace) { Then = static (call, _) => throw new InvalidOperationException(call) };
        _track.AddClip(bad, 0, 1);
        var other = new PlainTrack();
        other.AddClip(new TracedClip("good", _trace), 0, 1);
        _director.Timeline = new Timeline("t", [_track, other]);
        _director.Play();
        Step(1);
        _trace.AssertAndClear("bad created", "good created", "bad started", "good started", "bad play", "good play", "bad frame", "good frame");
        // One entry for each failed callback: created, started, play and frame.
        Assert.Equal(4, TakeLog().Count);
        _director.Stop();
        Assert.NotEmpty(TakeLog());
    }

    [Fact]
    public void ExceptionInATimelineListenerDoesNotStopOtherListeners()
    {
        _track.AddClip(null, 0, 0.2);
        _track.AddMarker(0, "begin");
        var reactions = _director.SceneObject.Add<SignalReactions>();
        // The failing listener is added before the recording one, so the trace shows that the rest
        // are still called.
        reactions.Add("begin").Raised += static () => throw new InvalidOperationException("begin");
        reactions.Add("begin").Raised += () => _trace.Add("begin!");
        _director.Timeline = new Timeline("t", [_track]);
        _director.Stopped += static _ => throw new InvalidOperationException("stopped");
        var other = new SceneObject("other").Add<TimelineDirector>();
        var longer = new PlainTrack();
        longer.AddClip(null, 0, 5);
        other.Timeline = new Timeline("longer", [longer]);
        _director.Play();
        other.Play();
        Step(5);
        _trace.AssertAndClear("begin!");
        Assert.Equal(0.5, other.Time, 5);
        // One entry comes from the signal listener and one from the Stopped handler. The second
        // director has advanced through all five frames regardless.
        Assert.Equal(2, TakeLog().Count);
    }

    [Fact]
    public void TimelineDirectorWithoutATimelineStopsAtOnce()
    {
        // Play makes a valid graph even without a timeline, and the director then ends by itself
        // within two frames.
        _director.Play();
        Assert.True(_director.Graph!.IsValid);
        Step(2);
        Assert.Equal(DirectorState.Stopped, _director.State);
    }

    [Fact]
    public void TimelineDirectorHasAnOutputForEveryTrackAndGroup()
    {
        var inner = new PlainTrack();
        var group = new GroupTrack([inner]);
        _director.Timeline = new Timeline("t", [group, _track]);
        // The tracks at the top level come first, in their order, and the track inside the group
        // follows. Code that picks an output by index relies on this.
        Assert.Equal([group, _track, inner], _director.Outputs.Select(output => output.Track));
    }

    [Fact]
    public void AnimationTrackOverridesTheAnimatorsStatesWhileItPlays()
    {
        var kid = new SceneObject("kid");
        var animator = kid.Add<Animator>();
        var events = kid.Add<EventListener>().Events;
        animator.Controller = TestAnimations.Controller([TestAnimations.State(TestAnimations.Slide("Idle", 1, 1, 1, true))]);
        var dance = TestAnimations.Slide("Dance", 1, 0, 10, false, "", (0.25f, "step"));
        var jump = TestAnimations.Slide("Jump", 1, 20, 20);
        var track = new AnimationTrack();
        // The clips cover 0.1 to 0.7 and 0.5 to 1, so they overlap from 0.5 to 0.7.
        track.AddClip(new AnimationClipAsset(dance), 0.1, 0.6);
        track.AddClip(new AnimationClipAsset(jump), 0.5, 0.5);
        _director.Timeline = new Timeline("t", [track]);
        _director.Outputs[0].Target = kid;
        _director.Play();
        Host.Step(0.05f);
        // At 0.05 no clip has begun, so the animator's own Idle state still sets the position.
        Assert.Equal(1, kid.Transform.LocalPosition.X, 3);
        Host.Step(0.25f);
        // At 0.3 the clip has played for 0.2 s at 10 units a second. Its event at 0.25 is not due
        // until the next step.
        Assert.Equal(2, kid.Transform.LocalPosition.X, 3);
        Assert.Equal("Dance", animator.Clips()[0].Name);
        Assert.Empty(events);
        Host.Step(0.1f);
        Assert.Equal(["step"], events);
        // In the middle of the overlap both clips have the same weight.
        Host.Step(0.2f);
        Assert.Equal((5 + 20) / 2f, kid.Transform.LocalPosition.X, 3);

        // The last pose stays until the graph ends, then the animator's states take over again.
        Host.Step(0.5f);
        Assert.Equal(20, kid.Transform.LocalPosition.X, 3);
        Host.Step(0.1f);
        Assert.Equal(1, kid.Transform.LocalPosition.X, 3);
    }

    [Fact]
    public void AnimationTrackRaisesTheEventsAtTheEndOfAClipInsideTheTimeline()
    {
        var kid = new SceneObject("kid");
        var events = kid.Add<EventListener>().Events;
        var track = new AnimationTrack();
        // The second event falls at 1.04 in the timeline and the clip ends at 1.05. Frames come at
        // 1.0 and 1.1, so none sees the clip between its event and its end, and yet the event must
        // be raised.
        track.AddClip(new AnimationClipAsset(TestAnimations.Slide("Walk", 1, 0, 1, events: [(0, "left"), (0.99f, "right")])), 0.05, 1);
        track.AddClip(new AnimationClipAsset(TestAnimations.Slide("Wait", 1, 1, 1)), 1.05, 1);
        _director.Timeline = new Timeline("t", [track]);
        _director.Outputs[0].Target = kid.Add<Animator>();
        _director.Play();
        Step(15);
        Assert.Equal(["left", "right"], events);
    }

    [Fact]
    public void TimelineThatTakesAnAnimatorDuringAnInterruptedFadeLeavesTheFadeIntact()
    {
        var kid = new SceneObject("kid");
        new SceneObject("hat").Transform.SetParent(kid.Transform);
        var animator = kid.Add<Animator>();
        animator.Controller = TestAnimations.Controller(
        [
            TestAnimations.State(TestAnimations.Slide("Idle", 1, 1, 1, loops: true)),
            TestAnimations.State(TestAnimations.Slide("Walk", 1, 2, 2, loops: true)),
            TestAnimations.State(TestAnimations.Slide("Run", 1, 3, 3, loops: true)),
        ]);
        // The second fade starts one frame into this one, so it begins from a blended pose close
        // to 1 and not from a single state.
        animator.FadeSeconds("Walk", 0, 5);
        Step(1);
        animator.FadeSeconds("Run", 0, 5);
        var track = new AnimationTrack();
        // The clip moves only the hat, so the position of its parent must still come from the
        // animator's fade.
        track.AddClip(new AnimationClipAsset(TestAnimations.Slide("Greet", 1, 8, 8, path: "hat")), 0, 0.5);
        _director.Timeline = new Timeline("t", [track]);
        _director.Outputs[0].Target = kid;
        _director.Play();
        Step(2);
        Assert.Equal(8, kid.Find("hat")!.Transform.LocalPosition.X, 3);
        // The fade from 1 to 3 takes 5 s and begins slowly.
        Assert.Equal(1.01f, kid.Transform.LocalPosition.X, 2);
        Step(10);
        // After 1.2 s the fade has done 0.24 of its time. A smoothstep gives 3 × 0.24² − 2 × 0.24³
        // ≈ 0.145, and 1 + 2 × 0.145 is 1.29. The timeline ended at 0.5 s, so the fade has also
        // survived giving the animator back.
        Assert.Equal(1.29f, kid.Transform.LocalPosition.X, 2);
    }

    [Fact]
    public void AnimationTrackWithoutControllerKeepsTheLastPoseUntilTheNextClip()
    {
        var kid = new SceneObject("kid");
        var hat = new SceneObject("hat");
        hat.Transform.SetParent(kid.Transform);
        var track = new AnimationTrack();
        track.AddClip(new AnimationClipAsset(TestAnimations.Slide("Lie", 1, 7, 7)), 0, 0.2);
        track.AddClip(new AnimationClipAsset(TestAnimations.Slide("Greet", 1, 3, 3, path: "hat")), 0.4, 0.5);
        _director.Timeline = new Timeline("t", [track]);
        _director.Outputs[0].Target = kid.Add<Animator>();
        _director.Play();
        Step(3);
        // At 0.3 the time is in the gap between the clips, and the last pose of the first one
        // still holds.
        Assert.Equal((7, 0), (kid.Transform.LocalPosition.X, hat.Transform.LocalPosition.X));
        Step(2);
        // At 0.5 the second clip plays. It does not animate the parent, which therefore returns to
        // 0 instead of keeping 7.
        Assert.Equal((0, 3), (kid.Transform.LocalPosition.X, hat.Transform.LocalPosition.X));
    }

    [Fact]
    public void ClonedTimelineDirectorActsOnTheClonedObjects()
    {
        var root = new SceneObject("root");
        var lamp = new SceneObject("lamp");
        lamp.Transform.SetParent(root.Transform);
        var original = root.Add<TimelineDirector>();
        original.Timeline = new Timeline("t", [new ActiveTrack { Name = "Lamp" }]);
        // Targets are looked up by the name of the track, references by a key of their own. Both
        // point inside the cloned hierarchy, so the copy must point to its own lamp.
        original.Targets = new Dictionary<string, EngineObject?> { ["Lamp"] = lamp };
        original.References = new Dictionary<string, EngineObject?> { ["button"] = lamp };
        root.Add<SignalReactions>().Signals = ["a", "b"];

        var copy = root.Clone();
        var director = copy.Get<TimelineDirector>()!;
        Assert.Same(copy.Find("lamp"), director.Outputs[0].Target);
        Assert.Same(copy.Find("lamp"), director.Resolve("button"));
        Assert.Equal(["a", "b"], copy.Get<SignalReactions>()!.Signals);
    }

    [Fact]
    public void TimelineClipThatStartsAtTheEndOfAFramePlaysOnce()
    {
        _track.AddClip(new TracedClip("a", _trace), 0.125, 0.05);
        _track.AddClip(null, 0.5, 0.5);
        _director.Timeline = new Timeline("t", [_track]);
        _director.Play();
        // The first frame ends exactly at the clip's start, and the next one passes its end at
        // 0.175. The clip must not count once as reached and once more as skipped.
        Step(3, 0.125f);
        _trace.AssertAndClear("a created", "a started", "a play", "a frame", "a pause");
    }

    [Fact]
    public void TimelineStartsNoClipAfterAnotherOneHasPausedTheDirector()
    {
        _track.AddClip(new TracedClip("a", _trace) { Then = PauseAtStart }, 0, 1);
        var laterTrack = new PlainTrack();
        laterTrack.AddClip(new TracedClip("b", _trace), 0, 1);
        _director.Timeline = new Timeline("t", [_track, laterTrack]);
        _director.Play();
        _trace.Clear();
        Step(1);
        // The pause takes effect within the frame: the first clip gets no frame callback, and the
        // clip on the later track does not start.
        _trace.AssertAndClear("a play", "a pause");
        _director.Resume();
        Step(1);
        // The second clip gets "play" because it never ran before. The first gets "resumed", which
        // PauseAtStart ignores, so the director is not paused again.
        _trace.AssertAndClear("a resumed", "b play", "a frame", "b frame");

        void PauseAtStart(string call, Playable root)
        {
            if (call == "play")
                _director.Pause();
        }
    }

    [Fact]
    public void ActiveTrackActivatesItsTargetDuringItsClipsAndAfterTheLast()
    {
        var lamp = new SceneObject("lamp");
        var track = new ActiveTrack();
        track.AddClip(null, 0.15, 0.1);
        track.AddClip(null, 0.35, 0.1);
        _director.Timeline = new Timeline("t", [track]);
        _director.Outputs[0].Target = lamp;
        _director.Play();
        var shown = new List<bool>();
        for (var i = 0; i < 7; i++)
        {
            Step(1);
            shown.Add(lamp.Active);
        }

        // Frames at 0.2 and 0.4 lie inside a clip, those at 0.1 and 0.3 do not. The timeline ends
        // together with the last clip at 0.45, and the target then stays active even after the
        // graph has gone.
        Assert.Equal([false, true, false, true, true, true, true], shown);
    }

    [Fact]
    public void ActiveTrackDeactivatesItsTargetIfTheLastFramePassesTheEndOfTheClip()
    {
        var lamp = new SceneObject("lamp");
        var track = new ActiveTrack();
        track.AddClip(null, 0, 0.15);
        // This track makes the timeline end at 0.2, after the active clip's end at 0.15. The last
        // frame is then outside that clip and switches the target off.
        _track.AddClip(null, 0, 0.2);
        _director.Timeline = new Timeline("t", [track, _track]);
        _director.Outputs[0].Target = lamp;
        _director.Play();
        Step(1);
        Assert.True(lamp.Active);
        Step(1);
        Assert.False(lamp.Active);
    }

    /// <summary>
    /// A tenth of a second for each frame; tests that need an exact binary fraction pass 0.125
    /// themselves.
    /// </summary>
    private void Step(int frames) => Step(frames, 0.1f);
}
