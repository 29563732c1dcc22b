using System.Numerics;
using GameEngine;
using Tech.Engine.DebugDrawing;
using Tests.Support;
using Xunit;

namespace Tests.Scopes;

public sealed class DebugDrawTests : HostTestBase
{
    [Fact]
    public void DebugDrawIgnoresShapesUntilABehaviourIsAttached()
    {
        DebugDraw.DrawLine(Vector3.Zero, Vector3.One, Color.White);
        Assert.Empty(Attach().Shapes);
    }

    [Fact]
    public void DebugDrawKeepsShapesForAFrameForTheirLifetimeOrUntilFlushed()
    {
        var colour = Color.FromHex("#FF0000");
        var behaviour = Attach();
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
    }

    private static DebugDrawBehaviour Attach()
    {
        var behaviour = Camera.Main!.SceneObject.Add<DebugDrawBehaviour>();
        DebugDraw.Attach(behaviour);
        return behaviour;
    }
}
