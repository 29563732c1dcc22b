using System;
using System.Numerics;

namespace GameEngine;

/// <summary>What the engine asks of a graphics card. Rows count from the lowest, colours carry their alpha multiplied in.</summary>
internal interface IGraphicsDevice : IDisposable
{
    /// <summary>Whether edges are smooth in textures with a depth buffer; in the window itself they never are.</summary>
    bool HasSmoothTextures { get; }

    /// <summary>Sends all that follows into a part of a target; null is the window.</summary>
    void SetTarget(RenderTexture? target, PixelArea area);

    /// <summary>Wipes the area set by <see cref="SetTarget"/>. Null leaves the colours as they are.</summary>
    void Clear(Color? color, bool depth);

    void SetView(in ViewValues view);

    /// <summary>Begins the sun's picture, which all that follows until the next <see cref="SetTarget"/> goes into.</summary>
    void BeginShadowMap();

    /// <summary>Adds a solid thing to the sun's picture.</summary>
    void DrawShadowCaster(in DrawItem item);

    void DrawSky(in Matrix4x4 toDirection);

    /// <summary>Takes over the vertices that the next draws of triangles use.</summary>
    void SetVertices(ReadOnlySpan<DrawVertex> vertices);

    /// <summary>Takes over the bones that the next draws of skinned meshes use: three rows each.</summary>
    void SetBones(ReadOnlySpan<Vector4> rows);

    /// <summary>Takes over the vertex numbers that the next draws of sifted meshes use.</summary>
    void SetChosen(ReadOnlySpan<int> corners);

    void Draw(in DrawItem item, Shader shader, ReadOnlySpan<Texture> pages);

    /// <summary>Forgets which pixels lie inside sprite masks.</summary>
    void ClearMasks();

    /// <summary>Marks the pixels of the item as inside a sprite mask; nothing is seen of it.</summary>
    void DrawMask(in DrawItem item, ReadOnlySpan<Texture> pages, float cutout);

    /// <summary>Copies a whole picture, stretched where the sizes differ; null is the window.</summary>
    void Copy(RenderTexture? source, RenderTexture? target);

    /// <summary>Reads pixels as <see cref="Color.Packed"/>, row by row from the lowest.</summary>
    void ReadPixels(RenderTexture? source, PixelArea area, Span<uint> into);

    /// <summary>Sends a texture to the card before something needs it, or the part of it for which there is time until that time stamp.</summary>
    /// <returns>Whether all of it is there.</returns>
    bool Prepare(Texture texture, long until);

    /// <summary>Drops the copy of a texture that was destroyed.</summary>
    void Free(Texture texture);

    /// <summary>Frees what belonged to things that are gone.</summary>
    void EndFrame();
}
