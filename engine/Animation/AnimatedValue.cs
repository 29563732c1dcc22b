namespace GameEngine;

/// <summary>Names one value of one object that a clip moves.</summary>
/// <param name="Path">The object, below the one that carries the animator; "" is that object itself.</param>
/// <param name="Property">
/// "position", "rotation" and "scale" are those below the parent; "offset", "turn" and "stretch" change what the object has of them
/// anyway. "active" is the object's switch, "sprite" the number of its picture (see <see cref="PictureNumbers"/>). Anything else names a member of
/// a component: "Camera.FieldOfView", or "FieldOfView" alone for the first component that has it.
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
    public const string Picture = "sprite";

    /// <summary>Rotations are mixed as such; everything else number by number.</summary>
    public bool IsRotation => Property is Rotation or Turn;

    /// <summary>Pictures can't be mixed: the heaviest one is shown.</summary>
    public bool IsPicture => Property == Picture;
}
