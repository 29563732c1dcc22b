namespace Velmont.Wrenfold.API.Models.Shared;

/// <summary>The address that a parent left for news.</summary>
public sealed class MarketingEmail
{
    public string? Email { get; set; }

    public Language Language { get; set; }
}
