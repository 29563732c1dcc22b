using System;

namespace WrenfoldTools.Animators;

/// <summary>Solves the triangle that the two bones of a limb form with the line between the limb's ends.</summary>
internal static class BentLimb
{
    /// <summary>The position of the middle joint: how far along the line it lies, and how far beside it.</summary>
    public static (float Along, float Across) MiddleJoint(float firstBone, float secondBone, float distance)
    {
        var along = (firstBone * firstBone - secondBone * secondBone + distance * distance) / (2 * distance);
        return (along, MathF.Sqrt(MathF.Max(firstBone * firstBone - along * along, 0)));
    }
}
