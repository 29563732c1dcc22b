using System;
using System.Collections.Generic;
using Client.Entities.ActivityLauncher;
using Keys = Client.Assets.Activities.Monster.Physicals;

namespace Client.Activities.Monster.Variants;

/// <summary>The asset keys of the templates with which the monster game is played in one area.</summary>
public abstract class MonsterActivityVariant : ActivityVariant
{
    /// <summary>The template of the row of stars.</summary>
    public abstract object HUD { get; }

    public virtual object SignHeader => Keys.SignHeader;

    public virtual object LittleCreaturesContainer => Keys.LittleCreaturesContainer;

    public abstract object LittleCreature { get; }

    public virtual object SpellHint => Keys.SpellHint;

    public virtual object PhonicsBlank => Keys.PhonicsBlank;

    public virtual object PhonicsItem => Keys.PhonicsItem;

    public abstract List<object> Monsters { get; }

    /// <summary>The enumerations of the monsters' alternative materials, in the order of <see cref="Monsters"/>.</summary>
    public abstract List<Type> MonsterRandomMaterials { get; }
}
