/*
 * Supplies the crystal versions of the abstract keys in MushroomActivityVariant.
 * MushroomActivityAreaCollection pairs it with the cave's stage objects, so this class holds keys
 * only and no positions.
 */
using Outfits = Client.Assets.World.Physicals.Actors_.Squirrel_.Textures;
using Things = Client.Assets.Activities.MushroomCollector.Physicals;
using UIKeys = Client.Assets.Activities.MushroomCollector.UI;

namespace Client.Activities.MushroomCollector.Variants;

/// <summary>The templates of the mushroom game in the cave, where crystals take the place of mushrooms.</summary>
public sealed class MushroomActivityMushroomCave : MushroomActivityVariant
{
    public override object NPCOutfitTexture => Outfits.SquirrelCaveTex;

    public override object HUD => UIKeys.CrystalCollectorHud;

    public override object CollectedMushroomTexture => UIKeys.IconCrystal;

    public override object CollectedGoldMushroomTexture => UIKeys.IconCrystalGold;

    /// <summary>
    /// The five pickup keys keep the base class's Mushroom names although they lead to crystals,
    /// because callers that hold a MushroomActivityVariant read the same member in each area.
    /// </summary>
    public override object MushroomGeneric => Things.PickupCrystal;

    public override object MushroomBoost => Things.PickupCrystalBoost;

    public override object MushroomBomb => Things.PickupCrystalBomb;

    public override object MushroomIce => Things.PickupCrystalIce;

    public override object MushroomMagnet => Things.PickupCrystalMagnet;

    public override object Bomb => Things.AirBombCrystalVariant;

    public override object Megaphone => Things.MegaphoneCave;

    /// <summary>
    /// Abstract in the base class, so each area has to name its own celebration item.
    /// </summary>
    public override object WowItemAnimations => Things.WoWMomentCrystal;
}
