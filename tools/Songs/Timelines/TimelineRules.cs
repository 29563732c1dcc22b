/*
 * Compares the marks, jumps and stage directions of a score with the timing that the song player
 * needs. Check is the entry point and throws at the first broken rule, so one run reports one
 * fault. It keeps no state; all times are seconds on the axis that TimelineSong lays out.
 */
using System.Linq;
using Client.Activities.Songs.Timelines;
using Client.Activities.Songs.Timelines.Tracks;
using WrenfoldTools.Content;
using WrenfoldTools.Sound;

namespace WrenfoldTools.Songs;

/// <summary>Checks the rules by which the music and the picture of a timeline song stay together.</summary>
internal static class TimelineRules
{
    /// <summary>
    /// Taken from the mixer's own constant, so that the score's mark, this check and the condition
    /// clip of SongTimelineWriter use one spelling.
    /// </summary>
    public const string InteractionMarker = SongFlowControlMixer.InteractionMarketName;

    private const string VerseMarker = "RunThrough";

    // The waiting part ends between these times after the loop limit of the song player.
    private const double MinSecondsAfterLimit = 0.5;
    private const double MaxSecondsAfterLimit = 2;

    /// <summary>The time that the song player needs to switch to a verse's item.</summary>
    private const double SwitchSeconds = 0.5;

    /// <summary>
    /// Negated jumps are refused because SongTimelineWriter writes only a jump's parameter and
    /// value, so the negation would be lost.
    /// </summary>
    public static void Check(TimelineSong song, AudioTable audio)
    {
        CheckWaitingPart(song);
        CheckVerseStart(song, audio);
        if (song.Score.Parts.Find(static part => part.Jumps.Exists(static jump => jump.IsNegated)) is { } negated)
            throw song.Fault(negated, "the timeline can only follow conditions with \"=\"");
    }

    /// <summary>
    /// A missing mark and a repeated one both fail, so callers can rely on a single time.
    /// </summary>
    private static (SongPart Part, string Name, double Time) FindMarker(TimelineSong song, string name) =>
        song.Markers().Where(marker => marker.Name == name).ToList() is [var only]
            ? only
            : throw new ContentException($"a timeline song needs exactly one mark \"{name}\"", song.Sheet.ScoreFile, 1);

    private static void CheckWaitingPart(TimelineSong song)
    {
        var part = FindMarker(song, InteractionMarker).Part;
        var limit = SongPlayer.GetLoopLimitSeconds(song.Sheet.Type);
        // With a limit of 30 s, a part from 24 to 31 s passes, as it ends 1 s after the limit; one
        // that ends at 30.3 or starts at 30 fails. Ends of exactly 30.5 or 32 still pass.
        if (song.StartOf(part) >= limit || song.EndOf(part) - limit is < MinSecondsAfterLimit or > MaxSecondsAfterLimit)
        {
            throw song.Fault(part, $"the waiting part lasts from {song.StartOf(part):0.##} to {song.EndOf(part):0.##} s, but must begin before {limit} s "
                + $"and end between {limit + MinSecondsAfterLimit} and {limit + MaxSecondsAfterLimit} s");
        }

        // The jump leads from the part back to itself, which repeats the part while the parameter
        // is 0.
        if (!part.Jumps.Contains(new SongJump(part.Name, SongPlayer.ChosenParam)))
            throw song.Fault(part, $"the waiting part needs \"then {part.Name} when {SongPlayer.ChosenParam} = 0\"");
    }

    private static void CheckVerseStart(TimelineSong song, AudioTable audio)
    {
        var (part, _, start) = FindMarker(song, VerseMarker);
        // The verse ends with the last part that jumps back to the mark's part, as several parts
        // may do so.
        var lastPart = song.Score.Parts.FindLast(other => other.Jumps.Exists(jump => jump.Part == part.Name))
            ?? throw song.Fault(part, "no part leads back to the start of the verse");
        // An event that the table does not list gives no marks here, and then the next check
        // fails.
        var listed = audio.MarkersOf(song.Score.Path);
        if (!song.Markers().Any(marker => marker.Time > start && marker.Time < song.EndOf(lastPart) && listed.Contains(marker.Name)))
            throw song.Fault(part, $"another of the marks {string.Join(", ", listed)} must follow \"{VerseMarker}\" within the verse");

        var choices = song.Score.SungPhrases().Where(static sung => sung.Phrase.Choice != null).Select(static sung => (sung.Part, sung.Start));
        // OfType drops the nulls of kids without gestures.
        var gestures = song.Kids.Select(song.GesturePart).OfType<SongPart>().Select(gesture => (Part: gesture, Start: song.StartOf(gesture)));
        var entrances = song.Directions("item").Select(static direction => (direction.Part, direction.Start));
        // The uses are taken from the whole song, so one that lies before the mark fails too. With
        // the mark at 12 s, the earliest allowed start is 12.5.
        foreach (var early in choices.Concat(gestures).Concat(entrances).Where(use => use.Start < start + SwitchSeconds))
            throw song.Fault(early.Part, $"chosen words, gestures and the item must come at least {SwitchSeconds} s after \"{VerseMarker}\"");
    }
}
