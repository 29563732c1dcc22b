using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Draws at once into the current target, and holds the values that all shaders share.</summary>
/// <remarks>Drawing works inside the camera hooks, where <see cref="Target"/> is what the camera has drawn into.</remarks>
public static class Gpu
{
    private static readonly Dictionary<string, Vector4> Values = [];
    private static readonly Dictionary<string, Matrix4x4> Matrices = [];
    private static readonly Dictionary<string, Texture?> Textures = [];
    private static readonly HashSet<string> Keywords = [];

    /// <summary>What is drawn into; null is the window.</summary>
    public static RenderTexture? Target { get; set; }

    /// <summary>Turns the corners of what is drawn here into places of the projection.</summary>
    public static Matrix4x4 ModelMatrix { get; set; } = Matrix4x4.Identity;

    /// <summary>Turns places into clip space. See <see cref="SetPixelMatrix"/>.</summary>
    public static Matrix4x4 Projection { get; set; } = Matrix4x4.Identity;

    /// <summary>Wipes the whole target.</summary>
    public static void Clear(Color color, bool clearsColor = true, bool clearsDepth = true)
    {
    }

    /// <summary>Lays a plane of these borders over the target; bottom above top makes y run down.</summary>
    public static void SetPixelMatrix(float left, float right, float bottom, float top)
    {
    }

    /// <summary>Remembers model matrix and projection.</summary>
    public static void PushMatrices()
    {
    }

    /// <summary>Returns to the matrices remembered last.</summary>
    public static void PopMatrices()
    {
    }

    /// <summary>Draws four corners, given in order around the quad.</summary>
    public static void DrawQuad(Material material, int pass, ReadOnlySpan<Vector3> corners, ReadOnlySpan<Vector2> uvs)
    {
    }

    /// <summary>Draws a texture into a rectangle of the plane set by <see cref="SetPixelMatrix"/>, upright whichever way y runs.</summary>
    public static void DrawTexture(Rect area, Texture texture, Material? material = null)
    {
    }

    /// <summary>Fills the target with the source, through all passes of the material in turn.</summary>
    public static void Copy(Texture source, RenderTexture? target, Material? material = null)
    {
    }

    /// <summary>Reads a part of the current target into a texture's pixels; <see cref="Texture.Apply"/> shows them.</summary>
    /// <param name="into">The texture that gets the pixels.</param>
    /// <param name="area">In pixels, measured from the target's top left corner with y running down.</param>
    /// <param name="x">Where the lower left of the part comes to lie in the texture.</param>
    /// <param name="y">Where the lower left of the part comes to lie in the texture.</param>
    public static void ReadPixels(Texture into, Rect area, int x = 0, int y = 0)
    {
    }

    public static int GetGlobalInt(string name) => (int)GetGlobalFloat(name);

    public static void SetGlobalInt(string name, int value) => SetGlobalFloat(name, value);

    public static float GetGlobalFloat(string name) => GetGlobalVector(name).X;

    public static void SetGlobalFloat(string name, float value) => SetGlobalVector(name, new Vector4(value));

    public static Vector4 GetGlobalVector(string name) => Values.GetValueOrDefault(name);

    public static void SetGlobalVector(string name, Vector4 value) => Values[name] = value;

    public static Matrix4x4 GetGlobalMatrix(string name) => Matrices.GetValueOrDefault(name, Matrix4x4.Identity);

    public static void SetGlobalMatrix(string name, Matrix4x4 value) => Matrices[name] = value;

    public static Texture? GetGlobalTexture(string name) => Textures.GetValueOrDefault(name);

    public static void SetGlobalTexture(string name, Texture? value) => Textures[name] = value;

    public static bool HasKeyword(string keyword) => Keywords.Contains(keyword);

    public static void SetKeyword(string keyword, bool on)
    {
        if (on)
            Keywords.Add(keyword);
        else
            Keywords.Remove(keyword);
    }
}
