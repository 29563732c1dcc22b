using System;
using System.Collections.Generic;
using Client.Assets.Activities.Monster.Physicals_.Variants;
using Keys = Client.Assets.Activities.Monster.Physicals;

namespace Client.Activities.Monster.Variants;

/// <summary>The templates of the kitchen stage, on which a gremlin hunts green blobs.</summary>
public sealed class MonsterActivityMonsterKitchen : MonsterActivityVariant
{
    public override object HUD => Keys.CakeAccumulation;

    public override object LittleCreature => Keys.BlobGreen;

    public override List<object> Monsters => [Keys.Gremlin];

    public override List<Type> MonsterRandomMaterials => [typeof(GremlinMaterials)];
}
