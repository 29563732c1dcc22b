using System.Collections.Generic;
using System.Linq;
using Client.TeacherPlatform;
using Velmont.Curriculum.Data.Objects;

namespace Client.Learning;

/// <summary>Finds words that a game must not offer together, because both would be right, such as "bird" and "hen".</summary>
/// <remarks>Every game that offers words to choose from must use it. The pairs are in <c>content/similar-words.tsv</c>.</remarks>
public static class SimilarWords
{
    public static bool AreSimilar(CurriculumWord one, CurriculumWord other) => one.RelatedWords.Contains(other);

    /// <summary>Whether two words are similar, given as they are written.</summary>
    public static bool AreSimilar(string one, string other) =>
        CollectionManager.CurriculumWordCollection.Any(word => word.Text == one && word.RelatedWords.Any(related => related.Text == other));

    /// <summary>Returns words that a game can offer together. Of similar ones, those with the most similar neighbours are left out.</summary>
    /// <param name="least">The number of words without which the game cannot be played. Similar words stay in if there would be fewer.</param>
    public static List<CurriculumWord> LeaveOut(IEnumerable<CurriculumWord> words, int least)
    {
        var left = words.ToList();
        while (left.Count > least)
        {
            var (worst, neighbours) = left
                .Select(word => (Word: word, Neighbours: left.Count(other => AreSimilar(word, other))))
                .MaxBy(static entry => entry.Neighbours);
            if (neighbours == 0)
                break;
            left.Remove(worst);
        }

        return left;
    }
}
