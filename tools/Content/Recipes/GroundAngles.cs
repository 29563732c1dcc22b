using System.Numerics;
using GameEngine;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Turns vectors on the ground.</summary>
internal static class GroundAngles
{
    /// <summary>Turns a vector around the vertical axis by an angle in degrees.</summary>
    public static Vector3 Turn(Vector3 vector, float yaw) => Vector3.Transform(vector, Rotations.FromEuler(0, yaw, 0));
}
