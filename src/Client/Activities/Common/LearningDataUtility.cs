using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Tech.General;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.Common;

/// <summary>Helpers of the phonics activities for words and letters.</summary>
public static class LearningDataUtility
{
    /// <summary>The colour of the outline around the texts of phonics cards.</summary>
    public static readonly Color LetterOutline = new(0.78f, 0.78f, 0.78f);

    /// <summary>Picks distractors from the groups that are not in use.</summary>
    /// <remarks>They contain neither the phonemes of the groups in use nor the first graphemes of those groups' words.</remarks>
    /// <returns>Fewer words than asked for if there are no more.</returns>
    public static List<CurriculumWord> FindDistractions(
        Dictionary<CurriculumPhonic, List<CurriculumWord>> allGroup, List<CurriculumPhonic> usedGroupKeys, int numberRequired)
    {
        var wordsByUse = allGroup.SelectMany(static group => group.Value, static (group, word) => (group.Key, Word: word))
            .ToLookup(entry => usedGroupKeys.Contains(entry.Key), static entry => entry.Word);
        var usedSymbols = wordsByUse[true].SelectMany(static word => Phonics(word).Take(1)).Select(static phonic => phonic.Grapheme?.Symbol).ToHashSet();
        var usedSounds = usedGroupKeys.Select(static phonic => phonic.Phoneme).ToHashSet();
        var candidates = wordsByUse[false].Distinct()
            .Where(word => !Phonics(word).Any(phonic => usedSounds.Contains(phonic.Phoneme) || usedSymbols.Contains(phonic.Grapheme?.Symbol)));
        return Rand.RandomItem(candidates, numberRequired);
    }

    /// <summary>A single letter as cards show it, "Aa"; longer texts stay as they are.</summary>
    public static string FormatLetter(string letter) => letter.Length == 1 ? letter.ToUpperInvariant() + letter.ToLowerInvariant() : letter;

    /// <summary>The index at which a sequence of letters begins in a word, whatever its case; -1 if the word does not contain it.</summary>
    public static int FindLetters(string word, string letters) => word.IndexOf(letters, StringComparison.OrdinalIgnoreCase);

    /// <summary>The rich text of a word with some of its letters in bold black.</summary>
    public static string EmphasiseLetters(string word, int start, int length) =>
        $"{word[..start]}<b><#000000>{word.AsSpan(start, length)}</color></b>{word[(start + length)..]}";

    private static IEnumerable<CurriculumPhonic> Phonics(CurriculumWord word) => (word.Phonics ?? []).OfType<CurriculumPhonic>();
}
