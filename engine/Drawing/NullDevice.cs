/*
 * Satisfies the graphics device interface without touching a GPU: the drawing calls return at once
 * and no state is kept, so the calls may come in any order. The members that must return something
 * give fixed answers.
 */
using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>The graphics device of headless hosts. It draws nothing.</summary>
internal class NullDevice : IGraphicsDevice
{
    public bool IsDrawing => false;

    public bool HasMultisampling => false;

    public void SetTarget(RenderTexture? target, PixelArea area)
    {
    }

    public void Clear(Color? color)
    {
    }

    public void HideArea(PixelArea area)
    {
    }

    public void SetView(in ViewValues view)
    {
    }

    public void BeginStaticShadows(PixelArea area, bool clears)
    {
    }

    public void BeginMovingShadows()
    {
    }

    public void DrawShadowCaster(in DrawItem item)
    {
    }

    public void MergeShadows(PixelArea? staticArea, List<PixelArea> areas)
    {
    }

    public void DrawSky(in Matrix4x4 toDirection)
    {
    }

    public void SetVertices(ReadOnlySpan<DrawVertex> vertices)
    {
    }

    public void SetBones(ReadOnlySpan<Vector4> rows)
    {
    }

    public void SetCulledIndices(ReadOnlySpan<int> indices)
    {
    }

    public void Draw(in DrawItem item, Shader shader)
    {
    }

    public void ClearMasks()
    {
    }

    public void DrawMask(in DrawItem item, float cutout)
    {
    }

    public void Copy(RenderTexture? source, RenderTexture? target, PixelArea? area)
    {
    }

    public void CopyDepth(RenderTexture source, PixelArea part)
    {
    }

    /// <summary>
    /// Zeroes the whole span, however small the area is, so a buffer that the caller uses again
    /// holds no earlier pixels.
    /// </summary>
    public void ReadPixels(RenderTexture? source, PixelArea area, Span<uint> into) => into.Clear();

    /// <summary>
    /// Answers at once without looking at the texture or the limit, so a caller that repeats the
    /// call until it succeeds stops after the first.
    /// </summary>
    public bool Prepare(Texture texture, long until) => true;

    public void Free(Texture texture)
    {
    }

    public void FreeUndrawn()
    {
    }

    public void DeleteUnused()
    {
    }

    /// <summary>
    /// GlDevice gives the same answer on a hardware renderer.
    /// </summary>
    public bool FillInBackground() => false;

    public void Dispose()
    {
    }
}
