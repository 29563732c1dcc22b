using System;
using System.Collections.Generic;
using Client.Assets.Activities.Monster.Physicals_.Variants;
using Keys = Client.Assets.Activities.Monster.Physicals;

namespace Client.Activities.Monster.Variants;

/// <summary>The templates of the kitchen stage, on which a gremlin hunts green blobs.</summary>
public sealed class MonsterActivityMonsterKitchen : MonsterActivityVariant
{
    public override object HUD => Keys.CakeAccumulation;

    public override object SignHeader => Keys.SignHeader;

    public override object LittleCreaturesContainer => Keys.LittleCreaturesContainer;

    public override object LittleCreature => Keys.BlobGreen;

    public override object SpellHint => Keys.SpellHint;

    public override object PhonicsBlank => Keys.PhonicsBlank;

    public override object PhonicsItem => Keys.PhonicsItem;

    public override List<object> Monsters => [Keys.Gremlin];

    public override List<Type> MonsterRandomMaterials => [typeof(GremlinMaterials)];
}
