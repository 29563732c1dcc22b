using System.Collections.Generic;
using System.Linq;
using WrenfoldTools.Sound;

namespace WrenfoldTools.Songs;

/// <summary>Measures the sections of a score, each of which lasts from a marker to whichever marker follows it.</summary>
internal static class ScoreSections
{
    /// <summary>The least time that a section can last, whatever way the music takes; null if the score has no such marker.</summary>
    public static double? ShortestSeconds(Song score, string marker) => (
        from part in score.Parts
        from mark in part.Markers
        where mark.Name == marker
        select (double?)(BeatsToNextMark(score, part, mark.Beat, [part]) - mark.Beat) * score.BeatSeconds).Min();

    /// <summary>Counts from the start of a part to the first mark after one of its beats, or to the end of the song.</summary>
    /// <param name="passed">The parts on the way here, so that a loop without marks ends.</param>
    private static double BeatsToNextMark(Song score, SongPart part, double after, List<SongPart> passed)
    {
        if (part.Markers.Where(mark => mark.Beat > after).Min(static mark => (double?)mark.Beat) is { } beat)
            return beat;
        var onward = Successors(score, part).Where(next => next.Markers.Count > 0 || !passed.Contains(next));
        return score.BeatsOf(part) + onward.Select(next => BeatsToNextMark(score, next, -1, [.. passed, next])).DefaultIfEmpty().Min();
    }

    private static IEnumerable<SongPart> Successors(Song score, SongPart part)
    {
        var targets = score.Parts.Where(other => part.Jumps.Exists(way => way.Part == other.Name));
        var runsOn = part.Jumps.TrueForAll(static way => way.Parameter != null);
        return runsOn ? targets.Concat(score.Parts.Skip(score.Parts.IndexOf(part) + 1).Take(1)) : targets;
    }
}
