using System;
using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Lessons;

/// <summary>Deals the words of a unit to the games of a lesson, so that each word has its turn.</summary>
internal sealed class WordDealer(IReadOnlyList<TaughtWord> words)
{
    private int _next;

    public TaughtWord[] Take(int count)
    {
        var taken = Enumerable.Range(_next, Math.Min(count, words.Count)).Select(place => words[place % words.Count]).ToArray();
        _next += taken.Length;
        return taken;
    }
}
