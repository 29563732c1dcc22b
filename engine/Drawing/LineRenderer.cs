using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Draws a camera-facing ribbon through points.</summary>
public sealed class LineRenderer : Renderer
{
    private static readonly Ribbon Ribbon = new();

    /// <summary>The points in world space.</summary>
    public Vector3[] Points { get; set; } = [];

    /// <summary>The width at the first point, in metres.</summary>
    public float StartWidth { get; set; } = 1;

    /// <summary>The width at the last point, in metres.</summary>
    public float EndWidth { get; set; } = 1;

    /// <summary>The number of triangles that round each sharp corner; 0 counts as 1.</summary>
    public int CornerVertices { get; set; }

    /// <summary>The number of triangles that round each end; 0 cuts it straight.</summary>
    public int CapVertices { get; set; }

    /// <summary>The colours from the first point to the last.</summary>
    public Gradient Colors { get; set; } = new();

    public Color StartColor
    {
        get => Colors.At(0);
        set => Colors.SetEnd(0, value);
    }

    public Color EndColor
    {
        get => Colors.At(1);
        set => Colors.SetEnd(^1, value);
    }

    public override Bounds Bounds
    {
        get
        {
            if (Points.Length == 0)
                return new Bounds(Transform.Position, Transform.Position);
            var bounds = new Bounds(Points[0], Points[0]);
            foreach (var point in Points)
                bounds = bounds.With(point);
            var reach = new Vector3(Math.Max(StartWidth, EndWidth) / 2);
            return new Bounds(bounds.Min - reach, bounds.Max + reach);
        }
    }

    internal override void Collect(DrawList list)
    {
        if (SharedMaterial is not { } material || Points.Length < 2)
            return;
        var length = 0f;
        for (var i = 1; i < Points.Length; i++)
            length += Vector3.Distance(Points[i - 1], Points[i]);
        var along = 0f;
        Ribbon.Clear();
        for (var i = 0; i < Points.Length; i++)
        {
            if (i > 0)
                along += Vector3.Distance(Points[i - 1], Points[i]);
            var fraction = length > 0 ? along / length : 0;
            Ribbon.Add(Points[i], float.Lerp(StartWidth, EndWidth, fraction), Colors.At(fraction));
        }

        Ribbon.Draw(list, material, OrderIn(list, material), CornerVertices, CapVertices);
    }
}
