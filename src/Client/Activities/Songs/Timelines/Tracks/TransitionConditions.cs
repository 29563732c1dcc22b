namespace Client.Activities.Songs.Timelines.Tracks;

/// <summary>The conditions under which a clip of a <see cref="DirectorTimelineTrack"/> makes the director jump to another time.</summary>
public enum TransitionConditions
{
    /// <summary>The director always jumps.</summary>
    None = 0,

    OnWaitingSelection = 1,
    OnSelectionChosen = 2,
    HasMoreVerses = 3,
    HasNoMoreVerses = 4,
}
