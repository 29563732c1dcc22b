/*
 * Creates a known number of live transients and times how long it takes to step, make or delete
 * them. Measure joins its three parts lazily, so one part runs to its end, including the deletion
 * of its scope, before the next begins. That order matters, because StepAll is static and takes no
 * scope: what one part left alive would add to the next.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Tech.Flow;

namespace WrenfoldTools.Bench;

/// <summary>Measures large numbers of transients and coroutines.</summary>
public sealed class FlowBenchmark : Benchmark
{
    private const int Running = 10_000;
    private const int Dependants = 10_000;
    private const int ShortLived = 100_000;
    private const int Waiting = 2_000;

    public override string Area => "flow";

    public override IEnumerable<Figure> Measure() => Steps().Concat(Waits()).Concat(Lifetimes());

    private static IEnumerable<Figure> Steps()
    {
        var scope = new Transient();
        for (var i = 0; i < Running; i++)
            scope.NewService();
        // Nothing ends this transient before the scope is deleted, so the coroutines below keep
        // waiting during the measured steps.
        var awaited = scope.NewTransient();
        for (var i = 0; i < Waiting; i++)
            scope.NewCoroutine(() => WaitFor(awaited));
        yield return new Figure(
            $"One StepAll: {Running:N0} running services, {Waiting:N0} waiting coroutines",
            Stopwatches.MedianMilliseconds(Transient.StepAll, calls: 600),
            0.3,
            "ms");
        yield return new Figure($"Garbage over {Stopwatches.AllocationCalls} calls of StepAll", Stopwatches.AllocatedBytes(Transient.StepAll), 0, "bytes");
        scope.Delete();
    }

    private static IEnumerable<Figure> Waits()
    {
        const int WaitCount = 100;
        var scope = new Transient();
        // Equal to the wait in WaitAgainAndAgain, so that one step is enough to end the timer.
        // OneWait relies on this.
        Transient.DeltaTimeMS = 10;
        for (var i = 0; i < Waiting; i++)
            scope.NewCoroutine(WaitAgainAndAgain);
        yield return new Figure(
            $"{Waiting:N0} coroutines end one wait and begin the next", Stopwatches.MedianMilliseconds(OneWait, calls: 200), 2, "ms");
        // 100 calls with 2,000 coroutines are 200,000 waits, by which the total is divided. It
        // includes the boxed number that each "yield return 10" creates.
        var garbage = Stopwatches.AllocatedBytes(OneWait, WaitCount) / (double)(WaitCount * Waiting);
        yield return new Figure("Garbage of each wait of a coroutine", garbage, 400, "bytes");
        scope.Delete();
    }

    private static IEnumerable<Figure> Lifetimes()
    {
        var others = Enumerable.Range(0, ShortLived).Select(static _ => new Service()).ToList();
        yield return new Figure(
            $"Making and deleting {ShortLived:N0} services while as many others live",
            Stopwatches.MedianMilliseconds(MakeAndDelete, calls: 10, warmUp: 3),
            50,
            "ms");
        others.ForEach(static service => service.Delete());

        // NewOwner runs when the argument is evaluated, before the clock starts, so only Delete is
        // timed. Each of the 15 rounds makes a new owner, since the deletion uses it up.
        var deletion = Stopwatches.Median(times: 15, static () => Stopwatches.Milliseconds(NewOwner().Delete));
        yield return new Figure($"Deleting an owner of {Dependants:N0} dependants", deletion, 5, "ms");
    }

    private static IEnumerator WaitFor(Transient transient)
    {
        yield return transient;
    }

    private static IEnumerator WaitAgainAndAgain()
    {
        while (true)
            yield return 10;
    }

    /// <summary>Steps through a wait of 10 ms. It takes two steps: the timer ends in the first, and the coroutine continues in the second.</summary>
    private static void OneWait()
    {
        Transient.StepAll();
        Transient.StepAll();
    }

    private static void MakeAndDelete()
    {
        for (var i = 0; i < ShortLived; i++)
            new Service().Delete();
    }

    private static Transient NewOwner()
    {
        var owner = new Transient();
        for (var i = 0; i < Dependants; i++)
            owner.NewService();
        return owner;
    }
}
