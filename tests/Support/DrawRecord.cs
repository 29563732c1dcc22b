using GameEngine;

namespace Tests.Support;

/// <summary>A draw call that was recorded by the <see cref="RecordingDevice"/>.</summary>
/// <param name="Geometry">The name of the mesh, or else "triangles", "sky" or "mask".</param>
internal sealed record DrawRecord(string Geometry, string Material, DrawClip Clip, int Triangles);
