using System;
using System.Collections.Generic;
using Client.Layouts.Activities.Common.UITutorial.UITutorial;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities.Common.UITutorial;

/// <summary>A tutorial, which runs guided steps one after another and has a hand that points at things.</summary>
public class UITutorial : Physical
{
    private Coroutine? _routine;

    public UITutorial(Scope scope) : base(scope) => Hand = new TutorialHand(scope);

    public TutorialHand Hand { get; }

    /// <summary>The steps that have not begun yet.</summary>
    public List<TutorialSequence> SequenceList { get; } = [];

    public TutorialSequence? SequenceCurrent { get; private set; }

    /// <summary>The number of steps that have not begun yet. Not used at present.</summary>
    public int SequenceCount => SequenceList.Count;

    /// <summary>Whether no step is queued or running. Not used at present.</summary>
    public bool SequenceIsFree => SequenceList.Count == 0 && _routine == null;

    /// <summary>Not used at present.</summary>
    public bool IsSequenceRunning => SequenceCurrent != null && _routine != null;

    public override object PrefabKey => Assets.Activities.Common.UITutorial.UITutorial;

    public override bool CanvasObject => true;

    /// <summary>Starts a tutorial, or resumes it if it has been started before.</summary>
    /// <returns>Whether there is a tutorial.</returns>
    public static bool Instantiate(UITutorial? tutorial)
    {
        if (tutorial == null)
            return false;
        if (tutorial.IsInstatiated)
            tutorial.Resume();
        else
            tutorial.Instantiate();
        return true;
    }

    public static void Uninstantiate(UITutorial? tutorial)
    {
        tutorial?.RemoveAllSequences();
        tutorial?.Delete();
    }

    /// <summary>Queues a step. In a tutorial that has been started already, call <see cref="NextSequence"/> afterwards.</summary>
    public void AddSequence(TutorialSequence step) => SequenceList.Add(step);

    public bool RemoveSequence(TutorialSequence step) => SequenceList.Remove(step);

    public void RemoveAllSequences() => SequenceList.Clear();

    public bool ContainsSequence(Type type) => GetSequence(type) != null;

    /// <summary>The first queued step of exactly that type.</summary>
    public TutorialSequence? GetSequence(Type type) => SequenceList.Find(step => step.GetType() == type);

    public bool RunningSequence(Type type) => SequenceCurrent?.GetType() == type;

    public bool SequenceAny() => SequenceList.Count > 0;

    /// <summary>Ends the running step at once; the next one follows.</summary>
    public void KillSequence() => _routine?.Delete();

    public void NextSequence()
    {
        if (IsDeleted)
            return;
        if (SequenceList.Count == 0)
        {
            OnSequenceEmpty();
            return;
        }

        if (SequenceCurrent != null)
            return;
        var step = SequenceList[0];
        SequenceCurrent = step;
        SequenceList.RemoveAt(0);
        _routine = NewCoroutine(step.MainSequenceFunc);
        _routine.Deleted += _ => EndSequence(step);
    }

    public void MakeMeOnTopOfEverything() => Transform.MoveToLast();

    /// <summary>Called when the activity was played to its end.</summary>
    public virtual void Complete()
    {
    }

    /// <summary>Called after each run of the activity, however the run ended. Not called if the activity is quit before it has started.</summary>
    public virtual void Cleanup()
    {
    }

    protected virtual void OnSequenceEmpty()
    {
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        SceneObjectName = GetType().Name;
        // The template's own hand is only a placeholder.
        new UITutorialLayout(SceneObject).TutorialHand.Destroy();
        Hand.Instantiate();
        Hand.SetParent(this);
        PrepareForSteps();
        NextSequence();
    }

    /// <summary>Creates the objects that the first step may need at once.</summary>
    private protected virtual void PrepareForSteps()
    {
    }

    private void EndSequence(TutorialSequence step)
    {
        step.Cleanup();
        SequenceCurrent = null;
        _routine = null;
        NextSequence();
    }
}
