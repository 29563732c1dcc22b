using System;
using System.Collections.Generic;
using System.Linq;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Animators;

/// <summary>Writes the curves that select a figure's eye and mouth textures during its clips.</summary>
/// <param name="read">Reads a file below content/animation; returns null if it does not exist.</param>
public sealed class FaceWriter(Func<string, JObject?> read)
{
    /// <summary>A motion does not start again when less than this is left of the clip.</summary>
    private const float MinRoundSeconds = 0.05f;

    /// <summary>Writes an asset of curves for each path that faces.json names.</summary>
    /// <param name="clipsOf">Returns all clips of a rig by name, generated and written by hand.</param>
    public IEnumerable<(string Path, JObject Asset)> Write(Func<string, JObject> clipsOf)
    {
        foreach (var face in (read("faces.json") ?? []).PropertyValues().Where(static face => face["assets"] != null))
        {
            var words = new MotionWords([(JObject)face["words"]!]);
            var curves = new JArray();
            foreach (var clip in clipsOf((string)face["rig"]!).Properties())
            {
                if (words.Find(clip.Name) is { } entry)
                    curves.Add(new JObject { ["Name"] = clip.Name, ["Curve"] = CurveOf(entry.Motion, (JObject)clip.Value) });
            }

            foreach (var path in face["assets"]!)
                yield return ((string)path!, new JObject { ["type"] = "AnimationCurvesAuthoredAsset", ["Curves"] = curves.DeepClone() });
        }
    }

    /// <summary>Repeats the steps of a motion until the clip ends.</summary>
    private static JObject CurveOf(JObject motion, JObject clip)
    {
        var length = (float?)clip["seconds"] ?? 1;
        var loops = (bool?)clip["loops"] == true;
        var period = (float?)motion["seconds"] ?? float.MaxValue;
        // The time of a looping clip goes on rising after its first round, so the curve may be longer than the clip.
        if (loops && period < float.MaxValue)
            length = MathF.Max(length, period);
        var steps = new JArray();
        for (var start = 0f; start < length - MinRoundSeconds; start += period)
        {
            foreach (var step in motion["steps"]!.Where(step => start + (float)step[0]! < length))
                steps.Add(new JArray(MathF.Round(start + (float)step[0]!, 3), step[1]!));
        }

        var curve = new JObject { ["steps"] = steps };
        if (loops)
            curve["period"] = length;
        return curve;
    }
}
