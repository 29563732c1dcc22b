using System;
using System.Numerics;
using GameEngine;
using Tech.General;

namespace Client.EditorWorldData;

/// <summary>One handle of an <see cref="EditorObjectSpline"/>. Not used at present.</summary>
public sealed class EditorSplineControlPoint(Vector3 position, int index, EditorObjectSpline? spline, EditorSplineControlPoint.ControlPointType type)
{
    private const int LineCount = 3;

    private static readonly Color AnchorColour = Colours.Red;
    private static readonly Color ConstrainedColour = Colours.Orange;
    private static readonly Color FreeColour = Colours.AliceBlue;

    public enum ControlPointType
    {
        Anchor = 0,
        Constrained = 1,
        Free = 2,
    }

    /// <summary>The position of the handle, in world coordinates.</summary>
    public Vector3 Position { get; private set; } = position;

    public ControlPointType Type { get; set; } = type;

    public static EditorSplineControlPoint LoadFromText(string[] lines, int startIndex, EditorObjectSpline? parent, out int numLinesSkipped)
    {
        var type = Enum.Parse<ControlPointType>(WorldDataText.ValueOf(lines[startIndex]));
        var index = WorldDataText.ParseInt(WorldDataText.ValueOf(lines[startIndex + 1]));
        var position = new Vector3(WorldDataText.ParseDecimals(WorldDataText.ValueOf(lines[startIndex + 2]), count: 3));
        numLinesSkipped = LineCount;
        return new EditorSplineControlPoint(position, index, parent, type);
    }

    public string GenerateText() => string.Join(
        WorldDataText.LineEnd,
        WorldDataText.Entry(nameof(ControlPointType), Type.ToString()),
        WorldDataText.Entry("Index", WorldDataText.Integer(index)),
        WorldDataText.Entry(nameof(Position), WorldDataText.Decimals(Position.X, Position.Y, Position.Z)));

    /// <summary>Moves the handle only; the spline's curves stay as they are. Not used at present.</summary>
    public void UpdatePosition(Vector3 position, bool notifySpline) => Position = position;

    /// <summary>Does nothing, and always returns true. Not used at present.</summary>
    public bool Draw(bool isActive) => true;

    /// <summary>Not used at present.</summary>
    public Color GetHandlesColor() => Type switch
    {
        ControlPointType.Anchor => AnchorColour,
        ControlPointType.Constrained => ConstrainedColour,
        ControlPointType.Free => FreeColour,
        _ => Color.White,
    };

    internal EditorSplineControlPoint WithIndex(int newIndex) => new(Position, newIndex, spline, Type);
}
