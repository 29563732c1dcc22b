using System;
using System.Collections.Generic;
using System.Linq;
using Client.CharacterCustomization;

namespace Client.GameData.Common;

/// <summary>Defines whether the outfits for a slot are bought or won.</summary>
public sealed partial record OutfitDataDeal(OutfitSlot Category, OutfitDeal Deal)
{
    /// <summary>Creates the deal of a row, or returns null with the reason.</summary>
    /// <param name="name">The name of the catalogue, which is not used.</param>
    /// <param name="list">The deals from the rows above.</param>
    public static OutfitDataDeal? ValidateAndCreate(Buffer buffer, string name, IReadOnlyList<OutfitDataDeal> list, out string? error)
    {
        error = null;
        if (string.IsNullOrEmpty(buffer.Category))
            error = "Category column should not be empty!";
        else if (!TryParseName(buffer.Category, out OutfitSlot slot))
            error = $"Invalid Category ({buffer.Category})";
        else if (list.Any(known => known.Category == slot))
            error = $"Repeat Category ({slot})";
        else if (string.IsNullOrEmpty(buffer.Deal))
            error = "Deal column should not be empty!";
        else if (!TryParseName(buffer.Deal, out OutfitDeal deal))
            error = $"Invalid Deal ({buffer.Deal})";
        else
            return new OutfitDataDeal(slot, deal);
        return null;
    }

    public static OutfitDataDeal ParseObjectToData(IReadOnlyDictionary<string, object?> map) =>
        new(Enum.Parse<OutfitSlot>($"{map["Category"]}"), Enum.Parse<OutfitDeal>($"{map["Deal"]}"));

    /// <summary>Not used at present.</summary>
    public static Dictionary<string, object?> ParseDataToObject(OutfitDataDeal deal) =>
        new() { ["Category"] = deal.Category.ToString(), ["Deal"] = deal.Deal.ToString() };

    /// <summary>Not used at present.</summary>
    public static List<Dictionary<string, object?>> ParseDataListToObjectList(IEnumerable<OutfitDataDeal> deals) => [.. deals.Select(ParseDataToObject)];

    // Enum.TryParse alone also accepts numbers that belong to no member.
    private static bool TryParseName<T>(string text, out T value) where T : struct, Enum =>
        Enum.TryParse(text, ignoreCase: true, out value) && Enum.IsDefined(value);
}
