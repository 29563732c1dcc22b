/*
 * Runs small song sequences frame by frame and checks when their groups execute. AddGroup fills
 * the sequence, CreateTimeline turns each node into a note of its group's name in _executed, and
 * Pass moves time on after a marker has been reported.
 */
using System;
using System.Collections.Generic;
using Client.Activities.Songs.Shows;
using Client.Activities.Songs.Shows.Documents;
using Tech.Flow;
using Tests.Support;
using Xunit;

namespace Tests.Shows;

/// <summary>Tests of the timeline that runs the groups of a song document.</summary>
public sealed class SongsTimelineTests : FlowTestBase
{
    private const int FrameMilliseconds = 50;

    private readonly Sequence _sequence = new();
    private readonly Dictionary<string, object?> _variables = new() { ["pass"] = 0f };
    private readonly List<string> _executed = [];

    [Theory]
    [InlineData(0f, 0)]
    [InlineData(0.44f, 750)]
    // A second has only 60 sixtieths, so a larger fraction waits for the next whole second.
    [InlineData(1.75f, 2000)]
    [InlineData(2.29f, 2500)]
    public void SongsTimelineReadsSixtiethsOfASecondAfterThePoint(float time, int milliseconds)
    {
        AddGroup("due", time);
        var timeline = CreateTimeline();
        // Time before the marker must not count, since a group's time is measured from the start
        // of its section.
        Pass(3000);
        timeline.OnSectionChanged("1.Intro");
        // For 0.44 the group is due after 44/60 of a second, about 733 ms. The first step to reach
        // that is 750, and the group runs in the frame that follows.
        Pass(milliseconds);
        Assert.Empty(_executed);
        Pass(FrameMilliseconds);
        Assert.Equal(["due"], _executed);
    }

    /// <summary>
    /// The fraction is multiplied by 60 and written as two digits, so 0.75 gives 45. For 1.999 it
    /// rounds to 60, which carries into the next whole second.
    /// </summary>
    [Theory]
    [InlineData(2.5, 2.3f)]
    [InlineData(0.75, 0.45f)]
    [InlineData(1.999, 2f)]
    public void SongsTimelineWritesSecondsInItsNotation(double seconds, float notation) => Assert.Equal(notation, SongsTimeline.ToNotation(seconds));

    [Fact]
    public void SongsTimelineRunsOnlyRepeatingGroupsInLaterPasses()
    {
        AddGroup("count", 0, repeat: true, "pass += 1");
        AddGroup("once", 0);
        AddGroup("missed", 0, script: "pass == 2");
        AddGroup("second", 0, repeat: true, "pass == 2");
        var timeline = CreateTimeline();
        foreach (var marker in new[] { "1.Intro", "unknown", "1.Intro" })
        {
            timeline.OnSectionChanged(marker);
            Pass(500);
        }

        // "count" comes first, so later scripts see the raised number. In the second pass it is 2:
        // "second" runs, but "missed" does not repeat and has lost its only chance. The unknown
        // marker runs nothing.
        Assert.Equal(["count", "once", "count", "second"], _executed);
    }

    private SongsTimeline CreateTimeline() =>
        new(_sequence, _variables, node => () => _executed.Add(_sequence.GetGroup(node.GroupId)!.Name));

    private void AddGroup(string name, float time, bool repeat = false, string script = "")
    {
        var group = new SequenceGroup(Guid.NewGuid(), name, "Marker_1__Intro", time, repeat, script);
        // The timeline here only records names, so the action itself does not matter, but a group
        // without a node would leave no trace.
        group.Nodes.Add(new SequenceNode(Guid.NewGuid(), group.Id, Guid.Empty, new ActionNode(ActionNodeType.StopBand, param: null)));
        _sequence.Groups.Add(group);
    }

    private static void Pass(int milliseconds)
    {
        Transient.DeltaTimeMS = FrameMilliseconds;
        for (var passed = 0; passed < milliseconds; passed += FrameMilliseconds)
            Transient.StepAll();
    }
}
