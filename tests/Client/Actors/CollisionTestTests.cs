/*
 * Checks that a collider is found only if the second point lies inside it: the line from height 5
 * down to -2 crosses the box, yet finds nothing.
 */
using System.Numerics;
using Client.Physicals;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Actors;

public sealed class CollisionTestTests : EngineTest
{
    [Theory]
    [InlineData(0, true)]
    [InlineData(-2, false)]
    [InlineData(2, false)]
    public void CollisionTestFindsAColliderOnlyForPointsInsideIt(float height, bool isInside)
    {
        var box = new SceneObject().Add<BoxCollider>();
        Assert.Equal(isInside ? box : null, CollisionTest.GetCollider(new Vector3(0, 5, 0), new Vector3(0, height, 0)));
    }
}
