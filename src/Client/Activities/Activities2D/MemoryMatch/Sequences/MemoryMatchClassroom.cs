using System.Collections;
using System.Linq;
using Client.Activities.Activities2D.MemoryMatch.Physicals;
using Tech.Engine;
using Tuning = Client.Activities.MemoryMatch.MemoryMatchDevSettings;

namespace Client.Activities.Activities2D.MemoryMatch.Sequences;

/// <summary>The rules for a turn in the classroom. After the second card the game waits for a tap, so that the class can say whether the two match.</summary>
public class MemoryMatchClassroom(MemoryMatchActivity activity) : ActivityBeat
{
    private protected MemoryMatchActivity Game => activity;

    /// <summary>A routine that waits until somebody taps the screen.</summary>
    public virtual IEnumerator WaitForTapToResume()
    {
        if (activity.IsAutomated)
            yield break;
        while (!IsTapped())
            yield return null;
    }

    /// <summary>A routine that turns a card, and compares it if it is the second one of the turn.</summary>
    public virtual IEnumerator FlipInteraction(Card card)
    {
        activity.CardInteractionInProgress = true;
        if (activity.FirstSelectedCard == null)
        {
            activity.FirstSelectedCard = card;
            yield return AnimateSelectedCard(card);
        }
        else
        {
            activity.SecondSelectedCard = card;
            card.BringToFront();
            yield return AnimateSelectedCard(card);
            yield return WaitForTapToResume();
            yield return AnimateCardsComparing();
        }

        activity.CardInteractionInProgress = false;
    }

    public IEnumerator AnimateSelectedCard(Card card)
    {
        yield return card.FlipCard();

        // A preview or a shuffle may have turned the card back.
        if (card.CurrentState == Card.CardState.FaceUp)
            yield return card.GrowPlaySoundThenShrink(activity.AudioEnabled);
    }

    /// <summary>A routine that removes the two selected cards or hides them again, and ends the turn.</summary>
    public IEnumerator AnimateCardsComparing()
    {
        activity._allowInput = false;
        Card[] cards = [activity.FirstSelectedCard!, activity.SecondSelectedCard!];
        var match = Card.IsPair(cards[0], cards[1]);
        if (match)
        {
            activity.CardCorrectSound.Play();
            yield return AllGrowAndShrink(cards);
            foreach (var card in cards)
            {
                activity.Grid!.RemoveCard(card);
                card.Explode();
            }
        }
        else
        {
            var rest = cards[0].Transform.Euler.Z;
            activity.CardIncorrectSound.Play();
            yield return RotateAndWaitForAll(Tuning.IncorrectRotation, Tuning.IncorrectRotationTime, cards);
            yield return RotateAndWaitForAll(-Tuning.IncorrectRotation, Tuning.IncorrectRotationTime, cards);
            yield return RotateAndWaitForAll(rest, Tuning.IncorrectRotationTime, cards);
            yield return activity.NewBarrier([.. cards.Select(card => NewCoroutine(card.UnFlipCard))]);
        }

        activity.FirstSelectedCard = null;
        activity.SecondSelectedCard = null;
        activity.EndTurn(MemoryMatchActivity.PlayerActionResult.PairFound, match);
        activity._allowInput = true;
    }

    public IEnumerator AllGrowAndShrink(Card[] cards)
    {
        yield return activity.NewBarrier([.. cards.Select(card => activity.NewCoroutine(() => card.GrowPlaySoundThenShrink(false)))]);
    }

    /// <param name="targetRotation">In degrees.</param>
    /// <param name="turnDuration">In seconds.</param>
    /// <param name="cards">The cards, which turn together.</param>
    public IEnumerator RotateAndWaitForAll(float targetRotation, float turnDuration, Card[] cards)
    {
        yield return activity.NewBarrier([.. cards.Select(card => card.RotateTo(targetRotation, turnDuration))]);
    }

    private bool IsTapped()
    {
        if (!VelmontInput.GetMouseButtonUp(0) || InputController2D.PointerIsElsewhere)
            return false;

        var isCardSpeaking = activity.Grid?.AllCards.Exists(static card => card is { IsPlayingAudio: true }) == true;
        return !isCardSpeaking && activity is { IsSuspended: false, _allowInput: true, InFocus: true };
    }
}
