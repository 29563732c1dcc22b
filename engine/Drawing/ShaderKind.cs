namespace GameEngine;

/// <summary>One variant of a shader source, with the way in which it draws.</summary>
/// <param name="Source">The file in Shaders/, without ending.</param>
/// <param name="Defines">The names that the variant switches on in it, with blanks between.</param>
internal sealed record ShaderKind(string Source, string Defines = "", BlendKind Blend = BlendKind.None)
{
    /// <summary>When materials of this shader draw unless they say otherwise.</summary>
    public int Queue { get; init; } = Blend == BlendKind.None ? 2000 : 3000;

    public bool ShowsBack { get; init; }

    /// <summary>Whether it only hands a picture on, as copying does without it.</summary>
    public bool IsPlainCopy => Source == "picture" && Defines.Length == 0;

    /// <summary>Only back faces are drawn, as a hull around a thing needs it.</summary>
    public bool HidesFront { get; init; }

    /// <summary>Whether nearer things hide it.</summary>
    public bool TestsDepth { get; init; } = true;

    public bool WritesColor { get; init; } = true;

    /// <summary>Pixels with less alpha are left out.</summary>
    public float Cutout { get; init; }
}
