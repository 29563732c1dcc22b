namespace Tech.Engine.Motions;

/// <summary>The easing curves for motions.</summary>
public static class MotionEase
{
    public static float Linear(float t) => t;

    public static float InQuad(float t) => t * t;

    public static float OutQuad(float t) => (2 - t) * t;

    public static float InOutQuad(float t) => t < 0.5f ? 2 * t * t : (4 - 2 * t) * t - 1;

    public static float InCubic(float t) => t * t * t;

    public static float OutCubic(float t) => InCubic(t - 1) + 1;

    public static float InOutCubic(float t) => t < 0.5f ? 4 * InCubic(t) : 4 * InCubic(t - 1) + 1;

    public static float InQuart(float t) => t * t * t * t;

    public static float OutQuart(float t) => 1 - InQuart(t - 1);

    public static float InOutQuart(float t) => t < 0.5f ? 8 * InQuart(t) : 1 - 8 * InQuart(t - 1);

    public static float InQuint(float t) => t * t * t * t * t;

    public static float OutQuint(float t) => InQuint(t - 1) + 1;

    public static float InOutQuint(float t) => t < 0.5f ? 16 * InQuint(t) : 16 * InQuint(t - 1) + 1;
}
