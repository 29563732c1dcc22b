using System;
using System.Numerics;
using GameEngine;
using Tech.Flow;
using Tech.General;

namespace Tech.Engine;

/// <summary>The program's pointer input: the real pointer, or one simulated by development tools.</summary>
/// <remarks>Buttons: 0 left, 1 right, 2 middle.</remarks>
public static class VelmontInput
{
    private const int MouseButtons = 3;
    private const float ChanceOfTapping = 0.7f;
    private const long MaxTapMilliseconds = 300;
    private const long MaxHoldMilliseconds = 3000;

    /// <summary>The number of steps for which a press counts as new. The first one has passed before anybody can read the press.</summary>
    private const int NewPressSteps = 2;

    // The size of the cross that marks the simulated pointer, as shares of the window's height.
    private const float CrossLength = 0.15f;
    private const float CrossThickness = 0.015f;
    private const float LineThickness = 0.005f;

    private static readonly bool[] MouseInput = new bool[MouseButtons];
    private static readonly Timer?[] MouseInputTimers = new Timer?[MouseButtons];

    /// <summary>For each button, the number of steps for which its press still counts as new.</summary>
    private static readonly int[] MouseInputDown = new int[MouseButtons];

    private static Vector2? _mousePos;
    private static bool _inputLockedThisFrame;
    private static bool _mouseJitterEnabled;
    private static Texture? _lineTex;

    /// <summary>The pointer's position, in pixels from the lower left.</summary>
    public static Vector2 mousePosition => _mousePos ?? Pointer.Position;

    /// <summary>Whether a simulated press is in progress. The real pointer stays where it is, and must then be ignored.</summary>
    public static bool IsSimulated => _mousePos != null;

    /// <summary>The maximum distance in pixels by which the simulated pointer jitters along each axis in a frame.</summary>
    public static float _jitterDistance => Window.Height / 50f;

    public static float _randomJitter => _jitterDistance * (Rand.NextBool(0.5f) ? 1 : -1) * Rand.NextFloat();

    public static void Initialize() => new Service().Tick += Step;

    public static bool GetMouseButtonDown(int buttonIndex) => MouseInputDown[buttonIndex] > 0 || Pointer.WentDown(buttonIndex);

    public static bool GetMouseButton(int buttonIndex) => MouseInput[buttonIndex] || Pointer.IsHeld(buttonIndex);

    /// <summary>Whether the real button was released; simulated presses do not report this.</summary>
    public static bool GetMouseButtonUp(int buttonIndex) => Pointer.WentUp(buttonIndex);

    /// <summary>Taps on a point.</summary>
    public static void SetMouseClick(int buttonIndex, Vector2 screenPosition) =>
        SetMouseInput(buttonIndex, screenPosition, RollForClickTime(), mouseJitterEnabled: true);

    /// <summary>Taps on a point, or sometimes presses it for longer.</summary>
    public static void SetMouseClickOrHold(int buttonIndex, Vector2 screenPosition)
    {
        var time = RollForClickTime();
        if (Rand.NextFloat() >= ChanceOfTapping)
            time += (long)(Rand.NextFloat() * MaxHoldMilliseconds);
        SetMouseInput(buttonIndex, screenPosition, time, mouseJitterEnabled: true);
    }

    /// <summary>Presses a button on a point. Of several presses in a frame only the first counts.</summary>
    /// <param name="timeHeld">In milliseconds.</param>
    /// <param name="mouseJitterEnabled">Whether the pointer jitters while it is held.</param>
    public static void SetMouseInput(int buttonIndex, Vector2 screenPosition, long timeHeld, bool mouseJitterEnabled)
    {
        if (_inputLockedThisFrame || buttonIndex >= MouseButtons)
            return;
        _mousePos = screenPosition;
        MouseInput[buttonIndex] = true;
        MouseInputDown[buttonIndex] = NewPressSteps;
        // The previous press's timer would otherwise end this press.
        MouseInputTimers[buttonIndex]?.Delete();
        var timer = new Timer(timeHeld);
        timer.Elapsed += () => Release(buttonIndex);
        MouseInputTimers[buttonIndex] = timer;
        _mouseJitterEnabled = mouseJitterEnabled;
        _inputLockedThisFrame = true;
    }

    /// <summary>Returns a random tap length in milliseconds.</summary>
    public static long RollForClickTime() => (long)(Rand.NextFloat() * MaxTapMilliseconds);

    public static void Step()
    {
        for (var i = 0; i < MouseButtons; i++)
            MouseInputDown[i] = Math.Max(0, MouseInputDown[i] - 1);
        _inputLockedThisFrame = false;
        AddMouseJitter();
    }

    public static void AddMouseJitter()
    {
        if (_mouseJitterEnabled)
            _mousePos += new Vector2(_randomJitter, _randomJitter);
    }

    /// <summary>Marks the simulated pointer with a red cross; to be called in <c>PaintGui</c> hooks.</summary>
    public static void DrawDebugVisuals()
    {
        if (_mousePos is not { } position)
            return;
        var centre = Gui.FromScreen(position);
        var before = Gui.Color;
        Gui.Color = new Color(1, 0, 0);
        DrawCross(centre, CrossLength * Window.Height, CrossThickness * Window.Height);
        // Thin lines extend the cross across the screen.
        DrawCross(centre, Window.Height, LineThickness * Window.Height);
        Gui.Color = before;
    }

    private static void Release(int buttonIndex)
    {
        MouseInput[buttonIndex] = false;
        _mousePos = null;
        MouseInputTimers[buttonIndex] = null;
    }

    private static void DrawCross(Vector2 centre, float length, float thickness)
    {
        _lineTex ??= CreateLineTexture();
        Gui.Texture(new Rect(centre.X - length / 2, centre.Y - thickness / 2, length, thickness), _lineTex);
        Gui.Texture(new Rect(centre.X - thickness / 2, centre.Y - length / 2, thickness, length), _lineTex);
    }

    private static Texture CreateLineTexture()
    {
        var texture = new Texture(1, 1, "Line");
        texture.SetPixel(0, 0, Color.White);
        texture.Apply();
        return texture;
    }
}
