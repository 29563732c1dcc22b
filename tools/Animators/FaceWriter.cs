using System;
using System.Collections.Generic;
using System.Linq;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Animators;

/// <summary>Writes which eyes and mouths a figure shows during its clips.</summary>
/// <param name="read">Reads a file below content/animation, or returns null.</param>
public sealed class FaceWriter(Func<string, JObject?> read)
{
    /// <summary>The curve assets by their paths.</summary>
    /// <param name="clips">Finds all clips of a rig, planned and hand-made.</param>
    public IEnumerable<(string Path, JObject Asset)> Write(Func<string, JObject> clips)
    {
        foreach (var face in (read("faces.json") ?? []).PropertyValues().Where(static face => face["assets"] != null))
        {
            var words = new MotionWords([(JObject)face["words"]!]);
            var curves = new JArray();
            foreach (var clip in clips((string)face["rig"]!).Properties())
            {
                if (words.Find(clip.Name) is { } entry)
                    curves.Add(new JObject { ["Name"] = clip.Name, ["Curve"] = CurveOf(entry.Motion, (JObject)clip.Value) });
            }

            foreach (var path in face["assets"]!)
                yield return ((string)path!, new JObject { ["type"] = "AnimationCurvesAuthoredAsset", ["Curves"] = curves.DeepClone() });
        }
    }

    /// <summary>Repeats the word's pictures until the clip is over.</summary>
    private static JObject CurveOf(JObject motion, JObject clip)
    {
        var length = (float?)clip["seconds"] ?? 1;
        var loops = (bool?)clip["loops"] == true;
        var round = (float?)motion["seconds"] ?? float.MaxValue;
        // A face may take longer than a beat of the wings: the time of a looping clip grows on.
        if (loops && round < float.MaxValue)
            length = MathF.Max(length, round);
        var steps = new JArray();
        for (var start = 0f; start < length - 0.05f; start += round)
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
