/*
 * Checks the easing functions of Glidex, Easings and MotionEase. Enum values and reflection supply
 * the curves, so a new one is tested without a change here. General tests check the start, the end
 * and the absence of jumps, and separate ones compare single values, which tell the curves apart.
 */
using System;
using System.Linq;
using Tech.Engine.Easing;
using Tech.Engine.Motions;
using Xunit;

namespace Tests.Tweens;

public sealed class EasingTests
{
    // A punch returns to its start.
    public static TheoryData<Glidex.EaseType> GlidexCurves => [.. Enum.GetValues<Glidex.EaseType>().Except([Glidex.EaseType.punch])];

    public static TheoryData<Easings.Functions> EasingsCurves => [.. Enum.GetValues<Easings.Functions>()];

    /// <summary>
    /// Public static methods of MotionEase are taken as curves, so one that does not turn a float
    /// into a float would fail when its delegate is created.
    /// </summary>
    public static TheoryData<string> MotionEaseCurves =>
        [.. typeof(MotionEase).GetMethods().Where(static method => method.IsStatic).Select(static method => method.Name)];

    [Theory]
    [MemberData(nameof(GlidexCurves))]
    public void GlidexEasingCurveLeadsFromStartToEndWithoutJumps(Glidex.EaseType type)
    {
        // The method is found by the name of the enum value, so the two must be spelled alike.
        var ease = typeof(Glidex).GetMethod(type.ToString())!.CreateDelegate<Glidex.EasingFunction>();
        Assert.Equal(10, ease(10, 30, 0), 0.03f);
        // The tolerance is needed for exponential curves: easeOutExpo ends at 0.9990234, which
        // over a span of 20 misses the end by about 0.02.
        Assert.Equal(30, ease(10, 30, 1), 0.03f);
        AssertHasNoJump(value => ease(0, 1, value));
    }

    [Theory]
    [MemberData(nameof(EasingsCurves))]
    public void EasingsCurveLeadsFromZeroToOneWithoutJumps(Easings.Functions function)
    {
        Assert.Equal(0, Easings.Interpolate(0, function), 0.001f);
        Assert.Equal(1, Easings.Interpolate(1, function), 0.001f);
        AssertHasNoJump(value => Easings.Interpolate(value, function));
    }

    [Theory]
    [MemberData(nameof(MotionEaseCurves))]
    public void MotionEaseCurveLeadsFromZeroToOneWithoutJumps(string name)
    {
        var ease = typeof(MotionEase).GetMethod(name)!.CreateDelegate<Func<float, float>>();
        Assert.Equal(0f, ease(0));
        Assert.Equal(1f, ease(1));
        AssertHasNoJump(ease);
    }

    /// <summary>
    /// The inputs of 1.5 show that easeInQuad goes on beyond the end, 1.5 * 1.5 = 2.25, while
    /// linear stops at 1. The "back" curves must first swing below zero.
    /// </summary>
    [Theory]
    [InlineData("easeInQuad", 1.5f, 2.25f)]
    [InlineData("linear", 1.5f, 1)]
    [InlineData("easeOutExpo", 1, 0.9990234f)]
    [InlineData("easeInOutQuint", 0.25f, 0.015625f)]
    [InlineData("easeOutBounce", 0.5f, 0.765625f)]
    [InlineData("easeInBack", 0.5f, -0.0876975f)]
    [InlineData("easeInOutBack", 0.25f, -0.0996818f)]
    [InlineData("easeOutElastic", 0.5f, 1.015625f)]
    [InlineData("easeInOutElastic", 0.75f, 1.0078125f)]
    [InlineData("spring", 0.5f, 1.0510f)]
    public void GlidexEasingCurvesHaveTheirOwnShape(string name, float value, float expected) =>
        Assert.Equal(expected, typeof(Glidex).GetMethod(name)!.CreateDelegate<Glidex.EasingFunction>()(0, 1, value), 0.0001f);

    [Fact]
    public void GlidexClerpTakesTheShorterArc()
    {
        // From 350 to 10 the short way is 20 degrees upwards, so the middle is 360 and the end
        // 370. The result is not brought back into the range from 0 to 360, and the reverse
        // direction ends at -10.
        Assert.Equal(360, Glidex.clerp(350, 10, 0.5f));
        Assert.Equal(370, Glidex.clerp(350, 10, 1));
        Assert.Equal(-10, Glidex.clerp(10, 350, 1));
    }

    [Fact]
    public void GlidexPunchStartsAndEndsAtZero()
    {
        Assert.Equal(0f, Glidex.punch(1, 0));
        Assert.Equal(0f, Glidex.punch(1, 1));
        Assert.Equal(-0.02706f, Glidex.punch(1, 0.5f), 0.0001f);
    }

    [Fact]
    public void EasingsWithAnUnknownFunctionAreLinear() => Assert.Equal(0.7f, Easings.Interpolate(0.7f, (Easings.Functions)99));

    private static void AssertHasNoJump(Func<float, float> ease)
    {
        // A step of 0.001 in time may change the value by less than 0.05. Steep curves with a
        // slope below 50 pass, but a break between two branches of a formula does not.
        for (var i = 0; i < 1000; i++)
            Assert.True(MathF.Abs(ease((i + 1) / 1000f) - ease(i / 1000f)) < 0.05f, $"The curve jumps at {i / 1000f}.");
    }
}
