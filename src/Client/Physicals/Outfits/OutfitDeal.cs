namespace Client.CharacterCustomization;

/// <summary>The ways in which the player can get an outfit.</summary>
public enum OutfitDeal
{
    Sale = 0,
    Award = 1,
}
