/*
 * Supplies the shell versions of the abstract keys in MushroomActivityVariant, and inherits the
 * rest. MushroomActivityAreaCollection creates it for the Mushroom_Beach area.
 */
using Outfits = Client.Assets.World.Physicals.Actors_.Squirrel_.Textures;
using Things = Client.Assets.Activities.MushroomCollector.Physicals;
using UIKeys = Client.Assets.Activities.MushroomCollector.UI;

namespace Client.Activities.MushroomCollector.Variants;

/// <summary>The templates of the mushroom game on the beach, where shells take the place of mushrooms.</summary>
public sealed class MushroomActivityMushroomBeach : MushroomActivityVariant
{
    public override object NPCOutfitTexture => Outfits.SquirrelBeachTex;

    public override object HUD => UIKeys.ShellCollectorHud;

    /// <summary>
    /// The icons come from the UI keys, while the pickups below come from the physicals, so a new
    /// shell look touches both asset groups.
    /// </summary>
    public override object CollectedMushroomTexture => UIKeys.IconShell;

    public override object CollectedGoldMushroomTexture => UIKeys.IconShellGold;

    public override object MushroomGeneric => Things.PickupShell;

    public override object MushroomBoost => Things.PickupShellBoost;

    public override object MushroomBomb => Things.PickupShellBomb;

    public override object MushroomIce => Things.PickupShellIce;

    public override object MushroomMagnet => Things.PickupShellMagnet;

    /// <summary>
    /// The air bomb has its own shell variant, but its explosion is the inherited BombEffect, which
    /// is the same key in all five areas.
    /// </summary>
    public override object Bomb => Things.AirBombShellVariant;

    public override object Megaphone => Things.MegaphoneBeach;

    public override object WowItemAnimations => Things.WoWMomentShell;
}
