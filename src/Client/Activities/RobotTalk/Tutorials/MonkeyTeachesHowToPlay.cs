using System.Collections;
using System.Collections.Generic;
using Client.Account;
using Client.Activities.Common.Tutorials;
using Client.Activities.Common.UITutorial;
using Client.Physicals;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Activities.RobotTalk.Tutorials;

/// <summary>The tutor goes through one round with the child, and stops the game whenever he has something to say.</summary>
public sealed class MonkeyTeachesHowToPlay(UITutorialSpots tutorial, RobotTalkActivity activity) : MonkeyAsks(tutorial, activity, activity.HUD.Microphone)
{
    private const InGameFlags Done = InGameFlags.PlayerHasCompleted_MonkeyTeachesHowToPlay;
    private const int SecondClassmateLine = 3;
    private const int YourTurnLine = 4;
    private const int PraiseLine = 5;
    private const int ComfortLine = 6;

    private static readonly int[] Introduction = [1, 2];

    private List<MonkeyScriptData> _script = [];
    private bool _isEveryoneSuspended;

    public static bool IsEligible => Pellora.WorldService!.FlagStore.GetValue(Done, TutorialStateNotDone) == TutorialStateNotDone;

    protected override bool HideCommonUI => false;

    public static bool TryAdd(UITutorialSpots tutorial, RobotTalkActivity activity)
    {
        if (!ApplyTutorialForceSetting(IsEligible))
            return false;
        tutorial.AddSequence(new MonkeyTeachesHowToPlay(tutorial, activity));
        return true;
    }

    /// <summary>Freezes the children and the robot, who do not belong to the activity, or lets them move again.</summary>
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
        yield return RobotTalkBaseTutorial.WaitWhile(activity, RobotTalkFlowState.NotStarted);
        yield return RobotTalkBaseTutorial.WaitWhile(activity, RobotTalkFlowState.EveryoneGatherUp);
        SuspendActivity();
    }

    protected override IEnumerator Begin()
    {
        yield return base.Begin();
        var script = MonkeyScriptData.LoadJSON(Assets.Common.Data.RobotMonkeyScript);
        yield return script.A;
        _script = script.B;
        yield return PlayMonkeyTutorials(_script, Introduction, fadeBackground: true, monkeyExits: false);
        Tutorial.DisableOverlay();
        ResumeActivity();

        yield return Explain(RobotTalkFlowState.Bot2Speaks, SecondClassmateLine, pauseMs: 0);
        yield return Explain(RobotTalkFlowState.PlayerSpeaks, YourTurnLine, GeneralDelay);
        yield return StopAt(RobotTalkFlowState.RoundEnds);
        yield return MonkeySpeaks(_script, RobotTalkActivity.DidPlayerSpeakItRight(activity.CurrentRobotReaction) ? PraiseLine : ComfortLine);
        yield return MonkeyExits(fadeBackground: false);
    }

    protected override IEnumerator End()
    {
        if (!AlwaysShowTutorial)
            Pellora.WorldService!.FlagStore.Set(Done, TutorialStateDone);
        ResumeActivity();
        yield return base.End();
    }

    private IEnumerator StopAt(RobotTalkFlowState state)
    {
        // Stepped in place: a nested routine would cost a frame, and a slow frame outlasts the pause between two states.
        for (var waiting = RobotTalkBaseTutorial.WaitUntil(activity, state); waiting.MoveNext();)
            yield return null;

        SuspendActivity();
    }

    private IEnumerator Explain(RobotTalkFlowState state, int line, int pauseMs)
    {
        yield return StopAt(state);
        Tutorial.EnableOverlay();
        SuspendEveryone(true);
        yield return MonkeySpeaks(_script, line);
        Tutorial.DisableOverlay();
        yield return pauseMs;
        SuspendEveryone(false);
        ResumeActivity();
    }
}
