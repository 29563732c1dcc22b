/*
 * Drives coroutines pass by pass with a fixed 10 ms frame and checks when they resume, fail, are
 * cancelled or restart. By default a coroutine runs to its first yield inside the call that
 * creates it, which counts as pass 0; after that, Step runs the passes. Objects step in the order
 * of their creation, so a routine notices the end of an older timer in the same pass and that of a
 * younger one a pass later.
 */
using System;
using System.Collections;
using System.Linq;
using System.Reflection;
using Tech.Flow;
using Tests.Support;
using Xunit;

namespace Tests.Flow;

public sealed class CoroutineTests : FlowTestBase
{
    private readonly Transient _owner = new("owner");

    public CoroutineTests() => Transient.DeltaTimeMS = 10;

    /// <summary>A description and a value that a routine yields in pass 0, and the pass in which the routine resumes.</summary>
    public static TheoryData<string, Func<object?>, int> Yields => new()
    {
        { "nothing", static () => null, 1 },
        { "0 ms", static () => 0, 1 },
        { "-5 ms", static () => -5L, 1 },
        { "30 ms", static () => 30, 4 },
        { "31 ms", static () => 31L, 5 },
        { "0 s", static () => 0f, 1 },
        { "-1.5 s", static () => -1.5f, 1 },
        { "no number", static () => float.NaN, 1 },
        { "0.03 s", static () => 0.03f, 4 },
        { "0.0309 s", static () => 0.0309f, 4 },
        { "less than 1 ms", static () => 0.0005f, 2 },
        { "an older timer", static () => Older, 3 },
        { "a younger timer", static () => new Timer(30), 4 },
        { "a deleted transient", static () => Transient.DeletedTransient(), 1 },
        { "an empty barrier", static () => new Barrier(), 1 },
        { "a barrier of timers", static () => new Barrier(new Timer(20), new Timer(40), null), 5 },
        { "a routine that ends at once", static () => Frames(0), 1 },
        { "a routine of two frames", static () => Frames(2), 3 },
        { "a routine function", static () => (Func<IEnumerator>)(static () => Frames(2)), 3 },
        { "a condition", static () => new WaitUntil(static () => Older!.ElapsedMS >= 20), 3 },
        { "a sentry", static () => new Sentry(static () => true), 1 },
        { "an arrived future", static () => new Future<int> { Value = 3 }, 1 },
    };

    /// <summary>
    /// Static because the static lambdas in Yields read it. They do so when the routine runs, after
    /// the test has set it.
    /// </summary>
    private static Timer? Older { get; set; }

    /// <summary>
    /// At 10 ms a pass, a yielded 30 acts like a timer younger than the routine: it ends in pass 3,
    /// after the routine's turn, so the routine resumes in pass 4. 31 needs one pass more and gives
    /// 5, while 0.0309 s is cut to 30 ms and gives 4.
    /// </summary>
    [Theory]
    [MemberData(nameof(Yields))]
    public void CoroutineResumesInThePassThatTheYieldedValueAsksFor(string description, Func<object?> yielded, int pass)
    {
        // Must be created before the coroutine, so that it steps first: it reaches 30 ms in pass 3
        // and the routine resumes in that same pass.
        Older = new Timer(30);
        var current = 0;
        var resumedIn = -1;
        _owner.NewCoroutine(Routine);
        for (current = 1; current < 10; current++)
            Step();
        Assert.True(pass == resumedIn, $"After {description} the routine resumed in pass {resumedIn}");

        IEnumerator Routine()
        {
            yield return yielded();
            resumedIn = current;
        }
    }

    /// <summary>
    /// The second item is the start of the message. A string is an IEnumerable but not an
    /// IEnumerator, and 0.5 is a double, whereas floats are accepted.
    /// </summary>
    public static TheoryData<object, string> WrongYields => new()
    {
        { "text", "yield return called with an IEnumerable. Did you mean to use an IEnumerator? From: " },
        { 0.5, "yield return called with an invalid value: 0.5 of type Double, from: " },
        { long.MaxValue, "Arithmetic operation resulted in an overflow." },
    };

    [Theory]
    [MemberData(nameof(WrongYields))]
    public void CoroutineRefusesInvalidYieldedValues(object value, string message)
    {
        // The routine reaches its yield inside NewCoroutine, so the error leaves through this
        // call.
        var error = Assert.ThrowsAny<Exception>(() => _owner.NewCoroutine(Routine));
        Assert.StartsWith(message, error.Message);

        IEnumerator Routine()
        {
            yield return value;
        }
    }

    [Fact]
    public void DeletedCoroutineNeverResumesAndDetachesFromWhatItAwaited()
    {
        var awaited = new Transient();
        var hasResumed = false;
        var routine = _owner.NewCoroutine(Routine);
        Assert.True(routine.WaitingOn == awaited);
        Assert.True(HasDeletedHandler(awaited));
        // Deleting the owner deletes the coroutine, which must take its handler off the awaited
        // transient, or the deletion below could wake it.
        _owner.Delete();
        Assert.False(HasDeletedHandler(awaited));
        awaited.Delete();
        Step(2);
        Assert.False(hasResumed);

        IEnumerator Routine()
        {
            yield return awaited;
            hasResumed = true;
        }
    }

    [Fact]
    public void CoroutineMayDeleteItsOwner()
    {
        var awaited = new Transient();
        // With a deferred start the routine runs inside a pass and deletes its owner, and so
        // itself, while it is being stepped. The yield that follows must not attach a handler.
        _owner.NewCoroutine(Routine, startImmediate: false);
        Step(2);
        Assert.True(_owner.IsDeleted);
        Assert.False(HasDeletedHandler(awaited));

        IEnumerator Routine()
        {
            _owner.Delete();
            yield return awaited;
        }
    }

    [Fact]
    public void CancelledTransientCancelsTheCoroutineThatWaitsForIt()
    {
        var transient = new Transient();
        var waiting = _owner.NewCoroutine(() => WaitFor(transient));
        // The waiting coroutine is cancelled too, and then stays undeleted: the later deletion of
        // what it awaited must not let it run to its end.
        transient.Cancel();
        Assert.True(waiting.IsCanceled);
        transient.Delete();
        Step(2);
        Assert.False(waiting.IsDeleted);
    }

    [Fact]
    public void CancellingADeletedTransientDoesNotAffectItsFormerWaiters()
    {
        var transient = new Transient();
        var waiting = _owner.NewCoroutine(() => WaitFor(transient));
        // The deletion ends the wait, so the Cancel that follows has no waiter to pass on to.
        transient.Delete();
        transient.Cancel();
        Assert.False(waiting.IsCanceled);
    }

    [Fact]
    public void CoroutineThatThrowsIsDeletedInTheNextPass()
    {
        // The deferred start makes the exception leave through Step and not through NewCoroutine.
        var coroutine = _owner.NewCoroutine(Routine, startImmediate: false);
        Assert.Throws<TimeoutException>(() => Step());
        Assert.False(coroutine.IsDeleted);
        Step();
        Assert.True(coroutine.IsDeleted);

        static IEnumerator Routine()
        {
            yield return Throw();
        }

        static object Throw() => throw new TimeoutException();
    }

    [Fact]
    public void RestartedCoroutineRunsFromItsBeginning()
    {
        var starts = 0;
        var coroutine = new Coroutine(Routine);
        coroutine.Stop();
        Step();
        // Restart leaves the new run to the next pass. If it ran at once, the Step below would go
        // past the yield and reach Assert.Fail.
        coroutine.Restart();
        Step();
        Assert.Equal(2, starts);

        IEnumerator Routine()
        {
            starts++;
            yield return null;
            Assert.Fail("The stopped routine went on.");
        }
    }

    /// <summary>
    /// The prefix is the type name of the owner, whose own name is "owner".
    /// </summary>
    [Fact]
    public void CoroutineIsNamedAfterItsOwnerAndRoutine() =>
        Assert.Equal("Transient_Endless", _owner.NewCoroutine(Endless).Name);

    [Fact]
    public void CoroutineDescribesItsState() =>
        Assert.Equal("Load Running: True, Last Action: Stepped", new Coroutine(Endless, "Load").ToString());

    [Fact]
    public void CoroutineWaitsLeaveNoDependantsOrMemoryBehind()
    {
        var scope = new Service("scope");
        // Warms up, so that one-time allocations are not counted as growth. The million waits
        // after it may then add one byte each at most.
        Run(1000);
        var before = GC.GetTotalMemory(forceFullCollection: true);
        Run(1_000_000);
        Assert.Empty(scope.GetDependants());
        Assert.InRange(GC.GetTotalMemory(forceFullCollection: true) - before, long.MinValue, 1_000_000);

        void Run(int waits)
        {
            const int Routines = 100;
            const int MostPassesPerWait = 2;
            // ToList creates the coroutines now and once; a lazy query would create others when
            // Assert.All enumerates it.
            var routines = Enumerable.Range(0, Routines).Select(_ => scope.NewCoroutine(() => Waits(waits / Routines))).ToList();
            // A 5 ms wait ends in one pass and its routine resumes in the next. 1000 waits are 10
            // for each routine, hence 20 passes.
            Step(waits / Routines * MostPassesPerWait);
            Assert.All(routines, static routine => Assert.True(routine.IsDeleted));
        }

        static IEnumerator Waits(int count)
        {
            for (var i = 0; i < count; i++)
                yield return 5;
        }
    }

    /// <summary>
    /// Finds the private field by name, so renaming it makes GetField return null and this method
    /// throw. The field is null while no handler is attached.
    /// </summary>
    private static bool HasDeletedHandler(Transient transient) =>
        typeof(Transient).GetField("_deleted", BindingFlags.Instance | BindingFlags.NonPublic)!.GetValue(transient) != null;

    private static IEnumerator Frames(int count)
    {
        for (var i = 0; i < count; i++)
            yield return null;
    }

    private static IEnumerator Endless()
    {
        while (true)
            yield return null;
    }
}
