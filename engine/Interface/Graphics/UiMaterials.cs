namespace GameEngine;

/// <summary>Provides the default material of UI elements.</summary>
internal static class UiMaterials
{
    private static Material? _standard;

    public static Material Standard => _standard.Exists() ? _standard : _standard = new Material(Shader.Find("DefaultUI")!) { Queue = 3000 };
}
