using System;
using System.Collections.Generic;
using Client.CharacterCustomization;
using Tech.Flow;
using Velmont.Wrenfold.Shared.Account;

namespace Client.GameData.Common;

/// <summary>One outfit of the catalogue. The catalogue is empty until its content is made.</summary>
public sealed class OutfitData
{
    public string Type { get; init; } = "";

    public int Cost { get; init; }

    public OutfitSlot OutfitCategory { get; init; }

    public OutfitSuit OutfitSuit { get; init; } = OutfitSuit.Both;

    /// <summary>The asset key by which avatars wear it.</summary>
    public object? Object { get; init; }

    /// <summary>The name by which accounts know it.</summary>
    public string OutfitKey => $"{OutfitSuit.ToString()[0]}-{OutfitCategory}-{Type}";

    public static List<OutfitData> All { get; } = [];

    /// <summary>Loads the catalogue; ends when it is there.</summary>
    public static Transient Initialize() => Transient.DeletedTransient();

    public static OutfitData? GetDataByKey(string? outfitKey) => All.Find(outfit => outfit.OutfitKey == outfitKey);

    public static OutfitData? GetDataByOutfitObject(object? outfit) => outfit == null ? null : All.Find(data => Equals(data.Object, outfit));

    /// <summary>The first free outfit for that place, if there is one.</summary>
    public static OutfitData? GetDefault(Gender gender, OutfitSlot slot)
    {
        var other = gender == Gender.Boy ? OutfitSuit.Female : OutfitSuit.Male;
        return All.Find(data => data.OutfitCategory == slot && data.Cost == 0 && data.OutfitSuit != other);
    }
}
