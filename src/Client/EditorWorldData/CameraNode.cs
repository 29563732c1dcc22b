using System.Numerics;
using EditorStuff;
using Tech.General;

namespace Client.EditorWorldData;

/// <summary>The rotation and field of view of a spline camera at one point of its path. Not used at present.</summary>
public sealed class CameraNode
{
    private const int LineCount = 4;

    public string Name { get; set; } = "New Node";

    /// <summary>The node's position on the path, from 0 at its start to 1 at its end.</summary>
    public float SplineTime { get; set; }

    public float FieldOfView { get; set; }

    public Quaternion Rotation { get; set; }

    /// <summary>Whether an editor looks through the camera at this node. Not used at present.</summary>
    public bool IsPreviewing { get; set; }

    /// <summary>Whether an editor shows the properties of this node. Not used at present.</summary>
    public bool IsDisplaying { get; set; }

    public static CameraNode LoadFromText(string[] lines, int startIndex, out int numLinesSkipped)
    {
        var rotation = WorldDataText.ParseDecimals(WorldDataText.ValueOf(lines[startIndex + 3]), count: 4);
        numLinesSkipped = LineCount;
        return new CameraNode
        {
            Name = WorldDataText.ValueOf(lines[startIndex]),
            SplineTime = WorldDataText.ParseFloat(WorldDataText.ValueOf(lines[startIndex + 1])),
            FieldOfView = WorldDataText.ParseFloat(WorldDataText.ValueOf(lines[startIndex + 2])),
            Rotation = new Quaternion(rotation[0], rotation[1], rotation[2], rotation[3]),
        };
    }

    public string GenerateText() => string.Join(
        WorldDataText.LineEnd,
        WorldDataText.Entry(nameof(Name), WorldDataText.SingleLine(Name)),
        WorldDataText.Entry(nameof(SplineTime), WorldDataText.Decimals(SplineTime)),
        WorldDataText.Entry(nameof(FieldOfView), WorldDataText.Decimals(FieldOfView)),
        WorldDataText.Entry(nameof(Rotation), WorldDataText.Decimals(Rotation.X, Rotation.Y, Rotation.Z, Rotation.W)));

    /// <summary>Writes the node as an object initialiser, followed by <paramref name="extra"/>.</summary>
    public void GenerateCode(CodeFileWriter writer, string extra)
    {
        writer.WriteLine($"new {typeof(CameraNode).FullName}()");
        writer.WriteOpeningBrace();
        writer.WriteField(nameof(SplineTime), SplineTime);
        writer.WriteField(nameof(FieldOfView), FieldOfView);
        writer.WriteField(nameof(Rotation), Rotation);
        writer.WriteClosingBrace(extra);
    }
}
