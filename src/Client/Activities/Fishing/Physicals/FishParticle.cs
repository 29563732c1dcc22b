using Client.Activities.Fishing.Variants;
using Tech.Engine;

namespace Client.Activities.Fishing.Physicals;

/// <summary>A particle effect that is shown on a fish.</summary>
public abstract class FishParticle(FishingActivity activity) : Physical(activity)
{
    protected FishingActivityVariant Variant => activity.ActivityVariant;

    /// <summary>Shows the effect on a fish until the fish is deleted.</summary>
    protected static T SpawnAttach<T>(FishBase fish) where T : FishParticle
    {
        var particle = fish.Scope.CloneMaster<T>();
        particle.SetParentAndReset(fish.Transform);
        return fish.SetDependant(particle);
    }
}
