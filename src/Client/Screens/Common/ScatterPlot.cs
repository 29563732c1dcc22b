using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;

namespace Client.Screens.Common;

/// <summary>A scatter plot of coloured data series, with a legend. Not used at present.</summary>
public sealed class ScatterPlot : ScriptComponent
{
    private const float DotSize = 6;
    private const float LineWidth = 2;

    /// <summary>The rectangle in which the points are drawn.</summary>
    public UiRect Area { get; set; } = null!;

    public UiText Legend { get; set; } = null!;

    public void Clear()
    {
        Legend.Text = "";
        Area.SceneObject.DestroyChildren();
    }

    /// <param name="points">The points, with coordinates from 0 to 1. Points with a negative x are left out.</param>
    /// <param name="joined">Whether lines connect the points.</param>
    public void AddSeries(string name, Color colour, IEnumerable<Vector2> points, bool joined)
    {
        Legend.Text += $"<color={colour.ToHex()}>{name}</color>   ";
        var places = points.Where(static point => point.X >= 0).Select(point => Area.Rect.Size * (point - new Vector2(0.5f))).ToList();
        foreach (var place in places)
            AddMark(colour, place, new Vector2(DotSize), 0);
        foreach (var (from, to) in joined ? places.Zip(places.Skip(1)) : [])
        {
            var degrees = float.RadiansToDegrees(MathF.Atan2(to.Y - from.Y, to.X - from.X));
            AddMark(colour, (from + to) / 2, new Vector2(Vector2.Distance(from, to), LineWidth), degrees);
        }
    }

    private void AddMark(Color colour, Vector2 centre, Vector2 size, float degrees)
    {
        var mark = new SceneObject("Mark");
        var rect = mark.Add<UiRect>();
        mark.Transform.SetParent(Area.Transform, keepWorld: false);
        mark.Transform.LocalEuler = new Vector3(0, 0, degrees);
        rect.AnchoredPosition = centre;
        rect.SizeDelta = size;
        mark.Add<UiImage>().Color = colour;
    }
}
