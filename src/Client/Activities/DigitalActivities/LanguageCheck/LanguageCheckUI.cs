using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Activities2D;
using Client.Activities.DigitalActivities.Common;
using Client.Activities.DigitalActivities.Common.UIs;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.DigitalActivities.LanguageCheck;

/// <summary>Shows a question, rows of cards, and in a bubble the sentence of the card that was tapped.</summary>
public sealed class LanguageCheckUI(Scope scope) : CardBrowser(scope)
{
    private const int CardsPerRow = 4;
    private const int MaxItemsPerSubPage = 10;

    private readonly FlashCard _cardMaster = new(scope);
    private readonly List<FlashCard> _shown = [];
    private LanguageCheckPage _page = null!;
    private LanguageCheckPage.Sentence? _question;
    private int _currentSubPagination;

    public List<LanguageCheckPage> Pages { get; } = [];

    protected override int PageCount => Pages.Count;

    protected override void ShowPage(int index)
    {
        _page = Pages[index];
        Layout.TextSceneObject.Active = false;
        SetQuestion(_page.Question);
        PrepareSubPage(0);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout.GrammarSentenceButton.OnClick += () => Narration.Start(AskQuestion);
        Layout.LeftCardPaginationButton.Clicked += () => PrepareSubPage(_currentSubPagination - 1);
        Layout.RightCardPaginationButton.Clicked += () => PrepareSubPage(_currentSubPagination + 1);
    }

    private void SetQuestion(LanguageCheckPage.Sentence? question)
    {
        _question = question;
        Layout.GrammarSentenceText.Text = question?.Text ?? "";
        Layout.GrammarSentenceText.SceneObject.Active = SceneObject.Find("QuestionBoard")!.Active = question != null;
    }

    private void PrepareSubPage(int index)
    {
        _currentSubPagination = index;
        _shown.ForEach(static card => card.Delete());
        _shown.Clear();
        var entries = _page.Cards.Skip(index * MaxItemsPerSubPage).Take(MaxItemsPerSubPage).ToList();
        var inFirstRow = entries.Count > CardsPerRow ? entries.Count / 2 : entries.Count;
        Layout.Row2SceneObject.Active = inFirstRow < entries.Count;
        foreach (var entry in entries)
        {
            var card = _cardMaster.Copy();
            card.SetParentAndReset(_shown.Count < inFirstRow ? Layout.Row1SceneObject : Layout.Row2SceneObject);
            card.Show(entry, () => Narration.Start(() => Read(card, entry)));
            Flourish.Arrive(card.SceneObject, 0.05f * _shown.Count);
            _shown.Add(card);
        }

        Layout.LeftCardPaginationButton.SceneObject.Active = index > 0;
        Layout.RightCardPaginationButton.SceneObject.Active = (index + 1) * MaxItemsPerSubPage < _page.Cards.Count;
    }

    private IEnumerator AskQuestion() => Narration.Say(Layout.GrammarSentenceText.SceneObject, _question!.Clips);

    private IEnumerator Read(FlashCard card, LanguageCheckPage.Entry entry)
    {
        Flourish.Bounce(card.SceneObject);
        Layout.TextSceneObject.Active = true;
        Layout.SentenceText.Text = entry.Answer.Text;
        Layout.SentenceLeftImage.Sprite = entry.Picture?.CreateSprite();
        Layout.TextSceneObject.Arrange();
        if (entry.Question != null)
        {
            SetQuestion(entry.Question);
            yield return AskQuestion();
        }

        yield return Narration.Say(Layout.TextSceneObject, entry.Answer.Clips);
    }
}
