using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Animators;

/// <summary>Compares a finished controller with what the program asks of it.</summary>
public static class AnimatorCheck
{
    private const float Tolerance = 0.01f;

    /// <summary>What is missing or wrong, one line for each fault.</summary>
    public static IEnumerable<string> Faults(ControllerNeeds needs, AnimatorAsset controller)
    {
        if (needs.FirstClipSeconds > 0 && (controller.Clips.Count == 0 || controller.Clips[0].Length < needs.FirstClipSeconds))
            yield return $"the first clip must last {needs.FirstClipSeconds} seconds or longer";
        foreach (var name in needs.ClipNames.Where(name => !controller.Clips.Any(clip => clip.Name == name)))
            yield return $"no state plays the clip \"{name}\"";
        foreach (var (name, _) in needs.Parameters.Where(needed => !controller.Parameters.Any(parameter => parameter.Name == needed.Name)))
            yield return $"there is no parameter \"{name}\"";
        foreach (var text in needs.DefaultEvents.Where(text => !Events(controller.Layers[0].Default).Contains(text)))
            yield return $"the default state must raise \"{text}\"";
        for (var i = 0; i < needs.Layers.Count; i++)
        {
            if (i >= controller.Layers.Count)
            {
                yield return $"layer {i} is missing";
                continue;
            }

            foreach (var state in needs.Layers[i])
            {
                if (controller.Layers[i].Find(state.Name) is not { } found)
                    yield return $"layer {i} has no state \"{state.Name}\"";
                else
                    foreach (var fault in Faults(state, found, controller))
                        yield return $"\"{state.Name}\" {fault}";
            }
        }

        var playedEvents = controller.Clips.ToLookup(static clip => clip.Name);
        foreach (var clip in needs.Clips)
        {
            foreach (var text in clip.Events.Where(text => playedEvents[clip.Name].Any(played => !played.Events.Any(passed => passed.Text == text))))
                yield return $"the clip \"{clip.Name}\" must raise \"{text}\"";
        }
    }

    /// <summary>The rows of a table of animation events whose clip and event occur in none of the model's controllers.</summary>
    public static IEnumerable<JToken> RowsNeverPlayed(IEnumerable<JToken> rows, IReadOnlyList<AnimatorAsset> controllers)
    {
        var events = controllers.SelectMany(static controller => controller.Clips)
            .SelectMany(static clip => clip.Events.Select(passed => (clip.Name, passed.Text))).ToHashSet();
        return rows.Where(row => !events.Contains(((string)row["clip"]!, (string)row["event"]!)));
    }

    private static IEnumerable<string> Faults(StateNeeds needs, AnimatorState state, AnimatorAsset controller)
    {
        var clips = Clips(state);
        var loops = clips.Any(static clip => clip.Loops);
        var length = clips.Count == 0 ? 1 : clips.Max(static clip => clip.Length);
        if (needs.Loops == true && !loops && state.Next == null)
            yield return "must go on until something else is played";
        if (needs.Loops == false && loops)
            yield return "must come to an end";
        if (needs.IsExact && MathF.Abs(length - needs.Seconds) > Tolerance)
            yield return $"must last {needs.Seconds} seconds, not {length}";
        if (needs.IsLeast && length < needs.Seconds - Tolerance)
            yield return $"must last {needs.Seconds} seconds or longer, not {length}";
        if (needs.Next != null && state.Next != needs.Next && !state.Ways.Concat(controller.Layers[0].Ways).Any(way => way.To == needs.Next))
            yield return $"must lead to \"{needs.Next}\"";
        foreach (var text in needs.Events.Except(Events(state)))
            yield return $"must raise \"{text}\"";
    }

    private static List<AnimationClip> Clips(AnimatorState state)
    {
        var clips = new List<AnimationClip>();
        Collect(state.Motion);
        return clips;

        void Collect(Motion? motion)
        {
            if (motion?.Clip is { } clip)
                clips.Add(clip);
            foreach (var point in motion?.Points ?? [])
                Collect(point.Motion);
        }
    }

    private static HashSet<string> Events(AnimatorState state) => [.. Clips(state).SelectMany(static clip => clip.Events).Select(static passed => passed.Text)];
}
