using System.Collections;
using Client.Account;
using Client.Activities.Common.UITutorial;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Areas.Tutorials;

/// <summary>A tutorial step that is repeated until the player has completed it, which a flag of the account records.</summary>
public abstract class OnceStep(UITutorialSpots tutorial, InGameFlags doneFlag) : TutorialSequence(tutorial)
{
    public override bool InvolvingAdaptiveLearning => false;

    /// <summary>Whether a step should be queued: the player has not completed it yet, and no step of its type is queued.</summary>
    protected static bool IsWanted<TStep>(UITutorialSpots tutorial, InGameFlags doneFlag) =>
        Pellora.WorldService != null && !Flags.GetFlag(doneFlag, false) && !tutorial.ContainsSequence(typeof(TStep));

    protected override IEnumerator End()
    {
        Flags.Set(doneFlag, true);
        yield break;
    }
}
