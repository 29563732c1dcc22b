using System;
using System.Collections.Generic;
using System.Linq;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Animators;

/// <summary>Reads the needs of all controllers from tables/animators.json and tables/animation-events.json.</summary>
public static class AnimatorNeeds
{
    private const string RootNamespace = "Client.Animations.";
    private const string ActorClass = "ActorAnimations";

    /// <param name="animators">The parsed <c>animators.json</c>.</param>
    /// <param name="events">The parsed <c>animation-events.json</c>.</param>
    public static List<ControllerNeeds> Read(JObject animators, JObject events)
    {
        var common = (JObject)animators["actorAnimations"]!;
        var byTable = new Dictionary<string, ControllerNeeds>();
        foreach (var table in animators["tables"]!)
            byTable[(string)table["type"]!] = ReadTable(table, common);
        var uses = animators["requiredByUse"]!;
        foreach (var use in uses["states"]!)
            AddStateUse(use, byTable);
        foreach (var use in uses["controllers"]!)
            byTable[(string)use["table"]!].FirstClipSeconds = (float?)use["firstClipSecondsAtLeast"] ?? 0;
        foreach (var table in events["soundTables"]!.Concat(events["effectTables"]!))
            AddEvents(table, byTable);
        foreach (var use in uses["events"]!)
            AddEventUse(use, byTable);
        return [.. byTable.Values.OrderBy(static needs => needs.Path, StringComparer.Ordinal)];
    }

    /// <summary>The path in the pack of the controller that an entry of <c>tables</c> describes.</summary>
    public static string PathOf(JToken table)
    {
        var folder = ((string)table["namespace"]!)[RootNamespace.Length..];
        return $"{folder[..folder.LastIndexOf('.')].Replace('.', '/')}/{(string)table["controller"]!}";
    }

    private static ControllerNeeds ReadTable(JToken table, JObject common)
    {
        var needs = new ControllerNeeds(PathOf(table), (string?)table["base"] == ActorClass);
        if (needs.IsActor)
            AddStates(needs.Layers[0], common["states"]!);
        AddStates(needs.Layers[0], table["states"]!);
        foreach (var layer in table["layers"]!.OrderBy(static layer => (int)layer["index"]!))
        {
            needs.Layers.Add([]);
            needs.LayerNames.Add((string)layer["class"]!);
            AddStates(needs.Layers[^1], layer["states"]!);
        }

        foreach (var parameter in (needs.IsActor ? common["parameters"]! : new JArray()).Concat(table["parameters"] as JArray ?? []))
            needs.Parameters.Add(((string)parameter["name"]!, (string?)parameter["kind"]));
        return needs;
    }

    private static void AddStates(List<StateNeeds> layer, JToken states)
    {
        foreach (var state in states)
            layer.Add(new StateNeeds((string)state["name"]!));
    }

    private static void AddStateUse(JToken use, Dictionary<string, ControllerNeeds> byTable)
    {
        // Other uses concern objects without a table, or the states that all actors share.
        if ((string?)use["table"] is not { } table || table == ActorClass)
            return;
        if (!byTable.TryGetValue(table, out var needs))
            throw new FormatException($"A state of \"{table}\" is used, which is no table");
        if ((string?)use["clip"] is { } clip)
            needs.ClipNames.Add(clip);
        if ((string?)use["state"] is not { } name)
            return;
        var state = needs.Find(name) ?? throw new FormatException($"\"{name}\" is used as a state of \"{table}\", which lacks it");
        state.Loops = (bool?)use["loops"] ?? state.Loops;
        state.Next = (string?)use["next"] ?? state.Next;
        if ((float?)use["seconds"] is { } seconds)
            state.Length = state.Length.Or(new RequiredLength(RuleOf((string?)use["secondsRule"]), seconds));
    }

    private static LengthRule RuleOf(string? secondsRule) => secondsRule switch
    {
        "exact" => LengthRule.Exact,
        "atLeast" => LengthRule.AtLeast,
        _ => LengthRule.About,
    };

    private static void AddEvents(JToken table, Dictionary<string, ControllerNeeds> byTable)
    {
        var clipsWithoutState = table["clipsWithoutState"]!.Select(static clip => (string)clip!).ToHashSet();
        foreach (var needs in table["animators"]!.Select(animator => byTable[(string)animator!]))
        {
            foreach (var row in table["rows"]!)
            {
                var clip = (string)row["clip"]!;
                // Animators share a table, and each has only some of its clips.
                var target = needs.Find(clip) ?? (clipsWithoutState.Contains(clip) ? ClipOf(needs, clip) : null);
                if (target != null)
                    AddEvent(target, (string)row["event"]!);
            }
        }
    }

    /// <summary>Finds or adds the needs of a clip that no state is named after.</summary>
    private static StateNeeds ClipOf(ControllerNeeds needs, string name)
    {
        if (needs.Clips.Find(clip => clip.Name == name) is { } known)
            return known;
        var added = new StateNeeds(name);
        needs.Clips.Add(added);
        return added;
    }

    /// <summary>Adds an event that code listens for.</summary>
    private static void AddEventUse(JToken use, Dictionary<string, ControllerNeeds> byTable)
    {
        var table = (string)use["table"]!;
        var text = (string)use["event"]!;
        if (!byTable.TryGetValue(table, out var needs))
            throw new FormatException($"\"{text}\" is an event of \"{table}\", which is no table");
        if ((string?)use["state"] is { } state)
            AddEvent(needs.Find(state) ?? throw new FormatException($"\"{text}\" is an event of \"{state}\", which \"{table}\" lacks"), text);
        else
            needs.DefaultEvents.Add(text);
    }

    private static void AddEvent(StateNeeds state, string text)
    {
        if (!state.Events.Contains(text))
            state.Events.Add(text);
    }
}
