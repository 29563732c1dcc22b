/*
 * Plays small timelines on a director and checks the time, the prompt button or the animated
 * object after a number of steps. Skips and prompts change the course of time itself, so their
 * tests compare the director's time with the range it would have after a jump or a hold. The
 * helpers build a timeline and attach its targets before use, because the tracks look for them
 * when they play. Steps counts in tenths of a second, which keeps the ranges easy to work out.
 */
using System;
using System.Collections.Generic;
using System.Runtime.CompilerServices;
using Client.Animations;
using Client.Physicals;
using Client.TimelineExtensions;
using EngineClient;
using GameEngine;
using Newtonsoft.Json.Linq;
using Tech.Engine;
using Tests.Animation;
using Tests.Support;
using WrenfoldTools.Animators;
using Xunit;

namespace Tests.Cameras;

/// <summary>Tests the timeline tracks that the game adds to the engine's: skips, prompts and tracked animations.</summary>
public sealed class ProgramTimelineTests : HostTestBase
{
    private readonly TimelineDirector _director;

    public ProgramTimelineTests()
    {
        _director = new SceneObject("Director").Add<TimelineDirector>();
        // The clips run routines on the game's component. While that is disabled, it does not start the program.
        var game = new SceneObject("Game").Add<BaseGame>();
        game.Enabled = false;
        // For a static method the accessor's first argument just names the type, so null is
        // enough.
        SetInstance(null, game);
    }

    [Fact]
    public void TimelineSkipClipRepeatsUpToItsLimitAndThenTheTimelineContinues()
    {
        var track = new TimelineSkipTrack();
        // The clip lasts from 0.2 to 0.6. Its end leads back to its start twice, and the third
        // pass goes through.
        track.AddClip(new TimelineSkipPlayable { SkipFrom = SkipLocation.End, SkipTo = SkipLocation.Start, MaxTriggerCount = 2 }, 0.2, 0.4);
        var rest = new PlainTrack();
        rest.AddClip(null, 0, 2);
        _director.Timeline = new Timeline("Rounds", [track, rest]);
        var jumps = new List<double>();
        TimelineSkipBehaviour.PostScrub += jumps.Add;
        _director.Play();
        // Kept in a variable so that the same graph can be asked for its completion at the end.
        var graph = _director.Graph!;
        // Of these 2.4 seconds the two jumps take back about 0.8, which leaves the time near 1.6
        // of 2. Another 1.5 seconds bring it to the end.
        Steps(24);
        Assert.Equal([0.2, 0.2], jumps);
        Assert.InRange(_director.Time, 0.9, 1.9);
        Steps(15);
        Assert.True(graph.IsComplete());
    }

    [Fact]
    public void PlayingTimelineListsItsSkipBehaviour()
    {
        var track = new TimelineSkipTrack();
        track.AddClip(new TimelineSkipPlayable(), 0.2, 0.4);
        _director.Timeline = new Timeline("Skip", [track]);
        _director.Play();
        Assert.Single(TimelineEventListener.GetBehaviours(_director.Graph!));
    }

    [Theory]
    [InlineData(PromptIdle.Pause, PromptLocation.Start, PromptAction.Nothing, 0.6, 1.1)]
    [InlineData(PromptIdle.Pause, PromptLocation.Start, PromptAction.ScrubToEnd, 1.5, 2.0)]
    [InlineData(PromptIdle.Loop, PromptLocation.End, PromptAction.ScrubToEnd, 1.5, 2.0)]
    public void TimelinePromptHoldsTheTimelineUntilItsButtonIsTapped(PromptIdle idle, PromptLocation location, PromptAction action, double from, double to)
    {
        var button = PlayWithPrompt(new TimelineControlClip { IdleDuringPrompt = idle, PromptLocation = location, ActionAfterPrompt = action });
        // Four seconds would carry the time far beyond the clip's end at 1.5 if the prompt did not
        // hold it.
        Steps(40);
        Assert.True(button.SceneObject.Active);
        Assert.InRange(_director.Time, 0.5, 1.7);
        button.RunHandlers();
        // After the tap 0.3 seconds pass: from the pause at about 0.5 that leads to 0.8, and after
        // a jump to the end at 1.5 to about 1.8.
        Steps(3);
        Assert.False(button.SceneObject.Active);
        Assert.InRange(_director.Time, from, to);
        Steps(15);
        Assert.True(_director.Time > 2);
    }

    [Fact]
    public void TimelinePromptWithoutIdleDisappearsAtTheEndOfItsClip()
    {
        var button = PlayWithPrompt(new TimelineControlClip { IdleDuringPrompt = PromptIdle.None });
        // One second in, the time is inside the clip; after two it is past the end at 1.5, and the
        // button has gone without a tap.
        Steps(10);
        Assert.True(button.SceneObject.Active);
        Steps(10);
        Assert.False(button.SceneObject.Active);
        Assert.InRange(_director.Time, 1.7, 2.1);
    }

    [Fact]
    public void TimelineSkipDoesNotHideThePromptsOfAnotherTimeline()
    {
        var button = PlayWithPrompt(new TimelineControlClip { IdleDuringPrompt = PromptIdle.Pause });
        // The first timeline now waits at its prompt, so its button is on the screen when the
        // other one jumps.
        Steps(10);
        var other = new SceneObject("Other").Add<TimelineDirector>();
        var track = new TimelineSkipTrack();
        // The clip covers 0.1 to 8.1. A time above 8 after 0.3 seconds proves that the skip took
        // place.
        track.AddClip(new TimelineSkipPlayable { SkipTo = SkipLocation.End }, 0.1, 8);
        var rest = new PlainTrack();
        rest.AddClip(null, 0, 10);
        other.Timeline = new Timeline("Jumping", [track, rest]);
        other.Play();
        Steps(3);
        Assert.True(other.Time > 8);
        Assert.True(button.SceneObject.Active);
    }

    [Fact]
    public void TrackedAnimationTrackMovesItsObjectAndItsFaceTextures()
    {
        var kid = CreateTrackedKid();
        var renderer = kid.Add<MeshRenderer>();
        var animator = kid.Add<Animator>();
        var shut = new Material(Shader.Find("Unlit")!, "Shut");
        var open = new Material(Shader.Find("Unlit")!, "Open");
        // The curve's value is the key into the materials. It has the name of the clip High, so
        // the face does not change during Low.
        var curve = new Curve([new CurveKey(0, 0), new CurveKey(0.3f, 1)]);
        var curves = new AnimationCurvesAuthoredAsset { Curves = [new AnimationCurveInfo { Name = "High", Curve = curve }] };
        var face = new ModelTextureAnimator(EditorScope.Instance);
        face.Add(new ModelTextureAnimation(renderer, new Dictionary<int, Material> { [0] = shut, [1] = open }, curves));
        face.SetTimeline(_director);
        _director.Play();
        // Playing the track switches the Animator off, so that the two do not both move the
        // object.
        Assert.False(animator.Enabled);
        Assert.Equal((1f, null), StepAndRead(0.5f));
        // Between two clips both stay as they are.
        Assert.Equal((1f, null), StepAndRead(0.6f));
        // At 1.4 the clip High has run for 0.2 seconds, short of the curve's key at 0.3, so no
        // material is set yet. At 1.9 the curve has reached 1, which selects Open.
        Assert.Equal((3f, null), StepAndRead(0.3f));
        Assert.Equal((3f, "Open"), StepAndRead(0.5f));

        (float, string?) StepAndRead(float seconds)
        {
            Host.Step(seconds);
            // The face comes after the host, because it reads the time to which the host has moved
            // the timeline.
            face.Step();
            return (MathF.Round(kid.Transform.LocalPosition.Y, 3), renderer.SharedMaterial?.Name);
        }
    }

    [Fact]
    public void TrackedAnimationTrackReplacesItsClipsWhenItPlaysAgain()
    {
        var kid = CreateTrackedKid();
        kid.Add<Animator>();
        for (var playback = 0; playback < 2; playback++)
        {
            _director.Play();
            Steps(5);
            // The second playback must again have two clips and not add to those of the first.
            Assert.Equal(2, ClipsOf(kid.Get<ClipPlayer>()!).Count);
            _director.Stop();
        }
    }

    [UnsafeAccessor(UnsafeAccessorKind.StaticMethod, Name = "set_Instance")]
    private static extern void SetInstance(BaseGame? type, BaseGame? instance);

    /// <summary>
    /// Returns a reference to the player's private dictionary, so the count is that of the live
    /// clips.
    /// </summary>
    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "_clips")]
    private static extern ref Dictionary<string, PlayedClip> ClipsOf(ClipPlayer player);

    /// <summary>Creates the object of a timeline that lifts it to 1 m for a second and, after a short pause, to 3 m.</summary>
    private SceneObject CreateTrackedKid()
    {
        var track = new TrackedAnimationTrack();
        track.AddClip(new TrackedAnimationClip { Template = { AnimationClip = Clip("Low", 1) } }, 0, 1);
        track.AddClip(new TrackedAnimationClip { Template = { AnimationClip = Clip("High", 3) } }, 1.2, 1);
        _director.Timeline = new Timeline("Show", [track]);
        var kid = new SceneObject("Kid");
        // The track does not know its object; the director's output for it names the target, which
        // has to be set before playing. The track is the first in the timeline, hence index 0.
        _director.Outputs[0].Target = kid;
        return kid;

        // A single key at 0 keeps the height constant for the whole second.
        static AnimationClip Clip(string name, float height) =>
            ClipCompiler.Compile(name, JObject.Parse($$"""{ "seconds": 1, "tracks": { "": { "position": [[0, [0, {{height}}, 0]]] } } }"""), null);
    }

    /// <summary>Plays a timeline of ten seconds with the clip from 0.5 to 1.5, and returns the prompt's button.</summary>
    private UiButton PlayWithPrompt(TimelineControlClip clip)
    {
        var button = new SceneObject("Go on").Add<UiButton>();
        clip.Prompt = "Button";
        // The clip holds just a name. The director resolves it to the button, so the reference is
        // entered before Play.
        _director.References[clip.Prompt] = button;
        var track = new TimelineControlTrack();
        track.AddClip(clip, 0.5, 1);
        var rest = new PlainTrack();
        // An empty clip makes the timeline ten seconds long; otherwise it would end with the
        // prompt's clip.
        rest.AddClip(null, 0, 10);
        _director.Timeline = new Timeline("Asking", [track, rest]);
        _director.Play();
        return button;
    }

    private void Steps(int tenths) => Frames(tenths, 0.1f);
}
