using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Client.Animations.World.Physicals.Actors.Player.StudentWardrobeAnimController;
using Client.CharacterCustomization;
using Client.Physicals;
using GameEngine;
using Newtonsoft.Json.Linq;
using Tech.Flow;
using Tech.General;
using Velmont.Wrenfold.Shared.Account;

namespace Client.GameData.Common;

// The catalogue, which is filled once at start-up. The order of its file determines the defaults, and the order of outfits with the same price.
public sealed partial class OutfitData
{
    public const Assets.Common.Data OutfitsGameDataAssetKey = Assets.Common.Data.OutfitsGameData;

    public const string LocalPath = "Common/Data";

    public const string OutfitsGameDataFile = LocalPath + "/OutfitsGameData";

    private const string Loading = "Load Outfits Data";

    private static readonly Dictionary<string, OutfitData> Collection = new(StringComparer.OrdinalIgnoreCase);
    private static List<OutfitDataDeal> _masterDeal = [];

    public static List<OutfitData> All { get; private set; } = [];

    public static bool IsInitialized { get; private set; }

    /// <summary>Loads the catalogue. The result ends when that has succeeded or failed.</summary>
    public static Transient Initialize()
    {
        var (parsing, (entries, deals)) = LoadJSON(OutfitsGameDataAssetKey);
        var loading = new Transient(Loading);
        parsing.Deleted += _ =>
        {
            try
            {
                if (entries.Count > 0)
                    LoadData(entries, deals);
            }
            finally
            {
                loading.Delete();
            }
        };
        return loading;
    }

    /// <summary>Loads a catalogue file. The lists are filled when the transient ends, and stay empty if the file is broken.</summary>
    public static (Transient Loading, (List<OutfitData> Entries, List<OutfitDataDeal> Deals) Data) LoadJSON(object assetKey)
    {
        var loading = new Transient(Loading);
        List<OutfitData> entries = [];
        List<OutfitDataDeal> deals = [];
        var file = Tech.Engine.Asset.LoadAsync<TextAsset>(assetKey);
        file.Deleted += _ =>
        {
            try
            {
                Load(new MemoryStream(file.Value.Bytes), entries, deals);
            }
            finally
            {
                loading.Delete();
            }
        };
        return (loading, (entries, deals));
    }

    /// <summary>Reads a catalogue into two lists. A list that is missing in the text is not changed.</summary>
    public static void Load(Stream stream, List<OutfitData> entries, List<OutfitDataDeal> deals)
    {
        using var reader = new StreamReader(stream);
        var text = reader.ReadToEnd();
        var file = text.Length == 0 ? [] : JObject.Parse(text);
        // Parse everything first, so that an invalid row does not leave half a catalogue.
        var newEntries = Rows(file["outfits"])?.ConvertAll(ParseObjectToData);
        var newDeals = Rows(file["deals"])?.ConvertAll(OutfitDataDeal.ParseObjectToData);
        Replace(entries, newEntries);
        Replace(deals, newDeals);
    }

    /// <summary>Makes these lists the catalogue, after finding the assets of all entries.</summary>
    public static void LoadData(List<OutfitData> entries, List<OutfitDataDeal> deals)
    {
        entries.ForEach(static entry => entry.FindAssets());
        All = entries;
        _masterDeal = deals;
        IsInitialized = true;
        Collection.Clear();
        entries.ForEach(static entry => Collection[entry.Asset] = entry);
    }

    /// <param name="objectName">The full name of an asset key.</param>
    public static OutfitData? GetDataByObjectName(string objectName) => Collection.GetValueOrDefault(objectName);

    public static OutfitData? GetDataByOutfitObject(object? outfit) => GetDataByObjectName(StudentData.GetOutfitOptionFromEnum(outfit));

    public static OutfitData? GetDataByKey(string? outfitKey) => Collection.Values.FirstOrDefault(outfit => outfit.OutfitKey == outfitKey);

    /// <summary>Returns the outfits for a slot, starting with the cheapest.</summary>
    public static List<OutfitData> GetOutfitData(OutfitSlot category, OutfitSuit suit, bool playerOutfitOnly) =>
        [.. OutfitsFor(category, suit).Where(outfit => outfit.IsPlayerOutfit || !playerOutfitOnly).OrderBy(static outfit => outfit.Cost)];

    public static OutfitData GetRandomOutfit(OutfitSuit suit, OutfitSlot slot) => GetOutfitData(slot, suit, true) is { Count: > 0 } outfits
        ? Rand.RandomItem(outfits)
        : throw new InvalidOperationException($"An outfit list of given requirements (slot={slot}, suit={suit}) doesn't have any items!");

    /// <summary>Returns the first free outfit for a slot.</summary>
    public static OutfitData GetDefault(Gender gender, OutfitSlot slot)
    {
        var outfit = FindDefault(gender, slot);
        Assert.NotNull(outfit, "No default outfit was found for {0}'s {1}", gender, slot);
        return outfit;
    }

    public static OutfitData? FindDefault(Gender gender, OutfitSlot slot) => OutfitsFor(slot, SuitOf(gender)).FirstOrDefault(static outfit => outfit.Cost == 0);

    /// <summary>Returns the asset key with a given name if the gender can wear it in the slot, or else null.</summary>
    /// <param name="useDefaultForBrokenData">Whether to return the default instead of null. Hats and extras have none.</param>
    public static object? GetValidOrDefaultAssetKey(Gender gender, OutfitSlot slot, string? text, bool useDefaultForBrokenData) =>
        OutfitsFor(slot, SuitOf(gender)).FirstOrDefault(outfit => outfit.Asset == text)?.Object
        ?? (useDefaultForBrokenData && slot is not (OutfitSlot.Hat or OutfitSlot.Extras) ? GetDefault(gender, slot).Object : null);

    public static List<string> GetAssetStringsForCollection(OutfitCategory category) =>
        [.. All.Select(static outfit => outfit.Asset).Where(asset => asset.Contains(category.ToString(), StringComparison.Ordinal))];

    public static OutfitDeal GetDeal(string category) => _masterDeal.Find(deal => deal.Category.ToString() == category)?.Deal ?? OutfitDeal.Sale;

    /// <summary>Not used at present.</summary>
    /// <param name="key">The full name of an asset key.</param>
    public static bool IsFree(string key)
    {
        var outfit = GetDataByObjectName(key);
        Assert.NotNull(outfit, "OutfitData for {0} does not exist!", key);
        return outfit.Cost == 0;
    }

    /// <summary>Returns the hairstyles in a hat's list that the gender can wear.</summary>
    public static List<object> ParseToStudentHairs(string? param, Gender gender) =>
        [.. Split(param).Select(name => OutfitsFor(OutfitSlot.Hair, SuitOf(gender)).FirstOrDefault(hair => hair.Type == name)?.Object).OfType<object>()];

    /// <summary>Returns the animations in a hat's list that the wardrobe's animator has.</summary>
    public static List<Animation> ParseToStudentAnimations(string? param)
    {
        var states = AssemblyUtil.GetStaticPropertiesOf<Animation>(typeof(StudentWardrobeAnimControllerAnimations));
        return [.. Split(param).Select(name => states.GetValueOrDefault(AssetHelper.SanitizeMemberName(name))).OfType<Animation>()];
    }

    public static List<string> Split(string? text) => string.IsNullOrEmpty(text) ? [] : [.. text.Split(',').Select(static item => item.Trim('\r', '\n'))];

    private static IEnumerable<OutfitData> OutfitsFor(OutfitSlot slot, OutfitSuit suit) =>
        All.Where(outfit => outfit.OutfitCategory == slot && outfit.Fits(suit));

    private static List<Dictionary<string, object?>>? Rows(JToken? rows) => rows?.ToObject<List<Dictionary<string, object?>>>();

    private static void Replace<T>(List<T> list, List<T>? rows)
    {
        if (rows == null)
            return;
        list.Clear();
        list.AddRange(rows);
    }

    private void FindAssets()
    {
        var key = AssemblyUtil.EnumParseOrNull(typeof(OutfitData), Asset);
        Assert.NotNull(key, "Asset for {0} is missing, please add or check the spelling.", Asset);
        var icon = StudentData.GetIconOptions(key).Find(icon => icon.ToString() == key.ToString());
        Assert.NotNull(icon, "Icon Asset for {0} is missing, please add or check the spelling.", key);
        Object = key;
        IconObject = icon;
    }
}
