using System.Numerics;
using Client.Activities.Fishing.Variants;
using Tech.Engine;

namespace Client.Activities.Fishing.Physicals;

/// <summary>A short splash of water.</summary>
public class Splash(FishingActivity activity) : Physical(activity)
{
    private const int LifetimeMs = 1000;

    public override object PrefabKey => Variant.ParticleSplash;

    protected FishingActivityVariant Variant => activity.ActivityVariant;

    /// <summary>Shows a splash. The scope must have a master of exactly that class.</summary>
    public static T Spawn<T>(Scope scope, Vector3 position) where T : Splash
    {
        var splash = scope.CloneMaster<T>();
        splash.Position = position;
        return splash;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        NewScheduleOnce(LifetimeMs, Delete);
    }
}
