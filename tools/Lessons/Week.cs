using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Lessons;

/// <summary>A week of a course.</summary>
/// <param name="Unit">The unit that its lessons teach.</param>
/// <param name="Turn">A count of earlier weeks, by which alternative activities take turns. Except in phonics, revisions are counted separately.</param>
/// <param name="Taught">The units of the earlier weeks, without revisions; empty in phonics, which repeats no units.</param>
/// <param name="Without">The names of the activities that its lessons leave out wherever their plans offer another one.</param>
internal sealed record Week(Unit Unit, int Turn, IReadOnlyList<Unit> Taught, IReadOnlyCollection<string> Without)
{
    /// <summary>The number of words that a lesson repeats from an earlier unit, which is enough for every game.</summary>
    private const int RecalledWords = 6;

    // The number of units by which each lesson of a week goes back: in the first weeks of the course, and later.
    private static readonly int[] StepsAtFirst = [1, 2, 3];
    private static readonly int[] Steps = [1, 3, 5];

    /// <summary>The unit that a lesson repeats, with only some of its words; null in the first lesson of a week without earlier units.</summary>
    public Unit? RecalledIn(int lesson)
    {
        if (Taught.Count == 0 && lesson == 0)
            return null;
        // The later lessons of the first week can only repeat its own words.
        var earlier = Taught.Count > 0 ? Taught[^StepBack(lesson)] : Unit;
        // Each lesson starts with other words of the unit. A revision prefers words that it does not teach itself.
        var start = lesson * RecalledWords % earlier.Words.Count;
        var words = earlier.Words.Skip(start).Concat(earlier.Words.Take(start)).OrderBy(word => Taught.Count > 0 && Unit.Words.Contains(word));
        return earlier with { Words = [.. words.Take(RecalledWords)] };
    }

    /// <summary>The number of units by which a lesson goes back. If that is further than the first unit, it begins again with the last one.</summary>
    private int StepBack(int lesson)
    {
        var steps = Taught.Count < Steps[^1] ? StepsAtFirst : Steps;
        return (steps[lesson % steps.Length] - 1) % Taught.Count + 1;
    }
}
