using System.Numerics;
using GameEngine;
using Tech.Engine.DebugDrawing;
using Tests.Support;
using Xunit;

namespace Tests.Scopes;

public sealed class DebugDrawTests : HostTestBase
{
    [Fact]
    public void DebugDrawKeepsShapesForAFrameForTheirLifetimeOrUntilFlushed()
    {
        var colour = Color.FromHex("#FF0000");
        DebugDraw.DrawLine(Vector3.Zero, Vector3.One, colour);
        var behaviour = Camera.Main!.SceneObject.Add<DebugDrawBehaviour>();
        DebugDraw.Attach(behaviour);
        Assert.Empty(behaviour.Shapes);

        DebugDraw.DrawLine(Vector3.Zero, Vector3.One, colour, showInGameView: true);
        DebugDraw.DrawSphere(Vector3.Zero, 1, lifeTimeSeconds: 2);
        DebugDraw.DrawRay(new Ray(Vector3.Zero, Vector3.UnitZ), DebugDrawData.NoLimit);
        Assert.Equal(3, behaviour.Shapes.Count);
        Assert.Equal(colour, behaviour.Shapes[2].Colour);
        Frames(1);
        Assert.Equal(3, behaviour.Shapes.Count);
        Frames(1);
        Assert.Equal(2, behaviour.Shapes.Count);
        Frames(30, 0.1f);
        Assert.Single(behaviour.Shapes);
        DebugDraw.Flush();
        Assert.Empty(behaviour.Shapes);
        DebugDraw.Attach(null);
    }
}
