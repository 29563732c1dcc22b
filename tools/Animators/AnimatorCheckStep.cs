using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Animators;

/// <summary>Checks that every compiled controller still has the states, lengths and events that the program needs, whatever was overridden by hand.</summary>
public sealed class AnimatorCheckStep : IContentStep
{
    public string Name => "animator-check";

    public int Version => 3;

    public ContentStage Stage => ContentStage.Checks;

    public string? JobOf(string file) => file == AnimatorPlanStep.AnimatorsTable ? "animators" : null;

    public void Run(ContentContext context)
    {
        var animators = context.ReadJson(AnimatorPlanStep.AnimatorsTable);
        var events = context.ReadJson(AnimatorPlanStep.EventsTable);
        var controllers = new Dictionary<string, AnimatorAsset>();
        foreach (var needs in AnimatorNeeds.Read(animators, events))
        {
            // A missing controller has already been reported by the step that compiles it.
            if (context.Asset(needs.Path, nameof(AnimatorAsset)) is not { } bytes)
                continue;
            var controller = AnimatorFormat.ReadController(needs.Path, bytes);
            controllers[needs.Path] = controller;
            foreach (var fault in AnimatorCheck.Faults(needs, controller))
                context.Problem($"animation/controllers/{needs.Path}.json", 0, "", fault);
        }

        var paths = animators["tables"]!.ToDictionary(static table => (string)table["type"]!, AnimatorNeeds.PathOf);
        foreach (var table in events["soundTables"]!.Concat(events["effectTables"]!))
        {
            string[] needed = [.. table["animators"]!.Select(animator => paths[(string)animator!])];
            // A controller that failed to compile might have played any of the clips.
            if (!Array.TrueForAll(needed, controllers.ContainsKey))
                continue;
            foreach (var row in AnimatorCheck.RowsNeverPlayed(table["rows"]!, [.. needed.Select(path => controllers[path])]))
            {
                var reason = $"no controller of {table["model"]} plays the clip \"{row["clip"]}\" with the event \"{row["event"]}\"";
                context.Problem(AnimatorPlanStep.EventsTable, row.Line, (string)table["class"]!, reason);
            }
        }
    }
}
