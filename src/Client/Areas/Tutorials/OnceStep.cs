using System.Collections;
using Client.Account;
using Client.Activities.Common.UITutorial;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Areas.Tutorials;

/// <summary>A step that a child is shown until an account's flag says that it has learnt it.</summary>
public abstract class OnceStep(UITutorialSpots tutorial, InGameFlags doneFlag) : TutorialSequence(tutorial)
{
    public override bool InvolvingAdaptiveLearning => false;

    /// <summary>Whether the child still needs a step, and none of its kind waits yet.</summary>
    protected static bool IsWanted<TStep>(UITutorialSpots tutorial, InGameFlags doneFlag) =>
        Pellora.WorldService != null && !Flags.GetFlag(doneFlag, false) && !tutorial.ContainsSequence(typeof(TStep));

    protected override IEnumerator End()
    {
        Flags.Set(doneFlag, true);
        yield break;
    }
}
