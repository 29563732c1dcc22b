using System;
using System.Collections.Generic;
using System.Linq;
using Client.Dialogue;
using Tech.General;
using Velmont.Wrenfold.Shared.World;

namespace Client.Stories;

/// <summary>A story: a sequence of points, each of which starts when the previous one has finished.</summary>
/// <param name="id">Part of the key under which the states of its points are saved.</param>
public class StoryThread(Guid id)
{
    /// <summary>Not used at present.</summary>
    public event Action? Finished;

    public List<StoryPoint> StoryPoints { get; init; } = [];

    public Guid StoryThreadId { get; } = id;

    public StoryThreadNames EnumName { get; init; }

    public string ShortName { get; init; } = "";

    public string Name { get; init; } = "";

    /// <summary>Whether the thread holds the NPCs' stock dialogues, which are offered in rotation and never finish.</summary>
    public bool IsDefaultActorThread { get; init; }

    /// <summary>The index of each actor's next stock dialogue.</summary>
    public Dictionary<ActorNames, int> CurrentDefaultDialogueIndex { get; } = [];

    public StoryPoint? CurrentStoryPoint
    {
        get
        {
            Assert.False(
                IsDefaultActorThread,
                "Tried to access CurrentStoryPoint in a Default Actor Thread, this should only be called on non-default StoryThreads");
            return StoryPoints.Find(static point => point.State == StoryState.Current);
        }
    }

    public StoryState State
    {
        get
        {
            if (IsDefaultActorThread || CurrentStoryPoint != null)
                return StoryState.Current;
            var isFinished = StoryPoints.TrueForAll(static point => point.State == StoryState.Finished);
            return isFinished ? StoryState.Finished : StoryState.NotStarted;
        }
    }

    /// <summary>Whether the thread is a story, not stock dialogue, and in progress.</summary>
    internal bool IsActive => !IsDefaultActorThread && State == StoryState.Current;

    public static List<StoryThread> GetActiveStoryThreads() => StoryThreads.Instance.All.FindAll(static thread => thread.IsActive);

    public static StoryThread? GetDefaultStoryThread() => StoryThreads.Instance.All.Find(static thread => thread.IsDefaultActorThread);

    /// <summary>Returns the actor's current story dialogue or, if there is none, the next stock dialogue, which advances the rotation.</summary>
    public static DialogueSequence? GetCurrentDialogueForActor(ActorNames actor) =>
        GetStoryDialogueForActor(actor) ?? GetDefaultDialogueSequence(actor);

    /// <summary>Returns the actor's current story dialogue, or null. Has no side effects.</summary>
    public static DialogueSequence? GetStoryDialogueForActor(ActorNames actor) =>
        GetActiveStoryThreads().Select(static thread => thread.CurrentStoryPoint).OfType<DialogueSequence>()
            .FirstOrDefault(dialogue => dialogue.Owner == actor);

    /// <summary>Whether the actor has a story or stock dialogue. Does not advance the rotation.</summary>
    public static bool HasDialogueForActor(ActorNames actor) =>
        GetStoryDialogueForActor(actor) != null || GetDefaultStoryThread()?.DialoguesOf(actor).Count > 0;

    /// <summary>Returns the actor's next stock dialogue. Each call advances the rotation.</summary>
    public static DialogueSequence? GetDefaultDialogueSequence(ActorNames actor)
    {
        if (GetDefaultStoryThread() is not { } thread || thread.DialoguesOf(actor) is not { Count: > 0 } dialogues)
            return null;
        var index = thread.CurrentDefaultDialogueIndex.GetValueOrDefault(actor);
        thread.CurrentDefaultDialogueIndex[actor] = (index + 1) % dialogues.Count;
        return dialogues[index];
    }

    /// <summary>Continues at the current point or, if there is none, at the first that has not started.</summary>
    public void Start()
    {
        StoryThreads.FireStoryThreadStarted(this);
        if (CurrentStoryPoint is not { } current)
        {
            MoveNext();
            return;
        }

        FinishAllBefore(current);
        ContinueAfter(current);
    }

    public void MoveNext()
    {
        if (StoryPoints.Find(static point => point.State == StoryState.NotStarted) is not { } next)
        {
            Finish();
            return;
        }

        ContinueAfter(next);
        next.Start();
    }

    public void Finish()
    {
        StoryThreads.FireStoryThreadFinished(this);
        Finished?.Invoke();
    }

    public void Reset()
    {
        foreach (var point in StoryPoints)
            point.Initialize(StoryState.NotStarted);
    }

    public override string ToString() => ShortName;

    internal void FinishAllBefore(StoryPoint point)
    {
        for (var i = 0; StoryPoints[i] != point; i++)
            StoryPoints[i].Initialize(StoryState.Finished);
    }

    private List<DialogueSequence> DialoguesOf(ActorNames actor) =>
        [.. StoryPoints.OfType<DialogueSequence>().Where(dialogue => dialogue.Owner == actor)];

    private void ContinueAfter(StoryPoint point)
    {
        point.Finished -= MoveNext;
        point.Finished += MoveNext;
    }
}
