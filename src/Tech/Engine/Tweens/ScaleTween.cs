using System.Numerics;

namespace Tech.Engine.Tweens;

/// <summary>Scales to "scale", by the factors "amount", or adds "amount"; "x", "y" and "z" give single axes instead.</summary>
internal sealed class ScaleTween(Glidex tween) : TweenKind(tween)
{
    private Vector3 _start;
    private Vector3 _end;

    public override void Begin()
    {
        _start = Transform.LocalScale;
        _end = Tween.method switch
        {
            "by" => _start * Arguments.Amount(missingAxes: 1),
            "add" => _start + Arguments.Amount(),
            _ => Arguments.Scale("scale") ?? Arguments.Axes(_start),
        };
        ApplySpeed(Vector3.Distance(_start, _end));
    }

    public override void Apply() => Transform.LocalScale = Between(_start, _end);
}
