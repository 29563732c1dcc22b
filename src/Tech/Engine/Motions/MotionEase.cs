using Tech.Engine.Easing;

namespace Tech.Engine.Motions;

/// <summary>The linear and polynomial easing curves of <see cref="Easings"/> for motions, under short names.</summary>
/// <remarks>Only <see cref="InQuad"/> and <see cref="OutQuad"/> are used at present.</remarks>
public static class MotionEase
{
    public static float Linear(float t) => Easings.Linear(t);

    public static float InQuad(float t) => Easings.QuadraticEaseIn(t);

    public static float OutQuad(float t) => Easings.QuadraticEaseOut(t);

    public static float InOutQuad(float t) => Easings.QuadraticEaseInOut(t);

    public static float InCubic(float t) => Easings.CubicEaseIn(t);

    public static float OutCubic(float t) => Easings.CubicEaseOut(t);

    public static float InOutCubic(float t) => Easings.CubicEaseInOut(t);

    public static float InQuart(float t) => Easings.QuarticEaseIn(t);

    public static float OutQuart(float t) => Easings.QuarticEaseOut(t);

    public static float InOutQuart(float t) => Easings.QuarticEaseInOut(t);

    public static float InQuint(float t) => Easings.QuinticEaseIn(t);

    public static float OutQuint(float t) => Easings.QuinticEaseOut(t);

    public static float InOutQuint(float t) => Easings.QuinticEaseInOut(t);
}
