using Client.CharacterCustomization;

namespace Client.GameData.Common;

/// <summary>Says for all outfits of a slot whether they are bought or won.</summary>
public sealed record OutfitDataDeal(OutfitSlot Category, OutfitDeal Deal);
