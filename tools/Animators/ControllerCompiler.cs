using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using GameEngine;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Animators;

/// <summary>Makes a controller from its source.</summary>
/// <param name="clips">Finds a clip by its name.</param>
public sealed class ControllerCompiler(Func<string, AnimationClip?> clips)
{
    /// <summary>The state that shows nothing, so that the layers below are seen.</summary>
    private const string Empty = "New State";

    public AnimatorAsset Compile(string name, JObject source)
    {
        var parameters = (source["parameters"] as JObject ?? []).Properties()
            .Select(static parameter => new AnimatorParameter(parameter.Name, Enum.Parse<AnimatorParameterKind>((string)parameter.Value!, ignoreCase: true)))
            .ToArray();
        var layers = (source["layers"] as JArray ?? throw new FormatException($"\"{name}\" has no layers"))
            .Select((layer, index) => ReadLayer((JObject)layer, index))
            .ToArray();
        return new AnimatorAsset(name, layers, parameters);
    }

    private AnimatorLayer ReadLayer(JObject source, int index)
    {
        var states = (source["states"] as JObject ?? []).Properties().Select(state => ReadState(state.Name, (JObject)state.Value)).ToArray();
        var start = (string?)source["default"] ?? "Default";
        if (!Array.Exists(states, state => state.Name == start))
            throw new FormatException($"layer {index} begins with \"{start}\", which is none of its states");
        return new AnimatorLayer((string?)source["name"] ?? "Base", states, start) { Ways = ReadWays(source["go"]) };
    }

    private AnimatorState ReadState(string name, JObject source) =>
        new(name, name == Empty ? null : ReadMotion(name, source)) { Next = (string?)source["next"], Ways = ReadWays(source["go"]) };

    private Motion ReadMotion(string state, JObject source)
    {
        if ((string?)source["blend"] is not { } parameter)
            return new Motion(Find((string?)source["clip"] ?? state));
        return new Motion(parameter, [.. ((JArray)source["clips"]!).Select(point => new MotionPoint(
            (float)point[0]!,
            point[1] is JObject inner ? ReadMotion(state, inner) : new Motion(Find((string)point[1]!))))]);
    }

    private AnimationClip Find(string clip) => clips(clip) ?? throw new FormatException($"there is no clip \"{clip}\"");

    private static List<AnimatorTransition> ReadWays(JToken? ways) => [.. (ways as JArray ?? []).Select(static way => new AnimatorTransition(
        (string)way["to"]!,
        [.. (way["when"] is JArray all ? all.Select(static one => (string)one!) : way["when"] is { } one ? [(string)one!] : []).Select(ReadCondition)],
        (float?)way["fade"] ?? AnimatorTransition.UsualSeconds))];

    /// <summary>"Tap", "!Tap", "Speed > 0.5", "Speed &lt; 2", "Prop = 1".</summary>
    private static AnimatorCondition ReadCondition(string text)
    {
        var words = text.Split(' ');
        if (words.Length == 1)
            return text.StartsWith('!') ? new AnimatorCondition(text[1..], Comparison.Equal) : new AnimatorCondition(text);
        if (words.Length != 3 || !float.TryParse(words[2], CultureInfo.InvariantCulture, out var value))
            throw new FormatException($"\"{text}\" is no condition");
        return new AnimatorCondition(words[0], words[1] switch
        {
            ">" => Comparison.Greater,
            "<" => Comparison.Less,
            "=" => Comparison.Equal,
            _ => throw new FormatException($"\"{text}\" is no condition"),
        }, value);
    }
}
