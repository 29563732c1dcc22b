/*
 * Holds the content of the counting game that is loaded at run time. The loading routines must
 * have ended before a sprite or a number's audio is fetched, because the getters only read what
 * was stored. The theme is not stored here but returned as a future.
 */
using System;
using System.Collections;
using System.Linq;
using Client.Activities.Activities2D.CountingSheep.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using FirstTheme = Client.Assets.Activities.CountingSheep.Physicals_.Themes.N1;
using Pictures = Client.Assets.Activities.Common.Content.Pictures;

namespace Client.Activities.Activities2D.CountingSheep;

/// <summary>Loads the animals' pictures, the spoken numbers and the landscapes of the counting game.</summary>
public sealed class CountingSheepAssetLoader
{
    private const int SpokenNumbers = 20;

    /// <summary>
    /// The enum's values run from 0 without gaps, so a picture's index here equals the number of
    /// its animal.
    /// </summary>
    private static readonly Pictures[] AnimalPictures = Array.ConvertAll(Enum.GetValues<AnimalType>(), static kind => EnumUtil.Convert<Pictures>(kind));

    private readonly Sprite[] _animalSprites = new Sprite[AnimalPictures.Length];
    private readonly NumbersAssetLoader _numbers = new();

    public IEnumerator GetAnimalIcons(Scope scope)
    {
        // Loads may end in any order, as each callback writes to its own slot; the barrier waits
        // for all of them.
        yield return scope.NewBarrier([.. AnimalPictures.Select((key, kind) => Asset.LoadAsync<Sprite>(key, scope, sprite => _animalSprites[kind] = sprite))]);
    }

    /// <param name="animalType">The number of an <see cref="AnimalType"/>.</param>
    public Sprite GetSprite(int animalType) => _animalSprites[animalType];

    public IEnumerator LoadNumbersAudio(CountingSheepActivity countingSheepActivity) =>
        _numbers.LoadNumbersAudio(countingSheepActivity, SpokenNumbers);

    public AudioClip GetNumberAudio(int number) => _numbers.GetNumberAudio(number);

    /// <summary>Loads the theme of a random folder. The folders are numbered from 1 without gaps.</summary>
    public Future<CountingTheme> GetRandomTheme(Scope scope)
    {
        var root = Asset.GetMapping<ObjectTemplate>(FirstTheme.Background).GetOneUpDir();
        var count = 0;
        // Counting stops at the first gap: with folders 1, 2 and 4 the count is 2, and folder 4 is
        // never chosen.
        while (Asset.MappingExists($"{root}{count + 1}/Background.prefab"))
            count++;
        if (count == 0)
            throw new InvalidOperationException("No Counting Themes setup");

        // The upper bound is exclusive, so three folders give NextInt(1, 4) and a number from 1 to
        // 3.
        var folder = $"{root}{Rand.NextInt(1, count + 1)}/";
        var background = Asset.LoadAsync<ObjectTemplate>(folder + "Background.prefab", scope);
        var button = Asset.LoadAsync<ObjectTemplate>(folder + "Button.prefab", scope);
        var wow = Asset.LoadAsync<ObjectTemplate>(folder + "Wow.prefab", scope);
        // The values are read inside the callback, which runs once all three templates are there.
        return scope.WhenAll([background, button, wow], () => new CountingTheme(background.Value, button.Value, wow.Value));
    }
}
