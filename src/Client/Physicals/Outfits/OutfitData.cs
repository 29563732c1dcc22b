using System;
using System.Linq;
using System.Reflection;
using Client.CharacterCustomization;
using Velmont.Wrenfold.Shared.Account;

namespace Client.GameData.Common;

/// <summary>One thing to wear; the static members are the catalogue of them all.</summary>
public sealed partial class OutfitData(string category, string type, int cost, string suit, string asset, string? param1 = null, string? param2 = null)
{
    /// <summary>The name of the slot.</summary>
    public string Category { get; } = category;

    /// <summary>The name of the outfit within its slot.</summary>
    public string Type { get; } = type;

    /// <summary>In coins; below 0 for what only other children wear.</summary>
    public int Cost { get; } = cost;

    public string Suit { get; } = suit;

    /// <summary>The asset key as a text.</summary>
    public string Asset { get; } = asset;

    /// <summary>For hats: the hairs that fit under it, with commas between them.</summary>
    public string? Param1 { get; } = param1;

    /// <summary>For hats: what a child does who wears it, with commas between the states.</summary>
    public string? Param2 { get; } = param2;

    public OutfitSlot OutfitCategory { get; } = Parse<OutfitSlot>(category, "Outfit Category");

    public OutfitSuit OutfitSuit { get; } = Parse<OutfitSuit>(suit, "OutfitSuit");

    /// <summary>The asset key by which avatars wear it; known once the catalogue is installed.</summary>
    public object Object { get; private set; } = null!;

    public object IconObject { get; private set; } = null!;

    /// <summary>The name by which accounts know it.</summary>
    public string OutfitKey { get; } = $"{suit[..Math.Min(1, suit.Length)]}-{category}-{type}";

    public bool IsPlayerOutfit => Cost >= 0;

    public static OutfitSuit SuitOf(Gender gender) => gender == Gender.Boy ? OutfitSuit.Male : OutfitSuit.Female;

    public bool Fits(OutfitSuit wanted) => OutfitSuit == OutfitSuit.Both || OutfitSuit == wanted;

    public override string ToString()
    {
        var members = GetType().GetProperties(BindingFlags.Instance | BindingFlags.Public);
        return string.Join(", ", members.Select(member => $"{member.Name} = {member.GetValue(this) ?? "null"}"));
    }

    public string ToStringFormatted() => $"Category: {Category} Name: {Type} Cost: {Cost} IsPlayerOutfit: {IsPlayerOutfit}";

    private static T Parse<T>(string name, string what) where T : struct, Enum =>
        Enum.IsDefined(typeof(T), name) ? Enum.Parse<T>(name) : throw new InvalidOperationException($"Unsupported {what} ({name}) recieved");
}
