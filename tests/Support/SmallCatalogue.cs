using Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyBottoms;
using Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyShoes;
using Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyTops;
using Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Hair;
using Client.GameData.Common;
using Client.Physicals;

namespace Tests.Support;

/// <summary>An outfit catalogue for tests without content: one free outfit for each slot that a new avatar needs.</summary>
public static class SmallCatalogue
{
    /// <param name="first">Additional outfits, which come before the others.</param>
    public static void Install(params OutfitData[] first) => OutfitData.LoadData(
        [.. first, Free("Hair", Hair01.Spike), Free("Top", BoyTshirt.AlienShirt), Free("Bottom", BoyShorts.RedShorts), Free("Shoes", BoyShoes.BeeShoes)], []);

    public static OutfitData Free(string slot, object outfit) => new(slot, outfit.ToString()!, 0, "Both", StudentData.GetOutfitOptionFromEnum(outfit));
}
