using System.Collections.Generic;
using System.Numerics;
using GameEngine;

namespace Tests.Support;

/// <summary>A graphics device for headless hosts, which draws nothing, but can record the draw calls.</summary>
/// <remarks>It implements anew only the members of the interface that matter for this. All others do nothing, as in the base class.</remarks>
internal sealed class RecordingDevice : NullDevice, IGraphicsDevice
{
    /// <summary>Whether the device claims to draw even while it records nothing, which makes cameras collect what they see.</summary>
    public bool ClaimsToDraw { get; set; }

    public bool IsRecording { get; set; }

    /// <summary>The recorded draw calls in order. The caller clears the list.</summary>
    public List<DrawRecord> Draws { get; } = [];

    /// <summary>The number of draw calls into shadow maps.</summary>
    public int ShadowCasterDraws { get; set; }

    /// <summary>The areas that were excluded from drawing while <see cref="IsRecording"/>.</summary>
    public List<PixelArea> HiddenAreas { get; } = [];

    bool IGraphicsDevice.IsDrawing => ClaimsToDraw || IsRecording;

    void IGraphicsDevice.HideArea(PixelArea area)
    {
        if (IsRecording)
            HiddenAreas.Add(area);
    }

    void IGraphicsDevice.DrawShadowCaster(in DrawItem item) => ShadowCasterDraws++;

    void IGraphicsDevice.DrawSky(in Matrix4x4 toDirection) => Record("sky", "", default, 1);

    void IGraphicsDevice.Draw(in DrawItem item, Shader shader) =>
        Record(item.Mesh?.Name ?? "triangles", item.Material.Name, item.Clip, item.Triangles);

    void IGraphicsDevice.DrawMask(in DrawItem item, float cutout) =>
        Record("mask", item.Material.Name, item.Clip, item.Triangles);

    private void Record(string geometry, string material, DrawClip clip, int triangles)
    {
        if (IsRecording)
            Draws.Add(new DrawRecord(geometry, material, clip, triangles));
    }
}
