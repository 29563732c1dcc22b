/*
 * Supplies the mushroom versions of the abstract keys in MushroomActivityVariant, and is the one
 * variant with its own greeting. The executor selects its area while the tutorial is still
 * eligible.
 */
using Client.Dialogue;
using Lines = Client.Assets.Activities.VoiceOver.Squirrel;
using Outfits = Client.Assets.World.Physicals.Actors_.Squirrel_.Textures;
using Things = Client.Assets.Activities.MushroomCollector.Physicals;
using UIKeys = Client.Assets.Activities.MushroomCollector.UI;

namespace Client.Activities.MushroomCollector.Variants;

/// <summary>The templates of the mushroom game on the lawn, where real mushrooms grow.</summary>
public sealed class MushroomActivityMushroomWorld : MushroomActivityVariant
{
    /// <summary>
    /// The same key that RevertNPCOutfit loads, so in this area the squirrel wears its default
    /// outfit.
    /// </summary>
    public override object NPCOutfitTexture => Outfits.SquirrelTex;

    /// <summary>
    /// Replaces the neutral greeting of the base class, since only here are the collected things
    /// mushrooms. Text and voice key are given separately, so change both together.
    /// </summary>
    public override DialogueSequence NPCStartActivityDialogue => Says("Mushrooms, let's get some mushrooms!", Lines.MushroomsLetsGetSomeMushrooms);

    public override object HUD => UIKeys.MushroomCollectorHud;

    public override object CollectedMushroomTexture => UIKeys.IconMushroom;

    public override object CollectedGoldMushroomTexture => UIKeys.IconMushroomGold;

    public override object MushroomGeneric => Things.PickupMushroom;

    public override object MushroomBoost => Things.PickupMushroomBoost;

    public override object MushroomBomb => Things.PickupMushroomBomb;

    public override object MushroomIce => Things.PickupMushroomIce;

    public override object MushroomMagnet => Things.PickupMushroomMagnet;

    public override object Bomb => Things.AirBombMushroomVariant;

    public override object Megaphone => Things.MegaphoneWorld;

    public override object WowItemAnimations => Things.WoWMomentMushroom;
}
