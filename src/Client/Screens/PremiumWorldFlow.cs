namespace Client;

/// <summary>Where the welcome screen leads.</summary>
public enum PremiumWorldFlow
{
    /// <summary>No choice yet.</summary>
    None,
    World,
    Restart,
    Logout,
}
