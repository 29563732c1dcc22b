/*
 * Checks wrapping, hex conversion, rounding and deviation, mainly at the edges where the plain
 * operators or library defaults would give another result.
 */
using System;
using Tech.General;
using Tests.Support;
using Xunit;

namespace Tests.General;

/// <summary>Tests <c>MathUtility</c> and the arithmetic methods of <c>Extensions</c>.</summary>
public sealed class MathUtilityTests : FlowTestBase
{
    /// <summary>
    /// The maximum itself is excluded, so 4 + 1 becomes 0 for a maximum of 5. A sum below zero
    /// stays as it is, and a maximum of 0 turns wrapping off.
    /// </summary>
    [Theory]
    [InlineData(4, 1, 5, 0)]
    [InlineData(0, -1, 5, -1)]
    [InlineData(4, 1, 0, 5)]
    [InlineData(4, 1, -1, 0)]
    public void LoopedAdditionWrapsAroundAtTheMaximum(int value, int add, int max, int sum) => Assert.Equal(sum, value.LoopedAddition(add, max));

    [Theory]
    [InlineData(1f, "3FF0000000000000")]
    [InlineData(0f, "0")]
    [InlineData(-0f, "8000000000000000")]
    [InlineData(float.Epsilon, "36A0000000000000")]
    public void FloatsAreWrittenAsHexWithoutLoss(float value, string hex)
    {
        Assert.Equal(hex, MathUtility.Float2Hex(value));
        // The bits are compared because 0f == -0f would hide a lost sign.
        Assert.Equal(BitConverter.SingleToInt32Bits(value), BitConverter.SingleToInt32Bits(MathUtility.Hex2Float(hex)));
    }

    [Fact]
    public void Hex2FloatRefusesATextOfTheWrongLength() => Assert.Throws<ArgumentException>(static () => MathUtility.Hex2Float("1F"));

    /// <summary>
    /// Math.Round would by default turn 2.5 into 2, the even neighbour.
    /// </summary>
    [Fact]
    public void RoundMovesHalvesAwayFromZero()
    {
        Assert.Equal(3, 2.5f.Round());
        Assert.Equal(-3, (-2.5f).Round());
    }

    [Fact]
    public void DivRoundUpRoundsUp()
    {
        Assert.Equal(2, 10.DivRoundUp(5));
        Assert.Equal(3, 11.DivRoundUp(5));
    }

    /// <summary>
    /// The % operator would give -1 and -0.5 here.
    /// </summary>
    [Fact]
    public void ModuloOfANegativeNumberIsPositive()
    {
        Assert.Equal(4, MathUtility.Modulo(-1, 5));
        Assert.Equal(1.5f, MathUtility.Modulo(-0.5f, 2f));
    }

    /// <summary>
    /// The mean is 5 and the squared deviations add up to 32; 32 / 8 = 4, whose root is 2. Dividing
    /// by 7, as for a sample, would give about 2.14.
    /// </summary>
    [Fact]
    public void StandardDeviationIsThatOfTheWholePopulation() => Assert.Equal(2, new[] { 2f, 4, 4, 4, 5, 5, 7, 9 }.StandardDeviation());

    [Fact]
    public void StandardDeviationOfNoDoublesIsZero() => Assert.Equal(0, MathUtility.StandardDeviation([]));

    [Fact]
    public void StandardDeviationOfNoFloatsIsRefused() =>
        Assert.Throws<InvalidOperationException>(static () => Array.Empty<float>().StandardDeviation());
}
