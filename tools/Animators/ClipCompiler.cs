using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Code;

namespace WrenfoldTools.Animators;

/// <summary>Compiles an animation clip from its source.</summary>
public static class ClipCompiler
{
    /// <param name="name">The name of the clip, which the animator reports while it plays.</param>
    /// <param name="source">The clip's seconds, loops, keys, tracks, tolerance and events.</param>
    /// <param name="rig">The rig with the poses of the keys; null for an object without one.</param>
    /// <param name="faces">Adds blinking and speaking where the poses don't move the face.</param>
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

        var tolerance = (float?)source["tolerance"] ?? KeyReducer.DefaultTolerance;
        values.AddRange(TrackCompiler.Compile(source["tracks"] as JObject ?? [], seconds, loops, tolerance));
        return new AnimationClip(name, seconds, loops) { Values = values, Events = ReadEvents(source["events"] as JArray ?? []) };
    }

    /// <summary>Reads the easing of a key: one or more names separated by spaces, or nothing for the default.</summary>
    public static KeyEasing ReadEasing(JToken? source)
    {
        var easing = KeyEasing.Smooth;
        foreach (var word in ((string?)source ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries))
            easing |= EnumWord.Parse<KeyEasing>(word);
        return easing;
    }

    private static List<(float, KeyPose, KeyEasing)> ReadKeys(JArray keys, Rig rig) =>
        [.. keys.Select(key => ((float)key[0]!, rig.Pose((string)key[1]!), ReadEasing(key.ElementAtOrDefault(2))))];

    private static List<ClipEvent> ReadEvents(JArray events) => [.. events.Select(ReadEvent).OrderBy(static clipEvent => clipEvent.Time)];

    private static ClipEvent ReadEvent(JToken source) =>
        new((float)source[0]!, (string)source[1]!, (string?)source.ElementAtOrDefault(2) ?? ClipEvent.DefaultMethod);
}
