namespace Client.CharacterCustomization;

/// <summary>Who can wear an outfit.</summary>
public enum OutfitSuit
{
    Male = 0,
    Female = 1,
    Both = 2,
}
