using System;
using System.Linq;
using Newtonsoft.Json.Linq;

namespace GameEngine;

/// <summary>Reads curves from JSON: pairs of time and value under "smooth", "straight" or "steps", and optionally the "period" of a loop.</summary>
internal static class CurveFormat
{
    public static Curve Read(JToken source)
    {
        foreach (var (name, step) in new[] { ("smooth", CurveStep.Smooth), ("straight", CurveStep.Straight), ("steps", CurveStep.Stepped) })
        {
            if (source[name] is JArray keys)
                return new Curve([.. keys.Select(key => new CurveKey((float)key[0]!, (float)key[1]!, step))], (float?)source["period"] ?? 0);
        }

        throw new FormatException("a curve needs \"smooth\", \"straight\" or \"steps\"");
    }
}
