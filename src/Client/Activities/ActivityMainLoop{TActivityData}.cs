using Client.Entities.ActivityLauncher;
using GameWorld.Learning.Core;
using Tech.General;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities;

/// <summary>A main loop whose activity data must be of exactly one type.</summary>
public abstract class ActivityMainLoop<TActivityData> : ActivityMainLoop
    where TActivityData : ActivityData
{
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

    /// <summary>Whether a hesitating child has been shown the right answer to the current question. Reset it with each question.</summary>
    public bool IsAnswerShown { get; set; }

    /// <summary>Records the child's answer. A right one that was shown does not count as known, but earns a point for the word's sticker.</summary>
    public void RegisterAnswer(CurriculumWord word, TrackedLearningCategory category, bool isRight)
    {
        if (isRight && IsAnswerShown)
            LearningElementTracker?.RegisterShownAnswer(word.ID);
        else
            LearningElementTracker?.RegisterResult(word.ID, category, isRight);
    }
}
