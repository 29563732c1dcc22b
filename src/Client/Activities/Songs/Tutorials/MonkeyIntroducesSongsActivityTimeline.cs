/*
 * Supplies the base tutorial with the board of a timeline song, by waiting for the event that the
 * board has shown up and then passing it to ListenTo.
 */
using System.Collections;
using Client.Activities.Common.UITutorial;
using Client.Activities.Songs.Timelines;
using Tech.Flow;

namespace Client.Activities.Songs.Tutorials;

/// <summary>The tutor introduces the selection board of a timeline song.</summary>
public sealed class MonkeyIntroducesSongsActivityTimeline : SongsBaseTutorial
{
    private readonly NewSongActivityBeat _activityBeat;
    private readonly Transient _waitForSelectionUIShowsUp;

    public MonkeyIntroducesSongsActivityTimeline(UITutorialSpots tutorial, SongsActivity activity, NewSongActivityBeat activityBeat) : base(tutorial, activity)
    {
        _activityBeat = activityBeat;
        // Subscribes already here, so a board that appears while the tutor is still greeting is
        // not missed.
        _waitForSelectionUIShowsUp = CreateWaitForSelectionUI();
    }

    public static bool TryAdd(UITutorialSpots tutorial, SongsActivity activity) =>
        activity.ActivityBeat is NewSongActivityBeat beat && TryAdd(tutorial, () => new MonkeyIntroducesSongsActivityTimeline(tutorial, activity, beat));

    /// <summary>Creates a transient that ends when the song player shows its board.</summary>
    public Transient CreateWaitForSelectionUI()
    {
        var wait = Tutorial.NewTransient();
        SongPlayer.OnSelectionUIShowedUp += wait.Delete;
        // Tied to the deletion itself, so the handler is detached even if something other than the
        // event ends the wait.
        wait.Deleted += _ => SongPlayer.OnSelectionUIShowedUp -= wait.Delete;
        return wait;
    }

    protected override IEnumerator WaitForBoard()
    {
        yield return _waitForSelectionUIShowsUp;
        // With no song player the board is null, and the base then waits for no pictures and skips
        // the play button.
        ListenTo(_activityBeat.SongPlayer?.SelectionUI);
    }
}
