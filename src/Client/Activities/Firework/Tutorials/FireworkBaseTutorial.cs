using System.Collections;
using System.Collections.Generic;
using Client.Account;
using Client.Activities.Common.UITutorial;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Activities.Firework.Tutorials;

/// <summary>A step of the tutor that follows the state of the firework show.</summary>
public abstract class FireworkBaseTutorial(UITutorialSpots tutorial, FireworkActivity activity) : TutorialMonkeySequence(tutorial, activity)
{
    protected const InGameFlags Struggling = InGameFlags.FireworkActivity_PlayerIsStillStruggling;

    protected static IInGameFlagStore Flags => Pellora.WorldService!.FlagStore;

    protected FireworkActivity Activity { get; } = activity;

    protected List<MonkeyScriptData> Script { get; private set; } = [];

    protected IEnumerator LoadScript()
    {
        var script = MonkeyScriptData.LoadJSON(Assets.Common.Data.FireworksMonkeyScript);
        yield return script.A;
        Script = script.B;
    }

    protected IEnumerator WaitUntil(FireworkActivity.ActivityState state)
    {
        while (Activity.FireworkActivityState != state)
            yield return null;
    }

    protected IEnumerator WaitWhile(FireworkActivity.ActivityState state)
    {
        while (Activity.FireworkActivityState == state)
            yield return null;
    }

    protected override IEnumerator End()
    {
        ResumeActivity();
        yield return base.End();
    }
}
