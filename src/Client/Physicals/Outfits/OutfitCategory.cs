namespace Client.CharacterCustomization;

/// <summary>The groups of outfits from which random looks are chosen. An outfit belongs to a group if its asset key contains the group's name.</summary>
public enum OutfitCategory
{
    /// <summary>Not used at present.</summary>
    Hair = 0,

    Hat = 1,
    BoyTops = 2,
    BoyBottoms = 3,
    BoyShoes = 4,
    GirlTops = 5,
    GirlBottoms = 6,
    GirlShoes = 7,
    Glasses = 8,
    Accessories = 9,
}
