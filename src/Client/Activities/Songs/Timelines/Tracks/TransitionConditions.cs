namespace Client.Activities.Songs.Timelines.Tracks;

/// <summary>The conditions under which a clip of a <see cref="DirectorTimelineTrack"/> jumps.</summary>
public enum TransitionConditions
{
    /// <summary>The clip always jumps.</summary>
    None = 0,

    OnWaitingSelection = 1,
    OnSelectionChosen = 2,
    HasMoreVerses = 3,
    HasNoMoreVerses = 4,
}
