using System.Collections;
using Client.Activities.Activities2D.MemoryMatch.Physicals;

namespace Client.Activities.Activities2D.MemoryMatch.Sequences;

/// <summary>The rules for a turn of a child that plays alone. The second card can be turned while the first speaks, and is compared without a tap.</summary>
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
