using System;
using System.Collections.Generic;
using System.Numerics;
using GameEngine;

namespace Tests.Support;

/// <summary>A graphics device for headless hosts, which draws nothing, but can record the draw calls.</summary>
internal sealed class RecordingDevice : IGraphicsDevice
{
    private string _target = "";

    /// <summary>Whether draw calls are recorded. While they are not, cameras do not collect anything.</summary>
    public bool IsRecording { get; set; }

    /// <summary>The recorded draw calls in order. The caller clears the list.</summary>
    public List<DrawRecord> Draws { get; } = [];

    /// <summary>The number of draw calls into shadow maps.</summary>
    public int ShadowCasterDraws { get; set; }

    /// <summary>The areas that were excluded from drawing while <see cref="IsRecording"/>.</summary>
    public List<PixelArea> HiddenAreas { get; } = [];

    public bool IsDrawing => IsRecording;

    public bool HasMultisampling => false;

    public void SetTarget(RenderTexture? target, PixelArea area) => _target = target?.Name ?? "";

    public void Clear(Color? color, bool depth)
    {
    }

    public void HideArea(PixelArea area)
    {
        if (IsRecording)
            HiddenAreas.Add(area);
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

    public void DrawShadowCaster(in DrawItem item) => ShadowCasterDraws++;

    public void MergeShadows(PixelArea? staticArea, List<PixelArea> areas)
    {
    }

    public void DrawSky(in Matrix4x4 toDirection) => Record("sky", "", "sky", default, default, 1);

    public void SetVertices(ReadOnlySpan<DrawVertex> vertices)
    {
    }

    public void SetBones(ReadOnlySpan<Vector4> rows)
    {
    }

    public void SetCulledIndices(ReadOnlySpan<int> indices)
    {
    }

    public void Draw(in DrawItem item, Shader shader) =>
        Record(item.Mesh?.Name ?? "triangles", item.Material.Name, shader.Name, item.Order, item.Clip, item.Triangles);

    public void ClearMasks()
    {
    }

    public void DrawMask(in DrawItem item, float cutout) =>
        Record("mask", item.Material.Name, item.Material.Shader.Name, item.Order, item.Clip, item.VertexCount / 3);

    public void Copy(RenderTexture? source, RenderTexture? target)
    {
    }

    public void ReadPixels(RenderTexture? source, PixelArea area, Span<uint> into) => into.Clear();

    public bool Prepare(Texture texture, long until) => true;

    public void Free(Texture texture)
    {
    }

    public void FreeUndrawn()
    {
    }

    public void EndFrame()
    {
    }

    public bool FillInBackground() => false;

    public void Dispose()
    {
    }

    private void Record(string geometry, string material, string shader, DrawOrder order, DrawClip clip, int triangles)
    {
        if (IsRecording)
            Draws.Add(new DrawRecord(_target, geometry, material, shader, order, clip, triangles));
    }
}
