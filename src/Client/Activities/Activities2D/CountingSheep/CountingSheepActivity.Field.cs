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

// The animals of a round and their positions.
public sealed partial class CountingSheepActivity
{
    /// <summary>The smallest number of animals that stand in rows, because they would be too hard to count otherwise.</summary>
    private const int FewestInRows = 12;

    /// <summary>The distance that an animal runs to its spot. It is long enough to begin out of view.</summary>
    private const float RunInDistance = 5;

    private const float BetweenEntrancesSeconds = 0.15f;

    /// <summary>The height in the scene towards which animals become smaller.</summary>
    private const float VanishingY = -0.43478f;

    /// <summary>The scale of an animal at that height.</summary>
    private const float SmallestScale = 0.5f;

    private static readonly Rect Field = new(-2.5f, -1.65f, 5, 1.15f);

    /// <summary>The greatest random distance of an animal in the first row from its place. It grows with each row.</summary>
    private static readonly Vector2 RowJitter = new(0.15f, 0.05f);

    /// <summary>Positions for a number of animals, in random order.</summary>
    public static List<Vector3> FindSpots(int count) => count < FewestInRows ? RandomSpots(count) : RowSpots(count);

    /// <summary>The scale of an animal by its position: the nearer it stands, the larger it is.</summary>
    public static float ScaleAt(float y) => MathF.Abs(y - VanishingY) + SmallestScale;

    private static List<Vector3> RandomSpots(int count)
    {
        var x = RandomShares(count);
        var y = RandomShares(count);
        return [.. x.Zip(y, PlaceInField)];
    }

    /// <summary>Numbers from 0 to 1 with similar distances, in random order.</summary>
    private static List<float> RandomShares(int count)
    {
        var shares = new List<float>();
        var sum = 0f;
        for (var i = 0; i < count; i++)
        {
            sum += Rand.NextFloat(2, 3);
            shares.Add(sum);
        }

        return Rand.ToRandomizedOrder(shares.ConvertAll(share => share / sum));
    }

    private static List<Vector3> RowSpots(int count)
    {
        var spots = new List<Vector3>();
        foreach (var place in RowArrangement.PlacesFor(count))
        {
            var jitter = RowJitter * (place.Row + 1);
            var offset = new Vector3(Rand.NextFloat(-jitter.X, jitter.X), Rand.NextFloat(-jitter.Y, jitter.Y), 0);
            spots.Add(PlaceInField(place.X, place.Y) + offset);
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
            var animal = _animalMaster.Clone();
            animal.SetAnimal(kind, _assetLoader.GetSprite((int)kind));
            animal.SetPositions(spot + Vector3.UnitX * (spot.X >= 0 ? RunInDistance : -RunInDistance), spot);
            _animals.Add(animal);
        }
    }

    /// <summary>A routine in which the animals run in, beginning with those at the back.</summary>
    private IEnumerator ShowAnimals()
    {
        foreach (var animal in _animals.OrderByDescending(static animal => animal.Position.Y).ToList())
        {
            animal.SetCustomScale(new Vector3(ScaleAt(animal.Position.Y)));
            animal.BringToFront();
            NewCoroutine(animal.MoveOnScreen);
            yield return BetweenEntrancesSeconds;
        }
    }
}
