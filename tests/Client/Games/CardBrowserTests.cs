using System.Linq;
using System.Numerics;
using Client.Activities.DigitalActivities.LanguageCheck;
using Client.Activities.DigitalActivities.LanguageRevision;
using Client.Activities.DigitalActivities.PhonicsCheck;
using Client.Activities.DigitalActivities.PhonicsRevision;
using Client.Learning;
using EngineClient;
using GameEngine;
using Xunit;

namespace Tests.Games;

public sealed class CardBrowserTests : PlayedGame
{
    [Fact]
    public void ACardOfTheLanguageCheckShowsAndSaysItsSentence()
    {
        var farm = ActivityQuickStart.DataInCourses(EngineActivityType.LanguageCheck).ElementAt(2);
        var game = Play<LanguageCheckActivity>(EngineActivityType.LanguageCheck, farm);
        foreach (var page in game.UI.Pages)
        {
            Wait(1);
            var card = page.Cards[1];
            Assert.NotEmpty(card.Answer.Clips);
            Assert.Empty(All("Text/Sentence"));
            Tap($"flashcard-{card.Answer.Text}");
            Assert.True(Shows(card.Answer.Text) && game.UI.Narration.IsReading);
            Wait(3);
            Picture($"{game.UI.Pages.IndexOf(page)}");
            if (page != game.UI.Pages[^1])
                Tap("ButtonRight");
        }

        Assert.Empty(All("ButtonRight"));
        Quit();
    }

    [Fact]
    public void TheArrowsLeadThroughAllResponses()
    {
        var farm = ActivityQuickStart.DataInCourses(EngineActivityType.LanguageRevision).ElementAt(2);
        var game = Play<LanguageRevisionActivity>(EngineActivityType.LanguageRevision, farm);
        Find("Response");
        Assert.Empty(All("LeftArrow"));
        foreach (var response in game.Responses)
        {
            Assert.True(Shows(response.Text) && !game.Narration.IsReading);
            Wait(0.6f);
            Picture("2");
            Tap("ResponseImage");
            Assert.True(game.Narration.IsReading);
            if (response != game.Responses[^1])
                Tap("RightArrow");
        }

        Assert.Empty(All("RightArrow"));
        Quit();
    }

    [Theory]
    [InlineData(EngineActivityType.PhonicsCheck, "c")]
    [InlineData(EngineActivityType.WordbuildingCheck, "c a t")]
    public void ACardSoundsOutItsWordUntilThePageIsTurned(EngineActivityType kind, string letters)
    {
        var game = Play<PhonicsCheckActivity>(kind, Words("cat", "sheep", "strawberry", "bus"));
        Wait(1);
        var card = All("PhonicFlashCard")[0];
        var labels = card.Find("GrapheneContainer")!.GetBelow<UiText>();
        Assert.Equal(letters, string.Join(' ', labels.Select(static label => label.Text)));
        Tap(card);
        Until(() => labels[^1].Transform.LocalScale.X > 1.2f, seconds: 8);
        Picture("2");

        Tap("ButtonRight");
        Assert.False(game.UI.Narration.IsReading);
        Assert.Equal(Vector3.One, labels[^1].Transform.LocalScale);
        Assert.Single(All("PhonicFlashCard"));
        Quit();
    }

    [Fact]
    public void ACardThatIsCutShortShrinksBack()
    {
        Play<PhonicsRevisionActivity>(EngineActivityType.PhonicsRevision);
        Wait(1);
        var words = All("Word");
        Tap(words[0]);
        Until(() => words[0].Transform.LocalScale.X > 1.2f, seconds: 8);
        Picture("2");
        Tap(words[1]);
        Assert.Equal(Vector3.One, words[0].Transform.LocalScale);
        Quit();
    }
}
