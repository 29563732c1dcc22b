using Client.Layouts.Activities.Fishing.Particles.Bubbles;
using Tech.Engine;

namespace Client.Activities.Fishing.Physicals;

/// <summary>The trail of air bubbles behind a fish in a hurry.</summary>
public sealed class Bubbles(FishingActivity activity) : Physical(activity)
{
    /// <summary>The time in which the last bubbles burst.</summary>
    public const int FadeMs = 1500;

    private BubblesLayout _layout = null!;

    public override object PrefabKey => activity.ActivityVariant.ParticleBubbles;

    /// <summary>Creates the master, which loads with the activity.</summary>
    public static void Prepare(FishingActivity activity) => _ = new Bubbles(activity);

    public static Bubbles GetClone(Scope scope) => scope.CloneMaster<Bubbles>();

    /// <param name="physical">The physical that the bubbles follow.</param>
    /// <param name="dependOn">Whether the bubbles are deleted with it.</param>
    public void Attach(Physical physical, bool dependOn)
    {
        SetParentAndReset(physical.Transform);
        if (dependOn)
            physical.SetDependant(this);
    }

    /// <summary>Stops the emission, and deletes the effect when the last bubbles have faded.</summary>
    public void Die()
    {
        _layout.ParticleSystem.Emission = false;
        NewScheduleOnce(FadeMs, Delete);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new BubblesLayout(SceneObject);
    }
}
