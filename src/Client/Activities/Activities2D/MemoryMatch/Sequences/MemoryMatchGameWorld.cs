using System.Collections;
using Client.Activities.Activities2D.MemoryMatch.Physicals;

namespace Client.Activities.Activities2D.MemoryMatch.Sequences;

/// <summary>The turns of a child that plays alone: nothing waits for a tap, and the second card can follow while the first still speaks.</summary>
public sealed class MemoryMatchGameWorld(MemoryMatchActivity activity) : MemoryMatchClassroom(activity)
{
    public override IEnumerator WaitForTapToResume()
    {
        yield break;
    }

    public override IEnumerator FlipInteraction(Card card)
    {
        if (Game.FirstSelectedCard == null)
        {
            Game.FirstSelectedCard = card;
            Game.NewCoroutine(() => AnimateSelectedCard(card));
            yield break;
        }

        Game.CardInteractionInProgress = true;
        Game.SecondSelectedCard = card;
        yield return AnimateSelectedCard(card);
        yield return AnimateCardsComparing();
        Game.CardInteractionInProgress = false;
    }
}
