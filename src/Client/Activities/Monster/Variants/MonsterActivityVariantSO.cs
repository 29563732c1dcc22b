using System.Collections.Generic;
using GameEngine;

namespace Client.Activities.Monster.Variants;

/// <summary>The templates of an area variant as a data asset. Not used at present: the game has <see cref="MonsterActivityVariant"/>.</summary>
public sealed class MonsterActivityVariantSO : AuthoredAsset
{
    public ObjectTemplate? HUD { get; set; }

    public ObjectTemplate? SignHeader { get; set; }

    public ObjectTemplate? LittleCreaturesContainer { get; set; }

    public ObjectTemplate? LittleCreature { get; set; }

    public ObjectTemplate? SpellHint { get; set; }

    public ObjectTemplate? PhonicsBlank { get; set; }

    public ObjectTemplate? PhonicsItem { get; set; }

    public List<ObjectTemplate> Monsters { get; set; } = [];
}
