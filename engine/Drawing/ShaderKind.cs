namespace GameEngine;

/// <summary>A shader source with its fixed defines and render state.</summary>
/// <param name="Source">The file name in Shaders/, without extension.</param>
/// <param name="Defines">Preprocessor names, separated by spaces.</param>
internal sealed record ShaderKind(string Source, string Defines = "", BlendKind Blend = BlendKind.None)
{
    /// <summary>The queue of surfaces with holes. They are drawn after the other opaque surfaces, and count as opaque because they write depth.</summary>
    public const int CutoutQueue = 2450;

    /// <summary>The queue of shapes that others hide: after all opaque surfaces, whose depth they are compared with, and before the transparent ones.</summary>
    public const int HiddenShapeQueue = 2600;

    private const int OpaqueQueue = 2000;
    private const int TransparentQueue = 3000;

    /// <summary>The default render queue of materials with this shader.</summary>
    public int Queue { get; init; } = Blend == BlendKind.None ? OpaqueQueue : TransparentQueue;

    public Faces Faces { get; init; }

    /// <summary>Whether the shader only copies its texture, so that a blit can replace it.</summary>
    public bool IsPlainCopy => Source == "picture" && Defines.Length == 0;

    /// <summary>Whether the shader receives sunlight. Opaque lit meshes also cast shadows.</summary>
    public bool IsLit { get; } = Source == "lit";

    /// <summary>Whether the shader draws UI elements and text.</summary>
    public bool IsInterface { get; } = Source == "interface";

    /// <summary>Whether the CPU may cull triangles. This needs a shader that draws only front faces and does not move vertices on the screen.</summary>
    public bool MayBeCulled => Faces == Faces.Front && (IsLit || ShowsWhereHidden);

    /// <summary>Whether the depth test is enabled.</summary>
    public bool TestsDepth { get; init; } = true;

    /// <summary>Whether the depth test is inverted, so that the surface is drawn only where others hide it.</summary>
    public bool ShowsWhereHidden { get; init; }

    /// <summary>Whether a lit surface has rim light and highlights.</summary>
    public bool Shines { get; init; } = true;

    public bool WritesColor { get; init; } = true;

    /// <summary>The alpha test threshold; 0 for no test. Masks, and transparent shaders in an opaque queue, are tested in any case.</summary>
    public float Cutout { get; init; }
}
