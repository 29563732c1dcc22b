using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Animators;

/// <summary>The rules in <c>cast.json</c> for generating controllers: the rig of each, and how the names of its states determine their order.</summary>
/// <param name="read">Reads a file below content/animation; returns null if it does not exist.</param>
public sealed class ControllerRules(Func<string, JObject?> read)
{
    private readonly JObject _source = read("cast.json") ?? [];

    /// <summary>The pose of the lower body for each word that describes a posture, such as "sitting".</summary>
    public JObject Postures => _source["postures"] as JObject ?? [];

    /// <summary>The rig of a controller, or null for an object without joints.</summary>
    public string? RigOf(string controller) => (_source["rigs"] as JObject ?? []).Properties()
        .FirstOrDefault(rig => rig.Value.Any(prefix => controller.StartsWith((string)prefix!, StringComparison.Ordinal)))?.Name;

    /// <summary>The sources of the states that all controllers of a rig share, by name.</summary>
    public JObject StatesOf(string? rig) =>
        rig == null ? [] : RigSources.Merged([.. RigSources.Chain(read, rig).Select(static layer => layer.Source)], "states");

    /// <summary>Whether the characters of a rig have a voice, with which their mouths move.</summary>
    public bool Speaks(string? rig) => _source["speakers"]?.Any(speaker => (string?)speaker == rig) == true;

    /// <summary>The default state of a controller; null if the planner is to choose it.</summary>
    public string? DefaultOf(string controller) => (string?)_source["defaults"]?[controller];

    /// <summary>Whether the program moves the controller's object while it plays, so that clips may only scale the object or animate a child.</summary>
    /// <param name="child">The child that clips may move; empty or null if there is none.</param>
    public bool IsMovedByProgram(string controller, out string? child)
    {
        var entry = _source["carried"]?[controller];
        child = (string?)entry;
        return entry != null;
    }

    /// <summary>The additional paths in the pack at which the program looks for a controller or, where a clip is named, for that clip.</summary>
    public IEnumerable<(string Path, string? Clip)> AdditionalPaths(string controller) => (_source["alsoAt"] as JObject ?? []).Properties()
        .Where(entry => (string?)entry.Value[0] == controller)
        .Select(static entry => (entry.Name, entry.Value.Count() > 1 ? (string?)entry.Value[1] : null));

    /// <summary>The state that follows another one according to their names: "Tent_Enter" leads to "Tent_Idle".</summary>
    public string? NextState(string? rig, string state, IReadOnlyCollection<string> states)
    {
        var rulesOfRig = rig == null ? [] : RigSources.Chain(read, rig).SelectMany(static layer => layer.Source["follows"] ?? new JArray());
        return Match(rulesOfRig.Concat(_source["follows"] ?? new JArray()), state, states);
    }

    /// <summary>The state that a trigger starts: "Interacted" starts "Activate".</summary>
    public string? StateForTrigger(string trigger, IReadOnlyCollection<string> states) =>
        Match((_source["triggers"] ?? new JArray()).Append(new JArray(trigger, trigger, "*_" + trigger)), trigger, states)
        ?? states.Where(state => state.Contains(trigger, StringComparison.Ordinal)).MinBy(static state => state.Length);

    /// <summary>Applies the first rule that leads from a name to an existing state.</summary>
    /// <param name="rules">Each rule has a pattern for the name, and then patterns for the state, in order of preference.</param>
    private static string? Match(IEnumerable<JToken> rules, string name, IReadOnlyCollection<string> states)
    {
        foreach (var rule in rules.Select(static rule => rule.Select(static pattern => (string)pattern!).ToArray()))
        {
            var match = Regex.Match(name, $"^{Regex.Escape(rule[0]).Replace("\\*", "(.*)")}$");
            if (!match.Success)
                continue;
            foreach (var pattern in rule[1..])
            {
                var found = match.Groups.Count > 1
                    ? states.FirstOrDefault(state => state == pattern.Replace("*", match.Groups[1].Value))
                    : states.FirstOrDefault(state => Regex.IsMatch(state, $"^{Regex.Escape(pattern).Replace("\\*", ".*")}$"));
                if (found != null)
                    return found;
            }
        }

        return null;
    }
}
