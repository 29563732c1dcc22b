using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using Client.Areas;
using Client.CharacterCustomization;
using Client.GameData.Common;
using GameEngine;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Tech.Engine;
using Tech.Flow;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Shared.Account;
using Velmont.Wrenfold.Shared.World;

namespace Client.Physicals;

// Reads the data from the avatar of an account, and converts it to and from JSON.
public sealed partial class StudentData
{
    private const string InvalidData = "Given JSON data is invalid!";

    /// <summary>Returns the text form of an outfit: the full name of its asset key.</summary>
    public static string GetOutfitOptionFromEnum(object? outfit) => outfit == null ? "null" : $"{outfit.GetType().FullName}.{outfit}";

    /// <summary>Reads the avatar of an account, without outfits that the catalogue does not contain.</summary>
    public static StudentData GetFromAvatar(Avatar avatar)
    {
        static object? Worn(string? key) => OutfitData.GetDataByKey(key)?.Object;

        return new StudentData(
            avatar.Name, avatar.Gender, avatar.SkinValue, avatar.EyeValue, avatar.HairColor,
            Worn(avatar.Hair), Worn(avatar.Hat), Worn(avatar.Top), Worn(avatar.Bottom), Worn(avatar.Shoes), Worn(avatar.Extras), AreaNames.Undefined)
        {
            GenderDidSelect = avatar.SelectedGender,
        };
    }

    /// <param name="useDefaultForBrokenData">Whether hair and clothes that the catalogue does not offer for the gender are replaced with its defaults.</param>
    public static StudentData FromJson(string json, bool useDefaultForBrokenData = true)
    {
        var record = (JObject)Decode(json);

        JToken Value(string key) => record[key] ?? throw new KeyNotFoundException($"The avatar has no \"{key}\".");
        string? Text(string key) => Value(key) is { Type: JTokenType.String } text ? (string?)text : null;
        float Number(string key) => float.Parse((string)Value(key)!, CultureInfo.InvariantCulture);

        var data = new StudentData
        {
            Name = Text("Name"),
            Gender = Enum.Parse<Gender>(Text("Gender")!),
            SkinValue = Number("SkinValue"),
            EyeValue = Number("EyeValue"),
            HairColor = Enum.Parse<HairColor>(Text("HairColor")!),
            Area = Enum.Parse<AreaNames>(Text("Area")!),
        };
        foreach (var (slot, _) in Slots)
            data.SetOutfit(slot, OutfitData.GetValidOrDefaultAssetKey(data.Gender, slot, Text(slot.ToString()), useDefaultForBrokenData));
        return data;
    }

    public static StudentData LoadFromStream(Stream stream, bool useDefaultForBrokenData = true)
    {
        using var reader = new StreamReader(stream);
        return FromJson(reader.ReadToEnd(), useDefaultForBrokenData);
    }

    public static StudentData LoadFromTextAsset(TextAsset textAsset, bool useDefaultForBrokenData = true) => FromJson(textAsset.Text, useDefaultForBrokenData);

    /// <summary>Not used at present.</summary>
    /// <returns>The data, or null if the file does not exist.</returns>
    public static StudentData? LoadFromDisk(string path, bool useDefaultForBrokenData = true) =>
        File.Exists(path) ? LoadFromStream(File.OpenRead(path), useDefaultForBrokenData) : null;

    /// <summary>Loads data from the content pack. If the file is broken, the future ends without a value.</summary>
    public static Future<StudentData> LoadFromDisk_Engine(object assetKey, Scope scope)
    {
        var look = scope.NewFuture<StudentData>();
        Asset.LoadAsync<TextAsset>(assetKey, scope, text =>
        {
            try
            {
                look.SetValue(LoadFromTextAsset(text));
            }
            finally
            {
                // Otherwise the caller would wait forever.
                look.Delete();
            }
        });
        return look;
    }

    /// <summary>Writes the avatar as JSON. Not used at present.</summary>
    public string ToJson()
    {
        var record = new JObject
        {
            ["Name"] = Name,
            ["Gender"] = Gender.ToString(),
            ["SkinValue"] = SkinValue,
            ["EyeValue"] = EyeValue,
            ["HairColor"] = HairColor.ToString(),
        };
        foreach (var slot in Enum.GetValues<OutfitSlot>())
            record[slot.ToString()] = GetOutfitOptionFromEnum(GetOutfit(slot));
        record["Area"] = Area.ToString();
        return record.ToString();
    }

    private static JToken Decode(string json)
    {
        // A name may look like a date.
        using var reader = new JsonTextReader(new StringReader(json)) { DateParseHandling = DateParseHandling.None };
        try
        {
            var value = JToken.ReadFrom(reader);
            return value.Type == JTokenType.Null ? throw new InvalidOperationException(InvalidData) : value;
        }
        catch (JsonException exception)
        {
            throw new InvalidOperationException(InvalidData, exception);
        }
    }
}
