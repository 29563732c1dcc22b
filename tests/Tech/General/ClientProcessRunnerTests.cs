/*
 * Checks that Client.ProcessRunner works through an action, a coroutine and a started object in
 * order, beginning the next process only when the last has ended.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using Tech.Flow;
using Tests.Support;
using Xunit;

namespace Tests.General;

public sealed class ClientProcessRunnerTests : FlowTestBase
{
    [Fact]
    public void ClientProcessRunnerRunsItsStepsOneAfterTheOther()
    {
        var trace = new List<string>();
        var blocker = new Transient();
        var runner = new Client.ProcessRunner(
            [new Task("a", () => trace.Add("a")), new Task("b", () => Wait()), new Task("c", () => blocker), new Task("d", () => trace.Add("d"))]);
        _ = new Coroutine(runner.Run);
        // Ten steps leave time for "d" as well; that it is missing shows that the runner waits
        // until blocker is deleted.
        Step(10);
        Assert.Equal(["a", "b"], trace);
        blocker.Delete();
        Step(3);
        Assert.Equal(["a", "b", "d"], trace);

        IEnumerator Wait()
        {
            yield return null;
            trace.Add("b");
        }
    }

    private sealed class Task : Client.Process
    {
        public Task(string name, Action action) : base(name, action)
        {
        }

        /// <summary>
        /// The lambda () =&gt; Wait() would fit Action too, but C# prefers the delegate that
        /// returns a value.
        /// </summary>
        public Task(string name, Func<IEnumerator> routine) : base(name, routine)
        {
        }

        public Task(string name, Func<Transient> start) : base(name, start)
        {
        }
    }
}
