/*
 * Tests the life of a scope, from creation through loading and activity to deletion, and the
 * raycasts that map a collider back to its physical. ScriptedScope takes a behaviour string that
 * decides what it creates, how long it loads and where it throws, and records its own callbacks
 * for comparison frame by frame. The raycast tests build a row of balls along the z axis with
 * CreatePhysicals, which also steps the frames that their scope needs to load. Errors thrown
 * inside a scope are logged and not passed on, so the tests collect them with TakeErrors.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tests.Support;
using Xunit;

namespace Tests.Scopes;

public sealed class ScopeTests : HostTestBase
{
    /// <summary>
    /// Starts at the origin and runs along positive z, where CreateBall places its balls, so a
    /// ball's distance is also its order along the ray.
    /// </summary>
    private static readonly Ray Forward = new(Vector3.Zero, Vector3.UnitZ);

    /// <param name="behaviour">The scope's behaviour, see <see cref="ScriptedScope"/>.</param>
    /// <param name="expected">The calls in each of four frames, followed by the scope's state after the frame: "loading", "active" or both.</param>
    [Theory]
    [InlineData("normal", "create loading | loading | post active | active")]
    [InlineData("empty", "create loading | post active | active | active")]
    [InlineData("deleted at once", "| | |")]
    [InlineData("deleted while loading", "create loading | | |")]
    [InlineData("loads more", "create loading | loading active | post active | active")]
    [InlineData("throws at the start", "create loading | | |")]
    [InlineData("throws at the start, loads more", "create loading | | |")]
    [InlineData("throws at the end", "create loading | loading active | loading active | active")]
    [InlineData("throws afterwards", "create loading | post active | active | active")]
    public void ScopeLoadsStepByStepAndReportsItsState(string behaviour, string expected)
    {
        var scope = new ScriptedScope(behaviour);
        // A deletion happens before the frame of that index: with 0 the scope never reaches
        // CreatePhysicals, with 1 it has been through one frame of loading. The value -1 matches
        // no frame.
        var frameOfDeletion = behaviour switch { "deleted at once" => 0, "deleted while loading" => 1, _ => -1 };
        var frames = new List<string>();
        for (var i = 0; i < 4; i++)
        {
            if (i == frameOfDeletion)
                scope.Delete();
            // Cleared after a possible deletion, so each entry holds only the calls made during
            // the frame itself.
            scope.Calls.Clear();
            Frames();
            Assert.Equal(scope.IsLoading, scope.InLoadingPhase);
            if (scope.IsLoading)
                scope.Calls.Add("loading");
            if (Scope.ActiveScopes.Contains(scope))
                scope.Calls.Add("active");
            frames.Add(string.Join(' ', scope.Calls));
        }

        // Spaces serve only to make the expected text readable, while the bars still separate the
        // frames. For "normal" the frames give "create loading", "loading", "post active" and
        // "active": the slow physical costs the second frame. "empty" has none and reaches "post"
        // one frame earlier.
        Assert.Equal(expected.Replace(" ", ""), string.Join("|", frames).Replace(" ", ""));
        // Each behaviour that throws must log exactly one error. A failure at the start ends the
        // scope, but after a failure at the end of loading it still becomes active, without
        // PostLoad.
        Assert.Equal(behaviour.StartsWith("throws", StringComparison.Ordinal) ? 1 : 0, TakeErrors().Count);
    }

    [Fact]
    public void ScopeThatFailsAfterLoadingStillEndsItsLoading()
    {
        var scope = new ScriptedScope("throws afterwards");
        // This coroutine waits for the scope's loading. If the exception in PostLoad left the
        // loading open, the coroutine would hang and the loading count would stay above 0.
        var waiting = new Coroutine(() => WaitFor(scope.Loading));
        Frames(4);
        Assert.Single(TakeErrors());
        Assert.True(waiting.IsDeleted);
        Assert.Equal(0, LoadingIcon.LoadCount);
    }

    [Fact]
    public void DeletedScopeDestroysWhatItOwnsAndLetsTheScreenSleepAgain()
    {
        // "bright" passes true to the base constructor, which keeps the screen on while the scope
        // lives.
        var scope = new ScriptedScope("bright");
        var stranger = new SceneObject("Stranger");
        var wrapped = new TestPhysical(new SceneObject("Wrapped"), scope, preserveSceneObject: false);
        var kept = new TestPhysical(stranger, scope, preserveSceneObject: true);
        var own = scope.NewSceneObject("Own");
        var late = scope.NewTransient();
        Frames(3);
        Assert.True(Application.KeepsScreenOn);
        var root = scope.GetParentSceneObject();

        // Deleting the physical alone leaves its object in place. The object goes only when the
        // scope that took it over is deleted.
        wrapped.Delete();
        Assert.True(wrapped.SceneObject.Exists());
        scope.Delete();

        // Only the stranger survives, because its physical was created with preserveSceneObject
        // set. The physical itself is deleted all the same.
        Assert.Equal([true, false, false, false], new[] { stranger, own, wrapped.SceneObject, root }.Select(static sceneObject => sceneObject.Exists()));
        Assert.True(late.IsDeleted);
        Assert.True(kept.IsDeleted);
        Assert.False(Application.KeepsScreenOn);
    }

    [Fact]
    public void ScopeHasAParentObjectWithItsNameUntilItIsDeleted()
    {
        var scope = new ScriptedScope("normal");
        Assert.Equal(scope.ToString(), scope.GetParentSceneObject().Name);
        scope.Delete();
        // After the deletion the call must fail rather than create a new parent, and the message
        // has to name the scope.
        Assert.Contains(scope.ToString(), Assert.Throws<InvalidOperationException>(() => scope.GetParentSceneObject()).Message);
    }

    [Fact]
    public void ScopeRaycastFindsThePhysicalThatOwnsACollider()
    {
        var physicals = CreatePhysicals(0, 0);
        // This ball stands in front of both physicals but belongs to none, so a hit on it has a
        // collider and a null Physical.
        var nobody = CreateBall(0.5f).Get<Collider>();
        Assert.Same(nobody, Scope.Raycast(Forward, 100, -1).HitInfo.Collider);
        Assert.Null(Scope.Raycast(Forward, 100, -1).Physical);
        // The mask lets only the interact layer through. The physicals were put on it by
        // setsLayer, so the ray passes the loose ball and finds the nearest of them.
        Assert.Same(physicals[0], Scope.Raycast(Forward, 100, 1 << Physical.InteractLayer).Physical);
        // The hits come nearest first: the loose ball at 0.5, then the physicals at 1 and 2.
        Assert.Equal([null, .. physicals], Scope.RaycastAll(Forward, 100, -1).Select(static hit => hit.Physical));
    }

    [Fact]
    public void ScopeRaycastCanIgnoreATypeOfPhysicals()
    {
        CreatePhysicals(0);
        Assert.False(Scope.Raycast(Forward, 100, -1, [typeof(TestPhysical)]).HitSomething);
        // Ignoring a type must skip its hits and go on, not end the ray: this ball lies behind the
        // ignored physical at 1.
        var nobody = CreateBall(2).Get<Collider>();
        Assert.Same(nobody, Scope.Raycast(Forward, 100, -1, [typeof(TestPhysical)]).HitInfo.Collider);
    }

    [Fact]
    public void ScopeRaycastPriorityFindsTheFirstPhysicalWithTheHighestPriority()
    {
        var physicals = CreatePhysicals(0, 2, 2, 0);
        // The balls stand at 1, 2, 3 and 4. Those at 2 and 3 share the highest priority, so the
        // nearer one wins, although a ball of priority 0 comes before it.
        Assert.Same(physicals[1], Scope.RaycastPriority(Forward, 100, -1).Physical);
        // The first ball begins at 0.9, beyond a ray of length 0.1, so no hit is reported.
        Assert.False(Scope.RaycastPriority(Forward, 0.1f, -1).HitSomething);
    }

    private static SceneObject CreateBall(float distance)
    {
        var ball = new SceneObject("Ball");
        ball.Transform.Position = new Vector3(0, 0, distance);
        // With a radius of 0.1, balls half a metre apart do not touch, so their order along the
        // ray is clear.
        ball.Add<SphereCollider>().Radius = 0.1f;
        return ball;
    }

    /// <summary>Creates physicals with some priorities in a row, one metre apart.</summary>
    private TestPhysical[] CreatePhysicals(params int[] priorities)
    {
        var scope = new ScriptedScope("normal");
        var physicals = priorities
            .Select((priority, i) => new TestPhysical(CreateBall(i + 1), scope, preserveSceneObject: false, setsLayer: true) { Priority = priority })
            .ToArray();
        // A "normal" scope runs PostLoad in its third frame, so the physicals are loaded when they
        // are returned.
        Frames(3);
        return physicals;
    }

    /// <summary>A scope that records its calls, and loads, fails or ends as its behaviour says.</summary>
    private sealed class ScriptedScope(string behaviour) : Scope(behaviour == "bright")
    {
        public List<string> Calls { get; } = [];

        protected override void CreatePhysicals()
        {
            Calls.Add("create");
            // The prefix also covers "throws at the start, loads more", which must never get as
            // far as loading more.
            if (behaviour.StartsWith("throws at the start", StringComparison.Ordinal))
                throw new InvalidOperationException(behaviour);
            if (behaviour is "normal" or "deleted while loading")
                _ = new SlowPhysical(this);
        }

        /// <summary>
        /// "throws at the end" takes the longer way too, because its exception is thrown inside
        /// LoadMore.
        /// </summary>
        protected override IEnumerator LoadAllContent() =>
            behaviour.EndsWith("loads more", StringComparison.Ordinal) || behaviour == "throws at the end" ? LoadMore() : base.LoadAllContent();

        protected override void PostLoad()
        {
            Calls.Add("post");
            if (behaviour == "throws afterwards")
                throw new InvalidOperationException(behaviour);
        }

        private IEnumerator LoadMore()
        {
            // The base loading has to finish first, so that the exception below falls at the end
            // of loading and not in its middle.
            yield return base.LoadAllContent();
            if (behaviour == "throws at the end")
                throw new InvalidOperationException(behaviour);
        }
    }

    private sealed class TestPhysical : Physical
    {
        public TestPhysical(SceneObject sceneObject, Scope scope, bool preserveSceneObject) : base(sceneObject, scope, preserveSceneObject)
        {
        }

        public TestPhysical(SceneObject sceneObject, Scope scope, bool preserveSceneObject, bool setsLayer)
            : base(sceneObject, scope, preserveSceneObject, setsLayer)
        {
        }

        public int Priority { get; init; }

        public override int ColliderPriority => Priority;

        public override object? PrefabKey => null;
    }

    private sealed class SlowPhysical(Scope scope) : Physical(scope)
    {
        public override object? PrefabKey => null;

        protected override IEnumerator LoadInternal()
        {
            // Waits a single frame, which makes the loading of its scope visibly longer than that
            // of an empty one.
            yield return null;
        }
    }
}
