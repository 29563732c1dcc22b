/*
 * Checks which 2D collider is found under a point, and how physics steps relate to frames. The
 * picking tests build cards with CreateCard, change them through the returned Transform and query
 * Physics2D.FrontAt without stepping a frame. The stepping tests instead advance the engine and
 * compare the result with hand calculations.
 */
using System.Numerics;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Movement;

public sealed class Physics2DTests : EngineTest
{
    [Fact]
    public void Physics2DFindsTheFrontmostCard()
    {
        CreateCard("behind", z: 2, order: 1);
        CreateCard("in front", z: 1, order: 1);
        CreateCard("on top", z: 3, order: 5);
        CreateCard("beside", z: 0, order: 9).Position = new Vector3(4, 0, 0);
        // A card without a renderer takes the sorting order of the renderer below it in the hierarchy, or else of the one above it.
        // Of cards with the same order and depth, the newest is in front.
        var bare = CreateCard("bare", z: 0, order: null);
        var picture = new SceneObject("picture");
        picture.Transform.SetParent(bare, keepWorld: false);
        picture.Add<MeshRenderer>().SortingOrder = 7;
        var mark = CreateCard("mark", z: 0, order: null);
        mark.SetParent(picture.Transform);

        var point = new Vector2(0.4f, 0.4f);
        Assert.Null(Physics2D.FrontAt(point, 1 << 3));
        // Sorting order comes before depth, and of equal orders the smaller z is in front.
        // Disabling the card just found uncovers the next one. "beside" has the highest order but
        // does not lie under the point.
        foreach (var expected in new[] { "mark", "bare", "on top", "in front", "behind" })
        {
            var front = Physics2D.FrontAt(point);
            Assert.Equal(expected, front?.Name);
            front!.Enabled = false;
        }

        Assert.Null(Physics2D.FrontAt(point));
    }

    [Fact]
    public void Physics2DHitsRotatedScaledAndMirroredBoxesWhereTheyAreDrawn()
    {
        var card = CreateCard("card", z: 0, order: 0);
        // The box is 4 wide, and a turn of 60 degrees halves its width as seen, so it ends at x =
        // 1. Turned about z instead, it reaches y = 2, or y = 1 once its size is halved.
        card.LocalScale = new Vector3(-4, 1, 1);
        card.Euler = new Vector3(0, 60, 0);
        Assert.NotNull(Physics2D.FrontAt(new Vector2(0.95f, 0)));
        Assert.Null(Physics2D.FrontAt(new Vector2(1.05f, 0)));
        card.Euler = new Vector3(0, 0, 90);
        Assert.NotNull(Physics2D.FrontAt(new Vector2(0, 1.9f)));
        card.Get<BoxCollider2D>()!.Size = new Vector2(0.5f, 1);
        Assert.Null(Physics2D.FrontAt(new Vector2(0, 1.9f)));
    }

    [Fact]
    public void Body2DForceActsForOnePhysicsStep()
    {
        var body = new SceneObject("tick").Add<Body2D>();
        body.GravityScale = 0;
        // 128 N for one step of 20 ms give a body of 1 kg a speed of 2.56 m/s.
        body.AddForce(new Vector2(128, 128));
        Step(60);
        Assert.Equal(2.56f, body.Velocity.X, 0.0001f);
        // 60 frames make one second, or 50 physics steps, and 50 × 2.56 × 0.02 = 2.56 m. The body
        // must therefore already move in the step that applies the force.
        Assert.Equal(2.56f, body.Transform.Position.Y, 0.0001f);
    }

    [Fact]
    public void PhysicsStepsRunFiftyTimesASecond()
    {
        var counter = new SceneObject("counter").Add<Counter>();
        // Steps taken in this first short frame are left out of the count. The 600 frames after it
        // last 10 s.
        Host.Step(0.001f);
        var before = counter.Steps;
        Step(600);
        Assert.Equal(500, counter.Steps - before);
    }

    private static Transform CreateCard(string name, float z, int? order)
    {
        var card = new SceneObject(name);
        card.Transform.Position = new Vector3(0, 0, z);
        card.Add<BoxCollider2D>();
        if (order != null)
            card.Add<MeshRenderer>().SortingOrder = order.Value;
        return card.Transform;
    }

    private sealed class Counter : ScriptComponent
    {
        public int Steps { get; private set; }

        protected override void EachPhysicsStep() => Steps++;
    }
}
