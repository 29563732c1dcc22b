using System.Collections;
using Client.Account;
using Client.Activities.Common.UITutorial;
using Client.Activities.Songs.Shows;
using Client.Activities.Songs.Shows.Hello;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Activities.Songs.Tutorials;

/// <summary>The tutor introduces the selection board of the Hello show.</summary>
public sealed class MonkeyIntroducesSongsActivityHello(UITutorialSpots tutorial, SongsActivity activity, HelloShow helloShow)
    : SongsBaseTutorial(tutorial, activity)
{
    /// <summary>The name of the flag that all three song tutorials share. Not used at present.</summary>
    public const string PlayerHasCompletedThis = "SongsActivity_PlayerHasCompleted_MonkeyIntroducesSongsActivity";

    private const InGameFlags Done = InGameFlags.SongsActivity_PlayerHasCompleted_MonkeyIntroducesSongsActivity;

    /// <summary>Whether the child has not finished a song tutorial yet. Always false in the classroom edition, which stores no flags.</summary>
    public static bool IsEligible => Pellora.WorldService != null && IsUnseen(Done);

    /// <summary>This step asks even after play has been pressed, unless the show is already past the choice.</summary>
    protected override bool AsksForPicture => helloShow.State == HelloShow.ShowState.AfterPictureShown;

    public static void SetToDone() => Pellora.WorldService?.FlagStore.Set(Done, TutorialStateDone);

    public static bool TryAdd(UITutorialSpots tutorial, SongsActivity activity) => activity.ActivityBeat is LegacySongActivityBeat { Show: HelloShow show }
        && TryAdd(tutorial, () => new MonkeyIntroducesSongsActivityHello(tutorial, activity, show));

    /// <summary>Waits until the show has reached a state. A later one will do: a quick child may choose during the greeting.</summary>
    public IEnumerator WaitStateUntil(HelloShow.ShowState state)
    {
        while (helloShow.State < state)
            yield return null;
    }

    protected override IEnumerator WaitForBoard()
    {
        yield return WaitStateUntil(HelloShow.ShowState.AfterPictureShown);
        ListenTo(helloShow.SelectionUI);
    }
}
