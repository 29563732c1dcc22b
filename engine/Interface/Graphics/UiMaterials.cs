namespace GameEngine;

/// <summary>Provides the default material of UI elements.</summary>
internal static class UiMaterials
{
    /// <summary>The render queue of the UI, which is also that of other transparent objects.</summary>
    public const int Queue = 3000;

    private static Material? _standard;

    public static Material Standard
    {
        get
        {
            if (!_standard.Exists())
                _standard = new Material(Shader.Find("DefaultUI")!) { Queue = Queue };
            return _standard;
        }
    }
}
