using System;
using System.Collections;

namespace Client.Activities.Common.UITutorial;

/// <summary>One step of a tutorial: it waits for its moment, teaches, and ends.</summary>
public abstract class TutorialSequence(UITutorialSpots tutorial)
{
    public const int TutorialStateNotDone = 0;
    public const int TutorialStateDone = 1;
    public const int TutorialPlayerNotStruggle = 0;
    public const int TutorialPlayerStruggle = 1;
    public const bool AlwaysOn = true;

    /// <summary>In milliseconds.</summary>
    public const int GeneralDelay = 1000;

    public enum TutorialForceSetting
    {
        Disabled,
        AlwaysOn,
        AlwaysOff,
    }

    public enum ProgressionState
    {
        NotStarted,
        Waiting,
        Running,
        Ending,
        Interrupted,
    }

    public event Action? OnEndedSuccessfully;

    public static TutorialForceSetting tutorialForced { get; set; }

    public static bool AlwaysShowTutorial => tutorialForced == TutorialForceSetting.AlwaysOn;

    public static bool AlwaysHideTutorial => tutorialForced == TutorialForceSetting.AlwaysOff;

    public bool IsEndedSuccessfully { get; private set; }

    public ProgressionState State { get; private set; }

    public bool IsBegan { get; private set; }

    /// <summary>The phase that runs goes on to its end; those after it are left out.</summary>
    public bool IsInterrupted
    {
        get;
        set
        {
            field = value;
            if (value)
                State = ProgressionState.Interrupted;
        }
    }

    public virtual bool InvolvingAdaptiveLearning => true;

    protected UITutorialSpots Tutorial { get; } = tutorial;

    /// <summary>Whether a step shall be shown, given whether the child still needs it.</summary>
    public static bool ApplyTutorialForceSetting(bool eligible) => AlwaysShowTutorial || (eligible && !AlwaysHideTutorial);

    public static void ToggleForceSetting() =>
        tutorialForced = (TutorialForceSetting)(((int)tutorialForced + 1) % Enum.GetValues<TutorialForceSetting>().Length);

    public IEnumerator MainSequenceFunc()
    {
        State = ProgressionState.Waiting;
        yield return Await();
        IsBegan = true;
        if (IsInterrupted)
            yield break;

        State = ProgressionState.Running;
        yield return Begin();
        if (IsInterrupted)
            yield break;

        State = ProgressionState.Ending;
        yield return End();
        IsEndedSuccessfully = true;
        OnEndedSuccessfully?.Invoke();
    }

    public void AwaitingInput() => State = ProgressionState.Waiting;

    public void ReceivedInput() => State = ProgressionState.Running;

    /// <summary>Runs when the step is over, however it ended.</summary>
    public virtual void Cleanup()
    {
    }

    /// <summary>Waits until the step is due.</summary>
    protected abstract IEnumerator Await();

    protected abstract IEnumerator Begin();

    protected abstract IEnumerator End();
}
