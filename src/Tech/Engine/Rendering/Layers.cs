namespace Client;

/// <summary>The layers of the program's objects. Those that <c>content/assets/project.json</c> also names must have the same numbers there.</summary>
public enum Layers
{
    Default = 0,
    TransparentFX = 1,
    IgnoreRaycast = 2,
    Water = 4,
    UI = 5,
    WALLS = 8,
    GROUND = 9,
    INTERACT = 10,
    HIDDEN = 11,
    Player = 12,
    Bucket = 13,
    Storybook = 14,
    Rainbow = 15,
    NPC = 16,
    GMAdditive = 17,
    TeacherPlatform = 18,
    N2DActivities = 19,
    RenderTexture = 20,
    Zone = 21,
    RenderCapture = 22,
}
