namespace Velmont.Wrenfold.API.Models.Shared;

/// <summary>The email address that a user has left to receive more information, and the language of the interface.</summary>
public sealed class MarketingEmail
{
    public string? Email { get; set; }

    public Language Language { get; set; }
}
