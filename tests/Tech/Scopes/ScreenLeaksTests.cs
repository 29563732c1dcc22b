/*
 * Looks for leaks by opening and closing the same screen a hundred times and comparing a census of
 * living things before and after. Each round uses what could stay behind: a captured texture, a
 * pool of rows, and tweens that are still running when the screen closes.
 */
using System.Numerics;
using GameEngine;
using Tech.Engine;
using Tech.Engine.Utility;
using Tests.Support;
using Xunit;

namespace Tests.Scopes;

public sealed class ScreenLeaksTests : HostTestBase
{
    [Fact]
    public void ClosedScreenLeavesNoObjectsServicesTweensOrScopesBehind()
    {
        ContentPack.Put<ObjectTemplate>("Lists/Row", """{ "components": [ { "type": "UiImage" } ], "children": [ { "name": "Label" } ] }""");
        // One round runs before the first census, so that whatever is created once and kept does
        // not count as growth.
        OpenAndClose();
        var before = Census.Take();
        for (var i = 0; i < 100; i++)
            OpenAndClose();
        Assert.Empty(Census.Take().GrowthSince(before));
    }

    private void OpenAndClose()
    {
        var screen = ScreenManager.Overlay(new GenericScreen<List>());
        Frames(5);
        var list = screen.Physical;
        var picture = GameCanvas.CaptureToRenderTexture(screen, "Picture", -1).RenderTexture!;
        var pool = new PhysicalPool<Row>(screen, list.Row, 5);
        pool.Release(pool.Get());
        // This row is never released to the pool and its tween lasts 10 seconds, far longer than
        // the round, so closing the screen has to clear away both.
        Glidex.MoveTo(pool.Get().SceneObject, Glidex.Hash("position", Vector3.One, "time", 10));
        Glidex.ScaleTo(list.SceneObject, Glidex.Hash("scale", Vector3.One * 2, "time", 10, "delay", 5));
        Frames();
        // Deleting the physical is enough to close its generic screen, as the assertions on the
        // manager and the screen show.
        list.Delete();
        Frames(2);
        Assert.Null(ScreenManager.Current);
        Assert.True(screen.IsDeleted);
        // The released texture is reused for the next capture.
        Assert.Same(picture, GameCanvas.CaptureToRenderTexture("Next", -1));
        RenderTexture.ReleaseTemporary(picture);
    }

    private sealed class List : Physical
    {
        public List(Scope scope) : base(scope) => Row = new Row(scope);

        public Row Row { get; }

        public override object? PrefabKey => null;
    }

    private sealed class Row(Scope scope) : Physical(scope), IPoolable
    {
        public override object PrefabKey => "Lists/Row";

        public void ReleasedFromPool()
        {
        }

        public void ReturnedToPool()
        {
        }
    }
}
