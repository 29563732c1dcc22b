/*
 * Turns a tween's progress into a value between, or for some curves beyond, its two ends. A
 * typical curve computes an eased fraction, here or in Easings, and passes it to Lerp, which
 * scales it to the range. Eases lists the curves in the order of the EaseType values, so the two
 * must change together. The bounce curves share Bounce and the elastic ones share Elastic. Two
 * functions stand apart: clerp takes the shorter way round a circle, and punch returns an offset
 * around 0 and takes no end value.
 */
using System;
using Tech.Engine.Easing;

// The easing curves of tweens. Each goes from "start" to "end"; "value" is the progress from 0 to 1.
// Easings calculates the polynomial, sine and circular curves. Its exponential, bounce and elastic curves differ slightly from those here,
// and its back curves overshoot much further.
public sealed partial class Glidex
{
    /// <summary>
    /// Makes a back curve go about 10% of the range past its end.
    /// </summary>
    private const float Overshoot = 1.70158f;
    /// <summary>
    /// Larger because easeInOutBack halves each part: a dip of about 20% becomes 10% again.
    /// </summary>
    private const float OvershootBothWays = Overshoot * 1.525f;
    /// <summary>
    /// The length of one oscillation as a fraction of the tween, so a whole tween holds about 3.3
    /// of them.
    /// </summary>
    private const float ElasticPeriod = 0.3f;
    /// <summary>
    /// A quarter period puts the sine at -1 where its value is 0, which lets the elastic curves
    /// meet their ends and their middle.
    /// </summary>
    private const float ElasticShift = ElasticPeriod / 4;

    /// <summary>The spring's frequency at the start, in half cycles per tween. Its rise adds <see cref="SpringAcceleration"/> half cycles.</summary>
    private const float SpringFrequency = 0.2f;
    /// <summary>
    /// Multiplied by the cube of the progress, so the swings quicken towards the end. The angle
    /// reaches 2.7 half cycles at 1.
    /// </summary>
    private const float SpringAcceleration = 2.5f;
    /// <summary>
    /// The power of the remaining progress that fades the swing: halfway, 0.5^2.2 leaves about 0.22
    /// of it.
    /// </summary>
    private const float SpringDamping = 2.2f;
    /// <summary>
    /// Enlarges the early result by a factor that falls from 2.2 to 1, so that the curve passes the
    /// end and then settles.
    /// </summary>
    private const float SpringStretch = 1.2f;

    /// <summary>The duration of a whole bounce, as a multiple of its first fall.</summary>
    private const float BounceLength = 2.75f;

    /// <summary>The easing function for each <see cref="EaseType"/> value; the last, punch, has none.</summary>
    private static readonly EasingFunction?[] Eases =
    [
        easeInQuad,
        easeOutQuad,
        easeInOutQuad,
        easeInCubic,
        easeOutCubic,
        easeInOutCubic,
        easeInQuart,
        easeOutQuart,
        easeInOutQuart,
        easeInQuint,
        easeOutQuint,
        easeInOutQuint,
        easeInSine,
        easeOutSine,
        easeInOutSine,
        easeInExpo,
        easeOutExpo,
        easeInOutExpo,
        easeInCirc,
        easeOutCirc,
        easeInOutCirc,
        linear,
        spring,
        easeInBounce,
        easeOutBounce,
        easeInOutBounce,
        easeInBack,
        easeOutBack,
        easeInOutBack,
        easeInElastic,
        easeOutElastic,
        easeInOutElastic,
        null,
    ];

    /// <summary>Interpolates between two values by an eased progress from 0 to 1.</summary>
    public delegate float EasingFunction(float start, float end, float value);

    public static float easeInQuad(float start, float end, float value) => Lerp(start, end, Easings.QuadraticEaseIn(value));

    public static float easeOutQuad(float start, float end, float value) => Lerp(start, end, Easings.QuadraticEaseOut(value));

    public static float easeInOutQuad(float start, float end, float value) => Lerp(start, end, Easings.QuadraticEaseInOut(value));

    public static float easeInCubic(float start, float end, float value) => Lerp(start, end, Easings.CubicEaseIn(value));

    public static float easeOutCubic(float start, float end, float value) => Lerp(start, end, Easings.CubicEaseOut(value));

    public static float easeInOutCubic(float start, float end, float value) => Lerp(start, end, Easings.CubicEaseInOut(value));

    public static float easeInQuart(float start, float end, float value) => Lerp(start, end, Easings.QuarticEaseIn(value));

    public static float easeOutQuart(float start, float end, float value) => Lerp(start, end, Easings.QuarticEaseOut(value));

    public static float easeInOutQuart(float start, float end, float value) => Lerp(start, end, Easings.QuarticEaseInOut(value));

    public static float easeInQuint(float start, float end, float value) => Lerp(start, end, Easings.QuinticEaseIn(value));

    public static float easeOutQuint(float start, float end, float value) => Lerp(start, end, Easings.QuinticEaseOut(value));

    public static float easeInOutQuint(float start, float end, float value) => Lerp(start, end, Easings.QuinticEaseInOut(value));

    public static float easeInSine(float start, float end, float value) => Lerp(start, end, Easings.SineEaseIn(value));

    public static float easeOutSine(float start, float end, float value) => Lerp(start, end, Easings.SineEaseOut(value));

    public static float easeInOutSine(float start, float end, float value) => Lerp(start, end, Easings.SineEaseInOut(value));

    /// <summary>
    /// Has no special case for 0, so it starts 2^-10, about 0.1%, of the way along.
    /// </summary>
    public static float easeInExpo(float start, float end, float value) => Lerp(start, end, float.Exp2(10 * (value - 1)));

    /// <summary>
    /// Has no special case for 1, so it reaches about 99.9% of the way.
    /// </summary>
    public static float easeOutExpo(float start, float end, float value) => Lerp(start, end, 1 - float.Exp2(-10 * value));

    public static float easeInOutExpo(float start, float end, float value)
    {
        // Moves the progress to the range -1 to 1, with the change of curve at 0. There the second
        // formula gives (2 - 1) / 2 = 0.5.
        value = value * 2 - 1;
        return Lerp(start, end, value < 0 ? float.Exp2(10 * value) / 2 : (2 - float.Exp2(-10 * value)) / 2);
    }

    public static float easeInCirc(float start, float end, float value) => Lerp(start, end, Easings.CircularEaseIn(value));

    public static float easeOutCirc(float start, float end, float value) => Lerp(start, end, Easings.CircularEaseOut(value));

    public static float easeInOutCirc(float start, float end, float value) => Lerp(start, end, Easings.CircularEaseInOut(value));

    /// <summary>Linear interpolation. Only this curve and <see cref="spring"/> clamp their progress.</summary>
    public static float linear(float start, float end, float value) => Lerp(start, end, Math.Clamp(value, 0, 1));

    public static float spring(float start, float end, float value)
    {
        // Needed for more than the range: a progress above 1 would make the rest negative, and its
        // fractional power NaN.
        value = Math.Clamp(value, 0, 1);
        var rest = 1 - value;
        var angle = value * MathF.PI * (SpringFrequency + SpringAcceleration * MathF.Pow(value, 3));
        var oscillation = MathF.Sin(angle) * MathF.Pow(rest, SpringDamping);
        // At 0.5 the oscillation is about 0.157, so the fraction is 0.657 * 1.6, about 1.05 and
        // already past the end. At 1 the rest is 0, which leaves exactly 1.
        return Lerp(start, end, (oscillation + value) * (1 + SpringStretch * rest));
    }

    public static float easeInBounce(float start, float end, float value) => Lerp(start, end, 1 - Bounce(1 - value));

    public static float easeOutBounce(float start, float end, float value) => Lerp(start, end, Bounce(value));

    /// <summary>
    /// Each half runs a whole bounce at double speed and half height: the first reversed, the
    /// second forwards from 0.5.
    /// </summary>
    public static float easeInOutBounce(float start, float end, float value) =>
        Lerp(start, end, value < 0.5f ? (1 - Bounce(1 - value * 2)) / 2 : Bounce(value * 2 - 1) / 2 + 0.5f);

    /// <summary>
    /// The bracket is negative until a progress of about 0.63, so the value first moves away from
    /// the end.
    /// </summary>
    public static float easeInBack(float start, float end, float value) =>
        Lerp(start, end, value * value * ((Overshoot + 1) * value - Overshoot));

    public static float easeOutBack(float start, float end, float value)
    {
        // Shifts the progress to the range -1 to 0. At the start the product is -1, which the
        // added 1 brings to 0.
        value--;
        return Lerp(start, end, value * value * ((Overshoot + 1) * value + Overshoot) + 1);
    }

    public static float easeInOutBack(float start, float end, float value)
    {
        value *= 2;
        if (value < 1)
            return Lerp(start, end, value * value * ((OvershootBothWays + 1) * value - OvershootBothWays) / 2);
        // The second half now runs from -1 to 0. At -1 the product is -1, and (-1 + 2) / 2 = 0.5
        // continues the first half.
        value -= 2;
        return Lerp(start, end, (value * value * ((OvershootBothWays + 1) * value + OvershootBothWays) + 2) / 2);
    }

    /// <summary>
    /// The exact cases pin the ends, as the formula alone would give about -0.0005 at 0.
    /// </summary>
    public static float easeInElastic(float start, float end, float value) => Lerp(start, end, value switch
    {
        0 => 0,
        1 => 1,
        _ => -Elastic(value - 1, 10),
    });

    /// <summary>
    /// Without its case, 1 would give about 1.0005.
    /// </summary>
    public static float easeOutElastic(float start, float end, float value) => Lerp(start, end, value switch
    {
        0 => 0,
        1 => 1,
        _ => Elastic(value, -10) + 1,
    });

    /// <summary>
    /// The cases for the ends must stay before the range test, which would also accept 0. At 0.5
    /// the last arm gives -1 / 2 + 1 = 0.5.
    /// </summary>
    public static float easeInOutElastic(float start, float end, float value) => Lerp(start, end, value switch
    {
        0 => 0,
        1 => 1,
        < 0.5f => Elastic(value * 2 - 1, 10) / -2,
        _ => Elastic(value * 2 - 1, -10) / 2 + 1,
    });

    /// <summary>Interpolates angles along the shorter arc. The result at 1 may differ from the end by a full turn.</summary>
    public static float clerp(float start, float end, float value)
    {
        // From 350 to 10 the difference of -340 becomes 20, so the value passes 360 at 0.5 and
        // ends at 370. One turn at most is added or removed, so angles more than 540 degrees apart
        // do not get the shorter arc.
        var turn = end - start;
        if (turn < -180)
            turn += 360;
        else if (turn > 180)
            turn -= 360;
        return start + turn * value;
    }

    /// <summary>An oscillation that begins and ends at 0.</summary>
    public static float punch(float amplitude, float value) =>
        value is 0 or 1 ? 0 : amplitude * float.Exp2(-10 * value) * MathF.Sin(value * MathF.Tau / ElasticPeriod);

    /// <summary>
    /// Does not clamp, because the back, elastic and spring curves need fractions outside 0 to 1.
    /// </summary>
    private static float Lerp(float start, float end, float progress) => start + (end - start) * progress;

    /// <summary>
    /// The swing has its full size at value 0. A positive growth builds up to it from negative
    /// values, and a negative growth fades away from it.
    /// </summary>
    private static float Elastic(float value, float growth) =>
        float.Exp2(growth * value) * MathF.Sin((value - ElasticShift) * MathF.Tau / ElasticPeriod);

    /// <summary>
    /// The tests must stay in rising order. Each later arc is centred between two landings, and its
    /// lowest point is chosen so that it meets its neighbours at 1: 0.25 + 0.75 for the second.
    /// </summary>
    private static float Bounce(float value) => value switch
    {
        < 1 / BounceLength => BounceArc(value, 0),
        < 2 / BounceLength => BounceArc(value - 1.5f / BounceLength, 0.75f),
        < 2.5f / BounceLength => BounceArc(value - 2.25f / BounceLength, 0.9375f),
        _ => BounceArc(value - 2.625f / BounceLength, 0.984375f),
    };

    /// <summary>
    /// The squared length makes a distance of 1 / 2.75, the first fall, add exactly 1.
    /// </summary>
    private static float BounceArc(float distance, float lowest) => BounceLength * BounceLength * distance * distance + lowest;
}
