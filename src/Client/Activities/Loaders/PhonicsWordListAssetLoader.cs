/*
 * Flattens groups of words keyed by phonic into one set of phoneme and word loads, and waits for
 * them together.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.CurriculumObjects;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities;

/// <summary>Loads the assets of words and of the phonemes that are emphasised in them.</summary>
public sealed class PhonicsWordListAssetLoader : ActivityAssetLoader<PhonicsWordListActivityData>
{
    public IEnumerator LoadAssets() => LoadAssets(ActivityData.WordsGroupByEmphasisPhonic);

    /// <summary>
    /// Lets a caller load other groups than those in the activity data. Phonics without a phoneme
    /// and null words are skipped.
    /// </summary>
    public IEnumerator LoadAssets(Dictionary<CurriculumPhonic, List<CurriculumWord?>> wordGroups)
    {
        var phonemes = wordGroups.Keys.Select(static phonic => phonic.Phoneme).OfType<CurriculumPhoneme>();
        var words = wordGroups.Values.SelectMany(static group => group).OfType<CurriculumWord>();
        yield return WaitForAll(phonemes.Select(LoadPhoneme).Concat(words.Select(LoadWord)));
    }
}
