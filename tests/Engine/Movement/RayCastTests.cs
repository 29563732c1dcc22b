/*
 * Checks ray and line queries against 3D colliders whose surfaces are easy to calculate.
 * CreateCollider builds a shape from its name, with a half width or radius of 1, and the tests
 * compare the hits with distances worked out from that. Surfaces count only from outside, so a
 * query that starts within a collider does not hit it. No test steps the engine, so the queries
 * must see new and changed colliders at once.
 */
using System.Linq;
using System.Numerics;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Movement;

public sealed class RayCastTests : EngineTest
{
    /// <summary>
    /// Must equal the logged text exactly, because the test compares the whole log with it.
    /// </summary>
    private const string NotFinite = "A ray was ignored because its position or direction is not finite.";

    /// <summary>
    /// A shape of half width 1 at z = 5 is hit at 4. The box turned by 45 degrees has its edge
    /// 1.4142 in front of its centre, so at x = 1.3 the surface is 0.1142 in front, at 4.8858. The
    /// sphere at x = 0.6 gives 5 - √(1 - 0.36) = 4.2. The capsule's upper cap is centred at y = 1,
    /// so y = 1.6 gives 4.2 as well.
    /// </summary>
    [Theory]
    [InlineData("box", 0, 0, 4)]
    [InlineData("mirrored box", 0, 0, 4)]
    [InlineData("turned box", 1.3f, 0, 4.8858f)]
    [InlineData("sphere", 0, 0, 4)]
    [InlineData("sphere", 0.6f, 0, 4.2f)]
    [InlineData("capsule", 0, 1.6f, 4.2f)]
    [InlineData("mesh", 0, 0, 4)]
    [InlineData("mirrored mesh", 0, 0, 4)]
    public void RayCastHitsEachColliderShapeAtItsSurface(string shape, float x, float y, float distance)
    {
        var collider = CreateCollider(shape, new Vector3(0, 0, 5));
        Assert.True(Physics.RayCast(new Ray(new Vector3(x, y, 0), Vector3.UnitZ), out var found));
        Assert.Equal(collider, found.Collider);
        Assert.Equal(distance, found.Distance, 0.01f);
    }

    [Theory]
    [InlineData("box")]
    [InlineData("sphere")]
    [InlineData("capsule")]
    [InlineData("mesh")]
    public void RayCastFromInsideAColliderDoesNotHitIt(string shape)
    {
        var collider = CreateCollider(shape, Vector3.Zero);
        Assert.False(collider.RayCast(new Ray(Vector3.Zero, Vector3.UnitX), out _));
    }

    [Fact]
    public void RayCastBesideAColliderHitsNothing()
    {
        CreateCollider("box", new Vector3(0, 0, 5));
        Assert.False(Physics.RayCast(new Ray(new Vector3(1.1f, 0, 0), Vector3.UnitZ), out _));
    }

    [Fact]
    public void RayCastAllReturnsTheNearestHitFirst()
    {
        // The colliders are created out of order, so the result must be sorted by distance. The
        // trigger counts as a hit, and the ray's direction need not have length 1.
        var far = CreateCollider("box", new Vector3(0, 0, 20));
        var near = CreateCollider("sphere", new Vector3(0, 0, 5));
        var trigger = CreateCollider("box", new Vector3(0, 0, 10));
        trigger.IsTrigger = true;
        var ray = new Ray(Vector3.Zero, new Vector3(0, 0, 3));
        Assert.Equal([near, trigger, far], Physics.RayCastAll(ray).Select(static hit => hit.Collider));
    }

    [Fact]
    public void RayCastAllIgnoresOtherLayersAndWhatIsOutOfRange()
    {
        var near = CreateCollider("box", new Vector3(0, 0, 5));
        var far = CreateCollider("box", new Vector3(0, 0, 10));
        far.SceneObject.Layer = 9;
        var ray = new Ray(Vector3.Zero, Vector3.UnitZ);
        Assert.Equal([far], Physics.RayCastAll(ray, mask: 1 << 9).Select(static hit => hit.Collider));
        // The surfaces are at distances 4 and 9, so a range of 8 leaves out the far box.
        Assert.Equal([near], Physics.RayCastAll(ray, 8).Select(static hit => hit.Collider));
    }

    [Fact]
    public void RayCastSeesChangesOfCollidersAtOnce()
    {
        var ray = new Ray(Vector3.Zero, Vector3.UnitZ);
        var parent = new SceneObject("parent").Transform;
        var box = (BoxCollider)CreateCollider("box", new Vector3(3, 0, 5));
        // The box keeps its world position at x = 3, so the ray misses it until the parent's move
        // brings it to x = 0.
        box.Transform.SetParent(parent);
        Assert.False(Physics.RayCast(ray, out _));
        parent.Position = new Vector3(-3, 0, 0);
        Assert.True(Physics.RayCast(ray, out _));
        box.Size = new Vector3(0.1f);
        Assert.True(Physics.RayCast(ray, out var hit));
        Assert.Equal(4.95f, hit.Distance, 0.001f);
        box.SceneObject.Active = false;
        Assert.False(Physics.RayCast(ray, out _));
    }

    /// <summary>
    /// RayCast and RayCastAll together must leave a single warning for a direction that is not
    /// finite. A direction of zero hits nothing either, but leaves the log empty.
    /// </summary>
    [Theory]
    [InlineData(float.NaN, 0, 1, NotFinite)]
    [InlineData(0, float.PositiveInfinity, 1, NotFinite)]
    [InlineData(0, 0, 0)]
    public void RayCastWithAnInvalidDirectionHitsNothing(float x, float y, float z, params string[] warnings)
    {
        CreateCollider("box", new Vector3(0, 0, 5));
        Assert.False(Physics.RayCast(new Ray(Vector3.Zero, new Vector3(x, y, z)), out _));
        Assert.Empty(Physics.RayCastAll(new Ray(Vector3.Zero, new Vector3(x, y, z))));
        Assert.Equal(warnings, TakeLog());
    }

    /// <summary>Counts the surfaces from above to a point and back. Only inside a closed shape is their number odd.</summary>
    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(3, 0, 0)]
    [InlineData(0, -2, 2)]
    public void LineCastHitsEachSurfaceOnlyFromOutside(float x, float y, int crossings)
    {
        CreateCollider("box", Vector3.Zero);
        var start = new Vector3(x, y + 5, 0);
        var goal = new Vector3(x, y, 0);
        var hits = 0;
        foreach (var (from, to) in new[] { (start, goal), (goal, start) })
        {
            var at = from;
            // The limit on hits ends the loop with a failure if the same surface is found again
            // and again. Moving on by 1 cm puts the next start behind the surface just hit. For
            // the goal at y = -2, the way down hits the top and the way back hits the bottom,
            // which makes 2.
            while (hits <= crossings && Physics.LineCast(at, to, out var hit))
            {
                hits++;
                at = hit.Point + Vector3.Normalize(to - from) / 100;
            }
        }

        Assert.Equal(crossings, hits);
    }

    private static Collider CreateCollider(string shape, Vector3 position)
    {
        var sceneObject = new SceneObject(shape);
        sceneObject.Transform.Position = position;
        sceneObject.Transform.LocalScale = new Vector3(shape.StartsWith("mirrored") ? -1 : 1, 1, 1);
        if (shape.StartsWith("turned"))
            sceneObject.Transform.Euler = new Vector3(0, 45, 0);
        // The last word chooses the shape, and a name that is not listed gives a mesh. Doubling
        // the scale there keeps the sign set above, so a mirrored mesh stays mirrored.
        switch (shape.Split(' ')[^1])
        {
            case "box":
                var box = sceneObject.Add<BoxCollider>();
                box.Size = new Vector3(2);
                return box;
            case "sphere":
                var sphere = sceneObject.Add<SphereCollider>();
                sphere.Radius = 1;
                return sphere;
            case "capsule":
                var capsule = sceneObject.Add<CapsuleCollider>();
                capsule.Radius = 1;
                capsule.Height = 4;
                return capsule;
            default:
                var mesh = sceneObject.Add<MeshCollider>();
                mesh.Mesh = Shapes.Ball();
                sceneObject.Transform.LocalScale *= 2;
                return mesh;
        }
    }
}
