using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Activities.DigitalActivities.Common.UIs;
using Tech.Engine;

namespace Client.Activities.DigitalActivities.PhonicsCheck;

/// <summary>Spreads the cards of a page evenly across the screen.</summary>
public sealed class PhonicsCheckUI(Scope scope) : CardBrowser(scope)
{
    private const int NumberOfCardsPerPage = 3;

    private List<PhonicFlashCard[]> _pages = [];

    protected override int PageCount => _pages.Count;

    public IEnumerator LoadCards(List<PhonicFlashCard> cards)
    {
        _pages = [.. cards.Chunk(NumberOfCardsPerPage)];
        yield return NewBarrier([.. cards.Select(card => NewCoroutine(card.Load))]);
        foreach (var card in cards)
        {
            card.Instantiate();
            card.SetActive(false);
        }
    }

    protected override void ShowPage(int index)
    {
        foreach (var card in _pages.SelectMany(static page => page))
            card.SetActive(false);
        var span = Layout.BackgroundRectTransform.Size.X + 200;
        foreach (var (place, card) in _pages[index].Index())
        {
            card.SetParentAndReset(SceneObject);
            card.LocalPosition = new Vector3(span / (_pages[index].Length + 1) * (place + 1) - span / 2, 0, 0);
            card.SetActive(true);
            Flourish.Arrive(card.SceneObject, 0.07f * place);
        }
    }
}
