using System.Linq;
using Client.Activities.DigitalActivities.LanguageCheck;
using Client.Activities.DigitalActivities.LanguageRevision;
using Client.Learning;
using EngineClient;
using Xunit;

namespace Tests.Games;

/// <summary>Tests that the courses contain all recordings and pictures that their games need.</summary>
public sealed class LessonRecordingTests : PlayedGame
{
    [Fact]
    public void EverySentenceOfTheLessonsHasARecording()
    {
        foreach (var data in ActivityQuickStart.DataInCourses(EngineActivityType.LanguageRevision))
        {
            var game = Play<LanguageRevisionActivity>(EngineActivityType.LanguageRevision, data);
            Assert.All(game.Sentences.Responses, static response => Assert.True(response.AudioClips.Count == 1, response.Text));
            Quit();
        }

        foreach (var data in ActivityQuickStart.DataInCourses(EngineActivityType.LanguageCheck).DistinctBy(static data => data.SourceCurriculumDocumentId))
        {
            var cards = Play<LanguageCheckActivity>(EngineActivityType.LanguageCheck, data).Pages.SelectMany(static page => page.Cards);
            Assert.All(cards, static card => Assert.True(card.Texture != null && card.AnswerClips.Count > 0, card.AnswerText));
            Quit();
        }
    }
}
