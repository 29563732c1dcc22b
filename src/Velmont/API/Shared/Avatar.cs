using System;
using Velmont.Wrenfold.Shared.Account;
using Velmont.Wrenfold.Shared.World;

namespace Velmont.Wrenfold.API.Models.Shared;

/// <summary>The appearance and outfits of a player's avatar. Each outfit is a catalogue key, or null for an empty slot.</summary>
public sealed class Avatar
{
    /// <summary>The account that owns the avatar; empty when an avatar is sent.</summary>
    public Guid AccountId { get; set; }

    public string? Fullname { get; set; }

    /// <summary>The name that the player has given to the avatar.</summary>
    public string? Name { get; set; }

    public Gender Gender { get; set; }

    /// <summary>Whether the player has chosen the gender.</summary>
    public bool SelectedGender { get; set; }

    public float SkinValue { get; set; }

    public float EyeValue { get; set; }

    public HairColor HairColor { get; set; }

    public string? Hair { get; set; }

    public string? Hat { get; set; }

    public string? Top { get; set; }

    public string? Bottom { get; set; }

    public string? Shoes { get; set; }

    public string? Extras { get; set; }
}
