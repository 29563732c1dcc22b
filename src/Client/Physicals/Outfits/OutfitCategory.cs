namespace Client.CharacterCustomization;

/// <summary>The categories of the wardrobe, named after the folders of their materials.</summary>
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
