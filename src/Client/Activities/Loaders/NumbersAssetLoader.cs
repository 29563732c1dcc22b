using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Assets.Activities.Common.Content;
using Client.Assets.Activities.VoiceOver;
using GameEngine;
using Tech.Engine;

namespace Client.Activities;

/// <summary>Loads the spoken names and the pictures of the numbers from one to at most twenty.</summary>
public sealed class NumbersAssetLoader
{
    private static readonly string[] Names =
    [
        "One", "Two", "Three", "Four", "Five", "Six", "Seven", "Eight", "Nine", "Ten",
        "Eleven", "Twelve", "Thirteen", "Fourteen", "Fifteen", "Sixteen", "Seventeen", "Eighteen", "Nineteen", "Twenty",
    ];

    private readonly List<AudioClip> _numbersAudio = [];
    private readonly List<Sprite> _numbersGraphics = [];

    public IEnumerator LoadNumbersAudio(Scope scope, int maxNumberToLoad) => Load<Narrator, AudioClip>(scope, maxNumberToLoad, _numbersAudio.Add);

    public IEnumerator LoadNumbersGraphics(Scope scope, int maxNumberToLoad) =>
        Load<Pictures, Texture>(scope, maxNumberToLoad, picture => _numbersGraphics.Add(picture.CreateSprite()));

    public AudioClip GetNumberAudio(int number) => _numbersAudio[number - 1];

    public Sprite GetNumberSprite(int number) => _numbersGraphics[number - 1];

    private static IEnumerator Load<TKey, TAsset>(Scope scope, int count, Action<TAsset> add)
        where TKey : struct, Enum
        where TAsset : EngineObject
    {
        foreach (var asset in Names.Take(count).Select(name => Asset.LoadAsync<TAsset>(Enum.Parse<TKey>(name), scope)).ToList())
        {
            // Waiting for an asset that has already loaded would cost a frame.
            if (!asset.IsDeleted)
                yield return asset;
            add(asset.Value);
        }

        // This is checked last, so that the numbers that exist have been loaded even for a caller that asks for too many.
        ArgumentOutOfRangeException.ThrowIfGreaterThan(count, Names.Length);
    }
}
