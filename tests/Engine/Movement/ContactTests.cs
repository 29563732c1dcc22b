using System;
using System.Collections.Generic;
using System.Numerics;
using GameEngine;
using Xunit;

namespace Tests.Movement;

public sealed class ContactTests : IDisposable
{
    private readonly EngineHost _host = new(new EngineOptions());
    private readonly SceneObject _doorway = new("doorway");
    private readonly SceneObject _child = new("child");
    private readonly List<string> _log = [];

    public ContactTests()
    {
        _doorway.Transform.LocalScale = new Vector3(2, 2, -2);
        _doorway.Add<BoxCollider>().IsTrigger = true;
        _doorway.Add<Listener>().Log = _log;
        _child.Add<CapsuleCollider>();
        _child.Transform.Position = new Vector3(5, 0, 0);
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void WalkingInAndWarpingOut()
    {
        Expect(5, "");
        Expect(0, "entered");
        Expect(0.2f, "stays");
        Expect(50, "left");
        Expect(50, "");
    }

    [Fact]
    public void NothingIsToldWhileOneSideIsHidden()
    {
        Expect(0, "entered");
        _child.Active = false;
        Expect(50, "");
        _child.Active = true;
        Expect(50, "left");

        Expect(0, "entered");
        _doorway.Active = false;
        Expect(0, "");
        _doorway.Active = true;
        Expect(0, "stays");
        _child.Destroy();
        Expect(0, "");
    }

    [Fact]
    public void BothSidesHearAndAnErrorEndsOnlyItsOwnCall()
    {
        var other = new List<string>();
        _doorway.Get<Listener>()!.Fails = true;
        _child.Add<Listener>().Log = other;
        Expect(0, "entered");
        Assert.Equal(["entered"], other);
    }

    [Fact]
    public void ABodyCollidesOnceWithASolidShape()
    {
        _doorway.Get<BoxCollider>()!.IsTrigger = false;
        Expect(0, "");
        Expect(50, "");
        _child.Add<RigidBody>();
        Expect(0, "collided");
        Expect(0.2f, "");
        Expect(50, "");
        Expect(0, "collided");
    }

    private void Expect(float x, string news)
    {
        _child.Transform.Position = new Vector3(x, 0, 0);
        _host.Step();
        Assert.Equal(news, string.Join(", ", _log));
        _log.Clear();
    }

    private sealed class Listener : ScriptComponent, IContacts<Collider>
    {
        public List<string> Log { get; set; } = [];

        public bool Fails { get; set; }

        public void TriggerEntered(Collider other) => Note("entered");

        public void TriggerStays(Collider other) => Note("stays");

        public void TriggerLeft(Collider other) => Note("left");

        public void CollisionEntered(Contact<Collider> collision) => Note("collided");

        private void Note(string news)
        {
            Log.Add(news);
            if (Fails)
                throw new InvalidOperationException("The listener fails.");
        }
    }
}
