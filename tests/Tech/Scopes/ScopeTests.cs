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
    /// <summary>What happens in each of four frames; "active" and "loading" are the scope's state after the frame.</summary>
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
    public void AScopeLoadsStepByStepAndSaysWhenItIsReady(string life, string expected)
    {
        var scope = new StoryScope(life);
        var frames = new List<string>();
        for (var i = 0; i < 4; i++)
        {
            if (life == "deleted at once" || life == "deleted while loading" && i == 1)
                scope.Delete();
            scope.Seen.Clear();
            Frames();
            Assert.Equal(scope.IsLoading, scope.InLoadingPhase);
            if (scope.IsLoading)
                scope.Seen.Add("loading");
            if (Scope.ActiveScopes.Contains(scope))
                scope.Seen.Add("active");
            frames.Add(string.Join(' ', scope.Seen));
        }

        Assert.Equal(expected.Replace(" ", ""), string.Join("|", frames).Replace(" ", ""));
        Assert.Equal(life.StartsWith("throws", StringComparison.Ordinal) ? 1 : 0, TakeErrors().Count);
    }

    [Fact]
    public void AScopeThatFailsAfterLoadingKeepsNobodyWaiting()
    {
        var scope = new StoryScope("throws afterwards");
        var waiting = new Coroutine(() => WaitFor(scope.Loading));
        Frames(4);
        Assert.Single(TakeErrors());
        Assert.True(waiting.IsDeleted);
        Assert.Equal(0, LoadingIcon.LoadCount);
    }

    [Fact]
    public void AScopeTakesAlongAllThatItOwnsAndTheScreenMayGoDarkAgain()
    {
        var scope = new StoryScope("bright");
        var stranger = new SceneObject("Stranger");
        var wrapped = new Thing(new SceneObject("Wrapped"), scope, preserveSceneObject: false);
        var kept = new Thing(stranger, scope, preserveSceneObject: true);
        var own = scope.NewSceneObject("Own");
        var late = scope.NewTransient();
        Frames(3);
        Assert.Equal(Application.SleepNever, Application.SleepTimeout);
        var root = scope.GetParentSceneObject();
        Assert.Equal(scope.ToString(), root.Name);

        wrapped.Delete();
        Assert.True(wrapped.SceneObject.Exists());
        scope.Delete();

        Assert.Equal([true, false, false, false], new[] { stranger, own, wrapped.SceneObject, root }.Select(static thing => thing.Exists()));
        Assert.True(late.IsDeleted && kept.IsDeleted);
        Assert.Equal(Application.SleepAsSystem, Application.SleepTimeout);
        Assert.Contains(root.Name, Assert.Throws<InvalidOperationException>(() => scope.GetParentSceneObject()).Message);
    }

    [Fact]
    public void RaysFindWhoeverOwnsACollider()
    {
        var scope = new StoryScope("normal");
        var things = new[] { 0, 2, 2, 0 }.Select((priority, place) => new Thing(Ball(place + 1), scope, false, true) { Priority = priority }).ToArray();
        var nobody = Ball(0.5f).Get<Collider>();
        Frames(3);
        var ray = new Ray(Vector3.Zero, Vector3.UnitZ);

        Assert.Same(nobody, Scope.Raycast(ray, 100, -1).HitInfo.Collider);
        Assert.Null(Scope.Raycast(ray, 100, -1).Physical);
        Assert.Same(things[0], Scope.Raycast(ray, 100, 1 << Physical.InteractLayer).Physical);
        Assert.Same(things[1], Scope.RaycastPriority(ray, 100, -1).Physical);
        Assert.Equal([null, .. things], Scope.RaycastAll(ray, 100, -1).Select(static hit => hit.Physical));
        Assert.Same(nobody, Scope.Raycast(ray, 100, -1, [typeof(Thing)]).HitInfo.Collider);
        nobody!.Destroy();
        Assert.False(Scope.Raycast(ray, 100, -1, [typeof(Thing)]).HitSomething);
        Assert.False(Scope.RaycastPriority(ray, 0.1f, -1).HitSomething);
    }

    private static IEnumerator WaitFor(Transient transient)
    {
        yield return transient;
    }

    private static SceneObject Ball(float distance)
    {
        var ball = new SceneObject("Ball");
        ball.Transform.Position = new Vector3(0, 0, distance);
        ball.Add<SphereCollider>().Radius = 0.1f;
        return ball;
    }

    private sealed class StoryScope(string life) : Scope(life == "bright")
    {
        public List<string> Seen { get; } = [];

        protected override void CreatePhysicals()
        {
            Seen.Add("create");
            if (life.StartsWith("throws at the start", StringComparison.Ordinal))
                throw new InvalidOperationException(life);
            if (life is "normal" or "deleted while loading")
                _ = new SlowThing(this);
        }

        protected override IEnumerator LoadAllContent() =>
            life.EndsWith("loads more", StringComparison.Ordinal) || life == "throws at the end" ? LoadMore() : base.LoadAllContent();

        private IEnumerator LoadMore()
        {
            yield return base.LoadAllContent();
            if (life == "throws at the end")
                throw new InvalidOperationException(life);
        }

        protected override void PostLoad()
        {
            Seen.Add("post");
            if (life == "throws afterwards")
                throw new InvalidOperationException(life);
        }
    }

    private sealed class Thing : Physical
    {
        public Thing(SceneObject thing, Scope scope, bool preserveSceneObject) : base(thing, scope, preserveSceneObject)
        {
        }

        public Thing(SceneObject thing, Scope scope, bool preserveSceneObject, bool setsLayer)
            : base(thing, scope, preserveSceneObject, setsLayer)
        {
        }

        public int Priority { get; init; }

        public override int ColliderPriority => Priority;

        public override object? PrefabKey => null;
    }

    private sealed class SlowThing(Scope scope) : Physical(scope)
    {
        public override object? PrefabKey => null;

        protected override IEnumerator LoadInternal()
        {
            yield return null;
        }
    }
}
