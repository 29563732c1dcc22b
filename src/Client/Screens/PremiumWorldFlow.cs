namespace Client;

/// <summary>The user's choice of how to go on from the welcome screen, or from a screen that was opened there.</summary>
public enum PremiumWorldFlow
{
    /// <summary>No choice yet.</summary>
    None,
    World,
    Restart,
    Logout,
}
