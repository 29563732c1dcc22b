/*
 * Loads the dot pictures in ascending order into a list, from which they are then looked up by
 * number.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Tech.Engine;
using Dots = Client.Assets.Activities.DigitalActivities.NumberMatchUp.Dots;

namespace Client.Activities.DigitalActivities.MatchMaster;

/// <summary>Loads pictures of dots, starting with one dot.</summary>
public sealed class NumbersMatchAssetLoader
{
    private readonly List<Sprite> _dominosGraphics = [];

    public IEnumerator LoadDominosGraphics(Scope scope, int maxNumberToLoad)
    {
        var numbers = Enumerable.Range(1, maxNumberToLoad);
        // ToList starts all loads at once, and the loop then waits for them in numerical order,
        // which keeps the list sorted.
        foreach (var picture in numbers.Select(number => Asset.LoadAsync<Sprite>(Enum.Parse<Dots>($"Dot{number}"), scope)).ToList())
        {
            yield return picture;
            _dominosGraphics.Add(picture.Value);
        }
    }

    /// <summary>
    /// Valid from 1 to the number loaded, as 1 is at index 0. Other numbers throw.
    /// </summary>
    public Sprite GetDominosSprite(int number) => _dominosGraphics[number - 1];
}
