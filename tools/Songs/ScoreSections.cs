using System.Collections.Generic;
using System.Linq;
using WrenfoldTools.Sound;

namespace WrenfoldTools.Songs;

/// <summary>Measures the sections of a score, each of which lasts from a marker to whichever marker follows it.</summary>
internal static class ScoreSections
{
    /// <summary>The shortest time that a section can last, over all possible jumps of the music; null if the score has no such marker.</summary>
    public static double? ShortestSeconds(Song score, string markerName) => (
        from part in score.Parts
        from marker in part.Markers
        where marker.Name == markerName
        select (double?)(BeatsToNextMarker(score, part, marker.Beat, [part]) - marker.Beat) * score.BeatSeconds).Min();

    /// <summary>The beats from the start of a part to the first marker after one of its beats, or to the end of the song.</summary>
    /// <param name="passed">The parts that were already counted. They end the search in a loop without markers.</param>
    private static double BeatsToNextMarker(Song score, SongPart part, double after, List<SongPart> passed)
    {
        if (part.Markers.Where(marker => marker.Beat > after).Min(static marker => (double?)marker.Beat) is { } beat)
            return beat;
        var onward = Successors(score, part).Where(next => next.Markers.Count > 0 || !passed.Contains(next));
        return score.BeatsOf(part) + onward.Select(next => BeatsToNextMarker(score, next, -1, [.. passed, next])).DefaultIfEmpty().Min();
    }

    private static IEnumerable<SongPart> Successors(Song score, SongPart part)
    {
        var targets = score.Parts.Where(other => part.Jumps.Exists(jump => jump.Part == other.Name));
        var runsOn = part.Jumps.TrueForAll(static jump => jump.Parameter != null);
        return runsOn ? targets.Concat(score.Parts.Skip(score.Parts.IndexOf(part) + 1).Take(1)) : targets;
    }
}
