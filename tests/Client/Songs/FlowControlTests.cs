/*
 * Plays a real song up to its intro, then swaps in a timeline that holds one flow-control track
 * built by Track, to check where playback jumps and what condition time the track reports. That
 * track has a condition clip from 1.2345 to 1.5 seconds and two targets, A at 10 and B at 20.
 * Start supplies the director whose time the jump test samples, so frames are run only after it.
 */
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Songs.Timelines;
using Client.Activities.Songs.Timelines.Stage;
using Client.Activities.Songs.Timelines.Tracks;
using GameEngine;
using Xunit;

namespace Tests.Songs;

/// <summary>Tests of flow-control tracks. A small track replaces that of a song during its intro.</summary>
public sealed class FlowControlTests : PlayedSong
{
    private const double ConditionStart = 1.2345;
    private const double ConditionEnd = 1.5;

    /// <summary>
    /// In the fourth row A fails because it wants 2, and B has no key, so B wins at 20 before the
    /// second A is considered. A value of 0.999 is not close enough to 1. With the marker flag set,
    /// even a candidate without a condition causes no jump.
    /// </summary>
    [Theory]
    [InlineData("A:Number=1", false, false, 10.0)]
    [InlineData("A:Number=1", true, false, 10.0)]
    [InlineData("A:Number=0.999", true, false, null)]
    [InlineData("A:Number=2 B: A:Number=1", true, false, 20.0)]
    [InlineData("A:", true, true, null)]
    public void SongFlowControlJumpsToTheFirstCandidateWhoseConditionHolds(string candidates, bool atEnd, bool useMarker, double? target)
    {
        var director = Start(Track(candidates.Split(' ').Select(static candidate => candidate.Split(':', '=')).ToList(), atEnd, useMarker));
        var jumps = new List<(double From, double To)>();
        var timeBefore = 0.0;
        // The event tells only the new time, so each jump is paired with the director's time read
        // before the frame that caused it.
        SongPlayer.OnNewTimeSet += time => jumps.Add((timeBefore, time));
        for (var frame = 0; frame < 100; frame++)
        {
            timeBefore = director.Time;
            Frames();
        }

        Assert.Equal(target == null ? [] : [target.Value], jumps.Select(static jump => jump.To));
        // The time before the frame lags the clip's edge a little, hence the tolerance. Rows
        // without a target pass here, as there are no jumps to check.
        Assert.All(jumps, jump => Assert.Equal(atEnd ? ConditionEnd : ConditionStart, jump.From, tolerance: 0.02));
    }

    [Fact]
    public void SongFlowControlTellsTheTimeOfTheInteractionOnlyWhileItPlays()
    {
        var track = Track([["A", ""]], atEnd: false, useMarker: false);
        Start(track);
        // The cast cuts 1234.5 down to 1234.
        Assert.Equal((int)(ConditionStart * 1000), track.InteractionConditionTime);
        Quit();
        Assert.Equal(0, track.InteractionConditionTime);
    }

    /// <summary>Starts a song, and replaces its timeline by one of this track.</summary>
    private TimelineDirector Start(SongFlowControlTrack track)
    {
        Start("Numbers/Plurals");
        Until(static () => SongPlayer.Instance is { LastHitMarker: "Intro" });
        var director = SongActivitySceneManager.FindDirector(Player.SongScene)!;
        director.Timeline = new Timeline("Test", [track]);
        director.Play();
        return director;
    }

    private static SongFlowControlTrack Track(List<string[]> candidates, bool atEnd, bool useMarker)
    {
        var condition = new SongFlowControlData
        {
            MarkerName = "Interaction",
            IsConditionClip = true,
            TargetDataNames = [.. candidates.Select(static cells => cells[0])],
            TargetDataConditionKeys = [.. candidates.Select(static cells => cells[1])],
            TargetDataConditionValues = [.. candidates.Select(static cells => float.Parse(cells.ElementAtOrDefault(2) ?? "0"))],
            TransitionAtEndOfClip = atEnd,
            UseMarker = useMarker,
        };
        var track = new SongFlowControlTrack();
        // A clip takes a start and a duration, so the condition lasts 0.2655 seconds.
        track.AddClip(new SongFlowControlClip { Template = condition }, ConditionStart, ConditionEnd - ConditionStart, "Condition");
        track.AddClip(new SongFlowControlClip(), 10, 5, "A");
        track.AddClip(new SongFlowControlClip(), 20, 5, "B");
        return track;
    }
}
