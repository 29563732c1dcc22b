/*
 * Writes clips, timelines and scenes as JSON into a temporary content folder, builds them with the
 * timeline and asset steps, and mounts the result. One test then plays a timeline in a loaded
 * scene by stepping the host by hand. The other two give the builder faulty timelines and look at
 * what the content check reports and what loading still yields.
 */
using System;
using System.Linq;
using GameEngine;
using Tests.ContentBuilder;
using Tests.Support;
using WrenfoldTools.Animators;
using WrenfoldTools.Content;
using Xunit;

namespace Tests.Animators;

/// <summary>Tests that timelines written as JSON are built into the content pack, checked and played.</summary>
public sealed class TimelineFileTests : EngineTest
{
    private readonly ContentFolder _content = new();

    [Fact]
    public void TimelineFromJsonAnimatesItsTargetsAndSendsItsSignals()
    {
        // The empty track path stands for the animated object itself: the doll's own local
        // position is read at the end.
        _content.Write("animation/clips/Doll.json", """
            { "Rise": { "seconds": 1, "tracks": { "": { "position": [[0, [0, 0, 0]], [1, [0, 2, 0], "straight"]] } } } }
            """);
        _content.Write("assets/Show.timeline.json", """
            { "tracks": [
              { "name": "Doll", "type": "AnimationTrack", "clips": [ { "clip": "Doll/Rise", "at": 0.5, "afterEnd": "hold" } ], "signals": [[1, "half"]] },
              { "name": "Things", "tracks": [ { "name": "Hat", "type": "ActiveTrack", "clips": [ { "at": 0, "for": 0.3 } ] } ] } ] }
            """);
        _content.Write("assets/Stage.scene.json", """
            { "roots": [ { "name": "Doll", "components": [ { "type": "Animator" } ] }, { "name": "Hat" },
              { "name": "Director", "components": [ { "type": "SignalReactions", "signals": ["half"] },
                { "type": "TimelineDirector", "timeline": "Show", "targets": { "Doll": "@Doll", "Hat": "@Hat" } } ] } ] }
            """);
        _content.BuildAndMount(new TimelineStep(), new AssetStep());

        // The scene is only requested here; its objects are looked up after a step of the host.
        Scenes.LoadAsync("Stage");
        Host.Step();
        var doll = SceneObject.FindActive("Doll")!;
        var hat = SceneObject.FindActive("Hat")!;
        var director = SceneObject.FindActive("Director")!.Get<TimelineDirector>()!;
        var signalCount = 0;
        // The handler is added before Play so that no signal can be missed.
        director.Get<SignalReactions>()!["half"]!.Raised += () => signalCount++;
        // The clip starts at 0.5 and lasts 1 second, which gives 1.5.
        Assert.Equal(1.5, director.Timeline!.Duration, 5);
        director.Play();
        Host.Step(0.2f);
        Assert.True(hat.Active);
        Host.Step(0.3f);
        Host.Step(0.5f);
        Host.Step(0.25f);
        // The steps add up to 1.25 s, which is 0.75 s into the clip. A straight line from 0 to 2
        // has reached 1.5 there.
        Assert.Equal(1.5f, MathF.Round(doll.Transform.LocalPosition.Y, 3));
        Assert.False(hat.Active);
        Assert.Equal(1, signalCount);
    }

    [Fact]
    public void ContentCheckNamesTheLineOfAMistakeInATimeline()
    {
        _content.Write("assets/Bad.timeline.json", """
            { "tracks": [
              { "type": "NoSuchTrack" },
              { "type": "ActiveTrack", "clips": [ { "at": 1 } ] } ] }
            """);
        _content.BuildAndMount(new TimelineStep(), new AssetStep());
        var faults = ContentCheck.Run().Select(static fault => (fault.Reason, fault.Line));
        Assert.Equal([("there is no track \"NoSuchTrack\"", 2), ("a clip needs a length: \"for\"", 3)], faults);
    }

    [Fact]
    public void TimelineSkipsAClipWithAnInvalidValue()
    {
        _content.Write("assets/Mixed.timeline.json", """
            { "tracks": [ { "type": "ActiveTrack", "clips": [ { "for": 1 }, { "at": 1, "for": 1, "afterEnd": "NoSuchState" } ] } ] }
            """);
        _content.BuildAndMount(new TimelineStep(), new AssetStep());
        // The first clip has no start and ends at 1. If the invalid second clip were kept, the
        // timeline would last until 2.
        Assert.Equal(1, ContentPack.Load<Timeline>("Mixed")!.Duration);
        Assert.Contains("NoSuchState", Assert.Single(TakeLog()));
    }

    public override void Dispose()
    {
        _content.Dispose();
        base.Dispose();
    }
}
