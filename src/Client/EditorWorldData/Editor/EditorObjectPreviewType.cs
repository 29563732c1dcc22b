namespace Client.EditorWorldData;

/// <summary>The shape or model that represents an editor object in a viewer.</summary>
public enum EditorObjectPreviewType
{
    None = 0,
    Sphere = 1,
    SphereScaled = 2,
    Cube = 3,
    CubeScaled = 4,
    Custom = 5,
    Student = 6,
    Monster = 7,
    Portal = 8,
}
