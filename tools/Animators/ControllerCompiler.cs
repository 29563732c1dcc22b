/*
 * Turns the JSON source of an animator controller into an AnimatorAsset. Compile reads the
 * parameters, then the layers; a layer's states are read with their motions and transitions before
 * its targets are checked, because a transition may name a state that comes later in the source.
 * Clips are resolved by name through findClip, so they must be available to it before Compile
 * runs. The compiler keeps no state between calls. Missing layers, clips or target states raise a
 * FormatException instead of yielding a partial asset.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using GameEngine;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Code;

namespace WrenfoldTools.Animators;

/// <summary>Compiles an animator controller from its source.</summary>
/// <param name="findClip">Finds a clip by name; returns null if there is none.</param>
public sealed class ControllerCompiler(Func<string, AnimationClip?> findClip)
{
    /// <summary>The name of states without a motion, which leave the layers below visible.</summary>
    public const string EmptyState = "New State";

    public AnimatorAsset Compile(string name, JObject source)
    {
        var parameters = (source["parameters"] as JObject ?? []).Properties()
            .Select(static parameter => new AnimatorParameter(parameter.Name, EnumWord.Parse<AnimatorParameterKind>((string)parameter.Value!)))
            .ToArray();
        // The index is only for error messages and counts from 0. An empty array passes; a missing
        // one does not.
        var layers = (source["layers"] as JArray ?? throw new FormatException($"\"{name}\" has no layers"))
            .Select((layer, index) => ReadLayer((JObject)layer, index))
            .ToArray();
        return new AnimatorAsset(name, layers, parameters);
    }

    private AnimatorLayer ReadLayer(JObject source, int index)
    {
        var states = (source["states"] as JObject ?? []).Properties().Select(state => ReadState(state.Name, (JObject)state.Value)).ToArray();
        // A layer without "default" must contain a state called AnimatorState.DefaultName, or the
        // check below rejects it.
        var start = (string?)source["default"] ?? AnimatorState.DefaultName;
        if (!Array.Exists(states, state => state.Name == start))
            throw new FormatException($"layer {index} begins with \"{start}\", which is not one of its states");
        var layer = new AnimatorLayer((string?)source["name"] ?? "Base", states, start) { Transitions = ReadTransitions(source["go"]) };
        CheckTargets(layer, index);
        return layer;
    }

    /// <summary>
    /// Looks up names within the same layer only, so a state of another layer is no valid target.
    /// </summary>
    private static void CheckTargets(AnimatorLayer layer, int index)
    {
        var targets = layer.States.SelectMany(static state => state.Transitions)
            .Concat(layer.Transitions)
            .Select(static transition => transition.To)
            .Concat(layer.States.Select(static state => state.Next).OfType<string>());
        // The targets contain no nulls, since ReadTransition demands "to" and OfType drops states
        // without "next". A null result therefore means that all were found.
        if (targets.FirstOrDefault(target => layer.Find(target) == null) is { } unknown)
            throw new FormatException($"layer {index} leads to \"{unknown}\", which is not one of its states");
    }

    /// <summary>
    /// For the empty state, "clip" and "blend" are not even read, but "next" and "go" still count.
    /// </summary>
    private AnimatorState ReadState(string name, JObject source) =>
        new(name, name == EmptyState ? null : ReadMotion(name, source)) { Next = (string?)source["next"], Transitions = ReadTransitions(source["go"]) };

    /// <summary>
    /// Without "blend", the motion is a single clip, named like the state unless "clip" says
    /// otherwise. With it, points such as [0.5, "Walk"] are blended by the parameter; an object in
    /// place of the clip name is read recursively as a nested motion.
    /// </summary>
    private AnimatorMotion ReadMotion(string state, JObject source)
    {
        if ((string?)source["blend"] is not { } parameter)
            return new AnimatorMotion(Find((string?)source["clip"] ?? state));
        var points = source["clips"]!.Select(point =>
        {
            var motion = point[1] is JObject inner ? ReadMotion(state, inner) : new AnimatorMotion(Find((string)point[1]!));
            return new MotionPoint((float)point[0]!, motion);
        });
        return new AnimatorMotion(parameter, [.. points]);
    }

    private AnimationClip Find(string clip) => findClip(clip) ?? throw new FormatException($"there is no clip \"{clip}\"");

    private static List<AnimatorTransition> ReadTransitions(JToken? source) => [.. (source as JArray ?? []).Select(ReadTransition)];

    private static AnimatorTransition ReadTransition(JToken source)
    {
        // "when" may be absent, one condition or an array: "Tap" and ["Tap"] give the same result.
        var conditions = source["when"] switch
        {
            null => [],
            JArray several => several.Select(static condition => (string)condition!),
            var single => [(string)single!],
        };
        var fadeSeconds = (float?)source["fade"] ?? AnimatorTransition.DefaultSeconds;
        var target = (string?)source["to"] ?? throw new FormatException("a transition has no \"to\"");
        return new AnimatorTransition(target, [.. conditions.Select(ReadCondition)], fadeSeconds);
    }

    /// <summary>Reads a condition such as "Tap", "!Tap", "Speed > 0.5", "Speed &lt; 2" or "Prop = 1".</summary>
    private static AnimatorCondition ReadCondition(string text)
    {
        // Single spaces must separate the parts: "Speed > 0.5" gives three words, but a doubled
        // space gives four and is rejected.
        var words = text.Split(' ');
        if (words.Length == 1)
            return text.StartsWith('!') ? new AnimatorCondition(text[1..], Comparison.Equal) : new AnimatorCondition(text);
        // The invariant culture keeps "0.5" readable on machines that use a decimal comma.
        if (words.Length != 3 || !float.TryParse(words[2], CultureInfo.InvariantCulture, out var value))
            throw new FormatException($"\"{text}\" is not a condition");
        var comparison = words[1] switch
        {
            ">" => Comparison.Greater,
            "<" => Comparison.Less,
            "=" => Comparison.Equal,
            _ => throw new FormatException($"\"{text}\" is not a condition"),
        };
        return new AnimatorCondition(words[0], comparison, value);
    }
}
