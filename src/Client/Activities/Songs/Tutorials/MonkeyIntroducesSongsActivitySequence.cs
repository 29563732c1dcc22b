using System.Collections;
using Client.Activities.Common.UITutorial;
using Client.Activities.Songs.Selection;
using Client.Activities.Songs.Shows;
using Client.Activities.Songs.Shows.Documents;
using Tech.Flow;

namespace Client.Activities.Songs.Tutorials;

/// <summary>The tutor introduces the selection board of a song show that a song document describes.</summary>
public sealed class MonkeyIntroducesSongsActivitySequence : SongsBaseTutorial
{
    /// <summary>The name of the board among the physicals of a song document.</summary>
    public const string SelectionUIKey = "SelectionUI";

    private readonly SongsSequence _songsSequence;
    private readonly Transient _boardPlaced;

    public MonkeyIntroducesSongsActivitySequence(UITutorialSpots tutorial, SongsActivity activity, SongsSequence songsSequence) : base(tutorial, activity)
    {
        _songsSequence = songsSequence;
        // Start listening now, because the board may come before the tutor has loaded his script.
        _boardPlaced = CreateWait(SelectionUIKey, ActionNodeType.Instantiate);
        _boardPlaced.Deleted += _ =>
        {
            if (!tutorial.IsDeleted)
                activity.NewCoroutine(AddPlayButtonListener);
        };
    }

    public static bool TryAdd(UITutorialSpots tutorial, SongsActivity activity) => activity.ActivityBeat is LegacySongActivityBeat { Show: SongsSequence show }
        && TryAdd(tutorial, () => new MonkeyIntroducesSongsActivitySequence(tutorial, activity, show));

    /// <summary>Creates a transient that ends when the show is about to act on a physical.</summary>
    /// <param name="action">Null accepts any action.</param>
    /// <param name="timeline">The time of the action's group; null accepts any.</param>
    public Transient CreateWait(string objName, ActionNodeType? action = null, float? timeline = null)
    {
        var wait = Tutorial.NewTransient();
        _songsSequence.OnSequence += OnSequence;
        wait.Deleted += _ => _songsSequence.OnSequence -= OnSequence;
        return wait;

        void OnSequence(float time, string name, ActionNodeType type, string param)
        {
            if (name == objName && type == (action ?? type) && time == (timeline ?? time))
                wait.Delete();
        }
    }

    /// <summary>Listens to the play button one frame from now, when the action has placed the board.</summary>
    public IEnumerator AddPlayButtonListener()
    {
        var board = _songsSequence.GetPhysical(SelectionUIKey) as SelectionUI;
        yield return null;
        ListenTo(board);
    }

    protected override IEnumerator WaitForBoard()
    {
        yield return _boardPlaced;
        // AddPlayButtonListener needs one more frame to hand over the board.
        yield return null;
    }
}
