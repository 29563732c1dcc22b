namespace GameEngine;

/// <summary>One draw as the recording device noted it.</summary>
/// <param name="Target">The name of the render texture, "" for the window.</param>
/// <param name="Thing">The name of the mesh, or "triangles".</param>
internal sealed record DrawRecord(string Target, string Thing, string Material, string Shader, DrawOrder Order, DrawClip Clip, int Triangles);
