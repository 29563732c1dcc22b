/*
 * Checks that objects may join or leave the real-time list while UpdateAll walks through it. Each
 * object records its name before it acts, so the trace shows who was updated and in which order.
 */
using System;
using System.Collections.Generic;
using Tech.Flow;
using Tests.Support;
using Xunit;

namespace Tests.Flow;

public sealed class RealTimeTests : FlowTestBase
{
    [Fact]
    public void RealTimeObjectsCanBeAddedAndRemovedDuringAnUpdate()
    {
        var trace = new List<string>();
        RealTime.Add(new Updated("a", trace, static _ => { }));
        var b = new Updated("b", trace, static self => RealTime.Remove(self));
        var late = new Updated("late", trace, static _ => { });
        RealTime.Add(b);
        RealTime.Add(new Updated("c", trace, self =>
        {
            RealTime.Remove(self);
            RealTime.Add(late);
        }));
        RealTime.UpdateAll(1);
        // Removing b during its own update must not skip c, and an object added during the update
        // still gets its turn in it.
        Assert.Equal(["a", "b", "c", "late"], trace);

        trace.Clear();
        RealTime.UpdateAll(1);
        Assert.Equal(["a", "late"], trace);
    }

    private sealed class Updated(string name, List<string> trace, Action<IRealTime> action) : IRealTime
    {
        public void Update(float dt)
        {
            trace.Add(name);
            action(this);
        }
    }
}
