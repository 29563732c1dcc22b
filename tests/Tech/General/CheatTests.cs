/*
 * Checks the helpers of Cheat, which reach non-public fields, methods, properties and events by
 * name, on a small class with a generic base.
 */
using System;
using System.Collections.Generic;
using Tech.General;
using Tests.Support;
using Xunit;

namespace Tests.General;

public sealed class CheatTests : FlowTestBase
{
    [Fact]
    public void CheatReachesPrivateMembers()
    {
        var child = new Child();
        Cheat.SetValue(child, "_number", 5);
        // Add returns the new value of _number, 5 + 2 = 7, so the read that follows proves that
        // the call changed this same object.
        Assert.Equal(7, Cheat.CallMethod(child, "Add", 2));
        Assert.Equal(7, Cheat.GetValue<int>(child, "_number"));
    }

    [Fact]
    public void CheatReachesInheritedMembers()
    {
        var child = new Child();
        Cheat.SetValue(child, "Reachable", "changed");
        Assert.Equal("changed", Cheat.GetValue<string>(child, "Reachable"));
    }

    [Fact]
    public void CheatRaisesEvents()
    {
        var child = new Child();
        var said = "";
        Assert.False(child.HasListener);
        // No handler is attached yet, so the event is null and raising it must do nothing.
        Cheat.FireEvent(child, "Said", "nobody hears");
        child.Said += text => said += text;
        Cheat.FireEvent(child, "Said", "hello");
        Assert.Equal("hello", said);
    }

    [Fact]
    public void CheatIgnoresMembersThatDoNotExist()
    {
        Cheat.SetValue(this, "NoSuch", 5);
        Cheat.FireEvent(this, "NoSuch");
        Assert.Null(Cheat.CallMethod(this, "NoSuch"));
        Assert.Equal(0, Cheat.GetValue<int>(this, "NoSuch"));
        Assert.Null(Cheat<Child>.GetValue<string>("NoSuch"));
        // A missing member read as a list gives an empty list, while int gives 0 and string gives
        // null.
        Assert.Empty(Cheat.GetValue<List<int>>(this, "NoSuch"));
    }

    private class Base<T>
    {
        protected string Reachable { get; set; } = "base";
    }

    private sealed class Child : Base<int>
    {
        private int _number = 3;

        public event Action<string>? Said;

        /// <summary>
        /// C# lets only the declaring class compare an event with null, so the test needs this
        /// property.
        /// </summary>
        public bool HasListener => Said != null;

        private int Add(int more) => _number += more;
    }
}
