using System;
using System.Collections.Generic;
using Client.Assets.Activities.Monster.Physicals_.Variants;
using Keys = Client.Assets.Activities.Monster.Physicals;

namespace Client.Activities.Monster.Variants;

/// <summary>The templates of the garden stage, on which a beetle hunts blobs.</summary>
public sealed class MonsterActivityMonsterGarden : MonsterActivityVariant
{
    public override object HUD => Keys.SnailAccumulation;

    public override object LittleCreature => Keys.Blob;

    public override List<object> Monsters => [Keys.Beetle];

    public override List<Type> MonsterRandomMaterials => [typeof(BeetleMaterials)];
}
