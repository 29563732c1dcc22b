using System.Numerics;

namespace Client.EditorWorldData;

/// <summary>How a camera looks at one point of the path on which it travels.</summary>
public sealed class CameraNode
{
    public string Name { get; set; } = "New Node";

    /// <summary>From 0 at the start of the path to 1 at its end.</summary>
    public float SplineTime { get; set; }

    public float FieldOfView { get; set; }

    public Quaternion Rotation { get; set; }

    /// <summary>Only while an author works on it.</summary>
    public bool IsPreviewing { get; set; }

    /// <summary>Only while an author works on it.</summary>
    public bool IsDisplaying { get; set; }
}
