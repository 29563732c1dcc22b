namespace GameEngine;

/// <summary>What interface elements are drawn with when they bring nothing of their own.</summary>
internal static class UiMaterials
{
    private static Material? _standard;
    private static Texture? _white;

    public static Material Standard => _standard.Exists() ? _standard : _standard = new Material(Shader.Find("DefaultUI")!) { Queue = 3000 };

    /// <summary>The page of plain colour.</summary>
    public static Texture White
    {
        get
        {
            if (_white.Exists())
                return _white;
            _white = new Texture(1, 1, "White");
            _white.SetPixel(0, 0, Color.White);
            _white.Apply();
            return _white;
        }
    }
}
