using Client.Activities.Common;
using Client.Physicals;
using GameEngine;

namespace Client.Activities.GrowthMindsetAnimation;

/// <summary>Hands the characters of a story's scene over to its timeline, and gives them shadows.</summary>
public sealed class GrowthMindsetBeat : ActivityBeat
{
    public GrowthMindsetBeat(GrowthMindsetActivity activity) : base(activity)
    {
        foreach (var agent in activity.ActivityScene.GetAllObjectsOfTypeInScene<NavAgent>())
        {
            agent.Enabled = false;
            StageKid.AddShadow(new PhysicalGeneric(activity, agent.SceneObject, preserve: true));
        }
    }
}
