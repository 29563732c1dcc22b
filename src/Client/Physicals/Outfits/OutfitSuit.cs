namespace Client.CharacterCustomization;

/// <summary>The genders that can wear an outfit.</summary>
public enum OutfitSuit
{
    Male = 0,
    Female = 1,
    Both = 2,
}
