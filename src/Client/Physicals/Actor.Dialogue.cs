/*
 * Connects an actor to the DialogueManager's events; each actor compares names to decide what a
 * dialogue asks of it. In preparation, the owner warps to its default transform and another
 * participant to the player's position at the owner's hotspot. Each entry then animates its
 * speaker and its target, and records whether this actor is one of them, which decides if the end
 * of the dialogue concerns it. The virtual methods supply animations, and null plays nothing.
 */
using Client.Areas;
using Client.Dialogue;
using Client.EditorWorldData;
using Client.NPCs;
using Client.Stories;

namespace Client.Physicals;

// Makes the actor take part in dialogues: it goes to its place and plays the animations for talking and listening.
public abstract partial class Actor
{
    /// <summary>
    /// Set anew by each entry, so it reflects the latest one and not the whole dialogue.
    /// </summary>
    private bool _isInvolvedInDialogueSequence;

    public virtual DialogueSequence? GetCustomDialogueIfAny() => null;

    public virtual Animation? GetDialogueTalkAnimation() => ActorAnimations.Dialogue;

    public virtual Animation? GetDialogueEndAnimation() => ActorAnimations.Default;

    public virtual Animation? GetDialogueAcceptAnimation() => null;

    /// <summary>
    /// Prefers the NPC that lives in the current area, and otherwise builds a configuration just to
    /// read its location. The result is null if the owner is not an NPC.
    /// </summary>
    private static RuntimeObjectNpcHotspot? SpotOf(ActorNames owner) =>
        AreaManager.Instance?.Current is { } area && area.NPCManager.TryGet(owner, out var npc)
            ? npc.Location
            : NPCConfigurationsFactory.CreateSingle(owner)?.Location;

    private void TakePartInDialogues()
    {
        // Without a DialogueManager at this moment, the actor subscribes to nothing, and a manager
        // that appears later is not picked up unless this is called again.
        if (DialogueManager.Instance is not { } dialogues)
            return;
        dialogues.OnPrepareDialogueOwner += PrepareAsOwner;
        dialogues.OnPrepareDialogueParticipants += PrepareAsParticipant;
        dialogues.OnDialogueEntryStarted += EntryStarted;
        dialogues.OnDialogueResultSelected += ResponseMade;
        dialogues.OnDialogueFinished += DialogueFinished;
        dialogues.OnDialogueReset += DialogueReset;
        // Uses the captured manager, so the handlers come off the object they were added to. A new
        // subscription above needs its counterpart here, or a deleted actor would still be called.
        Deleted += _ =>
        {
            dialogues.OnPrepareDialogueOwner -= PrepareAsOwner;
            dialogues.OnPrepareDialogueParticipants -= PrepareAsParticipant;
            dialogues.OnDialogueEntryStarted -= EntryStarted;
            dialogues.OnDialogueResultSelected -= ResponseMade;
            dialogues.OnDialogueFinished -= DialogueFinished;
            dialogues.OnDialogueReset -= DialogueReset;
        };
    }

    private void PrepareAsOwner(DialogueSequence dialogue)
    {
        if (dialogue.Owner == ActorName)
            WarpToDefaultTransform();
    }

    private void PrepareAsParticipant(DialogueSequence dialogue)
    {
        // A participant stays where it is if the owner has no spot or the spot has no player
        // position.
        if (dialogue.Owner != ActorName && dialogue.Participants.Contains(ActorName) && SpotOf(dialogue.Owner)?.PlayerPosition is { } place)
            ActorController.Warp(place);
    }

    private void EntryStarted(DialogueSequence dialogue, DialogueEntry entry)
    {
        _isInvolvedInDialogueSequence = entry.Actor == ActorName || entry.TargetActor == ActorName;
        // The speaker is tested first, so an actor that addresses itself plays the talking
        // animation. An animation given by the entry wins over the actor's own.
        if (entry.Actor == ActorName)
            PlayInDialogue(entry.ActorAnimation ?? GetDialogueTalkAnimation());
        else if (_isInvolvedInDialogueSequence)
            PlayInDialogue(entry.TargetActorAnimation ?? GetDialogueEndAnimation());
    }

    private void ResponseMade(DialogueResponse response)
    {
        // There is no fallback here: a response without an animation leaves the current one
        // playing.
        if (response.Actor == ActorName)
            PlayInDialogue(response.ActorAnimation);
    }

    private void DialogueFinished(DialogueSequence dialogue)
    {
        if (!_isInvolvedInDialogueSequence)
            return;
        PlayInDialogue(GetDialogueEndAnimation());
        _isInvolvedInDialogueSequence = false;
        EndInteraction();
    }

    private void DialogueReset(DialogueSequence dialogue)
    {
        // Goes by the actor's state and not by the involvement flag, so it also reaches an actor
        // that no entry has named yet.
        if (CurrentState == ActorState.Interaction)
            FinishInteraction();
    }

    private void PlayInDialogue(Animation? animation)
    {
        if (animation != null)
            ActorController.PlayAnimation(animation, 0, null, DialogueCrossfadeDuration);
    }
}
