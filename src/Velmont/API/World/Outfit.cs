namespace Velmont.Wrenfold.World.API.Models.Shared;

/// <summary>One outfit that a child owns.</summary>
public sealed class Outfit
{
    public string? OutfitKey { get; set; }
}
