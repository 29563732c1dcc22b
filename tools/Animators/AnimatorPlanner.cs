using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Animators;

/// <summary>Writes the sources of all controllers and clips from the tables, by the words in the names of their states.</summary>
/// <param name="read">Reads a file below content/animation, or returns null.</param>
public sealed class AnimatorPlanner(Func<string, JObject?> read)
{
    /// <summary>The state that shows nothing, so that the layers below are seen.</summary>
    private const string Empty = "New State";

    /// <summary>In percent, each second.</summary>
    private const int BreakChance = 4;

    private readonly Cast _cast = new(read);
    private readonly Dictionary<string, MotionWords> _words = [];
    private readonly SortedDictionary<string, SortedDictionary<string, StateNeeds>> _clips = new(StringComparer.Ordinal);

    /// <summary>The clips for which no word says anything, each with its owner.</summary>
    public List<string> Undecided { get; } = [];

    /// <summary>The files below "generated", with what they hold.</summary>
    public SortedDictionary<string, JObject> Plan(IEnumerable<ControllerNeeds> controllers)
    {
        var files = new SortedDictionary<string, JObject>(StringComparer.Ordinal);
        foreach (var needs in controllers)
            files[$"controllers/{needs.Path}.json"] = PlanController(needs);
        var writer = new MotionWriter(_cast.Postures);
        foreach (var (owner, clips) in _clips)
        {
            var file = files[$"clips/{owner}.json"] = [];
            var words = WordsOf(owner);
            var handMade = read($"clips/{owner}.json") ?? [];
            foreach (var (name, needs) in clips)
            {
                var entry = words.Find(name);
                if (entry == null && !handMade.ContainsKey(name))
                    Undecided.Add($"{owner}: {name}");
                var clip = writer.Write(entry ?? ("", new JObject()), needs);
                if (clip["tracks"] is JObject tracks && _cast.IsCarried(owner, out var child))
                    SpareTheCarried(tracks, child);
                file[name] = clip;
            }
        }

        return files;
    }

    private static void SpareTheCarried(JObject tracks, string? child)
    {
        if (tracks[""] is not JObject own)
            return;
        if (string.IsNullOrEmpty(child))
        {
            own.Remove(AnimatedValue.Offset);
            own.Remove(AnimatedValue.Turn);
            return;
        }

        tracks.Remove("");
        tracks[child] = own;
    }

    private JObject PlanController(ControllerNeeds needs)
    {
        var rig = _cast.RigOf(needs.Path);
        var owner = rig ?? needs.Path;
        var drawn = _cast.StatesOf(rig);
        var source = new JObject();
        if (rig != null)
            source["rig"] = rig;
        source["parameters"] = new JObject(needs.Parameters.Select(static parameter => new JProperty(parameter.Name, parameter.Kind ?? "float")));
        var layers = new JArray();
        for (var i = 0; i < needs.Layers.Count; i++)
        {
            var states = new JObject();
            foreach (var state in needs.Layers[i])
                states[state.Name] = PlanState(state, needs.Layers[i], drawn, owner, rig);
            if (states.Count == 0)
                states["Default"] = PlanState(new StateNeeds("Default"), [], drawn, owner, rig);
            if (i == 0 && needs.Parameters.Exists(static parameter => parameter.Name == "Random"))
            {
                PlanBreaks(states, "Default", "Break", "Transition_Idle_1to2");
                PlanBreaks(states, "Idle2", "Sit_Break", "Transition_Idle_2to1");
            }

            var layer = new JObject { ["name"] = needs.LayerNames[i], ["default"] = DefaultOf(needs, i, states), ["states"] = states };
            if (i == 0 && PlanWays(needs) is { Count: > 0 } ways)
                layer["go"] = ways;
            layers.Add(layer);
        }

        foreach (var clip in needs.Clips)
            Ask(owner, clip.Name, clip);
        source["layers"] = layers;
        return source;
    }

    /// <summary>A trigger leads from any state to the one that is named after it.</summary>
    private JArray PlanWays(ControllerNeeds needs)
    {
        string[] names = [.. needs.Layers[0].Select(static state => state.Name)];
        var ways = new JArray();
        foreach (var trigger in needs.Parameters.Where(static parameter => parameter.Kind == "trigger").Select(static parameter => parameter.Name))
        {
            if (_cast.Reaction(trigger, names) is { } state)
                ways.Add(new JObject { ["to"] = state, ["when"] = trigger });
        }

        return ways;
    }

    /// <summary>The program draws a new number every second: some of them let an animal at rest do something else.</summary>
    private static void PlanBreaks(JObject states, string rest, params string[] starts)
    {
        if (states[rest] is not JObject source)
            return;
        var ways = new JArray();
        var stateNames = states.Properties().Select(static state => state.Name);
        foreach (var name in stateNames.Where(name => starts.Any(start => name.StartsWith(start, StringComparison.Ordinal))))
        {
            var above = 100 - BreakChance * (ways.Count + 1);
            var when = new JArray($"Random > {above - 1}", $"Random < {above + BreakChance}");
            if (source["blend"] != null)
                when.Add("WalkSpeed < 0.1");
            ways.Add(new JObject { ["to"] = name, ["when"] = when });
        }

        if (ways.Count > 0)
            source["go"] = ways;
    }

    private JObject PlanState(StateNeeds state, List<StateNeeds> layer, JObject drawn, string owner, string? rig)
    {
        if (state.Name == Empty)
            return [];
        var source = drawn[state.Name] is JObject known ? (JObject)known.DeepClone() : [];
        if (source["blend"] != null)
        {
            foreach (var clip in BlendedClips(source))
                Ask(owner, clip, new StateNeeds(clip) { Loops = true });
            return source;
        }

        var next = state.Next ?? _cast.Follower(rig, state.Name, [.. layer.Select(static other => other.Name)]);
        if (next != null)
        {
            source["next"] ??= next;
            state.Loops = false;
        }

        Ask(owner, (string?)source["clip"] ?? state.Name, state);
        return source;
    }

    private static IEnumerable<string> BlendedClips(JObject blend) => blend["clips"]!
        .SelectMany(static point => point[1] is JObject inner ? BlendedClips(inner) : [(string)point[1]!]);

    /// <summary>Several controllers share the clips of a rig: one clip must do for all of them.</summary>
    private void Ask(string owner, string clip, StateNeeds needs)
    {
        if (!_clips.TryGetValue(owner, out var clips))
            _clips[owner] = clips = new SortedDictionary<string, StateNeeds>(StringComparer.Ordinal);
        if (!clips.TryGetValue(clip, out var known))
            clips[clip] = known = new StateNeeds(clip);
        known.Loops ??= needs.Loops;
        if (needs.IsExact || (!known.IsExact && needs.Seconds > known.Seconds))
        {
            known.Seconds = needs.Seconds;
            known.IsExact = needs.IsExact;
            known.IsLeast = needs.IsLeast;
        }
        known.Events.AddRange(needs.Events.Except(known.Events));
    }

    private string DefaultOf(ControllerNeeds needs, int layer, JObject states)
    {
        if (layer == 0 && _cast.DefaultOf(needs.Path) is { } chosen)
            return chosen;
        string[] usual = ["Default", Empty, "Idle", "None", "Blank", "Hidden"];
        return Array.Find(usual, states.ContainsKey)
            ?? states.Properties().Select(static state => state.Name).FirstOrDefault(static name => name.Contains("Idle", StringComparison.Ordinal))
            ?? states.Properties().First().Name;
    }

    private MotionWords WordsOf(string owner)
    {
        if (_words.TryGetValue(owner, out var known))
            return known;
        var rigs = read($"rigs/{owner}.json") == null ? ["Thing"] : RigSources.Chain(read, owner).Select(static layer => layer.Name);
        var layers = rigs.Select(rig => read($"words/{rig}.json")).OfType<JObject>();
        return _words[owner] = new MotionWords(layers);
    }
}
