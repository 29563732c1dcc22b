using System;
using System.Linq;
using System.Reflection;
using Client.CharacterCustomization;
using Velmont.Wrenfold.Shared.Account;

namespace Client.GameData.Common;

/// <summary>One piece of clothing, hairstyle or accessory. The static members form the catalogue of all outfits.</summary>
public sealed partial class OutfitData(string category, string type, int cost, string suit, string asset, string? param1 = null, string? param2 = null)
{
    /// <summary>The name of the slot.</summary>
    public string Category { get; } = category;

    /// <summary>The name of the outfit within its slot.</summary>
    public string Type { get; } = type;

    /// <summary>The price in coins; negative for outfits that only other students wear.</summary>
    public int Cost { get; } = cost;

    public string Suit { get; } = suit;

    /// <summary>The full name of the asset key.</summary>
    public string Asset { get; } = asset;

    /// <summary>For hats: the hairstyles that fit under it, separated by commas.</summary>
    public string? Param1 { get; } = param1;

    /// <summary>For hats: the animations that a student plays with the hat, separated by commas.</summary>
    public string? Param2 { get; } = param2;

    public OutfitSlot OutfitCategory { get; } = Parse<OutfitSlot>(category, "Outfit Category");

    public OutfitSuit OutfitSuit { get; } = Parse<OutfitSuit>(suit, "OutfitSuit");

    /// <summary>The asset key of the outfit; null until the catalogue has been loaded.</summary>
    public object Object { get; private set; } = null!;

    public object IconObject { get; private set; } = null!;

    /// <summary>The id that accounts store.</summary>
    public string OutfitKey { get; } = $"{suit[0]}-{category}-{type}";

    public bool IsPlayerOutfit => Cost >= 0;

    public static OutfitSuit SuitOf(Gender gender) => gender == Gender.Boy ? OutfitSuit.Male : OutfitSuit.Female;

    public bool Fits(OutfitSuit wanted) => OutfitSuit == OutfitSuit.Both || OutfitSuit == wanted;

    public override string ToString()
    {
        var members = GetType().GetProperties(BindingFlags.Instance | BindingFlags.Public);
        return string.Join(", ", members.Select(member => $"{member.Name} = {member.GetValue(this) ?? "null"}"));
    }

    /// <summary>Not used at present.</summary>
    public string ToStringFormatted() => $"Category: {Category} Name: {Type} Cost: {Cost} IsPlayerOutfit: {IsPlayerOutfit}";

    private static T Parse<T>(string name, string what) where T : struct, Enum =>
        Enum.IsDefined(typeof(T), name) ? Enum.Parse<T>(name) : throw new InvalidOperationException($"Unsupported {what} ({name}) recieved");
}
