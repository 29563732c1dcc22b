using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Numerics;
using Client.Activities.Songs.Timelines;
using Client.Assets.Activities.Common.Content;
using Client.Assets.Activities.SongsNew;
using GameEngine;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Code;
using WrenfoldTools.Content;

namespace WrenfoldTools.Songs;

/// <summary>Writes a template for each item that a timeline song can show, and the mappings that lead from item names to assets.</summary>
internal sealed class SongItemWriter
{
    public const string ItemTag = "Item";
    public const string OutfitTag = "Outfit";

    private const string ClothTemplate = "Activities/Songs_New/Cloth";

    private const int MaxThingsInRow = 4;
    private const float RowMetres = 5.2f;
    private const float HeightMetres = 2;
    private const float PictureShareOfCell = 0.88f;
    private const float NumberShareOfCell = 0.36f;
    private const float CardMarginMetres = 0.55f;

    private readonly TimelineSong _song;
    private readonly SongVocabItemMappings _mappings;
    private readonly Dictionary<string, JObject> _templates = [];

    /// <summary>The appearance of each item, with the gestures and the outfit that belong to it.</summary>
    private readonly Dictionary<string, string> _looksByItemName = [];

    public SongItemWriter(TimelineSong song)
    {
        _song = song;
        _mappings = new SongVocabItemMappings(song.Sheet.Type);
        foreach (var item in song.Sheet.Songs.SelectMany(static variation => variation.Items))
        {
            foreach (var (draw, words) in DrawsOf(item).Index())
                AddItem(item, draw, words);
        }

        _mappings.AllTags.AddRange(_mappings.Mappings.Values.SelectMany(static item => item.ItemMappings).Select(static mapping => mapping.Tag).Distinct());
    }

    /// <summary>The templates by asset path.</summary>
    public IReadOnlyDictionary<string, JObject> Templates => _templates;

    public byte[] WriteMappings()
    {
        using var stream = new MemoryStream();
        _mappings.Save(stream);
        return stream.ToArray();
    }

    private static TKey KeyOf<TKey>(SongItem item, string member) where TKey : struct, Enum => Enum.TryParse<TKey>(member, out var key)
        ? key
        : throw item.Entry.Fault($"\"{member}\" is no member of {typeof(TKey).Name}; after adding songs, ranges, gestures or outfits run ./tool code");

    private static JObject Sprite(string name, string sprite, int sortingOrder, Vector3 position, float scale) => new()
    {
        ["name"] = name,
        ["position"] = JsonVectors.Rounded(position),
        ["scale"] = scale,
        ["components"] = new JArray(new JObject { ["type"] = nameof(SpriteRenderer), ["sprite"] = sprite, ["sortingOrder"] = sortingOrder }),
    };

    /// <summary>Puts a picture of what the question asks for on the cloth, so that a child understands "Is it a cat?" before the cloth is lifted.</summary>
    private static JObject ClothWithGuess(SongItem item, Dictionary<string, string> words)
    {
        var firstWord = words[item.Song.Parameters[0]];
        var guess = new JObject
        {
            ["name"] = "Guess",
            ["components"] = new JArray(new JObject
            {
                ["type"] = nameof(SpriteRenderer),
                ["sprite"] = PictureSources.Words + item.PictureOf([firstWord]),
            }),
        };
        return new JObject { ["name"] = "Cloth", ["children"] = new JArray(guess) };
    }

    private static JObject Card(Vector3 centre, Vector2 size)
    {
        var card = Sprite("Card", "Looks/Card", sortingOrder: -10, centre, scale: 1);
        card["components"]![0]!["mode"] = "Sliced";
        card["components"]![0]!["size"] = new JArray(size.X + CardMarginMetres, size.Y + CardMarginMetres);
        return card;
    }

    /// <summary>The words of the item's parameters for each option that its random range can draw.</summary>
    private IEnumerable<Dictionary<string, string>> DrawsOf(SongItem item)
    {
        var words = item.Words.ToDictionary();
        if (item.Words.Where(static pair => SongItem.IsRandom(pair.Word)).ToList() is not [var (parameter, selector), .. var others])
            return [words];
        if (others.Count > 0 || !SongKeys.IsRange(selector))
            throw item.Entry.Fault("an item of a timeline song can have one random word, written as a range such as *[2-4]");
        var options = _song.Sheet.FindList(parameter)!.Words;
        try
        {
            return SongPlayer.GetPossibleItemIndices(selector, options.Count)
                .ConvertAll(index => new Dictionary<string, string>(words) { [parameter] = options[index] });
        }
        catch (FormatException fault)
        {
            throw item.Entry.Fault(fault.Message);
        }
    }

    private void AddItem(SongItem item, int draw, Dictionary<string, string> words)
    {
        var itemName = SongDataStep.CellOf(string.Join('_', item.Song.Parameters.Select(parameter => words[parameter])));
        var template = Template(item, words);
        var gestures = _song.Kids.Where(static kid => kid.Gestures.Count > 0).Select(kid => kid.GestureFor(item));
        var looks = $"{template} {item["outfit"]} {string.Join(' ', gestures)}";
        if (!_looksByItemName.TryAdd(itemName, looks))
        {
            if (looks != _looksByItemName[itemName])
                throw item.Entry.Fault("another item has the same words but looks different");
            return;
        }

        var key = SongKeys.ItemKey(_song.Sheet.Family, item.Song.Name, item.Slot, draw);
        _templates[$"{SongKeys.ItemFolder}/{key}"] = template;
        var mapping = new SongVocabItemMapping(itemName);
        _mappings.Mappings[itemName] = mapping;
        mapping.ItemMappings.Add(new SongItemMapping(ItemTag, KeyOf<Items>(item, key), typeof(ObjectTemplate)));
        foreach (var kid in _song.Kids.Where(static kid => kid.Gestures.Count > 0))
        {
            var gesture = KeyOf<Clips>(item, SongKeys.ClipKey(_song.Sheet.Family, kid.GestureFor(item)));
            mapping.ItemMappings.Add(new SongItemMapping(kid.Role, gesture, typeof(AnimationClip)));
        }

        if (item["outfit"] is { } outfit)
            mapping.ItemMappings.Add(new SongItemMapping(OutfitTag, KeyOf<Outfits>(item, outfit), typeof(TextAsset)));
    }

    private JObject Template(SongItem item, Dictionary<string, string> words)
    {
        var template = _song.HasCloth
            ? new JObject { ["template"] = ClothTemplate }
            : new JObject { ["components"] = new JArray(new JObject { ["type"] = nameof(Animator) }) };
        template["name"] = ItemTag;
        var children = new JArray(words.ContainsKey(SongItem.CountParameter) ? CountedThings(item, words) : SingleThing(item));
        if (_song.HasCloth)
            children.Add(ClothWithGuess(item, words));
        template["children"] = children;
        return template;
    }

    private IEnumerable<JObject> SingleThing(SongItem item)
    {
        var placeName = item["place"] ?? _song.Sheet.Root.Require("items").Text;
        var place = _song.Stage.Entries("place").FirstOrDefault(entry => entry.Text == placeName)
            ?? throw item.Entry.Fault($"there is no place \"{placeName}\"");
        var centre = TimelineSong.VectorOf(place.Require("at"));
        var metres = place.ParseNumber(place["size"]);
        return [Card(centre, new Vector2(metres)), Thing(1, item.Picture, centre, metres)];
    }

    /// <summary>Creates the things that the item's number counts, in one row or two. Each has the numeral that appears when it is counted.</summary>
    private IEnumerable<JObject> CountedThings(SongItem item, Dictionary<string, string> words)
    {
        var numbers = _song.Sheet.FindList(SongItem.CountParameter)!.Words;
        var count = numbers.ToList().IndexOf(words[SongItem.CountParameter]) + 1;
        var thingWords = words.Where(static pair => pair.Key != SongItem.CountParameter).Select(static pair => pair.Value).ToArray();
        var picture = item["picture"] == null ? item.PictureOf(thingWords) : item.Picture;
        var rows = count > MaxThingsInRow ? 2 : 1;
        var columns = (count + rows - 1) / rows;
        var cell = MathF.Min(RowMetres / columns, HeightMetres / rows);
        yield return Card(Vector3.Zero, new Vector2(columns, rows) * cell);
        for (var i = 0; i < count; i++)
        {
            var (row, column) = Math.DivRem(i, columns);
            var thingsInRow = Math.Min(columns, count - row * columns);
            var centre = new Vector3(column - (thingsInRow - 1) / 2f, (rows - 1) / 2f - row, 0) * cell;
            var thing = Thing(i + 1, picture, centre, cell * PictureShareOfCell);
            var numeralScale = cell * NumberShareOfCell / VectorStep.SpriteMetres;
            var numeral = Sprite("Numeral", PictureSources.Words + item.PictureNamed(numbers[i]), sortingOrder: -4, Vector3.Zero, numeralScale);
            var corner = new Vector3(1, -1, 0) * cell * (1 - NumberShareOfCell) / 2;
            var number = new JObject { ["name"] = "Number", ["position"] = JsonVectors.Rounded(corner), ["children"] = new JArray(numeral) };
            ((JArray)thing["children"]!).Add(number);
            yield return thing;
        }
    }

    private static JObject Thing(int number, Pictures picture, Vector3 centre, float metres) => new()
    {
        ["name"] = $"Thing {number}",
        ["position"] = JsonVectors.Rounded(centre),
        ["children"] = new JArray(Sprite("Picture", PictureSources.Words + picture, sortingOrder: -5, Vector3.Zero, metres / VectorStep.SpriteMetres)),
    };
}
