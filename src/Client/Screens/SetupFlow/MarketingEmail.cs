namespace Client.Screens.SetupFlow;

/// <summary>What is sent when somebody wants to hear more.</summary>
public sealed class MarketingEmail
{
    public string Email { get; set; } = "";

    public Language Language { get; set; }
}
