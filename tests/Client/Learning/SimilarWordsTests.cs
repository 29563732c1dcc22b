/*
 * Tests the choice of words that a child can tell apart, first on a few birds and then on the
 * levels of the real curriculum. SimilarWords drops similar words only while enough others remain.
 * The collection must be initialised before words are looked up in it.
 */
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Fishing;
using Client.Activities.MushroomCollector;
using Client.Learning;
using Client.TeacherPlatform;
using Tests.Support;
using Velmont.Curriculum.Data.Objects;
using Xunit;

namespace Tests.Learning;

public sealed class SimilarWordsTests : EndToEndTestBase
{
    [Fact]
    public void SimilarWordsAreLeftOutIfEnoughWordsRemain()
    {
        CollectionManager.InitializeNonAsync(Collection.GameWorld);
        var birds = Words("bird", "hen", "duck", "cow", "penguin");
        // "bird" is similar to the three kinds of bird, so it goes if four words are enough and
        // stays if five are needed.
        Assert.Equal("hen, duck, cow, penguin", Texts(SimilarWords.LeaveOut(birds, 2)));
        Assert.Equal(5, SimilarWords.LeaveOut(birds, 5).Count);
        // Two words can start with "bird", since "cow" differs from it. For three, "bird" has to
        // give way, and for five similar words are accepted.
        Assert.Equal("bird, cow", Texts(SimilarWords.TakeDissimilar(birds, 2)));
        Assert.Equal("hen, duck, cow", Texts(SimilarWords.TakeDissimilar(birds, 3)));
        Assert.Equal(5, SimilarWords.TakeDissimilar(birds, 5).Count);
        Assert.True(SimilarWords.AreSimilar("please", "thank you"));
        Assert.False(SimilarWords.AreSimilar("cow", "hen"));
    }

    /// <summary>Towards the end of a level, the child may have mastered all its words but a few that follow one another.</summary>
    [Fact]
    public void SuccessiveWordsOfALevelAreEnoughForMushroomsAndFishing()
    {
        CollectionManager.InitializeNonAsync(Collection.GameWorld);
        foreach (var level in CollectionManager.CurriculumObjects.OfType<ProgressionLevelData>())
        {
            var words = level.AllCurriculumWords.OfType<CurriculumWord>().ToList();
            // Slides a window over the words: a level with n words gives n - FewestWords + 1
            // windows, and none if it has fewer.
            for (var start = 0; start + MushroomActivityConfiguration.FewestWords <= words.Count; start++)
            {
                var left = words.Slice(start, MushroomActivityConfiguration.FewestWords);
                var signs = SimilarWords.TakeDissimilar(left, PresentOptions.BedCount);
                // The inner search also meets the word itself, so AreSimilar has to be false for a
                // word and itself.
                Assert.False(signs.Exists(word => signs.Exists(other => SimilarWords.AreSimilar(word, other))), $"{level.Name}: {Texts(left)}");

                // Fishing can give the same wrong word to two fish.
                var fish = left[..FishingActivitySettings.TotalPelicanForMatchingGame];
                // Each right word needs at least one other word among the fish that is not similar
                // to it. The slice above throws if the fish outnumber the window.
                Assert.All(fish, right => Assert.Contains(fish, word => word != right && !SimilarWords.AreSimilar(word, right)));
            }
        }
    }

    private static string Texts(List<CurriculumWord> words) => string.Join(", ", words.Select(static word => word.Text));

    /// <summary>
    /// First throws if the curriculum has no word with this text, so a misspelt word fails here and
    /// not in a comparison.
    /// </summary>
    private static CurriculumWord[] Words(params string[] texts) =>
        [.. texts.Select(static text => CollectionManager.CurriculumWordCollection.First(word => word.Text == text))];
}
