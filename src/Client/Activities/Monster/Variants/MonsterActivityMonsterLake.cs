using System;
using System.Collections.Generic;
using Client.Assets.Activities.Monster.Physicals_.Variants;
using Keys = Client.Assets.Activities.Monster.Physicals;

namespace Client.Activities.Monster.Variants;

/// <summary>The templates of the lake stage, on which a toad hunts dinosaur blobs.</summary>
public sealed class MonsterActivityMonsterLake : MonsterActivityVariant
{
    public override object HUD => Keys.DragonflyAccumulation;

    public override object LittleCreature => Keys.BlobDino;

    public override List<object> Monsters => [Keys.Toad];

    public override List<Type> MonsterRandomMaterials => [typeof(ToadMaterials)];
}
