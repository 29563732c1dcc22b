using System.Collections.Generic;
using Client.Areas;
using Client.Entities.ActivityLauncher;

namespace Client.Activities.Monster.Variants;

/// <summary>Chooses one of the four stages of the monster game.</summary>
public sealed class MonsterActivityVariationExecutor : ActivityVariationExecutor
{
    public override Dictionary<AreaNames, CustomAreaDetail> GetAreaCollection() => MonsterActivityCollection.Make();
}
