/*
 * Checks that a sequence whose CreatePhysicals throws is deleted within three frames and does not
 * stay marked as running.
 */
using System;
using System.Collections;
using Client.Sequences;
using Tests.Support;
using Xunit;

namespace Tests.Tutor;

public sealed class SequenceScopeTests : HostTestBase
{
    /// <summary>The end of an activity waits for such a sequence.</summary>
    [Fact]
    public void SequenceThatCannotLoadEnds()
    {
        var sequence = new BrokenSequence();
        Frames(3);
        Assert.True(sequence.IsDeleted);
        Assert.False(BrokenSequence.IsRunning);
        // The text is the message of the exception that CreatePhysicals throws, so the two have to
        // change together.
        AllowErrors("no picture");
    }

    private sealed class BrokenSequence() : SequenceScope<BrokenSequence>(keepScreenActive: false)
    {
        protected override void CreatePhysicals() => throw new InvalidOperationException("no picture");

        protected override IEnumerator Run()
        {
            yield break;
        }
    }
}
