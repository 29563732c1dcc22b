using System;
using System.Numerics;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Content;

/// <summary>Converts vectors to the JSON lists that templates and scenes contain.</summary>
internal static class JsonVectors
{
    /// <summary>A list of three numbers, rounded to thousandths.</summary>
    public static JArray Rounded(Vector3 vector) => [MathF.Round(vector.X, 3), MathF.Round(vector.Y, 3), MathF.Round(vector.Z, 3)];
}
