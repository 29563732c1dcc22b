using System;
using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Lessons;

/// <summary>Deals the words of a unit to the games of a lesson, so that each word has its turn.</summary>
internal sealed class WordDealer(IReadOnlyList<TaughtWord> words)
{
    private readonly List<TaughtWord> _queue = [.. words];

    /// <summary>Takes the next words that a game can use. Those that it cannot use stay at the front for the next game.</summary>
    public TaughtWord[] Take(int count, Predicate<TaughtWord> isUsable)
    {
        var taken = _queue.FindAll(isUsable).Take(count).ToArray();
        _queue.RemoveAll(taken.Contains);
        _queue.AddRange(taken);
        return taken;
    }
}
