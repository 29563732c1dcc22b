using Client.Activities.Songs.Authoring;
using GameEngine;

namespace Client.Activities.Songs.Timelines.Tracks;

/// <summary>Sends the director of the <see cref="TestSongsActivity"/> to a fixed time when its clip is entered and its condition holds.</summary>
public sealed class DirectorTimelineBehaviour : TimelineBehaviour
{
    public const double FramesPerSecond = 60;

    public TransitionConditions GoToTimeCondition;

    /// <summary>The target time of the jump, in frames of 1/60 second.</summary>
    public double GoToTime;

    public override void OnBehaviourPlay(Playable playable, FrameInfo info)
    {
        if (TestSongsActivity.Instance is not { } harness || !ConditionHolds(harness))
            return;
        harness.Director.Time = GoToTime / FramesPerSecond;
        harness.Director.EvaluateAgain();
    }

    private bool ConditionHolds(TestSongsActivity harness) => GoToTimeCondition switch
    {
        TransitionConditions.None => true,
        TransitionConditions.OnWaitingSelection => !harness.HasInput,
        TransitionConditions.OnSelectionChosen => harness.HasInput,
        TransitionConditions.HasMoreVerses => harness.HasMoreVerses,
        TransitionConditions.HasNoMoreVerses => !harness.HasMoreVerses,
        _ => false,
    };
}
