using System;
using System.Collections.Generic;
using System.Linq;
using Tech.General;
using Narrator = Client.Assets.Activities.VoiceOver.Narrator;
using Pictures = Client.Assets.Activities.Common.Content.Pictures;

namespace Client.Activities.Activities2D.SortIt;

/// <summary>All that can be sorted, and the praise for having done it.</summary>
public static class ColourDataLoader
{
    private const string OwnPictures = "Activities/SortIt/Things/";

    private static readonly List<string> Praises = ["Well done!", "Fantastic!", "Good job!"];
    private static readonly string[] Rainbow = ["#9400D3", "#4B0082", "#0000FF", "#00FF00", "#FFFF00", "#FF7F00", "#FF0000"];

    /// <summary>Names of pictures. A star marks a thing whose usual picture has another colour, and which has one of its own here.</summary>
    private static readonly Dictionary<SortingColour, string> Things = new()
    {
        [SortingColour.Yellow] = "Lemon Banana Helmet* Mango* Moon* Ruler* Star Sun* YellowCar",
        [SortingColour.Red] = "Apple Apples Balloon Bed* Cherry RedFlower",
        [SortingColour.Green] = "Olive Pear* Tree Lime Limes Snake Snakes Board GreenCar",
        [SortingColour.Black] = "BlackCar BlackCat BlackChair BlackDuck BlackFlower BlackHorse",
        [SortingColour.Blue] = "Bath* Car* Fish Keyboard* Lizard* Pen BlueCat",
        [SortingColour.Brown] = "Book* Bookcase Chicken* Cupboard Desk Horse Nut Pot* Rat* Table Teddy* Toy* BrownCat BrownChair",
        [SortingColour.Pink] = "Peach* Pig Pigs Rubber PinkChair",
        [SortingColour.Purple] = "Bus* Grapes Grape Plum Plums PurpleCat PurpleDuck PurpleFlower PurpleHorse",
        [SortingColour.Grey] = "Goat* Mouse Sheep* GreyCat GreyDuck GreyFlower",
    };

    public static List<ColourData> GetColourData(SortingColour colour) => [.. Things[colour].Split(' ').Select(name => Entry(colour, name))];

    public static List<SortingColour> GetRandomSortingColours(int count) => Rand.RandomItem(Things.Keys, count);

    /// <summary>A praise, letter by letter, each in the next colour of the rainbow.</summary>
    public static IEnumerable<string> GetRainbowText() =>
        Rand.RandomItem(Praises).Select(static (letter, place) => $"<color={Rainbow[place % Rainbow.Length]}>{letter}</color>");

    private static ColourData Entry(SortingColour colour, string entry)
    {
        var name = entry.TrimEnd('*');
        return new ColourData(colour, Enum.Parse<Narrator>(name.Replace($"{colour}", "")), name == entry ? Enum.Parse<Pictures>(name) : OwnPictures + name);
    }
}
