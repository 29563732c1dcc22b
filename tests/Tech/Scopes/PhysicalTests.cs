/*
 * Follows a Physical through its states: loaded over some frames, instantiated from a template or
 * as an empty object, then destroyed. The tests create a Card and run four frames, in which it
 * loads without a call. Card notes its trigger events and steps, and can run an action within a
 * step. The cards of a test share one scope, whose deletion ends them too.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Xunit;

namespace Tests.Scopes;

public sealed class PhysicalTests : HostTestBase
{
    private readonly EmptyScope _scope;

    public PhysicalTests()
    {
        _scope = new EmptyScope();
        ContentPack.Put<ObjectTemplate>("Cards/Card", """
            {
              "name": "Card", "position": [1, 2, 3], "scale": 2, "active": false,
              "components": [ { "type": "SphereCollider" } ],
              "children": [ { "name": "Picture", "components": [ { "type": "BoxCollider" } ] } ]
            }
            """);
    }

    [Fact]
    public void PhysicalInstantiatesItsTemplateAndDestroysTheObjectWhenDeleted()
    {
        var card = new Card(_scope, "Cards/Card");
        PhysicalState? stateInHandler = null;
        card.Instantiated += () => stateInHandler = card.State;
        Frames(4);
        Assert.Equal(PhysicalState.Loaded, card.State);
        Assert.Same(_scope["Cards/Card"], _scope.Assets.Get<ObjectTemplate>("Cards/Card"));

        card.Instantiate();
        // The event is raised before the state changes, so a handler still sees Loaded.
        Assert.Equal(PhysicalState.Loaded, stateInHandler!.Value);
        Assert.Equal(PhysicalState.Instantiated, card.State);
        Assert.Equal(new Vector3(1, 2, 3), card.Position);
        Assert.Equal(new Vector3(2), card.LocalScale);
        Assert.Same(_scope.GetParentSceneObject().Transform, card.Transform.Parent);
        // The collider of the child counts as well, so a hit on either part leads to the card.
        Assert.All(card.Colliders!, collider => Assert.Same(card, Scope.GetPhysical(collider)));
        Assert.Equal([Physical.InteractLayer, Physical.InteractLayer], card.Colliders!.Select(static collider => collider.SceneObject.Layer));

        // Taken before the deletion, as the key for the lookup after it.
        var collider = card.Colliders![0];
        card.Delete();
        Assert.Equal(PhysicalState.Destroyed, card.State);
        Assert.False(card.SceneObject.Exists());
        Assert.Null(Scope.GetPhysical(collider));
    }

    [Fact]
    public void PhysicalMustBeLoadedOnceBeforeItIsInstantiated()
    {
        var card = new Card(_scope, "Cards/Card");
        // No frame has run yet, so the card is not loaded.
        Assert.Contains("not in the 'Loaded' state", Assert.Throws<InvalidOperationException>(() => card.Instantiate()).Message);
        Frames(4);
        // MoveNext runs the first step of the load, where the repeated call is refused.
        Assert.Contains("already been loaded", Assert.Throws<InvalidOperationException>(() => card.Load().MoveNext()).Message);
    }

    [Fact]
    public void PhysicalWithoutAnObjectIsDescribedByItsTypeAndId() =>
        Assert.StartsWith("Card(null), Physical id: ", new Card(_scope, null).ToString(), StringComparison.Ordinal);

    [Fact]
    public void PhysicalWithoutATemplateCreatesAnEmptyObjectAtTheOrigin()
    {
        var card = new Card(_scope, null);
        Frames(4);
        card.Instantiate(scale: new Vector3(3));
        Assert.Equal("dynamic sceneObject", card.SceneObjectName);
        Assert.Equal(Vector3.Zero, card.Position);
        Assert.Equal(new Vector3(3), card.LocalScale);
    }

    [Fact]
    public void PhysicalClonesAreIndependentOfTheirMaster()
    {
        var master = new Card(_scope, "Cards/Card");
        var instantiatedCount = 0;
        // The handler is set on the master but runs once for each clone, though the master itself
        // is never instantiated.
        master.Instantiated += () => instantiatedCount++;
        Frames(4);

        var clones = Enumerable.Range(0, 3).Select(_ => master.Clone()).ToArray();
        // Ids are given in the order of creation, so nothing else may take one between these
        // clones.
        Assert.Equal([master.ID + 1, master.ID + 2, master.ID + 3], clones.Select(static clone => clone.ID));
        Assert.Equal(3, clones.Select(static clone => clone.SceneObject).Distinct().Count());
        Assert.Equal(3, instantiatedCount);
        Assert.Equal(PhysicalState.Loaded, master.State);
        Assert.Same(master, _scope.FindMaster<Card>());

        // Neither a clone nor the master passes its suspension on to the other clones.
        clones[0].Suspend();
        master.Suspend();
        Assert.Equal([false, true, true], clones.Select(static clone => clone.Running));
        _scope.Delete();
        Assert.All(clones, static clone => Assert.False(clone.SceneObject.Exists()));
    }

    [Fact]
    public void PhysicalThatIsDeletedOrSuspendedDuringAFrameTakesNoStepInIt()
    {
        var master = new Card(_scope, null);
        Frames(4);
        var clones = Enumerable.Range(0, 3).Select(_ => master.Clone()).ToArray();
        // The first clone steps first and changes the others before their turn in the same frame,
        // so neither of them may step.
        clones[0].OnStep = () =>
        {
            clones[1].Delete();
            clones[2].Suspend();
        };
        Frames();
        Assert.Equal([1, 0, 0], clones.Select(static clone => clone.Steps));
    }

    [Fact]
    public void SuspendedPhysicalSuspendsItsDependantsToo()
    {
        var card = new Card(_scope, null);
        // The service belongs to the card and so stops and resumes with it.
        var dependant = card.NewService();
        card.Suspend();
        Assert.False(dependant.Running);
        card.Resume();
        Assert.True(dependant.Running);
    }

    [Fact]
    public void PhysicalReceivesEachTriggerEventOnce()
    {
        var one = new Card(_scope, "Cards/Card");
        var other = new Card(_scope, "Cards/Card");
        Frames(4);
        one.Instantiate();
        other.Instantiate(new Vector3(50, 0, 0));
        // The template is inactive, and inactive objects take no part in collisions.
        one.SceneObject.Active = other.SceneObject.Active = true;
        // Each picture has a collider of its own, whose contacts could add further events.
        one.SceneObject.Find("Picture")!.Destroy();
        other.SceneObject.Find("Picture")!.Destroy();
        one.SceneObject.Get<Collider>()!.IsTrigger = true;
        one.ListenForCollisions = true;
        // Listening twice must not lead to double events.
        one.ListenForCollisions = true;

        Frames(2);
        // Moved together and then apart again, with frames in between for the physics to notice.
        other.Position = one.Position;
        Frames(4);
        other.Position = new Vector3(50, 0, 0);
        Frames(4);
        // The number of stays depends on how many frames the cards touch, so only enter and exit
        // are compared.
        Assert.Equal(["enter", "exit"], one.Touches.Where(static touch => touch.Kind != "stay").Select(static touch => touch.Kind));
        Assert.All(one.Touches, touch => Assert.Same(other, touch.Other));

        one.ListenForCollisions = false;
        // Inactive objects are searched too: the listener must be gone, not just switched off.
        Assert.Empty(one.SceneObject.GetBelow<PhysicalCollisionListener>(inactiveToo: true));
    }

    private sealed class Card(Scope scope, string? template) : Physical(scope)
    {
        public List<(string Kind, Physical? Other)> Touches { get; } = [];

        public int Steps { get; private set; }

        public Action? OnStep { get; set; }

        public override object? PrefabKey => template;

        public override void OnTriggerEnter(Physical? otherPhysical) => Touches.Add(("enter", otherPhysical));

        public override void OnTriggerStay(Physical? otherPhysical) => Touches.Add(("stay", otherPhysical));

        public override void OnTriggerExit(Physical? otherPhysical) => Touches.Add(("exit", otherPhysical));

        protected override void Step()
        {
            base.Step();
            Steps++;
            OnStep?.Invoke();
        }

        protected override void PostInstantiate()
        {
            base.PostInstantiate();
            // The count starts afresh at instantiation, so steps made before it are left out.
            Steps = 0;
        }
    }
}
