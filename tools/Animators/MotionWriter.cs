using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Animators;

/// <summary>Writes the source of a clip by fitting a motion to the length, looping and events that the program needs.</summary>
/// <param name="postures">The pose of the lower body for each word that describes a posture, such as "sitting".</param>
public sealed partial class MotionWriter(JObject postures)
{
    /// <summary>The approximate factor by which a motion is slowed down for a longer clip, which repeats it as often as it then fits.</summary>
    private const float UsualStretch = 1.6f;

    /// <summary>The latest time of an event, as a share of the clip.</summary>
    private const float LatestEvent = 0.95f;

    /// <summary>The delay of an event without a beat, as a share of the time that it gets.</summary>
    private const float EventDelay = 0.2f;

    /// <param name="entry">The entry that <see cref="MotionWords"/> found for the clip.</param>
    /// <param name="needs">The needs of the program, with the name of the clip.</param>
    public JObject Write((string Name, JObject Motion) entry, StateNeeds needs)
    {
        var motion = (JObject)entry.Motion.DeepClone();
        var seconds = (float?)motion["seconds"] ?? 1;
        var loops = needs.Loops ?? (bool?)motion["loops"] ?? false;
        var clipSeconds = ClipSeconds(needs, loops, seconds);
        var times = loops ? 1 : Math.Max((int)MathF.Round(clipSeconds / (seconds * UsualStretch)), 1);
        var scale = clipSeconds / (seconds * times);

        var clip = new JObject { ["seconds"] = Rounded(clipSeconds) };
        if (loops)
            clip["loops"] = true;
        if (motion["keys"] is JArray keys)
            clip["keys"] = Repeated(keys, seconds, times, scale, PoseOf(entry.Name, needs.Name));
        if (motion["tracks"] is JObject tracks)
            clip["tracks"] = Repeated(tracks, seconds, times, scale);
        if (needs.Events.Count > 0)
        {
            // Motions begin with the left foot.
            var texts = needs.Events.OrderBy(static text => text == "right_footstep");
            clip["events"] = Events([.. texts], motion["beats"] as JArray ?? [], clipSeconds, scale);
        }

        return clip;
    }

    private static float ClipSeconds(StateNeeds needs, bool loops, float motionSeconds)
    {
        var (rule, seconds) = needs.Length;
        if (rule == LengthRule.Exact)
            return seconds;
        if (loops || rule == LengthRule.Any)
            return motionSeconds;
        return rule == LengthRule.AtLeast ? MathF.Max(motionSeconds, seconds) : seconds;
    }

    /// <summary>Adapts the poses of a motion to those words of a clip's name that its entry lacks.</summary>
    /// <remarks>A posture replaces the lower body of all poses, and an even number at the end of the name mirrors them.</remarks>
    private Func<string, string> PoseOf(string entry, string clip)
    {
        var entryWords = MotionWords.Split(entry);
        var words = MotionWords.Split(clip);
        var posture = words.Except(entryWords).Select(word => (string?)postures[word]).FirstOrDefault(static pose => pose != null);
        var isMirrored = int.TryParse(words[^1], out var number) && number % 2 == 0 && !entryWords.Contains(words[^1]);
        return pose =>
        {
            if (posture != null)
                pose = $"{posture}+{pose[(pose.IndexOf('+') + 1)..]}";
            return isMirrored ? PosePattern().Replace(pose, Mirrored) : pose;
        };

        static string Mirrored(Match match) => match.Value.StartsWith('~') ? match.Value[1..] : "~" + match.Value;
    }

    private static JArray Repeated(JArray keys, float seconds, int times, float scale, Func<string, string>? poseOf = null)
    {
        var all = new JArray();
        for (var round = 0; round < times; round++)
        {
            foreach (var key in keys)
            {
                // The previous round has already ended with a key at this time.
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

    /// <summary>Puts events on the beats of the motion. Further ones are spread over the clip.</summary>
    private static JArray Events(List<string> texts, JArray beats, float seconds, float scale)
    {
        var events = new JArray();
        for (var i = 0; i < texts.Count; i++)
        {
            var time = i < beats.Count ? (float)beats[i] * scale : seconds * (i + EventDelay) / texts.Count;
            events.Add(new JArray(Rounded(MathF.Min(time, seconds * LatestEvent)), texts[i]));
        }

        return events;
    }

    private static float Rounded(float number) => MathF.Round(number, 4);

    [GeneratedRegex(@"~?\w+")]
    private static partial Regex PosePattern();
}
