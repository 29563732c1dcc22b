using System;
using System.Collections.Generic;
using System.Linq;
using Client.Activities;
using Client.Activities.Storybook;
using Client.Activities.Storybook2;
using Client.Learning;
using EngineClient;
using GameEngine;
using Tests.Support;
using Velmont.Curriculum.Data;
using Xunit;
using Button = Client.Activities.Storybook.Physicals.Button;

namespace Tests.Activities;

public sealed class StorybookTests : PlayedActivity
{
    private static bool MayTurn => All("Buttons/RightButton") is [var button] && button.Get<UiButton>()!.Interactable;

    [Fact]
    public void ATopicsBookWaitsForEachTurnAndEachRightAnswer()
    {
        var book = Play<StorybookActivity>(EngineActivityType.Storybook, new TopicStorybookActivityData(WrenfoldTopic.Animals1));
        Turn("book-title");
        Until(() => Shows("go to the farm"));
        Tap("Buttons/RightButton");
        Turn("book-spread");
        Wait(0.2f);
        Shot("book-turning");

        Tap("Pig_button");
        Wait(4);
        Assert.False(MayTurn);
        Tap("Duck_button");
        Turn("book-question");
        Tap("Sheep_button");
        Turn("book-third");
        Tap("Horse_button");
        Turn("book-last");
        UntilOver(seconds: 3);
        Assert.True(book.Completed);
    }

    [Fact]
    public void EveryBookOpensAndCanBeLeftWhileItReads()
    {
        List<ActivityData> topics = [.. Enum.GetValues<WrenfoldTopic>()
            .Where(static topic => StoryBookAssetLoader.LoadThumbnail(topic, ActivityQuickStartRuntime.Instance!) != null)
            .Select(static topic => new TopicStorybookActivityData(topic))];
        var loading = Storybook2Book.LoadBooks(ActivityQuickStartRuntime.Instance!);
        Until(() => loading.Available);
        List<ActivityData> levels = [.. loading.Value.Select(static book => new Storybook2ActivityData(book.StorybookSubLevel, false))];
        foreach (var (kind, books) in new[] { (EngineActivityType.Storybook, topics), (EngineActivityType.Storybook2, levels) })
        {
            Assert.True(books.Count >= 8);
            foreach (var data in books)
            {
                var book = Play<ActivityMainLoop>(kind, data);

                // Reading takes long, and the books of a kind are all made alike.
                if (data == books[0] || data == books[^1])
                {
                    Until(() => MayTurn || book is Storybook2Activity);
                    Tap("RightButton");
                    Wait(2);
                }

                Quit();
                Assert.False(book.Completed);
            }
        }
    }

    [Theory]
    [InlineData(3, "-140,0 0,0 140,0")]
    [InlineData(5, "-140,75 0,75 140,75 -70,-75 70,-75")]
    public void AnswersStandInRowsAroundTheirMiddle(int count, string places)
    {
        var actual = Enumerable.Range(0, count).Select(index => Button.PlaceOf(index, count));
        Assert.Equal(places, string.Join(' ', actual.Select(static place => $"{place.X},{place.Y}")));
    }

    [Fact]
    public void AScriptSoundsWordsOutAndDropsWhatItDoesNotKnow()
    {
        var script = ScriptPart.LoadDataJSON($$"""
            { "allowAnyAnswer": "True", "text": "A cat.\\r\\nA hat.",
              "pictureButtons": [{ "itemType": "Nothing", "itemValue": "Cat" },
                { "itemType": "Client.Assets.Activities.Common.Content.Pictures", "itemValue": "Hat" }],
              "speechData": { "version": 3, "speechParts": [
                { "audioOffset": 0, "isPhonospell": false, "clipType": "", "clipValue": "" },
                { "audioOffset": -1, "isPhonospell": true,
                  "phonospell": { "version": 3, "wordID": "{{ActivityQuickStart.GetWord("cat")!.ID}}", "emphasisIndex": 0 } } ] } }
            """);
        Assert.Equal("A cat.\nA hat.", script.Text);
        Assert.True(script.AllowMultipleAnswers);
        Assert.Equal("Hat", Assert.Single(script.PictureButtons).ToString());
        var scope = ActivityQuickStartRuntime.Instance!;
        var loading = scope.NewCoroutine(() => script.LoadAudio(scope));
        Until(() => loading.IsDeleted);
        var speech = scope.NewCoroutine(() => script.PlayAudio(scope, scope));
        Wait(Assert.Single(script.SpeechParts).Duration / 2000f);
        Assert.False(speech.IsDeleted);
        Until(() => speech.IsDeleted);
    }

    private void Turn(string picture)
    {
        Until(static () => MayTurn);
        Wait(0.5f);
        Shot(picture);
        Tap("Buttons/RightButton");
    }
}
