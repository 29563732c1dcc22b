using System;
using System.Collections;
using Client.Account;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Activities.Common.UITutorial;

/// <summary>One step of a tutorial, which waits until it is due, runs, and ends.</summary>
public abstract class TutorialSequence(UITutorialSpots tutorial)
{
    public const int TutorialStateNotDone = 0;
    public const int TutorialStateDone = 1;
    public const int TutorialPlayerNotStruggle = 0;
    public const int TutorialPlayerStruggle = 1;

    /// <summary>Not used at present.</summary>
    public const bool AlwaysOn = true;

    /// <summary>The usual pause between two parts of a step, in milliseconds.</summary>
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

    /// <summary>Not used at present.</summary>
    public bool IsEndedSuccessfully { get; private set; }

    public ProgressionState State { get; private set; }

    /// <summary>Not used at present.</summary>
    public bool IsBegan { get; private set; }

    /// <summary>Whether the step ends after its current phase, without the phases that would follow.</summary>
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

    /// <summary>Not used at present.</summary>
    public virtual bool InvolvingAdaptiveLearning => true;

    /// <summary>The flags of the present player, in which steps remember what the child has seen.</summary>
    protected static IInGameFlagStore Flags => Pellora.WorldService!.FlagStore;

    protected UITutorialSpots Tutorial { get; } = tutorial;

    /// <summary>Whether a step is shown. The debug menu can force the steps that call this method on or off.</summary>
    /// <param name="eligible">Whether the child still needs the step.</param>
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

    /// <summary>Whether the child has not finished an introduction yet.</summary>
    protected static bool IsUnseen(InGameFlags introduction) => Flags.GetValue(introduction, TutorialStateNotDone) == TutorialStateNotDone;

    /// <summary>Remembers that the child has finished an introduction. Does nothing while the debug menu forces introductions on.</summary>
    protected static void MarkSeen(InGameFlags introduction)
    {
        if (!AlwaysShowTutorial)
            Flags.Set(introduction, TutorialStateDone);
    }

    /// <summary>Whether the child has needed encouragement in a game since it was last offered an explanation.</summary>
    protected static bool IsStruggling(InGameFlags game) => Flags.GetFlag(game, false);

    protected static void SetStruggling(InGameFlags game, bool isStruggling) =>
        Flags.Set(game, isStruggling ? TutorialPlayerStruggle : TutorialPlayerNotStruggle);

    /// <summary>Waits until the step is due.</summary>
    protected abstract IEnumerator Await();

    protected abstract IEnumerator Begin();

    protected abstract IEnumerator End();
}
