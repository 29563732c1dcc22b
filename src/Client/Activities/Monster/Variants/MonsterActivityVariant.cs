using System;
using System.Collections.Generic;
using Client.Entities.ActivityLauncher;

namespace Client.Activities.Monster.Variants;

/// <summary>The asset keys of the templates with which the monster game is played in one area.</summary>
public abstract class MonsterActivityVariant : ActivityVariant
{
    /// <summary>The template of the row of stars.</summary>
    public abstract object HUD { get; }

    public abstract object SignHeader { get; }

    public abstract object LittleCreaturesContainer { get; }

    public abstract object LittleCreature { get; }

    public abstract object SpellHint { get; }

    public abstract object PhonicsBlank { get; }

    public abstract object PhonicsItem { get; }

    public abstract List<object> Monsters { get; }

    /// <summary>The enumerations of the monsters' alternative materials, in the order of <see cref="Monsters"/>.</summary>
    public abstract List<Type> MonsterRandomMaterials { get; }
}
