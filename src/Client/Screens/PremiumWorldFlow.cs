namespace Client;

/// <summary>The part of the program that the user has chosen to go to next.</summary>
public enum PremiumWorldFlow
{
    /// <summary>No choice yet.</summary>
    None,
    World,
    Restart,
    Logout,
}
