/*
 * Turns catalogue rows into outfits and back, and checks rows before they become outfits.
 * ValidateAndCreate reports the first problem of a Buffer as text, while ParseObjectToData, which
 * Load uses for the rows of a file, skips these checks and throws on a bad value. WriteJSON goes
 * the other way and produces the layout that Load reads. InitialiseForEditor runs the same two
 * steps as Initialize, Load and then LoadData, but without waiting for a transient.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using Client.Animations.World.Physicals.Actors.Player.StudentWardrobeAnimController;
using Client.CharacterCustomization;
using GameEngine;
using Newtonsoft.Json;
using Tech.General;

namespace Client.GameData.Common;

// Validates rows of the catalogue, and writes its file. The writing is not used at present.
public sealed partial class OutfitData
{
    /// <summary>Creates the outfit of a row, or returns null with the reason. A hat can only refer to hairstyles in the rows above.</summary>
    /// <param name="name">The name of the catalogue, which is not used.</param>
    /// <param name="list">The outfits from the rows above.</param>
    public static OutfitData? ValidateAndCreate(Buffer buffer, string name, IReadOnlyList<OutfitData> list, out string? error)
    {
        // The first error wins, so a row with several problems reports one at a time. Param1 and
        // Param2 are checked for hats only; other rows pass them on as they are.
        error = FindError(buffer) ?? (buffer.Category == nameof(OutfitSlot.Hat) ? FindHatError(buffer, list) : null) ?? FindSuitError(buffer);
        // The checks must come first, because the constructor throws on an unknown category or
        // suit and reads the suit's first letter. They also rule out null for the four values
        // marked with "!". Cost is not checked, as a negative one is valid.
        return error == null
            ? new OutfitData(buffer.Category!, buffer.Type!, buffer.Cost, buffer.Suit!, buffer.Asset!, buffer.Param1, buffer.Param2)
            : null;
    }

    /// <exception cref="KeyNotFoundException">A column is missing.</exception>
    public static OutfitData ParseObjectToData(IReadOnlyDictionary<string, object?> map) => new(
        TextOf(map, "Category"), TextOf(map, "Type"), short.Parse(TextOf(map, "Cost"), CultureInfo.InvariantCulture), TextOf(map, "Suit"), TextOf(map, "Asset"),
        map["Param1"]?.ToString(), map["Param2"]?.ToString());

    /// <summary>Not used at present.</summary>
    public static Dictionary<string, object?> ParseDataToObject(OutfitData outfit) => new()
    {
        ["Category"] = outfit.Category,
        ["Type"] = outfit.Type,
        ["Cost"] = outfit.Cost,
        ["Suit"] = outfit.Suit,
        ["Asset"] = outfit.Asset,
        ["Param1"] = outfit.Param1,
        ["Param2"] = outfit.Param2,
    };

    /// <summary>Not used at present.</summary>
    public static List<Dictionary<string, object?>> ParseDataListToObjectList(IEnumerable<OutfitData> outfits) => [.. outfits.Select(ParseDataToObject)];

    /// <summary>Writes the catalogue of a sheet into the asset folder of the editor project. Not used at present.</summary>
    public static void WriteJSON(string sheetName, IEnumerable<OutfitData> entries, IEnumerable<OutfitDataDeal> deals)
    {
        // These two keys must match the ones in Load, which leaves a list unchanged without an
        // error when its key is missing.
        var catalogue = new Dictionary<string, object>
        {
            ["outfits"] = ParseDataListToObjectList(entries),
            ["deals"] = OutfitDataDeal.ParseDataListToObjectList(deals),
        };
        // Replaces the whole file, so the lists must be complete. The folder must already exist.
        File.WriteAllText(MakeToolPath(sheetName), JsonConvert.SerializeObject(catalogue, Formatting.Indented));
    }

    /// <summary>Not used at present.</summary>
    public static string MakeEnginePath(string sheetName) => $"{LocalPath}/{AssetHelper.SanitizeMemberName(sheetName)}GameData.json";

    /// <summary>Not used at present.</summary>
    public static string MakeToolPath(string sheetName)
    {
        var isInProject = Directory.GetCurrentDirectory().Contains("EngineProject", StringComparison.Ordinal);
        // Both paths are relative to the current directory. For a sheet whose cleaned name is
        // "Outfits", the end is Common/Data/OutfitsGameData.json, which is OutfitsGameDataFile
        // with its extension.
        return (isInProject ? @"Assets\Resources\" : "../../../../EngineProject/Assets/Resources/") + MakeEnginePath(sheetName);
    }

    /// <summary>Loads the catalogue immediately, for editor tools.</summary>
    public static void InitialiseForEditor()
    {
        var file = ContentPack.Load<TextAsset>(OutfitsGameDataFile) ?? throw new InvalidOperationException($"Cannot load {OutfitsGameDataFile}");
        List<OutfitData> entries = [];
        List<OutfitDataDeal> deals = [];
        // Broken text throws here, before LoadData, so the previous catalogue stays in use.
        Load(new MemoryStream(file.Bytes), entries, deals);
        // Unlike Initialize, this also accepts an empty list of entries, which empties the
        // catalogue.
        LoadData(entries, deals);
    }

    /// <summary>
    /// A null value becomes empty text, but a missing column throws. For Cost, the number 150
    /// becomes "150" and is parsed as a short, so null, 2.5 or 40000 throws there.
    /// </summary>
    private static string TextOf(IReadOnlyDictionary<string, object?> map, string column) => Convert.ToString(map[column], CultureInfo.InvariantCulture) ?? "";

    private static string? FindError(Buffer row)
    {
        if (string.IsNullOrEmpty(row.Category))
            return "Invalid Category (), it should not be empty!";
        // Compares exact names, as the constructor does: "Hat" passes, "hat" and "1" do not.
        // IsDefined throws on null, so the test for an empty category has to come before it.
        if (!Enum.IsDefined(typeof(OutfitSlot), row.Category))
            return $"Invalid Category, there's no category {row.Category} supported!";
        if (string.IsNullOrEmpty(row.Type))
            return "Invalid Type (), it should not be empty!";
        if (string.IsNullOrEmpty(row.Asset))
            return "Invalid Asset (), it should not be empty!";
        // FindAssets repeats this lookup when the catalogue is loaded. It also needs an icon,
        // which is not checked here.
        return AssemblyUtil.EnumParseOrNull(typeof(OutfitData), row.Asset) != null ? null : $"Invalid Asset ({row.Asset}) doesn't exist, but it is expected!";
    }

    /// <summary>
    /// Null is replaced by empty text because IsDefined throws on null; both then give the error.
    /// </summary>
    private static string? FindSuitError(Buffer row) =>
        Enum.IsDefined(typeof(OutfitSuit), row.Suit ?? "") ? null : $"Invalid Suit ({row.Suit}), it should be Male, Female or Both!";

    private static string? FindHatError(Buffer row, IReadOnlyList<OutfitData> list)
    {
        if (string.IsNullOrEmpty(row.Param1))
            return "Invalid Param1 (), it should not be empty!";
        // Finds the first listed hairstyle that no row above has as its Type. With only "Bun"
        // above, "Bun,Punk" reports Punk. Split trims line breaks but not spaces, so "Bun, Punk"
        // looks for " Punk", and a trailing comma gives an empty name that is reported too. The
        // suit is not compared here; ParseToStudentHairs filters by gender later.
        if (Split(row.Param1).Find(hair => !list.Any(known => known.Category == nameof(OutfitSlot.Hair) && known.Type == hair)) is { } noHair)
            return $"Invalid Param1 (Compartible Hair), {noHair} does not exist!";
        if (string.IsNullOrEmpty(row.Param2))
            return "Invalid Param2 (), it should not be empty!";
        var states = AssemblyUtil.GetStaticPropertiesOf<Animation>(typeof(StudentWardrobeAnimControllerAnimations));
        // Names are cleaned in the same way as in ParseToStudentAnimations, which drops unknown
        // ones without a message, while this check reports the first of them as it was written in
        // the row.
        return Split(row.Param2).Find(name => !states.ContainsKey(AssetHelper.SanitizeMemberName(name))) is { } noState
            ? $"Invalid Param2 (Animation), {noState} doesn't exist in {nameof(StudentWardrobeAnimControllerAnimations)}, and it is expected!"
            : null;
    }
}
