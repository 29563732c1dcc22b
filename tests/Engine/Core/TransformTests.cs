/*
 * Checks how a transform converts between angles, rotations and world poses, and how its change
 * number reports movement. The tests set one form and read another, with a tolerance where the
 * conversion rounds, and need no frame in between.
 */
using System.Numerics;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Core;

public sealed class TransformTests : EngineTest
{
    /// <summary>
    /// Forward starts as +Z, so a turn about Z leaves it alone and a positive turn about X points
    /// it down. The last row fixes the order: X first gives (0, -0.5, 0.866), and 180 degrees about
    /// Y then flips Z. The opposite order would give +0.5 for Y.
    /// </summary>
    [Theory]
    [InlineData(0, 90, 0, 1, 0, 0)]
    [InlineData(0, 0, 90, 0, 0, 1)]
    [InlineData(90, 0, 0, 0, -1, 0)]
    [InlineData(30, 180, 0, 0, -0.5f, -0.8660254f)]
    public void TransformEulerAnglesTurnItsForwardDirection(float x, float y, float z, float toX, float toY, float toZ)
    {
        var transform = new SceneObject("a").Transform;
        transform.LocalEuler = new Vector3(x, y, z);
        AssertNear(new Vector3(toX, toY, toZ), transform.Forward);
        AssertNear(new Vector3(x, y, z), transform.LocalEuler, 0.01f);
    }

    [Fact]
    public void TransformTakesAWorldPoseBelowAMirroredParent()
    {
        var parent = new SceneObject("parent").Transform;
        parent.LocalPosition = new Vector3(1, 2, 3);
        // One negative factor mirrors the space below the parent, which no rotation can express.
        // The world pose set on the child must still read back unchanged.
        parent.LocalScale = new Vector3(-2, 2, 2);
        parent.LocalEuler = new Vector3(10, 70, 5);
        var child = new SceneObject("child").Transform;
        child.SetParent(parent);
        var rotation = Rotations.FromEuler(20, 130, 40);
        child.Rotation = rotation;
        child.Position = new Vector3(4, 5, 6);

        AssertNear(new Vector3(4, 5, 6), child.Position);
        AssertNear(Vector3.Transform(Vector3.UnitZ, rotation), child.Forward);
        // Transforming a point by the matrix must agree with transforming a direction by the rotation.
        AssertNear(child.Forward, Vector3.Normalize(child.PointToWorld(Vector3.UnitZ) - child.Position));
    }

    [Fact]
    public void TransformChangeNumberRisesWhenTheParentMoves()
    {
        var parent = new SceneObject("parent").Transform;
        var child = new SceneObject("child").Transform;
        child.SetParent(parent);
        var before = child.ChangeNumber;
        // Reading the number must not raise it.
        Assert.Equal(before, child.ChangeNumber);
        parent.LocalPosition = Vector3.One;
        Assert.True(child.ChangeNumber > before);
        before = child.ChangeNumber;
        // Going back to the first position must raise the number again, since it stands for
        // changes and not for a pose.
        parent.LocalPosition = Vector3.Zero;
        Assert.True(child.ChangeNumber > before);
    }

    [Fact]
    public void TransformTreatsAZeroQuaternionAsNoRotation()
    {
        var transform = new SceneObject("a").Transform;
        // The default is (0, 0, 0, 0), whereas the quaternion for no rotation has W = 1.
        transform.LocalRotation = default;
        Assert.Equal(Vector3.UnitZ, transform.Forward);
    }
}
