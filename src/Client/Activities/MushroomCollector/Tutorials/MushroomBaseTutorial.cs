using System.Collections;
using Client.Activities.Common.UITutorial;
using Client.Screens;
using Tech.Flow;
using ActivityState = Client.Activities.MushroomCollector.MushroomActivity.ActivityState;

namespace Client.Activities.MushroomCollector.Tutorials;

/// <summary>Base of the steps in which the tutor speaks about collecting mushrooms.</summary>
public abstract class MushroomBaseTutorial(UITutorialSpots tutorial, MushroomActivity activity)
    : TutorialActivitySequence<MushroomActivity, ActivityState>(tutorial, activity)
{
    protected override ActivityState CurrentActivityState => Activity.MushroomActivityState;

    /// <summary>A routine that waits for a state on behalf of a step with another base class.</summary>
    public static IEnumerator WaitUntil(MushroomActivity activity, ActivityState state) => new WaitUntil(() => activity.MushroomActivityState == state);

    /// <summary>A routine that waits for the end of a state on behalf of a step with another base class. Not used at present.</summary>
    public static IEnumerator WaitWhile(MushroomActivity activity, ActivityState state) => new WaitUntil(() => activity.MushroomActivityState != state);

    public static void DenyMoving(bool deny) => GameWorldRuntime.Player.Controller.DenialOfMoving = deny;

    protected IEnumerator LoadScript() => LoadScript(Assets.Common.Data.MushroomMonkeyScript);
}
