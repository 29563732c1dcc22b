/*
 * Answers each request for areas by calling SongsActivityAreaCollection.Create, and keeps no copy
 * of the result itself.
 */
using System.Collections.Generic;
using Client.Areas;
using Client.Entities.ActivityLauncher;

namespace Client.Activities.Songs;

/// <summary>Chooses the area of the songs activity.</summary>
public sealed class SongsActivityVariantExecutor : ActivityVariationExecutor
{
    public override Dictionary<AreaNames, CustomAreaDetail> GetAreaCollection() => SongsActivityAreaCollection.Create();
}
