using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Rotations in the engine's terms: Euler angles in degrees, applied roll (z), then pitch (x), then yaw (y).</summary>
public static class Rotations
{
    private const float DegreesPerRadian = 180 / MathF.PI;

    /// <summary>The sine of the pitch above which yaw and roll cannot be distinguished.</summary>
    private const float GimbalLockSine = 0.999999f;

    /// <summary>The squared length of a cross product below which its two directions count as parallel.</summary>
    private const float ParallelLengthSquared = 1e-10f;

    /// <summary>The deviation from 1 below which a squared length counts as that of a normalised rotation.</summary>
    private const float UnitTolerance = 1e-5f;

    public static Quaternion FromEuler(Vector3 degrees) =>
        Quaternion.CreateFromYawPitchRoll(degrees.Y / DegreesPerRadian, degrees.X / DegreesPerRadian, degrees.Z / DegreesPerRadian);

    public static Quaternion FromEuler(float x, float y, float z) => FromEuler(new Vector3(x, y, z));

    /// <summary>The angles of a rotation, each from 0 up to but not including 360.</summary>
    public static Vector3 ToEuler(Quaternion rotation)
    {
        var q = OrIdentity(rotation);
        var sinPitch = 2 * (q.W * q.X - q.Y * q.Z);
        float pitch, yaw, roll;
        if (MathF.Abs(sinPitch) > GimbalLockSine)
        {
            // At gimbal lock, yaw and roll share an axis, so attribute all of it to yaw.
            pitch = MathF.CopySign(MathF.PI / 2, sinPitch);
            yaw = MathF.Atan2(-2 * (q.X * q.Z - q.W * q.Y), 1 - 2 * (q.Y * q.Y + q.Z * q.Z));
            roll = 0;
        }
        else
        {
            pitch = MathF.Asin(sinPitch);
            yaw = MathF.Atan2(2 * (q.X * q.Z + q.W * q.Y), 1 - 2 * (q.X * q.X + q.Y * q.Y));
            roll = MathF.Atan2(2 * (q.X * q.Y + q.W * q.Z), 1 - 2 * (q.X * q.X + q.Z * q.Z));
        }

        return new Vector3(Wrap(pitch * DegreesPerRadian), Wrap(yaw * DegreesPerRadian), Wrap(roll * DegreesPerRadian));
    }

    /// <summary>Returns the rotation that faces a direction, with its up axis as close to <paramref name="up"/> as possible.</summary>
    public static Quaternion Looking(Vector3 forward, Vector3 up)
    {
        if (forward.LengthSquared() == 0)
            return Quaternion.Identity;
        var z = Vector3.Normalize(forward);
        var x = Vector3.Cross(up, z);
        if (x.LengthSquared() < ParallelLengthSquared)
            x = Vector3.Cross(SubstituteUp(z), z);
        x = Vector3.Normalize(x);
        var y = Vector3.Cross(z, x);
        return Quaternion.CreateFromRotationMatrix(new Matrix4x4(
            x.X, x.Y, x.Z, 0,
            y.X, y.Y, y.Z, 0,
            z.X, z.Y, z.Z, 0,
            0, 0, 0, 1));
    }

    /// <summary>Normalises a rotation. Zero, which stored data uses for "no rotation", and invalid values become the identity.</summary>
    internal static Quaternion OrIdentity(Quaternion rotation)
    {
        var length = rotation.LengthSquared();
        if (length == 0 || !float.IsFinite(length))
            return Quaternion.Identity;
        return MathF.Abs(length - 1) < UnitTolerance ? rotation : Quaternion.Normalize(rotation);
    }

    /// <summary>Mirrors a rotation along the axes whose sign is -1.</summary>
    internal static Quaternion Mirror(Quaternion q, Vector3 signs) => signs == Vector3.One
        ? q
        : new Quaternion(q.X * signs.Y * signs.Z, q.Y * signs.X * signs.Z, q.Z * signs.X * signs.Y, q.W);

    /// <summary>Replaces an up axis that is parallel to the direction. Looking straight up or down then equals a pitch from the z axis.</summary>
    private static Vector3 SubstituteUp(Vector3 forward)
    {
        var isSteep = MathF.Abs(forward.Y) > 0.5f;
        return isSteep ? Vector3.UnitZ * -MathF.Sign(forward.Y) : Vector3.UnitY;
    }

    private static float Wrap(float degrees)
    {
        var wrapped = degrees % 360;
        if (wrapped < 0)
            wrapped += 360;
        // A tiny negative angle rounds up to 360 itself.
        return wrapped >= 360 ? 0 : wrapped;
    }
}
