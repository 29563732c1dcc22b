using System;
using System.Collections.Generic;
using Client.Assets.Activities.Monster.Physicals_.Variants;
using Keys = Client.Assets.Activities.Monster.Physicals;

namespace Client.Activities.Monster.Variants;

/// <summary>The templates of the cloud stage, on which a cockatrice hunts flying blobs.</summary>
public sealed class MonsterActivityMonsterClouds : MonsterActivityVariant
{
    public override object HUD => Keys.WingAccumulation;

    public override object LittleCreature => Keys.BlobFlying;

    public override List<object> Monsters => [Keys.Cockatrice];

    public override List<Type> MonsterRandomMaterials => [typeof(CockatriceMaterials)];
}
