/*
 * Checks the verdict at the start of a figure's text for a limit of 10: 10.1 ms is merely over,
 * but 20.1 s, 10.1 MB and NaN are missed.
 */
using WrenfoldTools.Bench;
using Xunit;

namespace Tests.Bench;

public sealed class FigureTests
{
    [Theory]
    [InlineData(10, "ms", "ok ")]
    [InlineData(10.1, "ms", "over ")]
    [InlineData(19, Figure.TimesFloor, "over ")]
    [InlineData(20.1, "s", "MISSED ")]
    [InlineData(10.1, "MB", "MISSED ")]
    [InlineData(double.NaN, "ms", "MISSED ")]
    public void BenchmarkFigureMayExceedItsLimitOnlyIfItIsATime(double value, string unit, string verdict) =>
        Assert.StartsWith(verdict, new Figure("Case", value, 10, unit).ToString());
}
