namespace Velmont.Wrenfold.API.Models.Shared;

/// <summary>The email address that a parent gave for the newsletter.</summary>
public sealed class MarketingEmail
{
    public string? Email { get; set; }

    public Language Language { get; set; }
}
