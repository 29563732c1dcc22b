using System;
using System.Linq;
using Newtonsoft.Json.Linq;

namespace GameEngine;

/// <summary>Reads curves from JSON: pairs of time and value under "steps", and optionally the "period" of a loop.</summary>
internal static class CurveFormat
{
    public static Curve Read(JToken source)
    {
        if (source["steps"] is not JArray steps)
            throw new FormatException("a curve needs \"steps\"");
        return new Curve([.. steps.Select(static step => new CurveKey((float)step[0]!, (float)step[1]!))], (float?)source["period"] ?? 0);
    }
}
