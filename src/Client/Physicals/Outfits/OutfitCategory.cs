namespace Client.CharacterCustomization;

/// <summary>The shelves of the wardrobe, named as the folders of their materials are.</summary>
public enum OutfitCategory
{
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
