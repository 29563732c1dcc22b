using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Learning;
using Client.TeacherPlatform;
using GameEngine;
using GameWorld.Core;
using GameWorld.Learning.Core;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Velmont.Curriculum.Data.Objects;
using Velmont.Wrenfold.Shared.Learning;
using static Client.Areas.Guidance.BreadCrumbPhysical;

namespace Client.Areas.Guidance;

/// <summary>Spells a word along the trail: its letters one after another, then its picture, and so again.</summary>
/// <param name="letters">Each with its sound, in the order of the word.</param>
/// <param name="assets">The word's picture and sound, if it has any.</param>
public sealed class WordTrail(IReadOnlyList<(string Text, AudioClip? Sound)> letters, WordAssets? assets)
{
    /// <summary>Every so many crumbs there is one that is more than a dot.</summary>
    public const int LetterFrequency = 5;

    public Texture? Picture => assets?.Texture;

    /// <summary>Chooses a word of the child's level that she cannot read yet.</summary>
    /// <param name="scope">Who keeps picture and sounds.</param>
    /// <param name="loaded">Gets null if there is no word that can be spelled.</param>
    public static IEnumerator Load(Scope scope, Action<WordTrail?> loaded)
    {
        if (ChooseWord() is not { } word || !CanUsePhonics(word))
        {
            loaded(null);
            yield break;
        }

        var assets = CurriculumAssetMap.ContainsId(word.ID) ? word.LoadAssets<CurriculumWordAssetMapping, WordAssets>(scope) : null;
        var phonics = word.Phonics!.OfType<CurriculumPhonic>().ToList();
        var sounds = phonics.ConvertAll(phonic => phonic.Phoneme!.LoadAssets<PhonemeAssetMapping, PhonemeAssets>(scope));
        yield return scope.NewBarrier([assets, .. sounds]);
        loaded(new WordTrail([.. phonics.Select((phonic, i) => (phonic.Grapheme!.Symbol!, ValueOf(sounds[i])?.AudioClip))], ValueOf(assets)));
    }

    /// <summary>Marks as many whole words as there is room for, at the child's end.</summary>
    /// <param name="crumbs">From the goal to the child.</param>
    public void Lay(ReadOnlySpan<Crumb> crumbs)
    {
        var marks = letters.Count + 1;
        var mark = 0;
        for (var i = crumbs.Length % (marks * LetterFrequency); i < crumbs.Length; i += LetterFrequency)
        {
            var crumb = crumbs[i];
            crumb.Type = mark == 0 ? CrumbType.Icon : CrumbType.Phoneme;
            (crumb.Text, crumb.AudioClip) = mark == 0 ? ("", assets?.AudioClip) : letters[^mark];
            crumb.Color = BrightColour();
            mark = (mark + 1) % marks;
        }
    }

    private static T? ValueOf<T>(Future<T>? future) where T : class => future is { Available: true } ? future.Value : null;

    private static CurriculumWord? ChooseWord()
    {
        var words = GameWorldProgression.GetInstance().Progression.CurrentLevel?.GetAllCurriculumWordIDs() ?? [];
        var groups = AdaptiveLearning.GetInstance().GetNonMasteredLearningElements(words, LearningCategory.ReadUnderstandWord, null)
            .GroupBy(static element => element.Points).ToList();
        return groups.Count == 0
            ? null
            : Rand.RandomItem(groups)
                .Select(static element => element.CurriculumObject)
                .OfType<CurriculumWord>()
                .FirstOrDefault(static word => word.Phonics?.Count > 0);
    }

    private static bool CanUsePhonics(CurriculumWord word)
    {
        foreach (var phonic in word.Phonics!)
        {
            if (phonic is { Grapheme.Symbol: not null, Phoneme: { } phoneme } && CurriculumAssetMap.ContainsId(phoneme.ID))
                continue;
            Log.Error("#BreadCrumbs#[BreadCrumbs] Couldn't generate a phonic breadcrumb trail as the Phonic {0} is missing a PhonemeAssetMapping", phonic);
            return false;
        }

        return true;
    }

    private static Color BrightColour()
    {
        var hue = Rand.NextFloat(6);
        var pure = Vector3.Clamp(new Vector3(MathF.Abs(hue - 3) - 1, 2 - MathF.Abs(hue - 2), 2 - MathF.Abs(hue - 4)), Vector3.Zero, Vector3.One);
        return new Vector4(Vector3.Lerp(Vector3.One, pure, Rand.NextFloat(0.7f, 0.9f)) * Rand.NextFloat(0.8f, 0.9f), 1);
    }
}
