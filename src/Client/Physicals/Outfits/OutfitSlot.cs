namespace Client.CharacterCustomization;

/// <summary>The parts of an avatar's outfit, each of which holds one item.</summary>
public enum OutfitSlot
{
    Hair = 0,
    Hat = 1,
    Top = 2,
    Bottom = 3,
    Shoes = 4,
    Extras = 5,
}
