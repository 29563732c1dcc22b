using System.Numerics;
using System.Text;

namespace Tech.Engine.Splines;

/// <summary>Writes and reads splines as text. Each line has a name, a colon and numbers in the current culture's format. Not used at present.</summary>
internal static class SplineText
{
    public const string LineBreak = "\r\n";

    public static StringBuilder Write(this StringBuilder text, string name, float number) => text.Append($"{name} : {number:G7}{LineBreak}");

    public static StringBuilder Write(this StringBuilder text, string name, int number) => text.Append($"{name} : {number}{LineBreak}");

    public static StringBuilder Write(this StringBuilder text, string name, Vector3 vector) =>
        text.Append($"{name} : {vector.X:G7} {vector.Y:G7} {vector.Z:G7}{LineBreak}");

    public static float Number(string line) => float.Parse(Value(line));

    public static int Count(string line) => int.Parse(Value(line));

    public static Vector3 Vector(string line)
    {
        var parts = Value(line).Split(' ');
        return new Vector3(float.Parse(parts[0]), float.Parse(parts[1]), float.Parse(parts[2]));
    }

    private static string Value(string line) => line.Split(':')[1].Trim();
}
