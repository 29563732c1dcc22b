using System;
using System.Collections.Generic;
using Client.Stories;
using Tech.Flow;
using Tech.General;
using Velmont.Wrenfold.Shared.World;

namespace Client.Dialogue;

/// <summary>Runs one dialogue at a time, and relays its events to the camera, the actors and the UI.</summary>
public sealed class DialogueManager
{
    /// <summary>Raised when the display has loaded, before it is shown.</summary>
    public event Action<DialogueSequence>? OnDialogueStart;

    public event Action<DialogueSequence>? OnPrepareDialogueOwner;

    public event Action<DialogueSequence>? OnPrepareDialogueParticipants;

    /// <summary>Raised when the participants are in place, before the first entry.</summary>
    public event Action<DialogueSequence>? OnDialogueStarted;

    public event Action<DialogueSequence, DialogueEntry>? OnDialogueEntryStarted;

    /// <summary>Not used at present.</summary>
    public event Action<List<DialogueResponse>, Future<DialogueResponse>>? OnDialogueResultRequested;

    public event Action<DialogueResponse>? OnDialogueResultSelected;

    /// <summary>Raised at the end of every run, including a reset or a forced quit.</summary>
    public event Action<DialogueSequence>? OnDialogueFinished;

    /// <summary>Raised after <see cref="OnDialogueFinished"/> if the dialogue ended at a reset node.</summary>
    public event Action<DialogueSequence>? OnDialogueReset;

    public static DialogueManager? Instance { get; private set; }

    public DialogueSequence? Current { get; private set; }

    /// <summary>The dialogue's scope. It outlasts <see cref="Current"/> while the dialogue box closes, and blocks other dialogues until then.</summary>
    public ScopedDialogue? Dialogue { get; private set; }

    public bool DialogueInProgress => Current != null;

    public static void Initialize() => Instance = new DialogueManager();

    public void RunDialogue(DialogueSequence dialogue)
    {
        Assert.True(Current == null, "Dialogue already running. Current: {0} new: {1}", Current, dialogue);
        ArgumentNullException.ThrowIfNull(dialogue);
        Assert.True(Dialogue == null, "There should not already be a dialogue scope active");
        // A saved record can mark a stock dialogue as finished, but stock dialogues may run any number of times.
        var isRestoredStockDialogue = dialogue is { StoryThread.IsDefaultActorThread: true, State: not StoryState.NotStarted };
        if (dialogue.StoryThread != null && dialogue.State != StoryState.Current && !isRestoredStockDialogue)
            dialogue.Start();
        Current = dialogue;
        Dialogue = new ScopedDialogue(dialogue);
        Relay(Dialogue);
    }

    /// <summary>Runs a one-line dialogue that belongs to no story thread. Not used at present.</summary>
    public void RunQuickDialogue(string text, object? voiceOverSpeech, ActorNames owner, ActorNames target) =>
        RunDialogue(DialogueSequence.OneLine(text, voiceOverSpeech, owner, target));

    private void Relay(ScopedDialogue scope)
    {
        scope.OnDialogueStart += dialogue => OnDialogueStart?.Invoke(dialogue);
        scope.OnPrepareDialogueOwner += dialogue => OnPrepareDialogueOwner?.Invoke(dialogue);
        scope.OnPrepareDialogueParticipants += dialogue => OnPrepareDialogueParticipants?.Invoke(dialogue);
        scope.OnDialogueStarted += dialogue => OnDialogueStarted?.Invoke(dialogue);
        scope.OnDialogueEntryStarted += (dialogue, entry) => OnDialogueEntryStarted?.Invoke(dialogue, entry);
        scope.OnDialogueResultRequested += (responses, result) => OnDialogueResultRequested?.Invoke(responses, result);
        scope.OnDialogueResultSelected += response => OnDialogueResultSelected?.Invoke(response);
        scope.OnDialogueReset += dialogue => OnDialogueReset?.Invoke(dialogue);
        scope.OnDialogueFinished += dialogue =>
        {
            Current = null;
            OnDialogueFinished?.Invoke(dialogue);
        };
        scope.Deleted += _ =>
        {
            Current = null;
            Dialogue = null;
        };
    }
}
