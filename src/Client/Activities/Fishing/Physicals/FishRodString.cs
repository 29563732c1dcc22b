using System;
using System.Numerics;
using Client.Assets.Activities.Fishing.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities.Fishing.Physicals;

/// <summary>The fishing line, which sags until it is pulled tight.</summary>
public sealed class FishRodString(Scope scope) : Physical(scope)
{
    /// <summary>The colour that callers pass to <see cref="Render"/>, where it has no effect.</summary>
    public static readonly Color Grey = new(0.5f, 0.5f, 0.5f);

    private const int CurvePointMax = 100;
    private const float StringStartSize = 0.015f;
    private const float StringEndSize = 0.015f;
    private const int CurveStepMs = 16;
    private const int CurveSteps = 20;

    private readonly FishingActivity? _fishingActivity = scope as FishingActivity;
    private Vector3[] _curvePoints = [];
    private LineRenderer _line = null!;
    private Timer? _curveTimer;

    // Counted in steps, because sums of 0.05 would not end exactly at 0 and 1.
    private int _slackSteps = CurveSteps;

    public override object PrefabKey => _fishingActivity?.ActivityVariant.String ?? Rods.String;

    /// <summary>Draws the line. Call this every frame.</summary>
    /// <param name="colour">Not used: the line keeps the colour of its template.</param>
    public void Render(Vector3 stringAnchor1, Vector3 stringAnchor2, Color colour)
    {
        _line.Enabled = true;
        _line.StartWidth = StringStartSize;
        _line.EndWidth = StringEndSize;
        MakeCurvePoints(stringAnchor1, stringAnchor2, (float)_slackSteps / CurveSteps);
    }

    public void BecomeStraight() => ChangeSlack(-1);

    public void BecomeCurve() => ChangeSlack(1);

    /// <param name="curveValue">From 0 for a taut line to 1 for a slack one.</param>
    public void MakeCurvePoints(Vector3 stringAnchor1, Vector3 stringAnchor2, float curveValue)
    {
        var control = (stringAnchor1 + stringAnchor2) / 2;
        control.Y -= Math.Abs(stringAnchor1.Y - stringAnchor2.Y) * 0.5f * curveValue;
        for (var i = 0; i < CurvePointMax; i++)
        {
            // The last point lies one step before the second anchor.
            var t = (float)i / CurvePointMax;
            _curvePoints[i] = Vector3.Lerp(Vector3.Lerp(stringAnchor1, control, t), Vector3.Lerp(control, stringAnchor2, t), t);
        }
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _line = SceneObject.Get<LineRenderer>()!;
        _line.Enabled = false;
        _curvePoints = new Vector3[CurvePointMax];
        _line.Points = _curvePoints;
    }

    private void ChangeSlack(int change)
    {
        _curveTimer?.Delete();
        _curveTimer = NewSchedule(CurveStepMs, () =>
        {
            _slackSteps = Math.Clamp(_slackSteps + change, 0, CurveSteps);
            if (_slackSteps is 0 or CurveSteps)
                _curveTimer!.Delete();
        });
    }
}
