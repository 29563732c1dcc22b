namespace Client.Screens.SetupFlow;

/// <summary>The request that registers an email address for marketing emails.</summary>
public sealed class MarketingEmail
{
    public string Email { get; set; } = "";

    public Language Language { get; set; }
}
