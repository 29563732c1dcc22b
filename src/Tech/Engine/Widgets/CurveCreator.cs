using System;
using System.Collections;
using System.Numerics;
using GameEngine;
using Tech.Engine.Splines;
using Tech.Flow;

/// <summary>Draws a wavy line across its rectangle, places the children of "Content" on it, and highlights it up to one of them.</summary>
public sealed class CurveCreator : UiPart
{
    private const string ContentName = "Content";

    /// <summary>The number of entries by which <see cref="Times"/> grows.</summary>
    private const int TimesGrowth = 10;

    /// <summary>The length of the soft edge between the line's two colours, as a share of the line.</summary>
    private const float GradientEdge = 0.01f;

    /// <summary>The distance of the outline behind the line.</summary>
    private const float OutlineDepth = 0.1f;

    public int NumPoints = 3;

    /// <summary>The curvature at the turning points; 0 gives straight segments.</summary>
    public float SmoothnessFactor;

    public int NumLineSegments = 100;
    public float LineWidth = 5;
    public float OutlineWidth = 10;

    /// <summary>Whether this curve is only the outline of another, and has no children to place.</summary>
    public bool IsOutlineOnly;

    public Color LineColor;

    /// <summary>The colour of the completed part of the line.</summary>
    public Color SecondaryLineColor;

    public Color OutlineColor = Color.White;

    /// <summary>Whether to lay out only once, because nothing moves afterwards.</summary>
    public bool DisableAfterStart;

    /// <summary>A copy of this object that lies behind it; null unless <see cref="CreateOutline"/> has created it.</summary>
    public CurveCreator? OutlineCurve;

    /// <summary>Each child's position along the line, from 0 to 1.</summary>
    public float[] Times = new float[TimesGrowth];

    private readonly KeyPointCurve _bezier = new();
    private readonly Gradient _gradient = new() { IsStepped = true };
    private LineRenderer? _lineRenderer;
    private Transform? _pointsParent;

    public Transform? ContentParent => _pointsParent ??= SceneObject.Find(ContentName)?.Transform;

    public UiRect Rect => UiRect;

    /// <summary>Not used at present.</summary>
    public KeyPointCurve Bezier => _bezier;

    public LineRenderer LineRenderer => _lineRenderer ??= Get<LineRenderer>()!;

    /// <summary>Distributes the children along the line.</summary>
    public void PlaceObjects()
    {
        if (ContentParent is not { } parent)
            return;
        // The line may not have been drawn yet.
        if (_bezier.Points.Count == 0)
            SetKeyPoints();
        var last = Math.Max(1, parent.ChildCount - 1);
        for (var i = 0; i < parent.ChildCount; i++)
        {
            if (i >= Times.Length)
                Array.Resize(ref Times, Times.Length + TimesGrowth);
            Times[i] = (float)i / last;
            var child = parent.Child(i);
            child.Position = _bezier.GetPoint(Times[i]) with { Z = child.Position.Z };
        }
    }

    /// <summary>Animates the completed part of the line up to a child.</summary>
    /// <param name="index">The child's index.</param>
    /// <param name="finishOffset">The last part of the line, which is filled in one step.</param>
    /// <param name="initialDelay">The delay in seconds.</param>
    public Coroutine DoLine(int index, float finishOffset, float initialDelay, float duration) =>
        new(() => Fill(Times[index], finishOffset, initialDelay, duration));

    /// <summary>Shows the second colour up to a position on the line.</summary>
    public void SetGradientPosition(float time)
    {
        _gradient.ColorKeys = [new ColorKey(SecondaryLineColor, time), new ColorKey(LineColor, 1)];
        _gradient.AlphaKeys = LineRenderer.Colors.AlphaKeys;
        LineRenderer.Colors = _gradient;
    }

    /// <summary>Shows the second colour up to a position on the line, with a soft edge. Not used at present.</summary>
    public void SetGradient(float position) => LineRenderer.Colors = new Gradient
    {
        ColorKeys = [new ColorKey(SecondaryLineColor, position), new ColorKey(LineColor, position + GradientEdge)],
    };

    /// <summary>Creates <see cref="OutlineCurve"/> if it does not exist. Not used at present.</summary>
    public void CreateOutline()
    {
        if (OutlineCurve.Exists())
            return;
        var copy = SceneObject.Clone();
        copy.Name = "Outline";
        copy.Transform.SetParent(Transform);
        copy.Transform.Position = Transform.Position + new Vector3(0, 0, OutlineDepth);
        copy.Transform.Rotation = Quaternion.Identity;
        copy.DestroyChildren();
        OutlineCurve = copy.Get<CurveCreator>()!;
        OutlineCurve.IsOutlineOnly = true;
        var rect = OutlineCurve.UiRect;
        rect.OffsetMin = rect.OffsetMin with { X = 0 };
        rect.OffsetMax = rect.OffsetMax with { X = 0 };
        UpdateOutline();
        OutlineCurve.UpdateLayout();
    }

    protected override void Begin()
    {
        if (!DisableAfterStart)
            return;
        UpdateLayout();
        Enabled = false;
    }

    protected override void EachFrame() => UpdateLayout();

    private IEnumerator Fill(float time, float finishOffset, float initialDelay, float duration)
    {
        yield return initialDelay;
        yield return Glidex.ValueTo(SceneObject, Glidex.Hash(
            "from", LineRenderer.Colors.ColorKeys[0].Time,
            "to", time - finishOffset,
            "time", duration,
            "onupdate", (Action<object?>)(value => SetGradientPosition((float)value!))));
        SetGradientPosition(time);
    }

    private void UpdateLayout()
    {
        SetKeyPoints();
        DrawLine();
        if (IsOutlineOnly)
            return;
        PlaceObjects();
        UpdateOutline();
    }

    private void SetKeyPoints()
    {
        var corners = UiRect.WorldCorners;
        var width = Vector2.Distance(new Vector2(corners[0].X, corners[0].Y), new Vector2(corners[3].X, corners[3].Y));
        _bezier.SetCount(NumPoints);
        for (var i = 0; i < NumPoints; i++)
        {
            var height = i % 2 == 0 ? corners[0].Y : corners[1].Y;
            _bezier.Points[i].Position = new Vector3(corners[0].X + width / (NumPoints - 1) * i, height, Transform.Position.Z);
        }

        var reach = new Vector3(_bezier.LengthFromAbove * SmoothnessFactor / NumPoints, 0, 0);
        foreach (var point in _bezier.Points)
        {
            point.LeftHandle = -reach;
            point.RightHandle = reach;
        }
    }

    private void DrawLine()
    {
        var points = LineRenderer.Points;
        if (points.Length != NumLineSegments)
        {
            points = new Vector3[NumLineSegments];
            LineRenderer.Points = points;
        }

        for (var i = 0; i < points.Length; i++)
            points[i] = _bezier.GetPoint(i / (points.Length - 1f));
        LineRenderer.StartWidth = LineWidth;
    }

    private void UpdateOutline()
    {
        if (!OutlineCurve.Exists())
            return;
        OutlineCurve.LineWidth = OutlineWidth;
        var line = OutlineCurve.LineRenderer;
        line.StartColor = OutlineColor.WithAlpha(1);
        line.EndColor = line.StartColor;
    }
}
