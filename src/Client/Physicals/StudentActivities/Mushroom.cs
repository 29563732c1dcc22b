/*
 * Grows a mushroom from nothing to a random size once it is instantiated, and shrinks it back to
 * nothing on request.
 */
using System.Collections;
using System.Numerics;
using Tech.Engine;
using Tech.General;
using Settings = Client.Activities.MushroomCollector.MushroomActivitySettings;

namespace Client.Physicals.StudentActivities;

/// <summary>A mushroom that sprouts for a classmate to pick.</summary>
public sealed class Mushroom(Scope scope) : Physical(scope)
{
    public override object PrefabKey => Assets.Activities.MushroomCollector.Physicals.PickupMushroom;

    public IEnumerator ShrinkDown()
    {
        yield return this.ScaleTo(Vector3.Zero, Settings.MushroomGrowTimeMin, Glidex.EaseType.easeInCubic);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        LocalScale = Vector3.Zero;
        // Based on OriginalScale, because LocalScale has just been set to zero. The random factor
        // and growth time make mushrooms differ in size and pace.
        var scale = OriginalScale * Rand.NextFloat(Settings.MushroomScaleMin, Settings.MushroomScaleMax);
        this.ScaleTo(scale, Rand.NextFloat(Settings.MushroomGrowTimeMin, Settings.MushroomGrowTimeMax), Glidex.EaseType.easeOutBack);
    }
}
