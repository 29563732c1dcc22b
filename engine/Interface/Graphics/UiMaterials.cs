namespace GameEngine;

/// <summary>What interface elements are drawn with when they bring nothing of their own.</summary>
internal static class UiMaterials
{
    private static Material? _standard;

    public static Material Standard => _standard.Exists() ? _standard : _standard = new Material(Shader.Find("DefaultUI")!) { Queue = 3000 };
}
