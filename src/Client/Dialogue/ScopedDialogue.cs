/*
 * Loads a dialogue's HUD and response icons, then walks its entries in a coroutine that reports
 * each stage through events. Subscribers drive the walk: Continue deletes the blocker that the
 * coroutine waits on, and completing the future passed with OnDialogueResultRequested supplies the
 * chosen response. The walk ends by finishing or resetting the story point and deleting the scope,
 * while ForceQuit ends it early.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.UIs;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Velmont.Wrenfold.Shared.World;

namespace Client.Dialogue;

/// <summary>The scope that loads and runs one dialogue; <see cref="DialogueManager"/> relays its events.</summary>
/// <remarks>Each line waits twice: for its text and voice to end, and then for the player's tap or answer.</remarks>
public sealed class ScopedDialogue(DialogueSequence dialogue) : Scope(keepScreenActive: false)
{
    private DialogueHud _masterHud = null!;
    private Transient? _entryBlocker;

    public event Action<DialogueSequence>? OnDialogueStart;

    public event Action<DialogueSequence>? OnPrepareDialogueOwner;

    public event Action<DialogueSequence>? OnPrepareDialogueParticipants;

    public event Action<DialogueSequence>? OnDialogueStarted;

    public event Action<DialogueSequence, DialogueEntry>? OnDialogueEntryStarted;

    public event Action<List<DialogueResponse>, Future<DialogueResponse>>? OnDialogueResultRequested;

    public event Action<DialogueResponse>? OnDialogueResultSelected;

    public event Action<DialogueSequence>? OnDialogueFinished;

    public event Action<DialogueSequence>? OnDialogueReset;

    public override bool ShouldShowLoadingIcon => false;

    /// <summary>Null until the scope has loaded.</summary>
    public DialogueHud? HUD { get; private set; }

    /// <summary>Ends the current wait, unless the dialogue is waiting for an answer.</summary>
    public void Continue()
    {
        // The field is cleared before the deletion, so a repeated call does nothing, and a wait
        // begun as a result of the deletion would keep its own blocker.
        var blocker = _entryBlocker;
        _entryBlocker = null;
        blocker?.Delete();
    }

    /// <summary>Starts a wait that <see cref="Continue"/> ends.</summary>
    public Transient WaitForContinue()
    {
        _entryBlocker = NewTransient("Dialogue Blocker");
        return _entryBlocker;
    }

    /// <param name="setFinished">Whether the story continues as if the dialogue had been completed.</param>
    public void ForceQuit(bool setFinished)
    {
        if (setFinished)
            FinishStoryPoint();
        OnDialogueFinished?.Invoke(dialogue);
        Delete();
    }

    protected override void CreatePhysicals() => _masterHud = new DialogueHud(this);

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        OnDialogueStart?.Invoke(dialogue);
        HUD = _masterHud.Clone();
        // Entries without responses and responses without an icon drop out, and a shared icon
        // loads once: three responses with icons A, A and none give one load.
        var icons = dialogue.Entries.SelectMany(static entry => entry.Responses ?? []).Select(static response => response.IconResponse)
            .OfType<object>().Distinct().Select(icon => DialogueHud.LoadIcon(icon, this)).ToArray<object>();
        if (icons.Length > 0)
            yield return NewBarrier(icons);
        NewCoroutine(RunEntries);
    }

    private IEnumerator RunEntries()
    {
        OnPrepareDialogueOwner?.Invoke(dialogue);
        OnPrepareDialogueParticipants?.Invoke(dialogue);
        OnDialogueStarted?.Invoke(dialogue);
        DialogueNode? last = null;
        // The next entry comes from the node that ended the last pass, which is the chosen
        // response if there was one. An entry with NextId 3 whose answer has NextId 7 thus leads
        // to 7.
        for (var entry = dialogue.GetFirstEntry(); entry != null; entry = last.ResetNode ? null : dialogue.GetEntryById(last.NextId))
        {
            last = entry;
            entry.Prepare();
            OnDialogueEntryStarted?.Invoke(dialogue, entry);
            yield return WaitForContinue();
            entry.Finish();
            // Leaving here keeps this entry in last, which is how EndAt learns of the reset; its
            // responses are not asked for.
            if (entry.ResetNode)
                break;
            if (!entry.AsksForResponse)
            {
                yield return WaitForContinue();
                continue;
            }

            var answer = Ask(entry);
            yield return answer;
            last = answer.Value;
            OnDialogueResultSelected?.Invoke(answer.Value);
        }

        EndAt(last);
        // Deleting the scope waits until the HUD's transition has ended.
        while (HUD!.IsTransitioning)
            yield return null;
        Delete();
    }

    private Future<DialogueResponse> Ask(DialogueEntry entry)
    {
        var answer = NewFuture<DialogueResponse>();
        // The list is a copy, so shuffling leaves the entry's own order unchanged.
        List<DialogueResponse> responses = [.. entry.Responses!];
        if (entry.RandomizeResponseOrder)
            Rand.RandomizeOrder(responses);
        foreach (var response in responses)
            response.Prepare();
        OnDialogueResultRequested?.Invoke(responses, answer);
        return answer;
    }

    private void EndAt(DialogueNode? last)
    {
        // A dialogue without entries passes null, which counts as a normal end: the camera reverts
        // and the story point may finish.
        var isReset = last is { ResetNode: true };
        // Set before OnDialogueFinished, so its subscribers can already read it.
        dialogue.RevertDefaultCameraOnDialogueFinished = last is not { DontRevertCameraOnExit: true };
        if (!isReset)
            FinishStoryPoint();
        OnDialogueFinished?.Invoke(dialogue);
        if (isReset)
            OnDialogueReset?.Invoke(dialogue);
    }

    private void FinishStoryPoint()
    {
        if (dialogue is { State: StoryState.Current, StoryThread.IsDefaultActorThread: false })
            dialogue.Finish();
    }
}
