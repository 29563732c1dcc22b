namespace Client.CharacterCustomization;

/// <summary>The places where an avatar wears something.</summary>
public enum OutfitSlot
{
    Hair = 0,
    Hat = 1,
    Top = 2,
    Bottom = 3,
    Shoes = 4,
    Extras = 5,
}
