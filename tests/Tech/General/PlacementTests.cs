/*
 * Checks the defaults and constructors of GeTransform, the numbering of runtime objects, and the
 * angle and vector calculations of MathHelper.
 */
using System;
using System.Numerics;
using Client.EditorWorldData;
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Xunit;

namespace Tests.General;

public sealed class PlacementTests : FlowTestBase
{
    [Fact]
    public void APlaceHasScaleOneUnlessToldOtherwise()
    {
        var position = new Vector3(1, 2, 3);
        // Without arguments the rotation is the default value of its type, while the scale is set
        // to one.
        Assert.Equal(default, new GeTransform().Rotation);
        Assert.Equal(Vector3.One, new GeTransform().Scale);
        var turned = new GeTransform(position, new Vector3(0, 90, 0));
        Assert.Equal(Rotations.FromEuler(0, 90, 0), turned.Rotation);
        Assert.Equal(Vector3.One, turned.Scale);
        var record = new RuntimeObject { Position = position, LocalScale = new Vector3(2) };
        var copy = new GeTransform(record);
        Assert.Equal(position, copy.Position);
        Assert.Equal(new Vector3(2), copy.Scale);
        // IDs go up by one with each new object, so no other RuntimeObject may be made between
        // these two.
        Assert.Equal(record.ID + 1, new RuntimeObject().ID);
    }

    /// <summary>
    /// Adding the offsets to (3, 4) shows that the angle depends on the difference of the points.
    /// It is compared to five decimal places.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0)]
    [InlineData(1, 1, 45)]
    [InlineData(-1, 1, 135)]
    [InlineData(-1, 0, 180)]
    [InlineData(-1, -1, 225)]
    [InlineData(0, -1, 270)]
    [InlineData(1, -1, 315)]
    public void FindsDirections(float x, float y, float degrees) => Assert.Equal(
        degrees * MathF.PI / 180, MathHelper.FindAngleInRadianCustomly(new Vector2(3, 4), new Vector2(3 + x, 4 + y)), 5);

    /// <summary>
    /// A full negative turn gives 360, whereas two positive turns give 0.
    /// </summary>
    [Theory]
    [InlineData(720, 0)]
    [InlineData(-30, 330)]
    [InlineData(-360, 360)]
    public void UnwrapsAngles(float angle, float unwrapped) => Assert.Equal(unwrapped, MathHelper.UnwrapAngle(angle));

    [Fact]
    public void ReadsExactVectors()
    {
        Assert.Equal(new Vector3(1, 2, -0.5f), MathHelper.VectorFromHexStrings("3FF0000000000000", "4000000000000000", "BFE0000000000000"));
        // The segment runs from x = 0 to 2 and the point lies at x = 3, so the fraction is 1.5 and
        // not cut to 1.
        Assert.Equal(1.5f, MathHelper.GetClosestPositionOnLineSegmentToPoint(Vector3.Zero, new Vector3(2, 0, 0), new Vector3(3, 1, 0)));
    }
}
