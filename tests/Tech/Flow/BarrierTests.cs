/*
 * Checks the rules of Barrier, a transient that waits for a set of blocks and ends with them. The
 * tests add transients, routines or other barriers, end the blocks by Delete or Cancel, and look
 * at what becomes of the barrier. How the last open block ends decides whether the barrier is
 * deleted or canceled.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using Tech.Flow;
using Tests.Support;
using Xunit;

namespace Tests.Flow;

public sealed class BarrierTests : FlowTestBase
{
    [Fact]
    public void BarrierEndsWithItsLastBlock()
    {
        var blocks = new[] { new Transient("a"), new Transient("b") };
        var barrier = new Transient().NewBarrier(blocks);
        // A deleted block leaves the list at once, whatever its position; the barrier ends only
        // when the list is empty.
        blocks[1].Delete();
        Assert.Equal([blocks[0]], barrier.Blocks);
        blocks[0].Delete();
        Assert.True(barrier.IsDeleted);
    }

    [Fact]
    public void BarrierThatHasEndedRefusesBlocks()
    {
        var barrier = new Barrier();
        barrier.Delete();
        Assert.Throws<InvalidOperationException>(() => barrier.Add(new Transient()));
    }

    [Fact]
    public void BarrierDescriptionCountsItsBlocks() => Assert.Matches(
        @"^barrier\(\d+\) no\. of blocks: 2$",
        new Transient().NewBarrier(new Transient("a"), new Transient("b")).ToString());

    [Fact]
    public void BarrierAddsEachRunningBlockOnce()
    {
        var barrier = new Barrier();
        var block = new Transient();
        // Add returns whether the block was taken: a duplicate and a block that has already ended
        // are both turned down without an exception.
        Assert.True(barrier.Add(block));
        Assert.False(barrier.Add(block));
        Assert.False(barrier.Add(Transient.DeletedTransient()));
        Assert.Equal([block], barrier.Blocks);
    }

    [Fact]
    public void BarrierRefusesAnEmptyBarrierWhichMightNeverEnd()
    {
        // An empty barrier has no block whose end could end it, so it throws; with a running block
        // inside, it is accepted.
        Assert.Throws<ArgumentException>(static () => new Barrier().Add(new Barrier()));
        Assert.True(new Barrier().Add(new Barrier(new Transient())));
    }

    [Fact]
    public void BarrierRefusesObjectsThatNobodyCanWaitFor() => Assert.Equal(
        "You can only use Transients and IEnumerator methods, not List`1",
        Assert.Throws<ArgumentException>(static () => new Barrier(new List<Transient>())).Message);

    [Fact]
    public void BarrierIsCanceledWithTheLastOfItsBlocks()
    {
        var blocks = new[] { new Transient("canceled"), new Transient("ended") };
        var barrier = new Barrier(blocks);
        var cancellations = 0;
        barrier.Canceled += _ => cancellations++;
        // The other block is already gone when this one is canceled, so the cancellation passes to
        // the barrier, which is then canceled but not deleted.
        blocks[1].Delete();
        blocks[0].Cancel();
        Assert.Equal(1, cancellations);
        Assert.False(barrier.IsDeleted);
    }

    [Fact]
    public void BarrierStillEndsWhenACanceledBlockIsDeletedLast()
    {
        var blocks = new[] { new Transient("canceled"), new Transient("ended") };
        var barrier = new Barrier(blocks);
        // Here the other block still runs, so the cancellation does not pass on. The canceled
        // block keeps the barrier open until it is deleted as well.
        blocks[0].Cancel();
        blocks[1].Delete();
        Assert.False(barrier.IsCanceled);
        blocks[0].Delete();
        Assert.True(barrier.IsDeleted);
    }

    [Fact]
    public void BarrierCanStayOpenUntilItIsYieldedOn()
    {
        // With this option the end of the last block is not enough; the barrier also waits for
        // YieldedOn.
        var barrier = new Barrier(onlyDeleteOnceYieldedOn: true);
        var block = new Transient();
        barrier.Add(block);
        block.Delete();
        Assert.False(barrier.IsDeleted);
        barrier.YieldedOn();
        Assert.True(barrier.IsDeleted);
    }

    [Fact]
    public void DeletedBarrierEndsRunningRoutinesButNotRoutineFunctions()
    {
        var steps = new List<string>();
        // Both routines take their first step inside the constructor. The barrier ends the
        // enumerator it was given when it is deleted, but the routine started from the function
        // goes on, so only "function" is added in the next step.
        var barrier = new Barrier(Routine("running"), (Func<IEnumerator>)(() => Routine("function")));
        Assert.Equal(["running", "function"], steps);
        barrier.Delete();
        Step();
        Assert.Equal(["running", "function", "function"], steps);

        IEnumerator Routine(string name)
        {
            // Never ends by itself, so a missing entry can only mean that the routine was ended
            // from outside.
            while (true)
            {
                steps.Add(name);
                yield return null;
            }
        }
    }
}
