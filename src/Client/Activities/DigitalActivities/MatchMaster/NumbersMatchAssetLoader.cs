using System;
using System.Collections;
using System.Collections.Generic;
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
        for (var number = 1; number <= maxNumberToLoad; number++)
        {
            var picture = Asset.LoadAsync<Sprite>(Enum.Parse<Dots>($"Dot{number}"), scope);
            yield return picture;
            _dominosGraphics.Add(picture.Value);
        }
    }

    public Sprite GetDominosSprite(int number) => _dominosGraphics[number - 1];
}
