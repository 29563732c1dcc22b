using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Animators;

/// <summary>Who plays which controller, and what holds for all of them: postures, and states that follow each other.</summary>
public sealed class Cast(JObject source)
{
    /// <summary>For words that say how somebody stands or sits, the pose of the lower body.</summary>
    public JObject Postures => source["postures"] as JObject ?? [];

    /// <summary>The rig that plays a controller, or null for a thing without joints.</summary>
    public string? RigOf(string controller) => RoleOf(controller)?.Name;

    /// <summary>The states of a controller that its name does not tell, as the role has them in all its controllers.</summary>
    public JObject StatesOf(string controller) => RoleOf(controller)?.Value["states"] as JObject ?? [];

    /// <summary>The state with which a controller begins, if its name does not tell.</summary>
    public string? DefaultOf(string controller) => (string?)source["defaults"]?[controller];

    /// <summary>What comes after a state by its name: "Tent_Enter" leads to "Tent_Idle".</summary>
    public string? Follower(string state, IReadOnlyCollection<string> states)
    {
        foreach (var rule in (source["follows"] as JArray ?? []).Select(static rule => rule.Select(static name => (string)name!).ToArray()))
        {
            var match = Regex.Match(state, $"^{Regex.Escape(rule[0]).Replace("\\*", "(.*)")}$");
            if (!match.Success)
                continue;
            foreach (var name in rule[1..].Select(name => name.Replace("*", match.Groups[1].Value)))
            {
                if (name != state && states.Contains(name))
                    return name;
            }
        }

        return null;
    }

    private JProperty? RoleOf(string controller) => (source["rigs"] as JObject ?? []).Properties()
        .FirstOrDefault(role => role.Value["plays"]!.Any(start => controller.StartsWith((string)start!, StringComparison.Ordinal)));
}
