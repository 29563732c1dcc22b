using System.Numerics;
using GameEngine;

namespace Tech.Engine.DebugDrawing;

/// <summary>Passes shapes for debugging to a <see cref="DebugDrawBehaviour"/>. It does nothing until one is attached.</summary>
/// <remarks>
/// Only lines with <c>showInGameView</c> are drawn. All other shapes are just listed in <see cref="DebugDrawBehaviour.Shapes"/>. A call without a colour
/// reuses the previous colour. A shape without a lifetime lasts one frame.
/// </remarks>
public static class DebugDraw
{
    private static DebugDrawBehaviour? _debugDraw;
    private static Color _currentColour = Color.White;

    public static void DrawLine(Vector3 from, Vector3 to, Color colour, float lifeTimeSeconds, bool showInGameView = false)
    {
        if (TrySetColour(colour))
            DrawLine(from, to, lifeTimeSeconds, showInGameView);
    }

    public static void DrawLine(Vector3 from, Vector3 to, Color colour, bool showInGameView = false)
    {
        if (TrySetColour(colour))
            DrawLine(from, to, showInGameView);
    }

    public static void DrawLine(Vector3 from, Vector3 to, float lifeTimeSeconds, bool showInGameView = false) =>
        _debugDraw?.AddLine(from, to, _currentColour, showInGameView, lifeTimeSeconds);

    public static void DrawLine(Vector3 from, Vector3 to, bool showInGameView = false) => _debugDraw?.AddLine(from, to, _currentColour, showInGameView);

    public static void DrawRay(Ray ray, Color colour, float lifeTimeSeconds)
    {
        if (TrySetColour(colour))
            DrawRay(ray, lifeTimeSeconds);
    }

    public static void DrawRay(Ray ray, Color colour)
    {
        if (TrySetColour(colour))
            DrawRay(ray);
    }

    public static void DrawRay(Ray ray, float lifeTimeSeconds) =>
        _debugDraw?.AddRay(ray, _currentColour, lifeTimeSeconds);

    public static void DrawRay(Ray ray) => _debugDraw?.AddRay(ray, _currentColour);

    public static void DrawCube(
        Vector3 centre, Vector3 size, Quaternion rotation, Color colour, float lifeTimeSeconds, bool isWireframe = false)
    {
        if (TrySetColour(colour))
            DrawCube(centre, size, rotation, lifeTimeSeconds, isWireframe);
    }

    public static void DrawCube(Vector3 centre, Vector3 size, Quaternion rotation, Color colour, bool isWireframe = false)
    {
        if (TrySetColour(colour))
            DrawCube(centre, size, rotation, isWireframe);
    }

    public static void DrawCube(Vector3 centre, Vector3 size, Quaternion rotation, float lifeTimeSeconds, bool isWireframe = false) =>
        _debugDraw?.AddCube(centre, size, rotation, isWireframe, _currentColour, lifeTimeSeconds);

    public static void DrawCube(Vector3 centre, Vector3 size, Quaternion rotation, bool isWireframe = false) =>
        _debugDraw?.AddCube(centre, size, rotation, isWireframe, _currentColour);

    public static void DrawSphere(Vector3 centre, float radius, Color colour, float lifeTimeSeconds, bool isWireframe = false)
    {
        if (TrySetColour(colour))
            DrawSphere(centre, radius, lifeTimeSeconds, isWireframe);
    }

    public static void DrawSphere(Vector3 centre, float radius, Color colour, bool isWireframe = false)
    {
        if (TrySetColour(colour))
            DrawSphere(centre, radius, isWireframe);
    }

    public static void DrawSphere(Vector3 centre, float radius, float lifeTimeSeconds, bool isWireframe = false) =>
        _debugDraw?.AddSphere(centre, radius, isWireframe, _currentColour, lifeTimeSeconds);

    public static void DrawSphere(Vector3 centre, float radius, bool isWireframe = false) =>
        _debugDraw?.AddSphere(centre, radius, isWireframe, _currentColour);

    /// <summary>Called when the debug menu is created. It leaves drawing switched off; see <see cref="Attach"/>.</summary>
    public static void Initialise()
    {
    }

    public static void Flush() => _debugDraw?.Flush();

    /// <summary>Switches drawing on, or off with null.</summary>
    public static void Attach(DebugDrawBehaviour? behaviour) => _debugDraw = behaviour;

    /// <summary>Remembers the colour for this and later shapes, unless drawing is switched off.</summary>
    private static bool TrySetColour(Color colour)
    {
        if (_debugDraw == null)
            return false;
        _currentColour = colour;
        return true;
    }
}
