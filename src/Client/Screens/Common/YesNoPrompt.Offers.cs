using System.Collections;
using Client.Physicals;
using Tech.Engine;
using Tech.FMOD;
using Velmont.Wrenfold.Shared.World;

namespace Client.Screens.Common;

// The prompt of an NPC, whose offer is spoken before the buttons appear.
public sealed partial class YesNoPrompt
{
    /// <summary>Whether the player has accepted an offer made by <see cref="Present"/>.</summary>
    public bool DidConfirm { get; private set; }

    /// <summary>Whether an offer made by <see cref="Present"/> has been spoken to its end.</summary>
    public bool SpeechDidFinish { get; private set; }

    /// <summary>
    /// Lets an NPC make its offer. If the NPC only greets the player, the prompt can only be declined. Not used at present: NPCs talk through
    /// <see cref="Dialogue.DialogueManager"/>.
    /// </summary>
    public static YesNoPrompt Present(NPC npc)
    {
        var prompt = Open();
        prompt.SetActive(false);
        prompt.Deleted += _ => prompt.SetTalking(npc.Actor, false);
        prompt.NewCoroutine(() => prompt.MakeOffer(npc));
        return prompt;
    }

    private IEnumerator MakeOffer(NPC npc)
    {
        var dialogue = GetDialogueSequence(npc);
        if (dialogue is { StoryThread: not null, State: not StoryState.Current })
            dialogue.Start();
        SetTalking(npc.Actor, true);
        if (dialogue.GetFirstEntry()?.VoiceOverSpeech is { } line)
            yield return Speak(npc.Actor, line);

        SetActive(true);
        Appear();
        Offer(Layout.CrossButton, () => Answer(Cancelled, thenDelete: true));
        if (dialogue.StoryThread == null)
            yield break;
        Offer(Layout.TickButton, () =>
        {
            DidConfirm = true;
            Answer(Confirmed, thenDelete: true);
            if (dialogue.State == StoryState.Current)
                dialogue.Finish();
        });
    }

    /// <summary>Speaks a line. A tap ends the wait, but not the speech.</summary>
    private IEnumerator Speak(Actor speaker, object line)
    {
        var speech = SetDependant(FMODEvent.PlayOneShotWithAsset(Scope, line));
        speaker.ActorController.Animator.SpeakWhile(speech);
        speech.Deleted += _ =>
        {
            SpeechDidFinish = true;
            SetTalking(speaker, false);
        };
        do
            yield return null;
        while (!speech.IsDeleted && !VelmontInput.GetMouseButtonDown(0));
    }

    private void SetTalking(Actor actor, bool talks)
    {
        var animation = DidConfirm ? actor.GetDialogueAcceptAnimation() : null;
        animation ??= talks ? actor.GetDialogueTalkAnimation() : actor.GetDialogueEndAnimation();
        if (animation != null && !actor.IsDeleted)
            actor.PlayAnimation(animation, crossfadeDuration: Actor.DialogueCrossfadeDuration);
    }
}
