using System;
using System.Collections.Generic;
using System.Linq;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Animators;

/// <summary>Reads from the tables what the program asks of all controllers.</summary>
public static class AnimatorNeeds
{
    private const string Root = "Client.Animations.";
    private const string Actor = "ActorAnimations";

    /// <param name="animators">The table of names and uses.</param>
    /// <param name="events">The table of what animation events do.</param>
    public static List<ControllerNeeds> Read(JObject animators, JObject events)
    {
        var common = (JObject)animators["actorAnimations"]!;
        var byTable = new Dictionary<string, ControllerNeeds>();
        foreach (var table in animators["tables"]!)
            byTable[(string)table["type"]!] = ReadTable(table, common);
        var uses = animators["requiredByUse"]!;
        foreach (var use in uses["states"]!)
            AddUse(use, byTable);
        foreach (var use in uses["controllers"] ?? new JArray())
            byTable[(string)use["table"]!].FirstClipSeconds = (float?)use["firstClipSecondsAtLeast"] ?? 0;
        foreach (var table in events["soundTables"]!.Concat(events["effectTables"]!))
            AddEvents(table, byTable);
        foreach (var heard in uses["events"]!)
        {
            if (!byTable.TryGetValue((string)heard["table"]!, out var needs))
                continue;
            if ((string?)heard["state"] is { } state)
                AddEvent(needs.Find(state), (string)heard["event"]!);
            else
                needs.DefaultEvents.Add((string)heard["event"]!);
        }

        return [.. byTable.Values.OrderBy(static needs => needs.Path, StringComparer.Ordinal)];
    }

    /// <summary>Where the controller of a table of names lies in the pack.</summary>
    public static string PathOf(JToken table)
    {
        var folder = ((string)table["namespace"]!)[Root.Length..];
        return $"{folder[..folder.LastIndexOf('.')].Replace('.', '/')}/{(string)table["controller"]!}";
    }

    private static ControllerNeeds ReadTable(JToken table, JObject common)
    {
        var needs = new ControllerNeeds(PathOf(table), (string?)table["base"] == Actor);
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

    private static void AddUse(JToken use, Dictionary<string, ControllerNeeds> byTable)
    {
        if ((string?)use["table"] is not { } table || !byTable.TryGetValue(table, out var needs))
            return;
        if ((string?)use["clip"] is { } clip)
            needs.ClipNames.Add(clip);
        if ((string?)use["state"] is not { } name)
            return;
        // Some states are asked for while another controller than theirs is on: that one is hand-made.
        if (needs.Find(name) is not { } state)
            return;
        state.Loops = (bool?)use["loops"] ?? state.Loops;
        state.Next = (string?)use["next"] ?? state.Next;
        var seconds = (float?)use["seconds"] ?? 0;
        var isExact = (string?)use["secondsRule"] == "exact";
        if (state.IsExact || (!isExact && seconds <= state.Seconds))
            return;
        state.Seconds = seconds;
        state.IsExact = isExact;
        state.IsLeast = (string?)use["secondsRule"] == "atLeast";
    }

    private static void AddEvents(JToken table, Dictionary<string, ControllerNeeds> byTable)
    {
        var loose = table["clipsWithoutState"]!.Select(static clip => (string)clip!).ToHashSet();
        foreach (var needs in table["animators"]!.Select(animator => byTable[(string)animator!]))
        {
            foreach (var row in table["rows"]!)
            {
                var clip = (string)row["clip"]!;
                var state = needs.Find(clip);
                if (state == null && loose.Contains(clip))
                {
                    state = needs.Clips.Find(known => known.Name == clip);
                    if (state == null)
                        needs.Clips.Add(state = new StateNeeds(clip));
                }

                AddEvent(state, (string)row["event"]!);
            }
        }
    }

    private static void AddEvent(StateNeeds? state, string text)
    {
        if (state != null && !state.Events.Contains(text))
            state.Events.Add(text);
    }
}
