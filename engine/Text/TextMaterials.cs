namespace GameEngine;

/// <summary>The settings by which a material gives letters an outline and a shadow. Lengths are in em.</summary>
internal static class TextMaterials
{
    public const string OutlineColor = "_OutlineColor";
    public const string OutlineWidth = "_OutlineWidth";
    public const string ShadowColor = "_ShadowColor";

    /// <summary>Right, up, and how soft its edge is.</summary>
    public const string ShadowOffset = "_ShadowOffset";

    public const int Queue = 3000;

    /// <summary>Things of this queue are drawn over all that stands before them in the world.</summary>
    public const int OnTopQueue = 4000;

    public static Shader Shader => Shader.Find("DefaultUI")!;

    public static bool HasOutline(Material material) => material.GetFloat(OutlineWidth) > 0;

    public static bool HasShadow(Material material) => material.GetColor(ShadowColor).A > 0;

    /// <summary>Returns the material to draw with. The style is in the vertices, so most texts can share the canvas's material.</summary>
    public static Material DrawnFor(Material material) =>
        material.Shader == Shader && material.Queue == Queue && material.Color == Color.White ? UiMaterials.Standard : material;
}
