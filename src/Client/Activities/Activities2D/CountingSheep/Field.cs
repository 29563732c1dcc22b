using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Tech.General;

namespace Client.Activities.Activities2D.CountingSheep;

/// <summary>Where the animals stand.</summary>
public static class Field
{
    private const int MostScattered = 11;
    private const int Rows = 3;
    private const int Tries = 60;

    private static readonly Rect Area = new(-2.5f, -1.65f, 5, 1.15f);

    /// <summary>Places for so many animals, in no order. A few are scattered; many stand in rows, or they would hide each other.</summary>
    public static List<Vector3> Spots(int count) =>
        Enumerable.Range(0, Tries).Select(_ => count <= MostScattered ? Scattered(count) : InRows(count)).MaxBy(TightestGap)!;

    /// <summary>Those in front are larger.</summary>
    public static float ScaleAt(Vector3 spot) => MathF.Abs(spot.Y - (Area.Y + Area.Height) / Area.Height) + 0.5f;

    /// <summary>The distance of the two closest animals, measured by their size: one that is hidden can't be counted.</summary>
    private static float TightestGap(List<Vector3> spots) => spots
        .SelectMany((spot, place) => spots.Skip(place + 1).Select(other => Vector3.Distance(spot, other) / (ScaleAt(spot) + ScaleAt(other))))
        .DefaultIfEmpty().Min();

    private static Vector3 At(float across, float up) => new(Area.X + across * Area.Width, Area.Y + up * Area.Height, 0);

    private static List<Vector3> Scattered(int count) => [.. Shares(count).Zip(Shares(count), At)];

    /// <summary>Shuffled numbers between 0 and 1 that keep their distance from each other.</summary>
    private static List<float> Shares(int count)
    {
        var (middles, sum) = (new List<float>(), 0f);
        while (middles.Count < count)
        {
            var room = Rand.NextFloat(2, 3);
            middles.Add(sum + room / 2);
            sum += room;
        }

        return Rand.ToRandomizedOrder(middles.ConvertAll(middle => middle / sum));
    }

    private static List<Vector3> InRows(int count)
    {
        var spots = new List<Vector3>();
        foreach (var (row, places) in Enumerable.Range(0, count).Chunk((count + Rows - 1) / Rows).Index())
        {
            var stray = (row + 1) * new Vector3(0.15f, 0.05f, 0);
            for (var column = 0; column < places.Length; column++)
                spots.Add(At(column / (places.Length - 1f), row / (Rows - 1f)) + stray * new Vector3(Rand.NextFloat(-1, 1), Rand.NextFloat(-1, 1), 0));
        }

        return Rand.ToRandomizedOrder(spots);
    }
}
