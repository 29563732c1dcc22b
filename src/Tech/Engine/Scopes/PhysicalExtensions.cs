using System.Numerics;

namespace Tech.Engine;

/// <summary>Clones physicals without a cast.</summary>
public static class PhysicalExtensions
{
    /// <summary>Creates and instantiates a clone of a loaded master.</summary>
    public static T Clone<T>(this T master, Vector3? position = null, Quaternion? rotation = null, Vector3? scale = null) where T : Physical =>
        (T)master.CloneInstantiate(position, rotation, scale);
}
