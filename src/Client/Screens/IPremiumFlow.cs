namespace Client;

/// <summary>A screen that tells whoever opened it where the program goes next.</summary>
public interface IPremiumFlow
{
    PremiumWorldFlow NextPremiumFlow { get; set; }
}
