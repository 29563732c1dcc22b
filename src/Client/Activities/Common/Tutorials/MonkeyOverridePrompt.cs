using System;
using System.Collections;
using System.Linq;
using Client.Activities.Common.UI;
using Client.Activities.Common.UITutorial;

namespace Client.Activities.Common.Tutorials;

/// <summary>A step in which the tutor appears only to ask whether the child spoke well.</summary>
public sealed class MonkeyOverridePrompt(UITutorialSpots tutorial, ActivityMainLoop activity, MicrophonePrompt? micPrompt)
    : MonkeyAsks(tutorial, activity, micPrompt)
{
    public static event Action? Began;

    /// <summary>Lets the tutor ask his question: in the running step if he is on the screen already, or else in a new one.</summary>
    /// <param name="tutorialsWithMonkeyTypes">The types of the steps during which he is on the screen.</param>
    /// <returns>The step that asks.</returns>
    public static MonkeyAsks TryStart(ActivityMainLoop activity, MicrophonePrompt micPrompt, params Type[] tutorialsWithMonkeyTypes)
    {
        var tutorial = (UITutorialSpots)activity.ActivitySequence.Tutorial!;
        if (tutorialsWithMonkeyTypes.Any(tutorial.RunningSequence) && tutorial.SequenceCurrent is MonkeyAsks running)
        {
            running.KickOffMonkeyAsksDidYouDoWell(micPrompt);
            return running;
        }

        var step = new MonkeyOverridePrompt(tutorial, activity, micPrompt);
        tutorial.AddSequence(step);
        tutorial.NextSequence();
        return step;
    }

    protected override IEnumerator Await()
    {
        yield return base.Await();
        SuspendActivity();
    }

    protected override IEnumerator Begin()
    {
        yield return base.Begin();
        Began?.Invoke();
        yield return MonkeyEnters(fadeBackground: false);
        yield return MonkeyAsksDidYouDoWell();
        yield return MonkeyExits(fadeBackground: false);
    }

    protected override IEnumerator End()
    {
        ResumeActivity();
        yield return base.End();
    }
}
