namespace GameEngine;

/// <summary>One draw call logged by the <see cref="RecordingDevice"/>.</summary>
/// <param name="Target">The name of the render texture, "" for the window.</param>
/// <param name="Geometry">The name of the mesh, or "triangles".</param>
internal sealed record DrawRecord(string Target, string Geometry, string Material, string Shader, DrawOrder Order, DrawClip Clip, int Triangles);
