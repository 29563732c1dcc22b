namespace GameEngine;

/// <summary>One variant of a shader source, with the way in which it draws.</summary>
/// <param name="Source">The file in Shaders/, without ending.</param>
/// <param name="Defines">The names that the variant switches on in it, with blanks between.</param>
internal sealed record ShaderKind(string Source, string Defines = "", BlendKind Blend = BlendKind.None)
{
    /// <summary>When materials of this shader draw unless they say otherwise.</summary>
    public int Queue { get; init; } = Blend == BlendKind.None ? 2000 : 3000;

    public Faces Faces { get; init; }

    /// <summary>Whether it only hands a picture on, as copying does without it.</summary>
    public bool IsPlainCopy => Source == "picture" && Defines.Length == 0;

    /// <summary>Whether it shows fronts only, and leaves the vertices at their places in the picture.</summary>
    public bool MayBeCulled => Faces == Faces.Front && (Source == "lit" || ShowsWhereHidden);

    /// <summary>Whether nearer things hide it.</summary>
    public bool TestsDepth { get; init; } = true;

    /// <summary>Turns that round: it is seen only behind nearer things.</summary>
    public bool ShowsWhereHidden { get; init; }

    public bool WritesColor { get; init; } = true;

    /// <summary>Pixels with less alpha are left out.</summary>
    public float Cutout { get; init; }
}
