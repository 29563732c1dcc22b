/*
 * Plays the language revisions and language checks with the data of the courses and checks that
 * each has its sound clips and pictures. Each game is quit before the next one starts.
 */
using System.Linq;
using Client.Activities.DigitalActivities.LanguageCheck;
using Client.Activities.DigitalActivities.LanguageRevision;
using Client.Learning;
using EngineClient;
using Xunit;

namespace Tests.Games;

/// <summary>The courses against the games: what a lesson hands over must be enough to play with.</summary>
public sealed class LessonGamesTests : PlayedGame
{
    [Fact]
    public void EverySentenceOfTheLessonsIsSpoken()
    {
        foreach (var data in ActivityQuickStart.DataInCourses(EngineActivityType.LanguageRevision))
        {
            var game = Play<LanguageRevisionActivity>(EngineActivityType.LanguageRevision, data);
            // Exactly one clip is required, so a sentence with two fails just like one with none.
            // The text serves as the message and names the culprit.
            Assert.All(game.Responses, static response => Assert.True(response.Clips.Count == 1, response.Text));
            Quit();
        }

        // Entries that come from the same curriculum document are played only once.
        foreach (var data in ActivityQuickStart.DataInCourses(EngineActivityType.LanguageCheck).DistinctBy(static data => data.SourceCurriculumDocumentId))
        {
            var cards = Play<LanguageCheckActivity>(EngineActivityType.LanguageCheck, data).UI.Pages.SelectMany(static page => page.Cards);
            Assert.All(cards, static card => Assert.True(card.Picture != null && card.Answer.Clips.Count > 0, card.Answer.Text));
            Quit();
        }
    }
}
