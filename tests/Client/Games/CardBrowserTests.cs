/*
 * Pages through the card games for language and phonics and checks what their cards show, say and
 * stop saying. Each test starts a game with Play, steps through it with Pages and an arrow's name,
 * and ends with Quit. Two signs tell that something is being spoken: a text enlarged beyond 1.2,
 * as IsLarge measures, and a playing recording, as PlaysRecording finds. Tests of an interruption
 * first wait for such a sign, since silence would otherwise prove nothing.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities;
using Client.Activities.DigitalActivities.LanguageCheck;
using Client.Activities.DigitalActivities.LanguageRevision;
using Client.Activities.DigitalActivities.PhonicsCheck;
using Client.Activities.DigitalActivities.PhonicsRevision;
using Client.Learning;
using EngineClient;
using GameEngine;
using Tech.FMOD;
using Xunit;

namespace Tests.Games;

public sealed class CardBrowserTests : PlayedGame
{
    [Fact]
    public void LanguageCheckCardShowsAndSaysItsSentence()
    {
        var farm = ActivityQuickStart.DataInCourses(EngineActivityType.LanguageCheck).ElementAt(2);
        var game = Play<LanguageCheckActivity>(EngineActivityType.LanguageCheck, farm);
        foreach (var _ in Pages("ButtonRight"))
        {
            Wait(1);
            // The sentence belongs to a tapped card, so a freshly turned page must not show one.
            Assert.Empty(All("Text/Sentence"));
            // An empty label would take taps.
            Assert.Equal(game.CurrentPage.QuestionStructure != null, Sees("GrammarSentence"));
            if (game.CurrentPage.QuestionStructure != null)
            {
                Tap("GrammarSentence/Sign");
                Until(static () => IsLarge("GrammarSentence"));
            }

            // Takes the second card, so each page of this data needs at least two.
            var card = game.CurrentPage.Cards[1];
            Tap(card.SceneObject);
            Assert.True(Shows(card.AnswerText));
            Until(static () => IsLarge("Text/Sentence"));
            GameShot($"{game.CurrentPage.Cards.Count}");
        }

        Quit();
    }

    [Fact]
    public void LanguageCheckPagesShowEachCardOnce()
    {
        var farm = ActivityQuickStart.DataInCourses(EngineActivityType.LanguageCheck).ElementAt(2);
        var game = Play<LanguageCheckActivity>(EngineActivityType.LanguageCheck, farm);
        var shown = new List<FlashCard>();
        foreach (var _ in Pages("ButtonRight"))
        {
            Wait(1);
            // Cards of other pages are also parts of the game, so those not active in the scene
            // are left out.
            shown.AddRange(PartsOf<FlashCard>(game).Where(static card => card.SceneObject.ActiveInScene));
        }

        // Catches a card shown on two pages; the comparison of sets below catches one that was
        // never shown. Together they mean exactly once.
        Assert.Distinct(shown);
        Assert.Equal(PartsOf<FlashCard>(game).ToHashSet(), shown.ToHashSet());
        Quit();
    }

    [Fact]
    public void LanguageCheckCardFallsSilentWhenThePageIsTurned()
    {
        var farm = ActivityQuickStart.DataInCourses(EngineActivityType.LanguageCheck).ElementAt(2);
        var game = Play<LanguageCheckActivity>(EngineActivityType.LanguageCheck, farm);
        Wait(1);
        Tap(game.CurrentPage.Cards[1].SceneObject);
        Until(() => PlaysRecording(game));
        Tap("ButtonRight");
        Wait(0.5f);
        Assert.False(PlaysRecording(game));
        Quit();
    }

    [Fact]
    public void LanguageCheckCardAsksItsOwnQuestionAndAnswersYesOrNo()
    {
        // The pattern fits data whose last question has exactly one input word, however many
        // questions come before it. First throws when no course has such data.
        var colours = ActivityQuickStart.DataInCourses(EngineActivityType.LanguageCheck).First(static data => data is LanguageCheckActivityData
        {
            Questions: [.., { QuestionStructure.InputWords.Count: 1 }],
        });
        var game = Play<LanguageCheckActivity>(EngineActivityType.LanguageCheck, colours);
        Wait(1);
        // Last runs through the whole sequence, and that turns the pages up to the final one. Its
        // value is not needed.
        _ = Pages("ButtonRight").Last();
        var cards = game.CurrentPage.Cards;
        Assert.Equal(cards.Count, cards.Select(static card => card.QuestionText).Distinct().Count());
        // Each card has its own question, but the answers come down to two. The loop below
        // therefore taps two cards, one for each answer.
        Assert.Equal(2, cards.Select(static card => card.AnswerText).Distinct().Count());
        foreach (var card in cards.DistinctBy(static card => card.AnswerText))
        {
            Wait(0.6f);
            Tap(card.SceneObject);
            Until(static () => IsLarge("GrammarSentence"));
            Assert.True(Shows(card.QuestionText));
            Assert.True(Shows(card.AnswerText));
            Until(static () => IsLarge("Text/Sentence"));
            GameShot("3-asked");
        }

        Quit();
    }

    [Fact]
    public void LanguageRevisionArrowsLeadThroughAllResponses()
    {
        var farm = ActivityQuickStart.DataInCourses(EngineActivityType.LanguageRevision).ElementAt(2);
        var game = Play<LanguageRevisionActivity>(EngineActivityType.LanguageRevision, farm);
        Find("Response");
        Assert.Empty(All("LeftArrow"));
        var sentences = ReadWhileTurning("RightArrow");
        var responses = ((LanguageRevisionActivityData)farm).LanguageRevisionData.Responses;
        // One page for each input response: responses with 2 and 3 of them would give 5 pages.
        Assert.Equal(responses.Sum(static response => response.InputResponses.Count), sentences.Count);
        Assert.Distinct(sentences);
        // The way back starts on the last page, where the way forward ended. Both readings include
        // the page they start on, so one is the exact reverse of the other.
        Assert.Equal(sentences.AsEnumerable().Reverse(), ReadWhileTurning("LeftArrow"));
        Quit();

        List<string> ReadWhileTurning(string arrow)
        {
            var read = new List<string>();
            foreach (var _ in Pages(arrow))
            {
                read.Add(game.ActivityScene.SceneLayout.ResponseText.Text);
                Wait(0.6f);
                GameShot("2");
                Tap("ResponseImage");
            }

            return read;
        }
    }

    [Theory]
    [InlineData(EngineActivityType.PhonicsCheck, "c")]
    [InlineData(EngineActivityType.WordbuildingCheck, "c a t")]
    public void PhonicsCheckCardStopsReadingWhenThePageIsTurned(EngineActivityType kind, string letters)
    {
        var game = Play<PhonicsCheckActivity>(kind, Words("cat", "sheep", "strawberry", "bus"));
        Wait(1);
        var card = All("PhonicFlashCard")[0];
        var labels = card.Find("GrapheneContainer")!.GetBelow<UiText>();
        // Both kinds use "cat" as the first word: one shows just its first sound, the other all
        // three.
        Assert.Equal(letters, string.Join(' ', labels.Select(static label => label.Text)));
        Tap(card);
        // The last label grows when the reading reaches it: the "t" of "c a t", or the lone "c".
        // The page is then turned in the middle of the reading.
        Until(() => labels[^1].Transform.LocalScale.X > 1.2f, seconds: 8);
        GameShot("2");

        Tap("ButtonRight");
        // There is no wait after the tap, so sound and size must be reset at once.
        Assert.False(PlaysRecording(game));
        Assert.Equal(Vector3.One, labels[^1].Transform.LocalScale);
        Assert.Single(All("PhonicFlashCard"));
        Quit();
    }

    [Fact]
    public void PhonicsRevisionCardShrinksBackWhenItIsInterrupted()
    {
        Play<PhonicsRevisionActivity>(EngineActivityType.PhonicsRevision);
        Wait(1);
        var words = All("Word");
        Tap(words[0]);
        Until(() => words[0].Transform.LocalScale.X > 1.2f, seconds: 8);
        GameShot("2");
        Tap(words[1]);
        // Tapping the second word must put the first back to normal size immediately, not at the
        // end of its recording.
        Assert.Equal(Vector3.One, words[0].Transform.LocalScale);
        Quit();
    }

    /// <summary>
    /// Looks through the parts of the game at any depth. A playing sound without programmer sounds,
    /// such as a plain effect, does not count.
    /// </summary>
    private static bool PlaysRecording(ActivityMainLoop game) =>
        game.GetDependantsRecursive().Exists(static part => part is FMODEvent { IsPlaying: true, HasProgrammerSounds: true });

    /// <summary>Whether a text, or the bubble around it, is enlarged because it is being spoken.</summary>
    private static bool IsLarge(string path) => All(path) is [var text] && text.Transform.LocalScale.X * text.Transform.Parent!.LocalScale.X > 1.2f;
}
