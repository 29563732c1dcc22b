using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Animators;

/// <summary>Fits the motion that a word stands for to what the program asks of a clip: length, loop and events.</summary>
/// <param name="postures">For words that say how somebody stands or sits, the pose of the lower body.</param>
public sealed partial class MotionWriter(JObject postures)
{
    /// <summary>A motion may be stretched so far; a longer clip shows it several times.</summary>
    private const float Stretch = 1.6f;

    /// <param name="entry">The name of the word's entry, and its motion.</param>
    /// <param name="needs">What the clip must do.</param>
    public JObject Write((string Name, JObject Motion) entry, StateNeeds needs)
    {
        var motion = (JObject)entry.Motion.DeepClone();
        var seconds = (float?)motion["seconds"] ?? 1;
        var loops = needs.Loops ?? (bool?)motion["loops"] ?? false;
        var wanted = WantedSeconds(needs, loops, seconds);
        var times = loops ? 1 : Math.Max((int)MathF.Round(wanted / (seconds * Stretch)), 1);
        var scale = wanted / (seconds * times);

        var clip = new JObject { ["seconds"] = Rounded(wanted) };
        if (loops)
            clip["loops"] = true;
        if (motion["keys"] is JArray keys)
            clip["keys"] = Repeated(keys, seconds, times, scale, PoseOf(entry.Name, needs.Name));
        if (motion["tracks"] is JObject tracks)
            clip["tracks"] = Repeated(tracks, seconds, times, scale);
        if (needs.Events.Count > 0)
            clip["events"] = Events([.. needs.Events.OrderBy(static text => text == "right_footstep")], motion["beats"] as JArray ?? [], wanted, scale);
        return clip;
    }

    private static float WantedSeconds(StateNeeds needs, bool loops, float own)
    {
        if (needs.IsExact)
            return needs.Seconds;
        if (loops || needs.Seconds == 0)
            return own;
        return needs.IsLeast ? MathF.Max(own, needs.Seconds) : needs.Seconds;
    }

    /// <summary>Even numbers show the mirror picture; a posture in the name keeps the lower body as it is.</summary>
    private Func<string, string> PoseOf(string entry, string clip)
    {
        var said = MotionWords.Split(entry);
        var words = MotionWords.Split(clip);
        var posture = words.Where(word => !said.Contains(word)).Select(word => (string?)postures[word]).FirstOrDefault(static pose => pose != null);
        var mirrored = int.TryParse(words[^1], out var number) && number % 2 == 0 && !said.Contains(words[^1]);
        return pose =>
        {
            if (posture != null)
                pose = $"{posture}+{pose[(pose.IndexOf('+') + 1)..]}";
            return mirrored ? PosePattern().Replace(pose, static part => part.Value.StartsWith('~') ? part.Value[1..] : "~" + part.Value) : pose;
        };
    }

    private static JArray Repeated(JArray keys, float seconds, int times, float scale, Func<string, string>? poseOf = null)
    {
        var all = new JArray();
        for (var round = 0; round < times; round++)
        {
            foreach (var key in keys)
            {
                // The last pose of a round is the first one of the next.
                if (round > 0 && (float)key[0]! == 0 && (float)keys[^1]![0]! >= seconds)
                    continue;
                var copy = (JArray)key.DeepClone();
                copy[0] = Rounded(((float)key[0]! + round * seconds) * scale);
                if (poseOf != null)
                    copy[1] = poseOf((string)key[1]!);
                all.Add(copy);
            }
        }

        return all;
    }

    private static JObject Repeated(JObject tracks, float seconds, int times, float scale)
    {
        foreach (var property in tracks.Properties().SelectMany(static track => ((JObject)track.Value).Properties()))
            property.Value = Repeated((JArray)property.Value, seconds, times, scale);
        return tracks;
    }

    /// <summary>Events fall on the beats of the motion, which begins with the left foot; what has none is spread over the clip.</summary>
    private static JArray Events(List<string> texts, JArray beats, float seconds, float scale)
    {
        var events = new JArray();
        for (var i = 0; i < texts.Count; i++)
        {
            var time = i < beats.Count ? (float)beats[i] * scale : seconds * (i + 0.2f) / texts.Count;
            events.Add(new JArray(Rounded(MathF.Min(time, seconds * 0.95f)), texts[i]));
        }

        return events;
    }

    [GeneratedRegex(@"~?\w+")]
    private static partial Regex PosePattern();

    private static float Rounded(float number) => MathF.Round(number, 4);
}
