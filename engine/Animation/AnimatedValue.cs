namespace GameEngine;

/// <summary>Identifies one property of one object that a clip animates.</summary>
/// <param name="Path">The object's path below the animator; "" is the animator's own object.</param>
/// <param name="Property">
/// "position", "rotation" and "scale" replace the local transform, while "offset", "turn" and "stretch" are relative to it. "active" is the
/// object's active flag, and "sprite" is a sprite id (see <see cref="SpriteIds"/>). Anything else is a component member, such as
/// "Camera.FieldOfView", or "FieldOfView" for the first component that has one.
/// </param>
public readonly record struct AnimatedValue(string Path, string Property)
{
    public const string Position = "position";
    public const string Rotation = "rotation";
    public const string Scale = "scale";
    public const string Offset = "offset";
    public const string Turn = "turn";
    public const string Stretch = "stretch";
    public const string Active = "active";
    public const string Sprite = "sprite";

    /// <summary>Whether the value is blended as a quaternion instead of component by component.</summary>
    public bool IsRotation => Property is Rotation or Turn;

    /// <summary>Whether the value is a sprite. As sprites cannot be blended, each layer shows the one with the highest weight.</summary>
    public bool IsSprite => Property == Sprite;
}
