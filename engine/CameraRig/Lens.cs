namespace GameEngine;

/// <summary>What a virtual camera sees apart from its place: opening and depth.</summary>
public sealed class Lens
{
    /// <summary>The vertical opening in degrees.</summary>
    public float FieldOfView { get; set; } = 60;

    public bool Orthographic { get; set; }

    /// <summary>Half the visible height of an orthographic camera, in metres.</summary>
    public float OrthographicSize { get; set; } = 5;

    public float NearPlane { get; set; } = 0.3f;

    public float FarPlane { get; set; } = 1000;
}
