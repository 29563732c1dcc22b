using System.Numerics;
using GameEngine;

namespace Tech.Engine.Tweens;

/// <summary>Tweens a value between "from" and "to", passing it to the "onupdate" callback.</summary>
internal sealed class ValueTween(Glidex tween) : TweenKind(tween)
{
    private Vector4 _start;
    private Vector4 _end;

    /// <summary>Returns the tween method for a value's type, or null if it cannot be tweened.</summary>
    public static string? MethodFor(object? value) => value switch
    {
        Vector2 => "vector2",
        Vector3 => "vector3",
        Rect => "rect",
        float => "float",
        Color => "color",
        _ => null,
    };

    public override void Begin()
    {
        _start = Parts(Arguments.Value("from"));
        _end = Parts(Arguments.Value("to"));
        ApplySpeed(Vector4.Distance(_start, _end));
    }

    public override void Apply()
    {
        var value = new Vector4(
            Tween.Between(_start.X, _end.X),
            Tween.Between(_start.Y, _end.Y),
            Tween.Between(_start.Z, _end.Z),
            Tween.Between(_start.W, _end.W));
        Tween.Report(Tween.method switch
        {
            "vector2" => new Vector2(value.X, value.Y),
            "vector3" => new Vector3(value.X, value.Y, value.Z),
            "rect" => new Rect(value.X, value.Y, value.Z, value.W),
            "color" => (Color)value,
            _ => value.X,
        });
    }

    private static Vector4 FromRect(Rect rect) => new(rect.X, rect.Y, rect.Width, rect.Height);

    // Both ends must be of one type, so the method decides.
    private Vector4 Parts(object? value) => Tween.method switch
    {
        "vector2" => new Vector4((Vector2)value!, 0, 0),
        "vector3" => new Vector4((Vector3)value!, 0),
        "rect" => FromRect((Rect)value!),
        "color" => (Color)value!,
        _ => new Vector4((float)value!, 0, 0, 0),
    };
}
