using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Activities2D.CountingSheep.Sequences;
using GameEngine;
using Tech.Engine;
using Tech.General;

namespace Client.Activities.Activities2D.CountingSheep;

// The animals of a round, and where they stand.
public sealed partial class CountingSheepActivity
{
    /// <summary>From this number on the animals stand in rows, or they could not be counted.</summary>
    private const int FewestInRows = 12;

    /// <summary>From any spot of the field, that far to the side is out of sight.</summary>
    private const float WayIn = 5;

    private static readonly Rect Field = new(-2.5f, -1.65f, 5, 1.15f);

    /// <summary>Spots for some animals, in no order.</summary>
    public static List<Vector3> FindSpots(int count) => count < FewestInRows ? RandomSpots(count) : RowSpots(count);

    /// <summary>The nearer an animal stands, the larger it is.</summary>
    public static float ScaleAt(float y) => MathF.Abs(y - (Field.Y + Field.Height) / Field.Height) + 0.5f;

    private static List<Vector3> RandomSpots(int count)
    {
        var x = RandomShares(count);
        var y = RandomShares(count);
        return [.. x.Zip(y, PlaceInField)];
    }

    /// <summary>Numbers up to 1 whose distances differ little, in no order.</summary>
    private static List<float> RandomShares(int count)
    {
        var shares = new List<float>();
        var sum = 0f;
        for (var i = 0; i < count; i++)
            shares.Add(sum += Rand.NextFloat(2, 3));
        return Rand.ToRandomizedOrder(shares.ConvertAll(share => share / sum));
    }

    private static List<Vector3> RowSpots(int count)
    {
        const int fewestInLastRows = 6;
        var rows = count < 11 ? 2 : count < 16 ? 3 : 4;
        var columns = (count + rows - 1) / rows;
        var spots = new List<Vector3>();
        for (var row = 0; spots.Count < count; row++)
        {
            var left = count - spots.Count;
            if (left < fewestInLastRows)
                columns = left;
            var stray = new Vector2(0.15f, 0.05f) * (row + 1);
            for (var column = 0; column < columns; column++)
            {
                var spot = PlaceInField(column / (columns - 1f), row / (rows - 1f));
                spots.Add(spot + new Vector3(Rand.NextFloat(-stray.X, stray.X), Rand.NextFloat(-stray.Y, stray.Y), 0));
            }
        }

        return Rand.ToRandomizedOrder(spots);
    }

    private static Vector3 PlaceInField(float x, float y) => new(Field.X + x * Field.Width, Field.Y + y * Field.Height, 0);

    private void AddAnimals(AnimalSelection kinds, int round)
    {
        var animals = Enumerable.Repeat(_mainAnimal, _mainAnimalCount).ToList();
        if (round >= 1)
            animals.AddRange([kinds.SecondaryAnimal, kinds.SecondaryAnimal]);
        if (round >= 2)
            animals.AddRange([kinds.TiertaryAnimal, kinds.TiertaryAnimal, kinds.SecondaryAnimal]);

        foreach (var (kind, spot) in animals.Zip(FindSpots(animals.Count)))
        {
            var animal = _animalMaster.Copy();
            animal.SetAnimal(kind, _assetLoader.GetSprite((int)kind));
            animal.SetPositions(spot + Vector3.UnitX * (spot.X >= 0 ? WayIn : -WayIn), spot);
            _animals.Add(animal);
        }
    }

    /// <summary>Lets the animals run in, from the back to the front.</summary>
    private IEnumerator ShowAnimals()
    {
        foreach (var animal in _animals.OrderByDescending(static animal => animal.Position.Y).ToList())
        {
            animal.SetCustomScale(new Vector3(ScaleAt(animal.Position.Y)));
            animal.BringToFront();
            NewCoroutine(animal.MoveOnScreen);
            yield return 150;
        }
    }
}
