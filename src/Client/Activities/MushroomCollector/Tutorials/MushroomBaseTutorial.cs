using System.Collections;
using System.Collections.Generic;
using Client.Account;
using Client.Activities.Common.UITutorial;
using Client.Screens;
using ActivityState = Client.Activities.MushroomCollector.MushroomActivity.ActivityState;

namespace Client.Activities.MushroomCollector.Tutorials;

/// <summary>A step in which the tutor speaks, and which goes by the phases of a round.</summary>
public abstract class MushroomBaseTutorial(UITutorialSpots tutorial, MushroomActivity activity) : TutorialMonkeySequence(tutorial, activity)
{
    protected static IInGameFlagStore Flags => Pellora.WorldService!.FlagStore;

    protected MushroomActivity Activity { get; } = activity;

    /// <summary>Empty until <see cref="LoadScript"/> has run.</summary>
    protected List<MonkeyScriptData> Script { get; private set; } = [];

    public static IEnumerator WaitUntil(MushroomActivity activity, ActivityState state)
    {
        while (activity.MushroomActivityState != state)
            yield return null;
    }

    public static IEnumerator WaitWhile(MushroomActivity activity, ActivityState state)
    {
        while (activity.MushroomActivityState == state)
            yield return null;
    }

    public static void DenyMoving(bool deny) => GameWorldRuntime.Player.Controller.DenialOfMoving = deny;

    public IEnumerator WaitUntil(ActivityState state) => WaitUntil(Activity, state);

    public IEnumerator WaitWhile(ActivityState state) => WaitWhile(Activity, state);

    protected IEnumerator LoadScript()
    {
        var script = MonkeyScriptData.LoadJSON(Assets.Common.Data.MushroomMonkeyScript);
        yield return script.A;
        Script = script.B;
    }
}
