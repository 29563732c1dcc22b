/*
 * Takes the child through the first round by stopping the game at chosen values of FlowState.
 * Await holds back until the characters have gathered, Begin speaks the introduction and then
 * explains or comments at three later states, and End marks the step as seen. Two kinds of
 * suspension are in play: that of the activity, and that of the actors, which SuspendEveryone
 * handles. Each must be lifted again, or the game stays frozen.
 */
using System.Collections;
using Client.Activities.Common.Tutorials;
using Client.Activities.Common.UITutorial;
using Client.Physicals;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Activities.RobotTalk.Tutorials;

/// <summary>The step in which the tutor explains the first round of robot talk, and suspends the game whenever he speaks.</summary>
public sealed class MonkeyTeachesHowToPlay(UITutorialSpots tutorial, RobotTalkActivity activity) : MonkeyAsks(tutorial, activity, activity.HUD.Microphone)
{
    private const InGameFlags Done = InGameFlags.PlayerHasCompleted_MonkeyTeachesHowToPlay;
    /// <summary>
    /// These constants and Introduction are line numbers in the script that Begin loads.
    /// </summary>
    private const int SecondClassmateLine = 3;
    private const int YourTurnLine = 4;
    private const int PraiseLine = 5;
    private const int ComfortLine = 6;

    private static readonly int[] Introduction = [1, 2];

    /// <summary>
    /// Remembers an open suspension, so that Cleanup can free the actors if the step is broken off
    /// while the tutor explains.
    /// </summary>
    private bool _isEveryoneSuspended;

    public static bool IsEligible => IsUnseen(Done);

    protected override bool HideCommonUI => false;

    public static bool TryAdd(UITutorialSpots tutorial, RobotTalkActivity activity)
    {
        // Returns false and queues nothing when the explanation is not due, which
        // MonkeyOffersTutorial can notice through the tutorial's queue.
        if (!ApplyTutorialForceSetting(IsEligible))
            return false;
        tutorial.AddSequence(new MonkeyTeachesHowToPlay(tutorial, activity));
        return true;
    }

    /// <summary>Suspends or resumes the children and the robot, which do not belong to the activity.</summary>
    public void SuspendEveryone(bool suspend)
    {
        _isEveryoneSuspended = suspend;
        Actor[] everyone = [.. activity.Bots, RobotTalkActivity.Child, activity.Robot];
        foreach (var actor in everyone)
        {
            if (suspend)
                actor.Suspend();
            else
                actor.Resume();
        }
    }

    public override void Cleanup()
    {
        if (_isEveryoneSuspended)
            SuspendEveryone(false);

        base.Cleanup();
    }

    protected override IEnumerator Await()
    {
        activity.ActivitySequence.CommonUIBlockers.Add(MonkeyTutorial);
        yield return base.Await();
        // Both waits are needed, in this order. The second ends as soon as the state is not
        // EveryoneGatherUp, which is already true during NotStarted, so alone it would stop the
        // game before it began.
        yield return RobotTalkBaseTutorial.WaitWhile(activity, RobotTalkFlowState.NotStarted);
        yield return RobotTalkBaseTutorial.WaitWhile(activity, RobotTalkFlowState.EveryoneGatherUp);
        SuspendActivity();
    }

    protected override IEnumerator Begin()
    {
        yield return base.Begin();
        yield return LoadScript(Assets.Common.Data.RobotMonkeyScript);
        // The tutor stays on screen, because he speaks again during the round; MonkeyExits removes
        // him at the end.
        yield return PlayMonkeyTutorials(Script, Introduction, fadeBackground: true, monkeyExits: false);
        Tutorial.DisableOverlay();
        ResumeActivity();

        yield return Explain(RobotTalkFlowState.Bot2Speaks, SecondClassmateLine, pauseMs: 0);
        yield return Explain(RobotTalkFlowState.PlayerSpeaks, YourTurnLine, GeneralDelay);
        // Only the activity stops here, while the actors keep moving. Nothing in Begin resumes it;
        // End does so after the tutor has left.
        yield return StopAt(RobotTalkFlowState.RoundEnds);
        yield return MonkeySpeaks(Script, RobotTalkActivity.DidPlayerSpeakItRight(activity.CurrentRobotReaction) ? PraiseLine : ComfortLine);
        yield return MonkeyExits(fadeBackground: false);
    }

    protected override IEnumerator End()
    {
        MarkSeen(Done);
        // Lifts the suspension from the stop at RoundEnds.
        ResumeActivity();
        yield return base.End();
    }

    private IEnumerator StopAt(RobotTalkFlowState state)
    {
        // Yielding the routine itself would cost one more frame, and a slow frame outlasts the pause between two states.
        var waiting = RobotTalkBaseTutorial.WaitUntil(activity, state);
        // Checks the state once per frame. If it has already been reached, the loop ends without
        // yielding and the game is suspended in the same frame.
        while (waiting.MoveNext())
            yield return null;

        SuspendActivity();
    }

    private IEnumerator Explain(RobotTalkFlowState state, int line, int pauseMs)
    {
        yield return StopAt(state);
        Tutorial.EnableOverlay();
        SuspendEveryone(true);
        yield return MonkeySpeaks(Script, line);
        Tutorial.DisableOverlay();
        yield return pauseMs;
        SuspendEveryone(false);
        ResumeActivity();
    }
}
