/*
 * Returns the table of fishing areas from GetAreaCollection, which has
 * FishingActivityVariantCollection.Make build it anew on each call.
 */
using System.Collections.Generic;
using Client.Areas;
using Client.Entities.ActivityLauncher;

namespace Client.Activities.Fishing.Variants;

/// <summary>Chooses one of the four fishing holes.</summary>
public sealed class FishingActivityVariantExecutor : ActivityVariationExecutor
{
    public override Dictionary<AreaNames, CustomAreaDetail> GetAreaCollection() => FishingActivityVariantCollection.Make();
}
