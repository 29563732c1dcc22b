using System;
using System.Collections.Generic;
using System.Linq;
using Client.Physicals;
using GameEngine;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Animators;

/// <summary>Generates the sources of all controllers and clips, with a motion for each state chosen by the words in its name.</summary>
/// <param name="read">Reads a file below content/animation; returns null if it does not exist.</param>
public sealed class AnimatorPlanner(Func<string, JObject?> read)
{
    /// <summary>The chance of each break, in percent per second.</summary>
    private const int BreakChance = 4;

    /// <summary>The state and the clip that move the mouth of a speaking character.</summary>
    private const string VoiceState = "Voice";

    /// <summary>The time in which the mouth begins to speak or comes to rest.</summary>
    private const float MouthFadeSeconds = 0.08f;

    /// <summary>The names of default states, most likely first.</summary>
    private static readonly string[] DefaultNames = [AnimatorState.DefaultName, ControllerCompiler.EmptyState, "Idle", "None", "Blank", "Hidden"];

    private readonly ControllerRules _rules = new(read);
    private readonly Dictionary<string, MotionWords> _words = [];

    /// <summary>The needs of each clip, by its owner (a rig, or a controller without one) and its name.</summary>
    private readonly SortedDictionary<string, SortedDictionary<string, StateNeeds>> _clips = new(StringComparer.Ordinal);

    /// <summary>The clips for which no motion was found, each as "owner: clip".</summary>
    public List<string> Undecided { get; } = [];

    /// <summary>Generates all source files, by their paths below "generated".</summary>
    public SortedDictionary<string, JObject> Plan(IEnumerable<ControllerNeeds> controllers)
    {
        var files = new SortedDictionary<string, JObject>(StringComparer.Ordinal);
        foreach (var needs in controllers)
            files[$"controllers/{needs.Path}.json"] = PlanController(needs);
        var writer = new MotionWriter(_rules.Postures);
        foreach (var (owner, clips) in _clips)
            files[$"clips/{owner}.json"] = PlanClips(owner, clips, writer);
        return files;
    }

    private JObject PlanClips(string owner, SortedDictionary<string, StateNeeds> clips, MotionWriter writer)
    {
        var file = new JObject();
        var words = WordsOf(owner);
        var handWritten = read($"clips/{owner}.json") ?? [];
        foreach (var (name, needs) in clips)
        {
            var entry = words.Find(name);
            if (entry == null && !handWritten.ContainsKey(name))
                Undecided.Add($"{owner}: {name}");
            var clip = writer.Write(entry ?? ("", new JObject()), needs);
            if (clip["tracks"] is JObject tracks && _rules.IsMovedByProgram(owner, out var child))
                ReleaseRoot(tracks, child);
            file[name] = clip;
        }

        return file;
    }

    /// <summary>Stops a clip from moving its root object, which the program moves. The child, if there is one, moves in its place.</summary>
    private static void ReleaseRoot(JObject tracks, string? child)
    {
        if (tracks[""] is not JObject root)
            return;
        if (string.IsNullOrEmpty(child))
        {
            root.Remove(AnimatedValue.Offset);
            root.Remove(AnimatedValue.Turn);
            return;
        }

        tracks.Remove("");
        tracks[child] = root;
    }

    private JObject PlanController(ControllerNeeds needs)
    {
        var rig = _rules.RigOf(needs.Path);
        var source = new JObject();
        if (rig != null)
            source["rig"] = rig;
        source["parameters"] = new JObject(needs.Parameters.Select(static parameter => new JProperty(parameter.Name, parameter.Kind ?? "float")));
        var layers = new JArray();
        for (var i = 0; i < needs.Layers.Count; i++)
            layers.Add(PlanLayer(needs, i, rig));
        if (_rules.Speaks(rig))
            AddVoiceLayer(source, layers, rig!);
        source["layers"] = layers;
        foreach (var clip in needs.Clips)
            AddClip(rig ?? needs.Path, clip.Name, clip, clip.Loops);
        return source;
    }

    /// <summary>Adds the top layer, whose clip moves the mouth while the character speaks, whatever the layers below it play.</summary>
    private void AddVoiceLayer(JObject source, JArray layers, string rig)
    {
        source["parameters"]![Mouth.VoicesParameter] = "int";
        layers.Add(new JObject
        {
            ["name"] = "VoiceLayer",
            ["default"] = ControllerCompiler.EmptyState,
            ["states"] = new JObject
            {
                [ControllerCompiler.EmptyState] = Leading(VoiceState, $"{Mouth.VoicesParameter} > 0"),
                [VoiceState] = Leading(ControllerCompiler.EmptyState, $"{Mouth.VoicesParameter} < 1"),
            },
        });
        AddClip(rig, VoiceState, new StateNeeds(VoiceState), loops: true);

        static JObject Leading(string to, string when) =>
            new() { ["go"] = new JArray(new JObject { ["to"] = to, ["when"] = when, ["fade"] = MouthFadeSeconds }) };
    }

    private JObject PlanLayer(ControllerNeeds needs, int index, string? rig)
    {
        var owner = rig ?? needs.Path;
        var sharedStates = _rules.StatesOf(rig);
        var states = new JObject();
        foreach (var state in needs.Layers[index])
            states[state.Name] = PlanState(state, needs.Layers[index], sharedStates, owner, rig);
        if (states.Count == 0)
            states[AnimatorState.DefaultName] = PlanState(new StateNeeds(AnimatorState.DefaultName), [], sharedStates, owner, rig);
        if (index == 0 && needs.Parameters.Exists(static parameter => parameter.Name == "Random"))
        {
            PlanBreaks(states, AnimatorState.DefaultName, "Break", "Transition_Idle_1to2");
            PlanBreaks(states, "Idle2", "Sit_Break", "Transition_Idle_2to1");
        }

        var layer = new JObject { ["name"] = needs.LayerNames[index], ["default"] = DefaultOf(needs, index, states), ["states"] = states };
        if (index == 0 && PlanTriggers(needs) is { Count: > 0 } transitions)
            layer["go"] = transitions;
        return layer;
    }

    /// <summary>Writes a transition from any state for each trigger that has a matching state.</summary>
    private JArray PlanTriggers(ControllerNeeds needs)
    {
        string[] names = [.. needs.Layers[0].Select(static state => state.Name)];
        var transitions = new JArray();
        foreach (var trigger in needs.Parameters.Where(static parameter => parameter.Kind == "trigger").Select(static parameter => parameter.Name))
        {
            if (_rules.StateForTrigger(trigger, names) is { } state)
                transitions.Add(new JObject { ["to"] = state, ["when"] = trigger });
        }

        return transitions;
    }

    /// <summary>Lets an idle animal start something else now and then.</summary>
    /// <remarks>The program sets the parameter "Random" to a new number below 100 every second. Each break is started by a few of these numbers.</remarks>
    /// <param name="idle">The idle state.</param>
    /// <param name="prefixes">The beginnings of the names of its breaks.</param>
    private static void PlanBreaks(JObject states, string idle, params string[] prefixes)
    {
        if (states[idle] is not JObject source)
            return;
        var transitions = new JArray();
        var stateNames = states.Properties().Select(static state => state.Name);
        foreach (var name in stateNames.Where(name => prefixes.Any(prefix => name.StartsWith(prefix, StringComparison.Ordinal))))
        {
            var lowest = 100 - BreakChance * (transitions.Count + 1);
            var when = new JArray($"Random > {lowest - 1}", $"Random < {lowest + BreakChance}");
            // A state that blends by the speed is also played while walking, which no break may interrupt.
            if (source["blend"] != null)
                when.Add("WalkSpeed < 0.1");
            transitions.Add(new JObject { ["to"] = name, ["when"] = when });
        }

        if (transitions.Count > 0)
            source["go"] = transitions;
    }

    private JObject PlanState(StateNeeds state, List<StateNeeds> layer, JObject sharedStates, string owner, string? rig)
    {
        if (state.Name == ControllerCompiler.EmptyState)
            return [];
        var source = sharedStates[state.Name] is JObject known ? (JObject)known.DeepClone() : [];
        if (source["blend"] != null)
        {
            foreach (var clip in BlendedClips(source))
                AddClip(owner, clip, new StateNeeds(clip), loops: true);
            return source;
        }

        var next = state.Next ?? _rules.NextState(rig, state.Name, [.. layer.Select(static other => other.Name)]);
        if (next != null)
            source["next"] ??= next;
        AddClip(owner, (string?)source["clip"] ?? state.Name, state, next == null ? state.Loops : false);
        return source;
    }

    private static IEnumerable<string> BlendedClips(JObject blend) => blend["clips"]!
        .SelectMany(static point => point[1] is JObject inner ? BlendedClips(inner) : [(string)point[1]!]);

    /// <summary>Adds a state's needs to those of its clip, which several controllers of a rig may share.</summary>
    private void AddClip(string owner, string name, StateNeeds needs, bool? loops)
    {
        if (!_clips.TryGetValue(owner, out var clips))
        {
            clips = new SortedDictionary<string, StateNeeds>(StringComparer.Ordinal);
            _clips[owner] = clips;
        }

        if (!clips.TryGetValue(name, out var clip))
        {
            clip = new StateNeeds(name);
            clips[name] = clip;
        }

        clip.Loops ??= loops;
        clip.Length = clip.Length.Or(needs.Length);
        clip.Events.AddRange(needs.Events.Except(clip.Events));
    }

    private string DefaultOf(ControllerNeeds needs, int layer, JObject states)
    {
        if (layer == 0 && _rules.DefaultOf(needs.Path) is { } chosen)
            return chosen;
        return Array.Find(DefaultNames, states.ContainsKey)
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
