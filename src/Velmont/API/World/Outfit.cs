namespace Velmont.Wrenfold.World.API.Models.Shared;

/// <summary>An outfit that a player owns.</summary>
public sealed class Outfit
{
    public string? OutfitKey { get; set; }
}
