namespace Client;

/// <summary>A screen on which the user chooses where the program goes next.</summary>
public interface IPremiumFlow
{
    PremiumWorldFlow NextPremiumFlow { get; set; }
}
