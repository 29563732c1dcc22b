using System.Collections.Generic;
using System.Linq;
using Client.TeacherPlatform;
using Velmont.Curriculum.Data.Objects;

namespace Client.Learning;

/// <summary>Finds words that a game must not offer together: one is also right for the other, as "bird" for "hen", or their pictures look alike.</summary>
/// <remarks>Every game that offers words to choose from must use it. The pairs are in <c>content/similar-words.tsv</c>.</remarks>
public static class SimilarWords
{
    public static bool AreSimilar(CurriculumWord one, CurriculumWord other) => one.RelatedWords.Contains(other);

    /// <summary>Whether two words are similar, given as they are written.</summary>
    public static bool AreSimilar(string one, string other) =>
        CollectionManager.CurriculumWordCollection.Any(word => word.Text == one && word.RelatedWords.Any(related => related.Text == other));

    /// <summary>Returns words that a game can offer together. As long as some are similar, the word that is similar to the most others is left out.</summary>
    /// <param name="minimum">The smallest number of words with which the game can be played. Similar words stay in if there would be fewer.</param>
    public static List<CurriculumWord> LeaveOut(IEnumerable<CurriculumWord> words, int minimum)
    {
        var left = words.ToList();
        while (left.Count > minimum)
        {
            var (worst, similarWords) = left
                .Select(word => (Word: word, SimilarWords: left.Count(other => AreSimilar(word, other))))
                .MaxBy(static entry => entry.SimilarWords);
            if (similarWords == 0)
                break;
            left.Remove(worst);
        }

        return left;
    }

    /// <summary>Returns the first words of a list that a game can offer together, or simply the first ones if there are not as many.</summary>
    public static List<CurriculumWord> TakeDissimilar(IReadOnlyList<CurriculumWord> words, int count)
    {
        return Complete([], start: 0) ?? [.. words.Take(count)];

        List<CurriculumWord>? Complete(List<CurriculumWord> chosen, int start)
        {
            if (chosen.Count == count)
                return chosen;
            for (var place = start; place < words.Count; place++)
            {
                var word = words[place];
                if (!chosen.Exists(other => AreSimilar(word, other)) && Complete([.. chosen, word], place + 1) is { } complete)
                    return complete;
            }

            return null;
        }
    }
}
