namespace GameEngine;

/// <summary>A virtual camera's field of view and clipping planes.</summary>
public sealed class Lens
{
    /// <summary>The vertical field of view in degrees.</summary>
    public float FieldOfView { get; set; } = 60;

    public bool Orthographic { get; set; }

    /// <summary>Half the visible height of an orthographic camera, in metres.</summary>
    public float OrthographicSize { get; set; } = 5;

    public float NearPlane { get; set; } = 0.3f;

    public float FarPlane { get; set; } = 1000;
}
