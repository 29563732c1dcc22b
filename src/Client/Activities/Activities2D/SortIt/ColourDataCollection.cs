using System.Collections.Generic;
using Tech.General;

namespace Client.Activities.Activities2D.SortIt;

/// <summary>All things of one colour.</summary>
public sealed class ColourDataCollection(SortingColour colour, ColourData[] data) : List<ColourData>(data)
{
    public SortingColour Colour => colour;

    /// <summary>Picks a number of different things.</summary>
    public List<ColourData> GetColourData(int count)
    {
        var picked = new List<ColourData>();
        while (picked.Count < count)
            picked.Add(Rand.RandomItem(this, exclude: picked));
        return picked;
    }
}
