using System;
using System.Numerics;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.Fishing.Physicals;

/// <summary>The fishing line, which sags unless something pulls.</summary>
public sealed class FishRodString(FishingActivity activity) : Physical(activity)
{
    private const int CurvePointMax = 24;
    private const float TighteningSeconds = 0.33f;

    private LineRenderer _line = null!;
    private float _curveValue = 1;

    public override object PrefabKey => activity.ActivityVariant.String;

    /// <summary>To be called each frame.</summary>
    public void Render(Vector3 from, Vector3 to, bool taut)
    {
        _curveValue = Math.Clamp(_curveValue + (taut ? -Clock.Delta : Clock.Delta) / TighteningSeconds, 0, 1);
        var control = (from + to) / 2 - Vector3.UnitY * (Math.Abs(from.Y - to.Y) / 2 * _curveValue);
        for (var i = 0; i < CurvePointMax; i++)
        {
            var share = i / (CurvePointMax - 1f);
            _line.Points[i] = Vector3.Lerp(Vector3.Lerp(from, control, share), Vector3.Lerp(control, to, share), share);
        }
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _line = SceneObject.Get<LineRenderer>()!;
        _line.Points = new Vector3[CurvePointMax];
    }
}
