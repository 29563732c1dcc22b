using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Draws a ribbon along its object's recent path.</summary>
public sealed class TrailRenderer : Renderer
{
    private static readonly Ribbon Ribbon = new();

    // Sorted by time, the oldest point first.
    private readonly List<(Vector3 Position, double Time)> _points = [];

    /// <summary>The lifetime of a point in seconds; 0 disables the trail.</summary>
    public float Time { get; set; } = 5;

    /// <summary>The width at the object, in metres.</summary>
    public float StartWidth { get; set; } = 1;

    /// <summary>The width at the end of the trail, in metres.</summary>
    public float EndWidth { get; set; }

    /// <summary>The colours from the object to the end of the trail.</summary>
    public Gradient Colors { get; set; } = new();

    /// <summary>The least distance between two points of the trail, in metres.</summary>
    public float PointDistance { get; set; } = 0.1f;

    public override Bounds Bounds
    {
        get
        {
            var bounds = new Bounds(Transform.Position, Transform.Position);
            foreach (var (position, _) in _points)
                bounds = bounds.With(position);
            var reach = new Vector3(Math.Max(StartWidth, EndWidth) / 2);
            return new Bounds(bounds.Min - reach, bounds.Max + reach);
        }
    }

    /// <summary>Adds a point if the object has moved, and removes expired ones. Called in every frame.</summary>
    internal void Advance()
    {
        var expired = 0;
        while (expired < _points.Count && _points[expired].Time <= Clock.Game - Time)
            expired++;
        _points.RemoveRange(0, expired);
        if (Time <= 0)
            return;
        var position = Transform.Position;
        if (_points.Count == 0 || Vector3.Distance(_points[^1].Position, position) >= PointDistance)
            _points.Add((position, Clock.Game));
    }

    internal override void Collect(DrawList list)
    {
        if (SharedMaterial is not { } material || Time <= 0 || _points.Count == 0)
            return;
        Ribbon.Clear();
        Ribbon.Add(Transform.Position, StartWidth, Colors.At(0));
        for (var i = _points.Count - 1; i >= 0; i--)
        {
            var age = Math.Clamp((float)(Clock.Game - _points[i].Time) / Time, 0, 1);
            Ribbon.Add(_points[i].Position, float.Lerp(StartWidth, EndWidth, age), Colors.At(age));
        }

        Ribbon.Draw(list, material, OrderIn(list, material), cornerSteps: 2, capSteps: 0);
    }

    internal override void OnActivated()
    {
        base.OnActivated();
        DrawingModule.Current.Trails.Add(this);
    }

    internal override void OnDeactivated()
    {
        base.OnDeactivated();
        DrawingModule.Current.Trails.Remove(this);
        _points.Clear();
    }
}
