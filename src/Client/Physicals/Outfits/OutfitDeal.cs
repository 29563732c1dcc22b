namespace Client.CharacterCustomization;

/// <summary>How a child comes by an outfit.</summary>
public enum OutfitDeal
{
    Sale = 0,
    Award = 1,
}
