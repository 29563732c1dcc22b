/*
 * Supplies the egg versions of the keys that MushroomActivityVariant leaves abstract. The
 * greeting, signs, gate and effects are not overridden, so they stay those of the base class.
 */
using Outfits = Client.Assets.World.Physicals.Actors_.Squirrel_.Textures;
using Things = Client.Assets.Activities.MushroomCollector.Physicals;
using UIKeys = Client.Assets.Activities.MushroomCollector.UI;

namespace Client.Activities.MushroomCollector.Variants;

/// <summary>The templates of the mushroom game in the farmyard, where eggs take the place of mushrooms.</summary>
public sealed class MushroomActivityMushroomBarn : MushroomActivityVariant
{
    /// <summary>
    /// This outfit stays on the squirrel only until RevertNPCOutfit of the executor loads
    /// SquirrelTex again.
    /// </summary>
    public override object NPCOutfitTexture => Outfits.SquirrelBarnTex;

    public override object HUD => UIKeys.EggCollectorHud;

    public override object CollectedMushroomTexture => UIKeys.IconEgg;

    public override object CollectedGoldMushroomTexture => UIKeys.IconEggGold;

    public override object MushroomGeneric => Things.PickupEgg;

    public override object MushroomBoost => Things.PickupEggBoost;

    public override object MushroomBomb => Things.PickupEggBomb;

    public override object MushroomIce => Things.PickupEggIce;

    public override object MushroomMagnet => Things.PickupEggMagnet;

    /// <summary>
    /// Separate from MushroomBomb: that key names the pickup, this one the air bomb, and the two
    /// must be changed together to keep the egg theme.
    /// </summary>
    public override object Bomb => Things.AirBombEggVariant;

    public override object Megaphone => Things.MegaphoneBarn;

    public override object WowItemAnimations => Things.WoWMomentEgg;
}
