using System.Collections.Generic;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Animators;

/// <summary>Reads the hand-written sources of animations outside of a content build.</summary>
public static class AnimationFolder
{
    private static readonly ContentContext Project = ContentContext.OfProject;

    /// <summary>Reads a JSON file below content/animation; returns null if it does not exist.</summary>
    public static JObject? Read(string file) => AnimatorStep.Read(Project, file);

    /// <summary>The needs of all animator controllers that the program uses.</summary>
    public static List<ControllerNeeds> ReadNeeds() =>
        AnimatorNeeds.Read(Project.ReadJson(AnimatorPlanStep.AnimatorsTable), Project.ReadJson(AnimatorPlanStep.EventsTable));
}
