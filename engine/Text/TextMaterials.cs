namespace GameEngine;

/// <summary>The material properties that give a text an outline and a shadow. Lengths are in em.</summary>
internal static class TextMaterials
{
    public const string OutlineColor = "_OutlineColor";
    public const string OutlineWidth = "_OutlineWidth";
    public const string ShadowColor = "_ShadowColor";

    /// <summary>The offset of the shadow to the right (x) and up (y), and the softness of its edge (z).</summary>
    public const string ShadowOffset = "_ShadowOffset";

    public const int Queue = UiMaterials.Queue;

    public static Shader Shader => UiMaterials.Standard.Shader;

    public static bool HasOutline(Material material) => material.GetFloat(OutlineWidth) > 0;

    public static bool HasShadow(Material material) => material.GetColor(ShadowColor).A > 0;

    /// <summary>Returns the material to draw a text with. The vertices contain the style, so most texts can share the canvas's standard material.</summary>
    public static Material DrawnFor(Material material) =>
        material.Shader == Shader && material.Queue == Queue && material.Color == Color.White ? UiMaterials.Standard : material;
}
