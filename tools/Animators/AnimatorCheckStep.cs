using GameEngine;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Animators;

/// <summary>Makes sure that no refinement loses a state, a length or an event that the program waits for.</summary>
public sealed class AnimatorCheckStep : IContentStep
{
    public string Name => "animator-check";

    public int Version => 1;

    public ContentStage Stage => ContentStage.Checks;

    public string? JobOf(string file) => file == AnimatorPlanStep.Names ? "animators" : null;

    public void Run(ContentContext context)
    {
        var tables = AnimatorNeeds.Read(JObject.Parse(context.ReadText(AnimatorPlanStep.Names)), JObject.Parse(context.ReadText(AnimatorPlanStep.Events)));
        foreach (var needs in tables)
        {
            // Without a controller there was a fault before, which has been told.
            if (context.Piece(needs.Path, nameof(AnimatorAsset)) is not { } bytes)
                continue;
            foreach (var fault in AnimatorCheck.Faults(needs, AnimatorFormat.ReadController(needs.Path, bytes)))
                context.Problem($"animation/controllers/{needs.Path}.json", 0, "", fault);
        }
    }
}
