/*
 * Tests the choice of distracting words on a small set of words grouped by their phonics.
 */
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Common;
using Client.CurriculumObjects;
using Tests.Support;
using Velmont.Curriculum.Data.Objects;
using Xunit;

namespace Tests.Learning;

public sealed class LearningDataUtilityTests : FlowTestBase
{
    /// <summary>
    /// Keeps one phoneme object per sound, so that words with the same sound share it; the phonemes
    /// hold no data that could tell them apart.
    /// </summary>
    private readonly Dictionary<char, CurriculumPhoneme> _sounds = [];

    [Theory]
    [InlineData(9, "map mud")]
    [InlineData(0, "")]
    public void LearningDataUtilityFindsDistractionsWithoutTheUsedSoundsAndFirstLetters(int wanted, string expected)
    {
        var s = Phonic('s', 's');
        var m = Phonic('m', 'm');
        var map = Word("map", "map");
        // With s in use, "mice" is out because its c sounds like s, and "mums" because of its
        // letter s, although that sounds like z. "map" is in two groups but may be chosen only
        // once.
        Dictionary<CurriculumPhonic, List<CurriculumWord>> groups = new()
        {
            [s] = [Word("sun", "sun")],
            [m] = [map, Word("mud", "mud"), Word("mice", "mise"), Word("mums", "mumz")],
            [Phonic('p', 'p')] = [map],
        };
        Assert.Equal(expected, string.Join(' ', LearningDataUtility.FindDistractions(groups, [s], wanted).Select(static word => word.Text).Order()));
    }

    /// <summary>
    /// Zip stops at the shorter string, so letters and sounds must be equally long.
    /// </summary>
    private CurriculumWord Word(string letters, string sounds) => new() { Text = letters, Phonics = [.. letters.Zip(sounds, Phonic)] };

    private CurriculumPhonic Phonic(char letter, char sound)
    {
        _sounds.TryAdd(sound, new CurriculumPhoneme());
        return new CurriculumPhonic { Grapheme = new CurriculumGrapheme { Symbol = $"{letter}" }, Phoneme = _sounds[sound] };
    }
}
