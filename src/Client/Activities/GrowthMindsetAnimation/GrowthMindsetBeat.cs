using System.Collections;
using System.Collections.Generic;
using Client.Activities.Common;
using Client.Physicals;
using GameEngine;

namespace Client.Activities.GrowthMindsetAnimation;

/// <summary>Prepares the characters of a story's scene for its timeline: disables their navigation and gives them shadows.</summary>
public class GrowthMindsetBeat : ActivityBeat<GrowthMindsetActivity>
{
    protected readonly List<NavAgent> allActors;

    public GrowthMindsetBeat(GrowthMindsetActivity activity) : base(activity)
    {
        allActors = [.. activity.ActivityScene.GetAllObjectsOfTypeInScene<NavAgent>()];
        foreach (var agent in allActors)
        {
            if (AutoAddShadowsToAgents)
                StageKid.AddShadow(new PhysicalGeneric(activity, agent.SceneObject, preserve: true));
            if (AutoDisableAgents)
                agent.Enabled = false;
        }
    }

    public bool AutoAddShadowsToAgents { get; init; } = true;

    public bool AutoDisableAgents { get; init; } = true;

    /// <summary>Loads assets that the scene does not contain.</summary>
    public virtual IEnumerator InternalLoad()
    {
        yield break;
    }

    /// <summary>Prepares the scene just before the story begins.</summary>
    public virtual IEnumerator PrepareScene()
    {
        yield break;
    }
}
