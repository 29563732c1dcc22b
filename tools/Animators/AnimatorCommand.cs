using System;
using System.Linq;

namespace WrenfoldTools.Animators;

/// <summary>Prints the generated sources of a controller or rig as a starting point for changes by hand, or lists the clips without a motion.</summary>
public sealed class AnimatorCommand : ToolCommand
{
    public override string Name => "animators";

    public override string Summary => "[NAME]: prints the generated sources of an animator controller or rig, or the clips for which no motion was found";

    public override int Run(string[] arguments)
    {
        var planner = new AnimatorPlanner(AnimationFolder.Read);
        var needs = AnimationFolder.ReadNeeds();
        var files = planner.Plan(needs);
        if (arguments.Length == 0)
        {
            foreach (var clip in planner.Undecided)
                Console.WriteLine(clip);
            var stateCount = needs.Sum(static controller => controller.Layers.Sum(static layer => layer.Count));
            Console.WriteLine($"{needs.Count} controllers, {stateCount} states, {planner.Undecided.Count} clips without a motion");
            return 0;
        }

        var found = files.Where(file => file.Key.EndsWith($"/{arguments[0]}.json", StringComparison.Ordinal)).ToArray();
        foreach (var (file, source) in found)
            Console.WriteLine($"{file}\n{source}");
        if (found.Length > 0)
            return 0;
        Console.Error.WriteLine($"There is no animator controller or rig \"{arguments[0]}\".");
        return 1;
    }
}
