using System.Collections.Generic;
using System.Linq;
using Tech.General;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.Common;

/// <summary>Helpers of the phonics activities for words and letters.</summary>
public static class LearningDataUtility
{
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

    private static IEnumerable<CurriculumPhonic> Phonics(CurriculumWord word) => (word.Phonics ?? []).OfType<CurriculumPhonic>();
}
