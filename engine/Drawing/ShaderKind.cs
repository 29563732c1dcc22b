namespace GameEngine;

/// <summary>A shader source with its fixed defines and render state.</summary>
/// <param name="Source">The file name in Shaders/, without extension.</param>
/// <param name="Defines">Preprocessor names, separated by spaces.</param>
internal sealed record ShaderKind(string Source, string Defines = "", BlendKind Blend = BlendKind.None)
{
    /// <summary>The default render queue of materials with this shader.</summary>
    public int Queue { get; init; } = Blend == BlendKind.None ? 2000 : 3000;

    public Faces Faces { get; init; }

    /// <summary>Whether the shader only copies its texture, so that a blit can replace it.</summary>
    public bool IsPlainCopy => Source == "picture" && Defines.Length == 0;

    /// <summary>Whether it receives sunlight; opaque lit meshes also cast shadows.</summary>
    public bool IsLit { get; } = Source == "lit";

    /// <summary>Whether triangles may be culled on the CPU: the shader draws only front faces and does not move vertices on the screen.</summary>
    public bool MayBeCulled => Faces == Faces.Front && (IsLit || ShowsWhereHidden);

    /// <summary>Whether the depth test is enabled.</summary>
    public bool TestsDepth { get; init; } = true;

    /// <summary>Inverts the depth test, so that the surface is drawn only behind nearer ones.</summary>
    public bool ShowsWhereHidden { get; init; }

    /// <summary>Whether a lit surface has rim light and highlights.</summary>
    public bool Shines { get; init; } = true;

    public bool WritesColor { get; init; } = true;

    /// <summary>The alpha test threshold; 0 disables the test.</summary>
    public float Cutout { get; init; }
}
