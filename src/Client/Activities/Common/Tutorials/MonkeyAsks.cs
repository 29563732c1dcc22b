using System.Collections;
using Client.Activities.Common.UI;
using Client.Activities.Common.UITutorial;

namespace Client.Activities.Common.Tutorials;

/// <summary>A step whose tutor can ask aloud whether the child spoke well, while the microphone prompt waits for the answer.</summary>
public abstract class MonkeyAsks(UITutorialSpots tutorial, ActivityMainLoop activity, MicrophonePrompt? micPrompt)
    : TutorialMonkeySequence(tutorial, activity)
{
    private const int QuestionLine = 7;

    private MicrophonePrompt? _micPrompt = micPrompt;

    /// <summary>Asks the question while the step goes on, and suspends the activity until it has been answered.</summary>
    public void KickOffMonkeyAsksDidYouDoWell(MicrophonePrompt? prompt)
    {
        _micPrompt ??= prompt;
        SuspendActivity();
        MainLoop.NewCoroutine(AskAndResume);
    }

    protected IEnumerator MonkeyAsksDidYouDoWell()
    {
        var script = MonkeyScriptData.LoadJSON(Assets.Common.Data.RobotMonkeyScript);
        yield return script.A;
        // A question after the answer could still be heard when the tutor's next line is due, which would end his step with an error.
        if (_micPrompt is { OverridePromptRunning: false })
            yield break;
        yield return MonkeySpeaks(script.B, QuestionLine);
        do
            yield return null;
        while (_micPrompt is { OverridePromptRunning: true });
    }

    private IEnumerator AskAndResume()
    {
        yield return MonkeyAsksDidYouDoWell();
        ResumeActivity();
    }
}
