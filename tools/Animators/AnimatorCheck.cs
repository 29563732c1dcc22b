using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Animators;

/// <summary>Compares a compiled controller with what the program needs from it.</summary>
public static class AnimatorCheck
{
    private const float ToleranceSeconds = 0.01f;

    /// <summary>The length that the engine's animator gives to a state without a clip.</summary>
    private const float EmptyStateSeconds = 1;

    /// <summary>Describes each unmet need in one line.</summary>
    public static IEnumerable<string> Faults(ControllerNeeds needs, AnimatorAsset controller) =>
        [.. ControllerFaults(needs, controller), .. LayerFaults(needs, controller), .. EventFaults(needs, controller)];

    /// <summary>The rows of a table of animation events whose clip and event occur in none of the model's controllers.</summary>
    public static IEnumerable<JToken> RowsNeverPlayed(IEnumerable<JToken> rows, IReadOnlyList<AnimatorAsset> controllers)
    {
        var events = controllers.SelectMany(static controller => controller.Clips)
            .SelectMany(static clip => clip.Events.Select(clipEvent => (clip.Name, clipEvent.Text))).ToHashSet();
        return rows.Where(row => !events.Contains(((string)row["clip"]!, (string)row["event"]!)));
    }

    private static IEnumerable<string> ControllerFaults(ControllerNeeds needs, AnimatorAsset controller)
    {
        if (needs.FirstClipSeconds > 0 && (controller.Clips.Count == 0 || controller.Clips[0].Length < needs.FirstClipSeconds))
            yield return $"the first clip must last {needs.FirstClipSeconds} seconds or longer";
        foreach (var name in needs.ClipNames.Where(name => !controller.Clips.Any(clip => clip.Name == name)))
            yield return $"no state plays the clip \"{name}\"";
        foreach (var (name, _) in needs.Parameters.Where(needed => !controller.Parameters.Any(parameter => parameter.Name == needed.Name)))
            yield return $"there is no parameter \"{name}\"";
        foreach (var text in needs.DefaultEvents.Except(EventsOf(controller.Layers[0].Default)))
            yield return $"the default state must raise \"{text}\"";
    }

    private static IEnumerable<string> LayerFaults(ControllerNeeds needs, AnimatorAsset controller)
    {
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
                {
                    yield return $"layer {i} has no state \"{state.Name}\"";
                    continue;
                }

                foreach (var fault in StateFaults(state, found, controller.Layers[i]))
                    yield return $"\"{state.Name}\" {fault}";
            }
        }
    }

    private static IEnumerable<string> StateFaults(StateNeeds needs, AnimatorState state, AnimatorLayer layer)
    {
        var clips = ClipsOf(state);
        var loops = clips.Any(static clip => clip.Loops);
        var length = clips.Count == 0 ? EmptyStateSeconds : clips.Max(static clip => clip.Length);
        if (needs.Loops == true && !loops && state.Next == null)
            yield return "must go on until something else is played";
        if (needs.Loops == false && loops)
            yield return "must come to an end";
        var (rule, seconds) = needs.Length;
        if (rule == LengthRule.Exact && MathF.Abs(length - seconds) > ToleranceSeconds)
            yield return $"must last {seconds} seconds, not {length}";
        if (rule == LengthRule.AtLeast && length < seconds - ToleranceSeconds)
            yield return $"must last {seconds} seconds or longer, not {length}";
        if (needs.Next != null && !LeadsTo(needs.Next, state, layer))
            yield return $"must lead to \"{needs.Next}\"";
        foreach (var text in needs.Events.Except(EventsOf(state)))
            yield return $"must raise \"{text}\"";
    }

    private static IEnumerable<string> EventFaults(ControllerNeeds needs, AnimatorAsset controller)
    {
        var clips = controller.Clips.ToLookup(static clip => clip.Name);
        foreach (var needed in needs.Clips)
        {
            foreach (var text in needed.Events.Where(text => clips[needed.Name].Any(clip => !clip.Events.Any(clipEvent => clipEvent.Text == text))))
                yield return $"the clip \"{needed.Name}\" must raise \"{text}\"";
        }
    }

    private static bool LeadsTo(string next, AnimatorState state, AnimatorLayer layer) =>
        state.Next == next || state.Transitions.Concat(layer.Transitions).Any(transition => transition.To == next);

    private static List<AnimationClip> ClipsOf(AnimatorState state)
    {
        var clips = new List<AnimationClip>();
        state.Motion?.CollectClips(clips);
        return clips;
    }

    private static IEnumerable<string> EventsOf(AnimatorState state) =>
        ClipsOf(state).SelectMany(static clip => clip.Events).Select(static clipEvent => clipEvent.Text);
}
