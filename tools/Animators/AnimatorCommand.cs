using System;
using System.IO;
using System.Linq;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Animators;

/// <summary>Shows what the content build plans for the controllers, for whoever wants to refine it.</summary>
public sealed class AnimatorCommand : ToolCommand
{
    public override string Name => "animators";

    public override string Summary => "shows the planned source of a controller [NAME], or all that no word tells";

    public override int Run(string[] arguments)
    {
        var planner = new AnimatorPlanner(static file => Read("animation/" + file));
        var needs = AnimatorNeeds.Read(Read("tables/animators.json")!, Read("tables/animation-events.json")!);
        var files = planner.Plan(needs);
        if (arguments.Length == 0)
        {
            foreach (var clip in planner.Undecided)
                Console.WriteLine(clip);
            var stateCount = needs.Sum(static one => one.Layers.Sum(static layer => layer.Count));
            Console.WriteLine($"{needs.Count} controllers, {stateCount} states, {planner.Undecided.Count} clips without a word");
            return 0;
        }

        var found = files.Where(file => file.Key.EndsWith($"/{arguments[0]}.json", StringComparison.Ordinal)).ToArray();
        foreach (var (file, source) in found)
            Console.WriteLine($"{file}\n{source}");
        return found.Length > 0 ? 0 : 1;
    }

    private static JObject? Read(string file)
    {
        var path = Path.Combine("content", file);
        return File.Exists(path) ? JObject.Parse(File.ReadAllText(path)) : null;
    }
}
