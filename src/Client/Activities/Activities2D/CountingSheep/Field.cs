using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Tech.General;

namespace Client.Activities.Activities2D.CountingSheep;

/// <summary>Where the animals stand: each on a place of its own, for one that is hidden can't be counted.</summary>
public static class Field
{
    private const int Columns = 5;
    private const int Rows = 3;
    private const float BackRow = -0.35f;

    private static readonly Vector2 Step = new(1.15f, -0.74f);

    /// <summary>How far an animal may stand from the middle of its place, so that the rows don't look like rows.</summary>
    private static readonly Vector2 Stray = new(0.13f, 0.08f);

    /// <summary>Places for up to fifteen animals, in no order.</summary>
    public static List<Vector3> Spots(int count) => Rand.RandomItem(Enumerable.Range(0, Columns * Rows), count).ConvertAll(SpotOf);

    /// <summary>Those in front are larger; those at the back can still be told apart from the last row of a room.</summary>
    public static float ScaleAt(Vector3 spot) => 1.25f + 0.22f * (BackRow - spot.Y);

    // Every other row stands in the gaps of its neighbours.
    private static Vector3 SpotOf(int place)
    {
        var (row, column) = int.DivRem(place, Columns);
        var middle = Step * new Vector2(column - Columns / 2 + row % 2 * 0.5f - 0.25f, row) + Vector2.UnitY * BackRow;
        return new Vector3(middle + Stray * new Vector2(Rand.NextFloat(-1, 1), Rand.NextFloat(-1, 1)), 0);
    }
}
