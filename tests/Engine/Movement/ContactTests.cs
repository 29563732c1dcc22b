/*
 * Checks which contact events a collider reports as another one moves in, within and out of it. A
 * listener on the doorway writes each event to a list, and the helper moves the child, runs one
 * frame, compares the list with the expected events and empties it. Each call therefore continues
 * from the contact state that the previous one left, and the order of calls within a test matters.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Movement;

public sealed class ContactTests : EngineTest
{
    private readonly SceneObject _doorway;
    private readonly SceneObject _child;
    /// <summary>
    /// The doorway's listener holds this same list, so it is emptied in place and never replaced.
    /// </summary>
    private readonly List<string> _log = [];

    public ContactTests()
    {
        _doorway = new SceneObject("doorway");
        _child = new SceneObject("child");
        // Mirrored, because contacts must also be found with a negative scale.
        _doorway.Transform.LocalScale = new Vector3(2, 2, -2);
        _doorway.Add<BoxCollider>().IsTrigger = true;
        _doorway.Add<Listener>().Log = _log;
        _child.Add<CapsuleCollider>();
        _child.Transform.Position = new Vector3(5, 0, 0);
    }

    [Fact]
    public void TriggerReportsEnteringStayingAndLeaving()
    {
        AssertEventsAfterMoveTo(5, "");
        AssertEventsAfterMoveTo(0, "entered");
        AssertEventsAfterMoveTo(0.2f, "stays");
        AssertEventsAfterMoveTo(50, "left");
        AssertEventsAfterMoveTo(50, "");
    }

    [Fact]
    public void TriggerReportsNothingWhileOneSideIsInactive()
    {
        AssertEventsAfterMoveTo(0, "entered");
        _child.Active = false;
        AssertEventsAfterMoveTo(50, "");
        _child.Active = true;
        // The contact was not forgotten while the child was inactive: the first frame after its
        // return finds it at 50 and reports the departure that was held back.
        AssertEventsAfterMoveTo(50, "left");

        AssertEventsAfterMoveTo(0, "entered");
        _doorway.Active = false;
        AssertEventsAfterMoveTo(0, "");
        _doorway.Active = true;
        // The doorway comes back with the child still inside, so the old contact goes on and must
        // not be reported as a new one.
        AssertEventsAfterMoveTo(0, "stays");
    }

    [Fact]
    public void TriggerReportsNothingAfterOneSideIsDestroyed()
    {
        AssertEventsAfterMoveTo(0, "entered");
        _child.Destroy();
        Host.Step();
        Assert.Empty(_log);
    }

    [Fact]
    public void TriggerNotifiesBothSidesEvenIfOneOfThemThrows()
    {
        var other = new List<string>();
        _doorway.Get<Listener>()!.Fails = true;
        _child.Add<Listener>().Log = other;
        // The event still shows up here because the listener records it before it throws. The
        // other side must hear of it as well, and the exception must end up in the log once.
        AssertEventsAfterMoveTo(0, "entered");
        Assert.Equal(["entered"], other);
        Assert.Contains("The listener fails", Assert.Single(TakeLog()));
    }

    [Fact]
    public void RigidBodyReportsACollisionWithASolidColliderOnce()
    {
        _doorway.Get<BoxCollider>()!.IsTrigger = false;
        AssertEventsAfterMoveTo(0, "");
        AssertEventsAfterMoveTo(50, "");
        // Two solid colliders report nothing until one of them has a rigid body. Then only the
        // start of a touch counts, so the child has to leave before a second collision is
        // reported.
        _child.Add<RigidBody>();
        AssertEventsAfterMoveTo(0, "collided");
        AssertEventsAfterMoveTo(0.2f, "");
        AssertEventsAfterMoveTo(50, "");
        AssertEventsAfterMoveTo(0, "collided");
    }

    private void AssertEventsAfterMoveTo(float x, string expectedEvents)
    {
        _child.Transform.Position = new Vector3(x, 0, 0);
        Host.Step();
        // Joining the events also catches surplus ones: "entered, stays" in a single frame would
        // fail where "entered" is expected.
        Assert.Equal(expectedEvents, string.Join(", ", _log));
        _log.Clear();
    }

    private sealed class Listener : ScriptComponent, IContacts<Collider>
    {
        public List<string> Log { get; set; } = [];

        public bool Fails { get; set; }

        public void TriggerEntered(Collider other) => Record("entered");

        public void TriggerStays(Collider other) => Record("stays");

        public void TriggerLeft(Collider other) => Record("left");

        public void CollisionEntered(Contact<Collider> collision) => Record("collided");

        private void Record(string contact)
        {
            Log.Add(contact);
            if (Fails)
                throw new InvalidOperationException("The listener fails.");
        }
    }
}
