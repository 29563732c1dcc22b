using System;
using System.Collections.Generic;
using System.Linq;
using Client.CharacterCustomization;

namespace Client.GameData.Common;

/// <summary>Says for all outfits of a slot whether they are bought or won.</summary>
public sealed partial record OutfitDataDeal(OutfitSlot Category, OutfitDeal Deal)
{
    /// <summary>The deal of a row, or null with the reason.</summary>
    /// <param name="name">The sheet.</param>
    /// <param name="list">The deals of the rows above.</param>
    public static OutfitDataDeal? ValidateAndCreate(Buffer buffer, string name, IReadOnlyList<OutfitDataDeal> list, out string? error)
    {
        var slot = OutfitSlot.Hair;
        var deal = OutfitDeal.Sale;
        error = string.IsNullOrEmpty(buffer.Category) ? "Category column should not be empty!"
            : !TryParseName(buffer.Category, out slot) ? $"Invalid Category ({buffer.Category})"
            : list.Any(known => known.Category == slot) ? $"Repeat Category ({slot})"
            : string.IsNullOrEmpty(buffer.Deal) ? "Deal column should not be empty!"
            : !TryParseName(buffer.Deal, out deal) ? $"Invalid Deal ({buffer.Deal})"
            : null;
        return error == null ? new OutfitDataDeal(slot, deal) : null;
    }

    public static OutfitDataDeal ParseObjectToData(IReadOnlyDictionary<string, object?> map) =>
        new(Enum.Parse<OutfitSlot>($"{map["Category"]}"), Enum.Parse<OutfitDeal>($"{map["Deal"]}"));

    public static Dictionary<string, object?> ParseDataToObject(OutfitDataDeal deal) =>
        new() { ["Category"] = deal.Category.ToString(), ["Deal"] = deal.Deal.ToString() };

    public static List<Dictionary<string, object?>> ParseDataListToObjectList(IEnumerable<OutfitDataDeal> deals) => [.. deals.Select(ParseDataToObject)];

    // The enumeration's own parser also accepts any number.
    private static bool TryParseName<T>(string text, out T value) where T : struct, Enum =>
        Enum.TryParse(text, ignoreCase: true, out value) && Enum.IsDefined(value);
}
