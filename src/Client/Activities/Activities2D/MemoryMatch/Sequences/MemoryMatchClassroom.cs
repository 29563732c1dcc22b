using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Activities2D.MemoryMatch.Physicals;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Sounds = Client.FMOD.Banks.MemoryChallenge.sfx.Activities.MemoryChallenge;

namespace Client.Activities.Activities2D.MemoryMatch.Sequences;

/// <summary>The turns of a class: after the second card the game waits for a tap, so that all can say whether the two match.</summary>
public class MemoryMatchClassroom(MemoryMatchActivity activity)
{
    private readonly List<Card> _selected = [];
    private Transient? _turn;

    /// <summary>Raised at the end of a turn, with whether it has found a pair.</summary>
    public event Action<bool>? TurnEnded;

    /// <summary>While it is, further cards stay hidden.</summary>
    public bool IsBusy => Transient.IsNotNullAndNotDeleted(_turn);

    /// <summary>The card that was turned first in this turn; null between turns.</summary>
    public Card? FirstSelectedCard => _selected.FirstOrDefault();

    /// <summary>Whether the second card waits until the first has said its word.</summary>
    protected virtual bool WaitsForFirstCard => true;

    public void FlipInteraction(Card card)
    {
        if (IsBusy)
            return;
        _selected.Add(card);
        if (_selected.Count == 2)
            _turn = activity.NewCoroutine(FinishTurn);
        else if (WaitsForFirstCard)
            _turn = activity.NewCoroutine(() => AnimateSelectedCard(card));
        else
            card.NewCoroutine(() => AnimateSelectedCard(card));
    }

    /// <summary>Gives up the turn, without a result.</summary>
    /// <returns>What ends when its cards are hidden again.</returns>
    public Transient ClearCurrentSelection()
    {
        _turn?.Delete();
        activity.ActivityScene.TapHint.Active = false;
        var hiding = ForBoth(static card => card.Flip(faceUp: false));
        _selected.Clear();
        return hiding;
    }

    public virtual IEnumerator WaitForTapToResume()
    {
        if (activity.IsAutomated)
            yield break;
        activity.ActivityScene.TapHint.Active = true;
        while (!VelmontInput.GetMouseButtonUp(0) || InputController2D.PointerIsElsewhere || !activity.InFocus || activity.Grid.IsSpeaking)
            yield return null;
        activity.ActivityScene.TapHint.Active = false;
    }

    private IEnumerator AnimateSelectedCard(Card card)
    {
        yield return card.Flip(faceUp: true);
        if (_selected.Contains(card))
            yield return card.GrowPlaySoundThenShrink(activity.AudioEnabled);
    }

    private IEnumerator FinishTurn()
    {
        yield return AnimateSelectedCard(_selected[1]);
        yield return WaitForTapToResume();
        var match = Card.IsPair(_selected[0], _selected[1]);
        FMODEvent.PlayOneShot(activity, match ? Sounds.sfx_CardCorrect : Sounds.sfx_CardIncorrect);
        if (match)
        {
            yield return ForBoth(static card => card.GrowPlaySoundThenShrink(false));
            _selected.ForEach(activity.Grid.RemoveCard);
            _selected.ForEach(static card => card.Burst());
        }
        else
        {
            yield return ForBoth(static card => card.Wobble());
            yield return ForBoth(static card => card.Flip(faceUp: false));
        }

        _selected.Clear();
        TurnEnded?.Invoke(match);
    }

    private Barrier ForBoth(Func<Card, Transient> motion) => activity.NewBarrier([.. _selected.Select(motion)]);
}
