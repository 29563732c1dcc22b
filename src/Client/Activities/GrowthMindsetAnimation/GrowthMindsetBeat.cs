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

    public GrowthMindsetBeat(GrowthMindsetActivity activity) : base(activity) =>
        allActors = [.. activity.ActivityScene.GetAllObjectsOfTypeInScene<NavAgent>()];

    public bool AutoAddShadowsToAgents { get; init; } = true;

    public bool AutoDisableAgents { get; init; } = true;

    /// <summary>Gives the actors shadows and disables their navigation, unless an option says otherwise.</summary>
    public virtual IEnumerator InternalLoad()
    {
        foreach (var agent in allActors)
        {
            if (AutoAddShadowsToAgents)
                StageKid.AddShadow(new PhysicalGeneric(Activity, agent.SceneObject, preserve: true));
            if (AutoDisableAgents)
                agent.Enabled = false;
        }

        yield break;
    }

    /// <summary>Prepares the scene just before the story begins.</summary>
    public virtual IEnumerator PrepareScene()
    {
        yield break;
    }
}
