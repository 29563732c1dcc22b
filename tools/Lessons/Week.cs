using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Lessons;

/// <summary>A week of a course.</summary>
/// <param name="Unit">What its lessons are about.</param>
/// <param name="Turn">How many weeks of its kind come before; activities take turns by it.</param>
/// <param name="Taught">The units whose words were new in the weeks before.</param>
/// <param name="Without">The activities that its lessons leave out.</param>
internal sealed record Week(Unit Unit, int Turn, IReadOnlyList<Unit> Taught, IReadOnlyCollection<string> Without)
{
    /// <summary>How many words a lesson recalls from an earlier unit: as many as the largest game needs.</summary>
    private const int RecalledWords = 6;

    /// <summary>How many weeks lie between the units that successive lessons recall.</summary>
    private const int WeeksBetweenRecalls = 2;

    /// <summary>The unit that a lesson recalls at its beginning, with only some of its words; null in the very first lesson.</summary>
    public Unit? RecalledIn(int lesson)
    {
        // The second and third lesson of the first week can only come back to the first one.
        var earlier = Taught.Count > 0 ? Taught[^int.Min(1 + lesson * WeeksBetweenRecalls, Taught.Count)] : lesson > 0 ? Unit : null;
        if (earlier == null)
            return null;
        // Each time the unit comes back, it begins with other words. A revision prefers those that it has not got itself.
        var start = lesson * RecalledWords % earlier.Words.Count;
        var words = earlier.Words.Skip(start).Concat(earlier.Words.Take(start)).OrderBy(word => Taught.Count > 0 && Unit.Words.Contains(word));
        return earlier with { Words = [.. words.Take(RecalledWords)] };
    }
}
