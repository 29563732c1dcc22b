using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Animators;

/// <summary>Who plays which controller, and how its states hang together by their names.</summary>
/// <param name="read">Reads a file below content/animation, or returns null.</param>
public sealed class Cast(Func<string, JObject?> read)
{
    private readonly JObject _source = read("cast.json") ?? [];

    /// <summary>For words that say how somebody stands or sits, the pose of the lower body.</summary>
    public JObject Postures => _source["postures"] as JObject ?? [];

    /// <summary>The rig that plays a controller, or null for a thing without joints.</summary>
    public string? RigOf(string controller) => (_source["rigs"] as JObject ?? []).Properties()
        .FirstOrDefault(rig => rig.Value.Any(start => controller.StartsWith((string)start!, StringComparison.Ordinal)))?.Name;

    /// <summary>The states that a rig plays in its own way in all its controllers.</summary>
    public JObject StatesOf(string? rig) =>
        rig == null ? [] : RigSources.Merged([.. RigSources.Chain(read, rig).Select(static layer => layer.Source)], "states");

    /// <summary>The state with which a controller begins, if its name does not tell.</summary>
    public string? DefaultOf(string controller) => (string?)_source["defaults"]?[controller];

    /// <summary>
    /// Whether the program carries the controller's object about while it plays. Then clips may only stretch it, or move a child of it.
    /// </summary>
    public bool IsCarried(string controller, out string? child)
    {
        child = (string?)_source["carried"]?[controller];
        return _source["carried"]?[controller] != null;
    }

    /// <summary>Other places in the pack where a controller, or one clip of it, is looked for.</summary>
    public IEnumerable<(string Path, string? Clip)> OtherPlaces(string controller) => (_source["alsoAt"] as JObject ?? []).Properties()
        .Where(place => (string?)place.Value[0] == controller)
        .Select(static place => (place.Name, place.Value.Count() > 1 ? (string?)place.Value[1] : null));

    /// <summary>What comes after a state by its name: "Tent_Enter" leads to "Tent_Idle".</summary>
    public string? Follower(string? rig, string state, IReadOnlyCollection<string> states)
    {
        var own = rig == null ? [] : RigSources.Chain(read, rig).SelectMany(static layer => layer.Source["follows"] ?? new JArray());
        return Match(own.Concat(_source["follows"] ?? new JArray()), state, states);
    }

    /// <summary>The state to which a trigger leads: "Interacted" to "Activate".</summary>
    public string? Reaction(string trigger, IReadOnlyCollection<string> states) =>
        Match((_source["triggers"] ?? new JArray()).Append(new JArray(trigger, trigger, "*_" + trigger)), trigger, states)
        ?? states.Where(state => state.Contains(trigger, StringComparison.Ordinal)).MinBy(static state => state.Length);

    /// <summary>The first name that a rule for something offers and that exists.</summary>
    private static string? Match(IEnumerable<JToken> rules, string name, IReadOnlyCollection<string> known)
    {
        foreach (var rule in rules.Select(static rule => rule.Select(static word => (string)word!).ToArray()))
        {
            var match = Regex.Match(name, $"^{Regex.Escape(rule[0]).Replace("\\*", "(.*)")}$");
            if (!match.Success)
                continue;
            foreach (var offer in rule[1..])
            {
                var found = match.Groups.Count > 1
                    ? known.FirstOrDefault(state => state == offer.Replace("*", match.Groups[1].Value))
                    : known.FirstOrDefault(state => Regex.IsMatch(state, $"^{Regex.Escape(offer).Replace("\\*", ".*")}$"));
                if (found != null && found != name)
                    return found;
            }
        }

        return null;
    }
}
