using GameEngine;

namespace Tests.Support;

/// <summary>A draw call that was recorded by the <see cref="RecordingDevice"/>.</summary>
/// <param name="Target">The name of the render texture, or "" for the window.</param>
/// <param name="Geometry">The name of the mesh, or "triangles".</param>
internal sealed record DrawRecord(string Target, string Geometry, string Material, string Shader, DrawOrder Order, DrawClip Clip, int Triangles);
