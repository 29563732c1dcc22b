using System;
using System.Numerics;
using GameEngine;
using Timer = Tech.Flow.Timer;

namespace EngineWidgets;

/// <summary>Moves a panel while one of its text fields has the focus.</summary>
public sealed class InputSlider : ScriptComponent
{
    /// <summary>The animation's length in milliseconds, including the delay.</summary>
    public const int AnimationLength = 500;

    public const int AnimationDelay = 50;

    /// <summary>If the sine of the angle between two positions is below this, they are interpolated linearly.</summary>
    private const float SmallestSine = 0.001f;

    public Vector3 StandardPosition;
    public Vector3 SlideOutPosition;

    private Timer? _animateLoginShiftUp;
    private Timer? _animateLoginShiftDown;
    private Place _place = Place.Standard;

    /// <summary>The panel's positions.</summary>
    private enum Place
    {
        Standard,
        Between,
        SlidOut,
    }

    public void InputFocused() => Start(ref _animateLoginShiftUp, _animateLoginShiftDown, ShiftUp, () =>
    {
        Transform.LocalPosition = SlideOutPosition;
        _place = Place.SlidOut;
    });

    public void InputLostFocus() => Start(ref _animateLoginShiftDown, _animateLoginShiftUp, ShiftDown, () =>
    {
        Transform.LocalPosition = StandardPosition;
        _place = Place.Standard;
    });

    public void ShiftUp()
    {
        if (_place != Place.SlidOut)
            Shift(_animateLoginShiftUp, StandardPosition, SlideOutPosition);
    }

    public void ShiftDown()
    {
        if (_place != Place.Standard)
            Shift(_animateLoginShiftDown, SlideOutPosition, StandardPosition);
    }

    protected override void Removed()
    {
        _animateLoginShiftUp?.Delete();
        _animateLoginShiftDown?.Delete();
    }

    /// <summary>Starts a move. If the opposite one is still running, only cancels it, as when the focus passes to the next field.</summary>
    private static void Start(ref Timer? move, Timer? opposite, Action step, Action end)
    {
        if (opposite is { IsDeleted: false })
        {
            opposite.Delete();
            return;
        }

        move?.Delete();
        move = new Timer(AnimationLength);
        move.Tick += step;
        move.Elapsed += end;
    }

    private void Shift(Timer? move, Vector3 from, Vector3 to)
    {
        if (move == null || move.ElapsedMS < AnimationDelay)
            return;
        _place = Place.Between;
        var progress = (move.ElapsedMS - AnimationDelay) / (AnimationLength - AnimationDelay);
        Transform.LocalPosition = Slerp(from, to, progress) with { X = StandardPosition.X };
    }

    /// <summary>Interpolates spherically: the direction turns while the length changes.</summary>
    private static Vector3 Slerp(Vector3 from, Vector3 to, float progress)
    {
        var lengths = from.Length() * to.Length();
        var angle = lengths > 0 ? MathF.Acos(Math.Clamp(Vector3.Dot(from, to) / lengths, -1, 1)) : 0;
        if (MathF.Sin(angle) < SmallestSine)
            return Vector3.Lerp(from, to, progress);
        var fromPart = Vector3.Normalize(from) * MathF.Sin((1 - progress) * angle);
        var toPart = Vector3.Normalize(to) * MathF.Sin(progress * angle);
        return (fromPart + toPart) / MathF.Sin(angle) * float.Lerp(from.Length(), to.Length(), progress);
    }
}
