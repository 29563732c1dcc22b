/*
 * Checks that a sequencer starts a step after the transient returned by the previous one is
 * deleted, and that it takes no steps once it has ended.
 */
using System;
using Tech.Flow;
using Tests.Support;
using Xunit;

namespace Tests.Flow;

public sealed class SequencerTests : FlowTestBase
{
    [Fact]
    public void SequencerWaitsForEachStep()
    {
        var a = new Transient();
        var b = new Transient();
        var started = 0;
        var sequencer = new Sequencer(() => Start(a), () => Start(b));
        Step(2);
        Assert.Equal(1, started);
        a.Delete();
        Step();
        Assert.Equal(2, started);
        // Deleting the last awaited transient does not end the sequencer at once; it notices in
        // its next pass.
        b.Delete();
        Assert.False(sequencer.IsDeleted);
        Step();
        Assert.True(sequencer.IsDeleted);

        Transient Start(Transient transient)
        {
            started++;
            return transient;
        }
    }

    [Fact]
    public void SequencerTakesNoFurtherStepAfterItsEnd()
    {
        var sequencer = new Sequencer();
        // A step that returns null leaves nothing to wait for.
        sequencer.Add(static () => null);
        sequencer.Start();
        Step(2);
        Assert.True(sequencer.IsDeleted);
        Assert.StartsWith("Tried adding to the sequence", Assert.Throws<Exception>(() => sequencer.Add(static () => null)).Message);
    }
}
