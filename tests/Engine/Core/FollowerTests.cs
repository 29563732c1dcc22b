/*
 * Checks that followers take their place from their source transforms, by weighted mean and offset
 * or by turning along with one source. A test sets up sources and follower, lets Host.Step run a
 * frame, and only then reads the follower's transform. xUnit makes a new instance for each test,
 * so the two sources from the constructor start out fresh.
 */
using System.Numerics;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Core;

public sealed class FollowerTests : EngineTest
{
    private readonly Transform _one;
    private readonly Transform _other;

    public FollowerTests()
    {
        _one = new SceneObject("one").Transform;
        _other = new SceneObject("other").Transform;
    }

    [Fact]
    public void PositionFollowerKeepsItsOffsetFromTheWeightedMeanOfItsSources()
    {
        var follower = CreateFollowerOfBoth();
        Host.Step();
        // The weights 1 and 3 give a mean X of (0 × 1 + 4 × 3) / 4 = 3, and the offset adds 1 on
        // Y.
        Assert.Equal(new Vector3(3, 1, 0), follower.Transform.Position);
    }

    [Fact]
    public void PositionFollowerIgnoresADestroyedSource()
    {
        var follower = CreateFollowerOfBoth();
        _other.SceneObject.Destroy();
        Host.Step();
        // Only the source at the origin is left, so just the offset shows. If the destroyed source
        // still counted, X would be 3.
        Assert.Equal(new Vector3(0, 1, 0), follower.Transform.Position);
    }

    [Fact]
    public void PositionFollowerWithoutSourcesDoesNotMove()
    {
        var follower = new SceneObject("follower").Add<PositionFollower>();
        follower.Offset = Vector3.UnitY;
        follower.Transform.Position = new Vector3(9);
        Host.Step();
        // Without a source not even the offset is applied, or Y would be 10.
        Assert.Equal(new Vector3(9), follower.Transform.Position);
    }

    [Fact]
    public void PlacementFollowerTurnsWithItsSource()
    {
        var follower = new SceneObject("follower").Add<PlacementFollower>();
        follower.SetSource(0, _one);
        follower.Offset = Vector3.UnitZ;
        _one.Euler = new Vector3(0, 90, 0);
        Host.Step();
        // A turn of 90 degrees about Y takes +Z to +X, so the offset must be turned by the
        // source's rotation. The tolerance absorbs rounding in that turn.
        AssertNear(Vector3.UnitX, follower.Transform.Position, within: 1e-5f);
        Assert.Equal(90, follower.Transform.Euler.Y, 3);
    }

    [Fact]
    public void ClonedPositionFollowerFollowsTheClonedSource()
    {
        var follower = new SceneObject("follower").Add<PositionFollower>();
        follower.Transform.SetParent(_one);
        _other.SetParent(_one);
        follower.SetSource(0, _other);
        // Source and follower both lie below the cloned object, so the copied follower must refer
        // to the copied source and not to the original one.
        var copy = _one.SceneObject.Clone();
        copy.Find("other")!.Transform.Position = new Vector3(5);
        Host.Step();
        Assert.Equal(new Vector3(5), copy.Find("follower")!.Transform.Position);
        // The original source has not moved, so the original follower must still be at the origin.
        Assert.Equal(Vector3.Zero, follower.Transform.Position);
    }

    /// <summary>Creates a follower for which the other source counts three times as much as the first.</summary>
    private PositionFollower CreateFollowerOfBoth()
    {
        var follower = new SceneObject("follower").Add<PositionFollower>();
        follower.Offset = Vector3.UnitY;
        follower.SetSource(0, _one);
        follower.SetSource(1, _other, 3);
        _other.Position = new Vector3(4, 0, 0);
        return follower;
    }
}
