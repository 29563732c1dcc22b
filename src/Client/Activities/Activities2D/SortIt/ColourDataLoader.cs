using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Materials = Client.Assets.Activities.SortIt.Materials;
using Narrator = Client.Assets.Activities.VoiceOver.Narrator;
using Pictures = Client.Assets.Activities.Common.Content.Pictures;

namespace Client.Activities.Activities2D.SortIt;

/// <summary>The things that can be sorted, the materials of the buckets, and the final praise.</summary>
public sealed class ColourDataLoader
{
    private const string OwnPictures = "Activities/SortIt/Things/";

    private static readonly List<string> Praises = ["Well done!", "Fantastic!", "Good job!"];
    private static readonly string[] Rainbow = ["#9400D3", "#4B0082", "#0000FF", "#00FF00", "#FFFF00", "#FF7F00", "#FF0000"];

    /// <summary>For each colour, a function that loads the material of its bucket.</summary>
    public Dictionary<SortingColour, Func<Scope, Future<Material>>> KidMaterialLoaderMap { get; } = Enum.GetValues<SortingColour>()
        .ToDictionary<SortingColour, SortingColour, Func<Scope, Future<Material>>>(
            static colour => colour, static colour => scope => Asset.LoadAsync<Material>(EnumUtil.Convert<Materials>(colour), scope));

    /// <summary>The things by colour. An asterisk marks things for which this game has its own picture, because the common one has another colour.</summary>
    public List<ColourDataCollection> ColourData { get; } =
    [
        Collect(SortingColour.Yellow, "Lemon Banana Helmet* Mango* Moon* Ruler* Star* Sun* YellowCar"),
        Collect(SortingColour.Red, "Apple Apples Balloon Bed* Cherry RedFlower"),
        Collect(SortingColour.Green, "Olive Pear* Tree Lime Limes Snake Snakes Board GreenCar"),
        Collect(SortingColour.Black, "BlackCar BlackCat BlackChair BlackDuck BlackFlower BlackHorse"),
        Collect(SortingColour.Blue, "Bath* Car* Fish* Keyboard* Lizard* Pen BlueCat"),
        Collect(SortingColour.Brown, "Book* Bookcase* Chicken* Cupboard Desk Horse Nut* Pot* Rat* Table Teddy* Toy* BrownCat BrownChair"),
        Collect(SortingColour.Pink, "Peach* Pig Pigs Rubber PinkChair"),
        Collect(SortingColour.Purple, "Bus* Grapes Grape Plum Plums PurpleCat PurpleDuck PurpleFlower PurpleHorse"),
        Collect(SortingColour.Grey, "Goat* Mouse Sheep* GreyCat GreyDuck GreyFlower"),
    ];

    public static List<SortingColour> GetRandomSortingColours(int count)
    {
        var picked = new List<SortingColour>();
        while (picked.Count < count)
            picked.Add(Rand.RandomEnumVal(exclude: picked));
        return picked;
    }

    /// <summary>A random praise in rainbow colours, with a "|" after each letter.</summary>
    public static string GetRainbowText() =>
        string.Concat(Rand.RandomItem(Praises).Select(static (letter, place) => $"<color={Rainbow[place % Rainbow.Length]}>{letter}</color>|"));

    public ColourDataCollection Of(SortingColour colour) => ColourData.First(things => things.Colour == colour);

    private static ColourDataCollection Collect(SortingColour colour, string things) =>
        new(colour, Array.ConvertAll(things.Split(' '), thing => MakeThing(colour, thing)));

    private static ColourData MakeThing(SortingColour colour, string thing)
    {
        var name = thing.TrimEnd('*');
        var picture = Enum.Parse<Pictures>(name);
        if (name != thing)
            return new ColourData(colour, picture, OwnPictures + name);

        // The narrator calls a yellow car a car.
        return name.StartsWith($"{colour}", StringComparison.Ordinal)
            ? new ColourData(colour, Enum.Parse<Narrator>(name[$"{colour}".Length..]), picture)
            : new ColourData(colour, picture);
    }
}
