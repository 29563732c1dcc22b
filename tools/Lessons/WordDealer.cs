using System;
using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Lessons;

/// <summary>Deals the words of a unit to the games of its lessons, so that each word has its turn.</summary>
/// <param name="words">The words of the unit.</param>
/// <param name="areSimilar">Whether two words are so similar that a child could take one for the other.</param>
internal sealed class WordDealer(IReadOnlyList<TaughtWord> words, Func<TaughtWord, TaughtWord, bool> areSimilar)
{
    private readonly List<TaughtWord> _queue = [.. words];

    /// <summary>Takes the next words for a game in which similar words may meet, and includes similar ones only if there are too few others.</summary>
    public IReadOnlyList<TaughtWord> Take(int count, Predicate<TaughtWord> isUsable)
    {
        var usable = _queue.FindAll(isUsable);
        var dissimilar = FindDissimilar(usable, count);
        return Deal(dissimilar.Count == count ? dissimilar : usable.Take(count));
    }

    /// <summary>Takes the next words for a game that must not offer similar words. Those that it cannot use stay at the front for the next game.</summary>
    /// <param name="minCount">The number of words without which the game cannot be played.</param>
    /// <param name="maxCount">The number of words to take. If there are fewer, the game gets the minimum, which also fills its screen.</param>
    /// <returns>No words if there are too few.</returns>
    public IReadOnlyList<TaughtWord> TakeDissimilar(int minCount, int maxCount, Predicate<TaughtWord> isUsable)
    {
        // The word that has waited longest plays as soon as enough others go with it.
        var usable = _queue.FindAll(isUsable);
        var attempts = usable.Select((_, start) => FindDissimilar(usable.Skip(start).Concat(usable.Take(start)), maxCount));
        var found = attempts.FirstOrDefault(attempt => attempt.Count >= minCount) ?? [];
        return Deal(found.Count < maxCount ? found.Take(minCount) : found);
    }

    private List<TaughtWord> FindDissimilar(IEnumerable<TaughtWord> words, int maxCount)
    {
        var found = new List<TaughtWord>();
        foreach (var word in words)
        {
            if (found.Count == maxCount)
                break;

            if (!found.Exists(other => areSimilar(word, other)))
                found.Add(word);
        }

        return found;
    }

    /// <summary>Moves words to the end of the queue, and returns them in the order that they had in it.</summary>
    private List<TaughtWord> Deal(IEnumerable<TaughtWord> chosen)
    {
        var dealt = chosen.OrderBy(_queue.IndexOf).ToList();
        _queue.RemoveAll(dealt.Contains);
        _queue.AddRange(dealt);
        return dealt;
    }
}
