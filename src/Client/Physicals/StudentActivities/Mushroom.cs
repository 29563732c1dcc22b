using System.Collections;
using System.Numerics;
using Tech.Engine;
using Tech.General;

namespace Client.Physicals.StudentActivities;

/// <summary>A mushroom that sprouts for a classmate to pick.</summary>
public sealed class Mushroom(Scope scope) : Physical(scope)
{
    private const float GrowTimeMin = 0.6f;
    private const float GrowTimeMax = 1.8f;

    public override object PrefabKey => Assets.Activities.MushroomCollector.Physicals.PickupMushroom;

    public IEnumerator ShrinkDown()
    {
        yield return this.ScaleTo(Vector3.Zero, GrowTimeMin, Glidex.EaseType.easeInCubic);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        LocalScale = Vector3.Zero;
        this.ScaleTo(OriginalScale * Rand.NextFloat(0.9f, 1.1f), Rand.NextFloat(GrowTimeMin, GrowTimeMax), Glidex.EaseType.easeOutBack);
    }
}
