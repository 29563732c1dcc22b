/*
 * Supplies the flower versions of the abstract keys in MushroomActivityVariant. Its greeting is
 * the inherited "Let's play!", which names no mushrooms and so suits flowers too.
 */
using Outfits = Client.Assets.World.Physicals.Actors_.Squirrel_.Textures;
using Things = Client.Assets.Activities.MushroomCollector.Physicals;
using UIKeys = Client.Assets.Activities.MushroomCollector.UI;

namespace Client.Activities.MushroomCollector.Variants;

/// <summary>The templates of the mushroom game in the greenhouse, where flowers take the place of mushrooms.</summary>
public sealed class MushroomActivityMushroomGreenhouse : MushroomActivityVariant
{
    /// <summary>
    /// The key is spelled GreenHouse with a capital H, unlike MegaphoneGreenhouse below, which
    /// matters when searching for the area's assets.
    /// </summary>
    public override object NPCOutfitTexture => Outfits.SquirrelGreenHouseTex;

    public override object HUD => UIKeys.FlowerCollectorHud;

    public override object CollectedMushroomTexture => UIKeys.IconFlower;

    public override object CollectedGoldMushroomTexture => UIKeys.IconFlowerGold;

    public override object MushroomGeneric => Things.PickupFlower;

    public override object MushroomBoost => Things.PickupFlowerBoost;

    /// <summary>
    /// A Boost pickup has a flower form, but BoostPowerupEffect is inherited, so the particle
    /// effect does not change with the area.
    /// </summary>
    public override object MushroomBomb => Things.PickupFlowerBomb;

    public override object MushroomIce => Things.PickupFlowerIce;

    public override object MushroomMagnet => Things.PickupFlowerMagnet;

    public override object Bomb => Things.AirBombFlowerVariant;

    public override object Megaphone => Things.MegaphoneGreenhouse;

    public override object WowItemAnimations => Things.WoWMomentFlower;
}
