using System.Numerics;

namespace GameEngine;

/// <summary>Calculates the hole that tall objects have where they would hide the focus of a camera.</summary>
internal static class FocusHole
{
    /// <summary>The radius of the hole at the distance of the focus, in metres.</summary>
    private const float RadiusMetres = 0.42f;

    /// <summary>The hole ends this many metres in front of the focus, so that the focused character itself has none.</summary>
    private const float ClearanceMetres = 0.7f;

    /// <summary>The opacity of a sprite right in front of the focus.</summary>
    private const float SpriteOpacity = 0.35f;

    /// <summary>The distance from the line of sight up to which a sprite has <see cref="SpriteOpacity"/>, in metres.</summary>
    private const float FadedMetres = 0.3f;

    /// <summary>The distance from the line of sight beyond which a sprite is opaque, in metres.</summary>
    private const float OpaqueMetres = 0.7f;

    /// <summary>The values for the shaders, as described in frame.glsl.</summary>
    public static Vector4 ValuesOf(Camera camera)
    {
        if (camera.Focus is not { } focus || camera.Orthographic)
            return default;
        var centre = camera.WorldToScreen(focus);
        var rim = camera.WorldToScreen(focus + camera.Transform.Right * RadiusMetres);
        return new Vector4(centre.X, centre.Y, 1 / float.Max(rim.X - centre.X, 1), centre.Z - ClearanceMetres);
    }

    /// <summary>Converts the values for a view to those for a picture of it that has another size.</summary>
    public static Vector4 Scaled(Vector4 values, PixelArea view, float scale) =>
        new((values.X - view.X) * scale, (values.Y - view.Y) * scale, values.Z / scale, values.W);

    /// <summary>Whether an object with these bounds needs a hole, because it is higher than the focus of the camera and may hide it.</summary>
    public static bool IsNeededIn(in Bounds bounds, Camera? camera)
    {
        if (camera?.Focus is not { } focus || camera.Orthographic || bounds.Max.Y < focus.Y)
            return false;
        var eye = camera.Transform.Position;
        var end = focus + Vector3.Normalize(eye - focus) * ClearanceMetres;
        var margin = new Vector3(RadiusMetres);
        // The direction is as long as the line, so that the range is 1.
        return new BoxProbe(end, eye - end).Intersects(new Bounds(bounds.Min - margin, bounds.Max + margin), 1);
    }

    /// <summary>The opacity of a sprite with its centre at a point, which is lower the more the sprite hides the focus of the camera.</summary>
    public static float OpacityAt(Vector3 centre, Camera? camera)
    {
        if (camera?.Focus is not { } focus || camera.Orthographic)
            return 1;
        var eye = camera.Transform.Position;
        var sight = focus - eye;
        var share = Vector3.Dot(centre - eye, sight) / sight.LengthSquared();
        if (share is <= 0 or >= 1)
            return 1;
        var fromSight = Vector3.Distance(centre, eye + sight * share);
        var visible = float.Clamp((fromSight - FadedMetres) / (OpaqueMetres - FadedMetres), 0, 1);
        // A sprite that the focus passes closely becomes transparent gradually.
        var metresInFront = (1 - share) * sight.Length();
        return float.Lerp(1, float.Lerp(SpriteOpacity, 1, visible), float.Min(metresInFront / ClearanceMetres, 1));
    }
}
