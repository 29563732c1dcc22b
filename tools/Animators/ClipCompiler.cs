using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Animators;

/// <summary>Makes a clip from its source.</summary>
public static class ClipCompiler
{
    /// <param name="name">What the animator reports while the clip plays.</param>
    /// <param name="source">Seconds, loops, keys, tracks with their tolerance, and events.</param>
    /// <param name="rig">Knows the poses of the keys; null for things without one.</param>
    /// <param name="faces">Moves eyes and mouths where the poses don't.</param>
    public static AnimationClip Compile(string name, JObject source, Rig? rig, FaceMotion? faces = null)
    {
        var seconds = (float?)source["seconds"] ?? 1;
        var loops = (bool?)source["loops"] ?? false;
        if (!(seconds > 0))
            throw new FormatException($"\"{name}\" must last longer than 0 seconds");
        var values = new List<KeyedValues>();
        if (source["keys"] is JArray { Count: > 0 } keys)
            values.AddRange(ClipBaker.Bake(rig ?? throw new FormatException($"\"{name}\" has poses, but no rig"), ReadKeys(keys, rig), seconds, loops));
        if (rig != null && faces != null)
        {
            var moved = values.SelectMany(static value => value.Targets).ToHashSet();
            values.AddRange(faces.Write(name, seconds, loops, rig).Where(value => !value.Targets.Any(moved.Contains)));
        }

        var tolerance = (float?)source["tolerance"] ?? KeyReducer.Tolerance;
        values.AddRange(TrackCompiler.Compile(source["tracks"] as JObject ?? [], seconds, loops, tolerance));
        return new AnimationClip(name, seconds, loops) { Values = values, Events = ReadEvents(source["events"] as JArray ?? []) };
    }

    public static MotionEase ReadEase(JToken? ease)
    {
        var all = MotionEase.Smooth;
        foreach (var word in ((string?)ease ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries))
            all |= Enum.Parse<MotionEase>(word, ignoreCase: true);
        return all;
    }

    private static List<(float, KeyPose, MotionEase)> ReadKeys(JArray keys, Rig rig) =>
        [.. keys.Select(key => ((float)key[0]!, rig.Pose((string)key[1]!), ReadEase(key.ElementAtOrDefault(2))))];

    private static List<ClipEvent> ReadEvents(JArray events) =>
        [.. events.Select(static passed => new ClipEvent((float)passed[0]!, (string)passed[1]!, (string?)passed.ElementAtOrDefault(2) ?? ClipEvent.UsualMethod))
            .OrderBy(static passed => passed.Time)];
}
