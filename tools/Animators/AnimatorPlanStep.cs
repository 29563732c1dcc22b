using System;
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Animators;

/// <summary>Writes a source for each controller that the program names, so that every state plays something before anybody has drawn it.</summary>
public sealed class AnimatorPlanStep : IContentStep
{
    private const string Job = "animators";
    private const string Names = "tables/animators.json";
    private const string Events = "tables/animation-events.json";

    public string Name => "animator-plans";

    public int Version => 1;

    public ContentStage Stage => ContentStage.Recipes;

    public string? JobOf(string file) => file == Names ? Job : null;

    public void Run(ContentContext context)
    {
        var planner = new AnimatorPlanner(file => AnimatorStep.Read(context, file));
        var needs = AnimatorNeeds.Read(JObject.Parse(context.ReadText(Names)), JObject.Parse(context.ReadText(Events)));
        foreach (var (file, source) in planner.Plan(needs))
            context.AddSource($"animation/generated/{file}", Encoding.UTF8.GetBytes(source.ToString(Formatting.None)));
    }
}
