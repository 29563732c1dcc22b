using Client.Activities.Fishing.Variants;
using Tech.Engine;

namespace Client.Activities.Fishing.Physicals;

/// <summary>A particle effect that is shown on a fish.</summary>
public abstract class FishParticle(FishingActivity activity) : Physical(activity)
{
    protected FishingActivityVariant Variant => activity.ActivityVariant;

    /// <summary>Shows a clone of a master, which stays with the fish until the fish is deleted.</summary>
    protected static T SpawnAttach<T>(T master, FishBase fish) where T : FishParticle
    {
        var clone = (T)master.CloneInstantiate();
        clone.SetParentAndReset(fish.Transform);
        return fish.SetDependant(clone);
    }
}
