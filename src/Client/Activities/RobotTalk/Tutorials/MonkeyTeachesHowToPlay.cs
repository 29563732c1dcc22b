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
    private Actor[] _frozen = [];

    public static bool IsEligible => Pellora.WorldService!.FlagStore.GetValue(Done, TutorialStateNotDone) == TutorialStateNotDone;

    protected override bool HideCommonUI => false;

    public static bool TryAdd(UITutorialSpots tutorial, RobotTalkActivity activity)
    {
        if (!ApplyTutorialForceSetting(IsEligible))
            return false;
        tutorial.AddSequence(new MonkeyTeachesHowToPlay(tutorial, activity));
        return true;
    }

    public override void Cleanup()
    {
        ThawEveryone();
        base.Cleanup();
    }

    protected override IEnumerator Await()
    {
        activity.ActivitySequence.CommonUIBlockers.Add(MonkeyTutorial);
        yield return base.Await();
        while (activity.FlowState <= RobotTalkFlowState.EveryoneGatherUp)
            yield return null;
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
        while (activity.FlowState != state)
            yield return null;
        SuspendActivity();
    }

    private IEnumerator Explain(RobotTalkFlowState state, int line, int pauseMs)
    {
        yield return StopAt(state);
        Tutorial.EnableOverlay();
        _frozen = [.. activity.Bots, RobotTalkActivity.Child, activity.Robot];
        foreach (var actor in _frozen)
            actor.Suspend();
        yield return MonkeySpeaks(_script, line);
        Tutorial.DisableOverlay();
        yield return pauseMs;
        ThawEveryone();
        ResumeActivity();
    }

    private void ThawEveryone()
    {
        foreach (var actor in _frozen)
            actor.Resume();
        _frozen = [];
    }
}
