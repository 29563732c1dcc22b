using System;
using System.Numerics;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Content;

/// <summary>Writes vectors as templates and scenes have them.</summary>
internal static class JsonVectors
{
    /// <summary>A list of three numbers, rounded to thousandths.</summary>
    public static JArray Rounded(Vector3 vector) => [MathF.Round(vector.X, 3), MathF.Round(vector.Y, 3), MathF.Round(vector.Z, 3)];
}
