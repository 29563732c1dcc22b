/*
 * Queues debug shapes in one list and paints the lines flagged for the game view as flat quads in
 * screen pixels. The Add methods only append to the list. EachFrame drops the shapes that are
 * finished and marks the rest as having had a chance to show, and CameraDone then draws from what
 * is left. Rays, cubes and spheres go through the same lifetime handling but are never painted.
 */
using System.Collections.Generic;
using System.Numerics;
using GameEngine;

namespace Tech.Engine.DebugDrawing;

/// <summary>A camera component that keeps debug shapes for their lifetime and draws those meant for the game view. Only the gallery uses it.</summary>
public sealed class DebugDrawBehaviour : ScriptComponent
{
    private const float LineWidthPixels = 2;

    private readonly List<DebugDrawData> _shapes = [];
    private Material _material = null!;

    /// <summary>The queued shapes, oldest first.</summary>
    public IReadOnlyList<DebugDrawData> Shapes => _shapes;

    /// <summary>
    /// SingleFrameOnly stays false, so the lifetime alone decides the removal;
    /// DebugDrawData.NoLimit (-1) keeps the line until Flush.
    /// </summary>
    public void AddLine(Vector3 from, Vector3 to, Color colour, bool showInGameView, float lifeTimeSeconds) =>
        _shapes.Add(new DebugLineData { From = from, To = to, ShowInGameView = showInGameView, Colour = colour, LifeTimeSeconds = lifeTimeSeconds });

    /// <summary>
    /// The lifetime stays at NoLimit, so only SingleFrameOnly makes EachFrame remove the line.
    /// </summary>
    public void AddLine(Vector3 from, Vector3 to, Color colour, bool showInGameView) =>
        _shapes.Add(new DebugLineData { From = from, To = to, ShowInGameView = showInGameView, Colour = colour, SingleFrameOnly = true });

    public void AddRay(Ray ray, Color colour, float lifeTimeSeconds) =>
        _shapes.Add(new DebugRayData { EngineRay = ray, Colour = colour, LifeTimeSeconds = lifeTimeSeconds });

    public void AddRay(Ray ray, Color colour) => _shapes.Add(new DebugRayData { EngineRay = ray, Colour = colour, SingleFrameOnly = true });

    public void AddCube(Vector3 centre, Vector3 size, Quaternion rotation, bool isWireframe, Color colour, float lifeTimeSeconds) => _shapes.Add(
        new DebugCubeData
        {
            Centre = centre,
            Size = size,
            Rotation = rotation,
            IsWireframe = isWireframe,
            Colour = colour,
            LifeTimeSeconds = lifeTimeSeconds,
        });

    public void AddCube(Vector3 centre, Vector3 size, Quaternion rotation, bool isWireframe, Color colour) => _shapes.Add(
        new DebugCubeData { Centre = centre, Size = size, Rotation = rotation, IsWireframe = isWireframe, Colour = colour, SingleFrameOnly = true });

    public void AddSphere(Vector3 centre, float radius, bool isWireframe, Color colour, float lifeTimeSeconds) => _shapes.Add(
        new DebugSphereData { Centre = centre, Radius = radius, IsWireframe = isWireframe, Colour = colour, LifeTimeSeconds = lifeTimeSeconds });

    public void AddSphere(Vector3 centre, float radius, bool isWireframe, Color colour) =>
        _shapes.Add(new DebugSphereData { Centre = centre, Radius = radius, IsWireframe = isWireframe, Colour = colour, SingleFrameOnly = true });

    public void Flush() => _shapes.Clear();

    protected override void Wake() => _material = new Material(Shader.Find("UnlitTransparent")!);

    protected override void EachFrame()
    {
        // Removal needs ChanceToShow, which is set only below, so a new shape survives its first
        // pass here even with a lifetime of 0 and goes at the next one at the earliest.
        _shapes.RemoveAll(static shape => shape.ChanceToShow && (shape.SingleFrameOnly || shape.HasExpired()));
        foreach (var shape in _shapes)
            shape.ChanceToShow = true;
    }

    protected override void CameraDone()
    {
        if (Get<Camera>() is not { } camera)
            return;
        Gpu.PushMatrices();
        // Maps one unit to one pixel of the camera's target, or of the window if it has none, to
        // suit the screen positions that Draw computes.
        Gpu.SetPixelMatrix(0, camera.Target?.Width ?? Window.Width, 0, camera.Target?.Height ?? Window.Height);
        foreach (var shape in _shapes)
        {
            if (shape is DebugLineData { ShowInGameView: true } line)
                Draw(line, camera);
        }

        Gpu.PopMatrices();
    }

    private void Draw(DebugLineData data, Camera camera)
    {
        var start = camera.WorldToScreen(data.From);
        var end = camera.WorldToScreen(data.To);
        // Points behind the camera have no screen position.
        if (start.Z <= 0 || end.Z <= 0)
            return;
        // Depth is dropped so that a line seen end-on has length 0 and is caught by the check
        // below.
        var a = start with { Z = 0 };
        var b = end with { Z = 0 };
        var line = b - a;
        // Half the width, at right angles to the line: (30, 40) gives (-0.8, 0.6), one pixel to
        // each side. Normalising a zero vector would give NaN, hence the fixed direction.
        var side = line.Length() == 0 ? Vector3.UnitX : Vector3.Normalize(new Vector3(-line.Y, line.X, 0)) * (LineWidthPixels / 2);
        _material.Color = data.Colour;
        // The corners run around the outline; swapping two would make the sides cross.
        Gpu.DrawQuad(_material, [a - side, a + side, b + side, b - side], [default, default, default, default]);
    }
}
