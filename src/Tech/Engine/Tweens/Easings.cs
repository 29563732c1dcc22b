/*
 * Maps a linear progress to an eased one with static functions that share no state. A caller picks
 * a curve by its enum value through Interpolate, or calls the curve directly. An ease-out is its
 * ease-in turned about the centre, 1 - In(1 - p), whether written that way or simplified, and an
 * in-out joins two half-size curves at (0.5, 0.5). Progress is not clamped, so the caller keeps it
 * between 0 and 1; outside that range the circular curves can give NaN.
 */
using System;

namespace Tech.Engine.Easing;

/// <summary>Easing curves for a progress from 0 to 1. The in-out curves ease in until 0.5, and out after it.</summary>
public static class Easings
{
    /// <summary>The easing curves by name, for <see cref="Interpolate"/>.</summary>
    public enum Functions
    {
        Linear = 0,
        QuadraticEaseIn = 1,
        QuadraticEaseOut = 2,
        QuadraticEaseInOut = 3,
        CubicEaseIn = 4,
        CubicEaseOut = 5,
        CubicEaseInOut = 6,
        QuarticEaseIn = 7,
        QuarticEaseOut = 8,
        QuarticEaseInOut = 9,
        QuinticEaseIn = 10,
        QuinticEaseOut = 11,
        QuinticEaseInOut = 12,
        SineEaseIn = 13,
        SineEaseOut = 14,
        SineEaseInOut = 15,
        CircularEaseIn = 16,
        CircularEaseOut = 17,
        CircularEaseInOut = 18,
        ExponentialEaseIn = 19,
        ExponentialEaseOut = 20,
        ExponentialEaseInOut = 21,
        ElasticEaseIn = 22,
        ElasticEaseOut = 23,
        ElasticEaseInOut = 24,
        BackEaseIn = 25,
        BackEaseOut = 26,
        BackEaseInOut = 27,
        BounceEaseIn = 28,
        BounceEaseOut = 29,
        BounceEaseInOut = 30,
    }

    /// <summary>
    /// Linear has no arm of its own and falls to the default, as does a value outside the enum. A
    /// new curve needs an arm here too, or it runs as Linear.
    /// </summary>
    public static float Interpolate(float p, Functions function) => function switch
    {
        Functions.QuadraticEaseIn => QuadraticEaseIn(p),
        Functions.QuadraticEaseOut => QuadraticEaseOut(p),
        Functions.QuadraticEaseInOut => QuadraticEaseInOut(p),
        Functions.CubicEaseIn => CubicEaseIn(p),
        Functions.CubicEaseOut => CubicEaseOut(p),
        Functions.CubicEaseInOut => CubicEaseInOut(p),
        Functions.QuarticEaseIn => QuarticEaseIn(p),
        Functions.QuarticEaseOut => QuarticEaseOut(p),
        Functions.QuarticEaseInOut => QuarticEaseInOut(p),
        Functions.QuinticEaseIn => QuinticEaseIn(p),
        Functions.QuinticEaseOut => QuinticEaseOut(p),
        Functions.QuinticEaseInOut => QuinticEaseInOut(p),
        Functions.SineEaseIn => SineEaseIn(p),
        Functions.SineEaseOut => SineEaseOut(p),
        Functions.SineEaseInOut => SineEaseInOut(p),
        Functions.CircularEaseIn => CircularEaseIn(p),
        Functions.CircularEaseOut => CircularEaseOut(p),
        Functions.CircularEaseInOut => CircularEaseInOut(p),
        Functions.ExponentialEaseIn => ExponentialEaseIn(p),
        Functions.ExponentialEaseOut => ExponentialEaseOut(p),
        Functions.ExponentialEaseInOut => ExponentialEaseInOut(p),
        Functions.ElasticEaseIn => ElasticEaseIn(p),
        Functions.ElasticEaseOut => ElasticEaseOut(p),
        Functions.ElasticEaseInOut => ElasticEaseInOut(p),
        Functions.BackEaseIn => BackEaseIn(p),
        Functions.BackEaseOut => BackEaseOut(p),
        Functions.BackEaseInOut => BackEaseInOut(p),
        Functions.BounceEaseIn => BounceEaseIn(p),
        Functions.BounceEaseOut => BounceEaseOut(p),
        Functions.BounceEaseInOut => BounceEaseInOut(p),
        _ => Linear(p),
    };

    public static float Linear(float p) => p;

    public static float QuadraticEaseIn(float p) => p * p;

    public static float QuadraticEaseOut(float p) => -(p * (p - 2));

    /// <summary>
    /// Both formulas give 0.5 at 0.5, so the halves join without a jump.
    /// </summary>
    public static float QuadraticEaseInOut(float p) => p < 0.5f ? 2 * p * p : -2 * p * p + 4 * p - 1;

    public static float CubicEaseIn(float p) => p * p * p;

    /// <summary>
    /// An odd power keeps the negative sign of p - 1, so 1 is added: at 0.5, -0.125 + 1 = 0.875.
    /// </summary>
    public static float CubicEaseOut(float p) => CubicEaseIn(p - 1) + 1;

    public static float CubicEaseInOut(float p) => p < 0.5f ? 4 * CubicEaseIn(p) : 0.5f * CubicEaseIn(2 * p - 2) + 1;

    public static float QuarticEaseIn(float p) => p * p * p * p;

    /// <summary>
    /// An even power loses the sign of p - 1, so it is subtracted from 1, unlike in the cubic: at
    /// 0.5, 1 - 0.0625 = 0.9375.
    /// </summary>
    public static float QuarticEaseOut(float p) => 1 - QuarticEaseIn(p - 1);

    /// <summary>
    /// The factor 8 scales each half to a height of 0.5, as 8 * 0.5^4 = 0.5.
    /// </summary>
    public static float QuarticEaseInOut(float p) => p < 0.5f ? 8 * QuarticEaseIn(p) : 1 - 8 * QuarticEaseIn(p - 1);

    public static float QuinticEaseIn(float p) => p * p * p * p * p;

    public static float QuinticEaseOut(float p) => QuinticEaseIn(p - 1) + 1;

    public static float QuinticEaseInOut(float p) => p < 0.5f ? 16 * QuinticEaseIn(p) : 0.5f * QuinticEaseIn(2 * p - 2) + 1;

    public static float SineEaseIn(float p) => MathF.Sin((p - 1) * MathF.PI / 2) + 1;

    public static float SineEaseOut(float p) => MathF.Sin(p * MathF.PI / 2);

    public static float SineEaseInOut(float p) => 0.5f * (1 - MathF.Cos(p * MathF.PI));

    /// <summary>
    /// Follows a quarter of a unit circle. Beyond 1 the root has a negative operand.
    /// </summary>
    public static float CircularEaseIn(float p) => 1 - MathF.Sqrt(1 - p * p);

    public static float CircularEaseOut(float p) => MathF.Sqrt((2 - p) * p);

    /// <summary>
    /// The second root runs from 0 at 0.5 to 1 at 1, which takes the result from 0.5 to 1.
    /// </summary>
    public static float CircularEaseInOut(float p) => p < 0.5f
        ? 0.5f * (1 - MathF.Sqrt(1 - 4 * p * p))
        : 0.5f * (MathF.Sqrt(-(2 * p - 3) * (2 * p - 1)) + 1);

    /// <summary>
    /// The power is still 2^-10, about 0.001, at 0, so a separate case makes the curve start at
    /// exactly 0.
    /// </summary>
    public static float ExponentialEaseIn(float p) => p == 0 ? 0 : float.Exp2(10 * (p - 1));

    public static float ExponentialEaseOut(float p) => p == 1 ? 1 : 1 - float.Exp2(-10 * p);

    /// <summary>
    /// The ends are matched first, because the powers would miss them by about 0.0005. At 0.5 the
    /// last arm gives -0.5 + 1 = 0.5.
    /// </summary>
    public static float ExponentialEaseInOut(float p) => p switch
    {
        0 or 1 => p,
        < 0.5f => 0.5f * float.Exp2(20 * p - 10),
        _ => -0.5f * float.Exp2(-20 * p + 10) + 1,
    };

    /// <summary>
    /// The sine makes 13 quarter turns while the power grows to 1. It ends on a peak, so the result
    /// at 1 is 1.
    /// </summary>
    public static float ElasticEaseIn(float p) => MathF.Sin(13 * MathF.PI / 2 * p) * float.Exp2(10 * (p - 1));

    public static float ElasticEaseOut(float p) => MathF.Sin(-13 * MathF.PI / 2 * (p + 1)) * float.Exp2(-10 * p) + 1;

    public static float ElasticEaseInOut(float p) => p < 0.5f
        ? 0.5f * MathF.Sin(13 * MathF.PI / 2 * (2 * p)) * float.Exp2(10 * (2 * p - 1))
        : 0.5f * (MathF.Sin(-13 * MathF.PI / 2 * (2 * p)) * float.Exp2(-10 * (2 * p - 1)) + 2);

    /// <summary>
    /// Dips below 0 before it rises: at 0.5 it is 0.125 - 0.5 = -0.375.
    /// </summary>
    public static float BackEaseIn(float p) => p * p * p - p * MathF.Sin(p * MathF.PI);

    public static float BackEaseOut(float p) => 1 - BackEaseIn(1 - p);

    public static float BackEaseInOut(float p) => p < 0.5f ? 0.5f * BackEaseIn(2 * p) : 0.5f * BackEaseOut(2 * p - 1) + 0.5f;

    public static float BounceEaseIn(float p) => 1 - BounceEaseOut(1 - p);

    /// <summary>
    /// Four parabolas that meet at a height of 1, at 4/11, 8/11 and 9/10. Between those points they
    /// sink to about 0.7, 0.91 and 0.973. Limits and coefficients depend on each other, so changing
    /// one alone makes the curve jump.
    /// </summary>
    public static float BounceEaseOut(float p) => p switch
    {
        < 0.36363637f => 121 * p * p * 0.0625f,
        < 0.72727275f => 9.075f * p * p - 9.9f * p + 3.4f,
        < 0.9f => 12.066482f * p * p - 19.635458f * p + 8.898061f,
        _ => 10.8f * p * p - 20.52f * p + 10.72f,
    };

    public static float BounceEaseInOut(float p) => p < 0.5f ? 0.5f * BounceEaseIn(2 * p) : 0.5f * BounceEaseOut(2 * p - 1) + 0.5f;
}
