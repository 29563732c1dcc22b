/*
 * Checks the angle, hex and line segment calculations of MathHelper against values worked out by
 * hand.
 */
using System;
using System.Numerics;
using Tech.Engine;
using Tests.Support;
using Xunit;

namespace Tests.General;

public sealed class MathHelperTests : FlowTestBase
{
    /// <summary>
    /// The offsets are added to (3, 4), so a method that ignored the first point would fail. Angles
    /// run up from 0, hence 225 and not -135 for (-1, -1).
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0)]
    [InlineData(1, 1, 45)]
    [InlineData(-1, 1, 135)]
    [InlineData(-1, 0, 180)]
    [InlineData(-1, -1, 225)]
    [InlineData(0, -1, 270)]
    [InlineData(1, -1, 315)]
    public void MathHelperFindsTheAngleFromOnePointToAnother(float x, float y, float degrees) => Assert.Equal(
        degrees * MathF.PI / 180, MathHelper.FindAngleInRadianCustomly(new Vector2(3, 4), new Vector2(3 + x, 4 + y)), 5);

    /// <summary>
    /// Whole turns differ by sign: 720 becomes 0, but -360 becomes 360.
    /// </summary>
    [Theory]
    [InlineData(720, 0)]
    [InlineData(-30, 330)]
    [InlineData(-360, 360)]
    public void UnwrapAngleReturnsNoNegativeAngle(float angle, float unwrapped) => Assert.Equal(unwrapped, MathHelper.UnwrapAngle(angle));

    [Fact]
    public void VectorFromHexStringsReadsExactNumbers() =>
        Assert.Equal(new Vector3(1, 2, -0.5f), MathHelper.VectorFromHexStrings("3FF0000000000000", "4000000000000000", "BFE0000000000000"));

    /// <summary>
    /// The point projects to x = 3 on a segment of length 2, which gives 3 / 2 = 1.5, beyond the
    /// end.
    /// </summary>
    [Fact]
    public void ClosestPositionOnALineSegmentIsAFractionThatIsNotClamped() =>
        Assert.Equal(1.5f, MathHelper.GetClosestPositionOnLineSegmentToPoint(Vector3.Zero, new Vector3(2, 0, 0), new Vector3(3, 1, 0)));
}
