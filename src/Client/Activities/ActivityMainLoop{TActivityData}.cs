using Client.Entities.ActivityLauncher;
using GameWorld.Learning.Core;
using Tech.Flow;
using Tech.General;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities;

/// <summary>A main loop whose activity data must be of exactly one type.</summary>
public abstract class ActivityMainLoop<TActivityData> : ActivityMainLoop
    where TActivityData : ActivityData
{
    /// <summary>The time for which a gesture must point at the answer until it counts as shown. A child who answers sooner knew it already.</summary>
    private const float NoticeSeconds = 1;

    private bool _isHelpedSooner;
    private Transient? _showingAnswer;

    /// <summary>Whether the tutor explains the game with the current question.</summary>
    private bool _isExplained;

    protected ActivityMainLoop(ActivityData? activityData, ActivitySequence activity, ILearningElementTracker? learningElementTracker = null)
        : base(activity)
    {
        Assert.NotNull(activityData, "Must provide ActivityData for activities that depend on it: {0}", this);
        Assert.True(
            activityData.GetType() == typeof(TActivityData),
            "Can only start activities with the ActivityData type it supports, tried running {0}  with  {1} when it requires {2}",
            GetType().Name, activityData.GetType().Name, typeof(TActivityData).Name);
        ActivityData = (TActivityData)activityData;
        LearningElementTracker = learningElementTracker;
    }

    public TActivityData ActivityData { get; }

    /// <summary>Records the child's answers for the learning model, or null if nothing is recorded, as in the classroom.</summary>
    public ILearningElementTracker? LearningElementTracker { get; }

    /// <summary>Whether the child has been shown the right answer to the current question.</summary>
    public bool IsAnswerShown { get; private set; }

    /// <summary>Whether a gesture is pointing at the right answer, even if the child has hardly had time to notice it.</summary>
    public bool IsPointingAtAnswer => IsNotNullAndNotDeleted(_showingAnswer);

    /// <summary>Whether the last recorded answer was wrong, or was shown to a hesitating child before she gave it.</summary>
    public bool NeededHelp { get; private set; }

    /// <summary>The time in seconds for which the child may hesitate before the right answer is shown.</summary>
    public float HesitationSeconds =>
        _isHelpedSooner ? GlobalActivitySettings.RepeatedHesitationSeconds : GlobalActivitySettings.HesitationSeconds;

    /// <summary>Counts the answer to the current question as shown as soon as a gesture has pointed at it long enough to be noticed.</summary>
    /// <param name="isAtOnce">Whether the answer counts as shown immediately, because the child has had no time to find it alone.</param>
    public void NoteAnswerShown(Transient gesture, bool isAtOnce = false)
    {
        _showingAnswer = gesture;
        IsAnswerShown |= isAtOnce;
        gesture.NewScheduleOncef(NoticeSeconds, () => IsAnswerShown = true);
    }

    /// <summary>
    /// Counts the answer to the current question as shown, because the tutor explains the game with it. This does not mean that the child needs help with the
    /// next one.
    /// </summary>
    public void NoteAnswerExplained()
    {
        IsAnswerShown = true;
        _isExplained = true;
    }

    /// <summary>Begins a question, whose answer the child has not been shown yet. Every game that shows answers calls it.</summary>
    public void BeginQuestion()
    {
        IsAnswerShown = false;
        _isExplained = false;
    }

    /// <summary>Records the child's answer. A right one that was shown does not count as known, but earns a point for the word's sticker.</summary>
    public void RegisterAnswer(CurriculumWord word, TrackedLearningCategory category, bool isRight)
    {
        if (isRight && IsAnswerShown)
            LearningElementTracker?.RegisterShownAnswer(word.ID, category);
        else
            LearningElementTracker?.RegisterResult(word.ID, category, isRight);

        var wasHelped = IsAnswerShown && !_isExplained;
        NeededHelp = !isRight || wasHelped;
        // After an answer that was shown early, the child has the full time for the next one. Otherwise the hand might always be quicker than she is, and none
        // of her answers would ever count as known.
        _isHelpedSooner = !isRight || (wasHelped && !_isHelpedSooner);
    }
}
