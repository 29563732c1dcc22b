using System;
using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Lessons;

/// <summary>Deals the words of a unit to the games of a lesson, so that each word has its turn.</summary>
internal sealed class WordDealer(IReadOnlyList<TaughtWord> words)
{
    private readonly List<TaughtWord> _line = [.. words];

    /// <summary>Takes the next words that a game can use. Those it cannot use stay first in line for the next game.</summary>
    public TaughtWord[] Take(int count, Predicate<TaughtWord> isUsable)
    {
        var taken = _line.FindAll(isUsable).Take(count).ToArray();
        _line.RemoveAll(taken.Contains);
        _line.AddRange(taken);
        return taken;
    }
}
