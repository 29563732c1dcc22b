using System.Linq;
using Client.Activities;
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
            var voices = ((LanguageRevisionActivityData)data).LanguageRevisionData.Responses
                .Select(static response => LanguageRevisionActivity.GetSpeakerType(response.Speaker)).Distinct().ToList();
            var game = Play<LanguageRevisionActivity>(EngineActivityType.LanguageRevision, data);
            var text = game.ActivityScene.SceneLayout.ResponseText;
            Until(() => text.Text.Length > 0);
            foreach (var _ in Pages("RightArrow", game.RightArrowPress))
            {
                var sentence = text.Text;
                Assert.True(voices.Exists(voice => LanguageRevisionActivity.GetAudioClip(voice, sentence) != null), sentence);
            }

            Quit();
        }
    }

    [Fact]
    public void EveryFlashCardOfTheLessonsHasAPictureAndARecording()
    {
        foreach (var data in ActivityQuickStart.DataInCourses(EngineActivityType.LanguageCheck).DistinctBy(static data => data.SourceCurriculumDocumentId))
        {
            var game = Play<LanguageCheckActivity>(EngineActivityType.LanguageCheck, data);
            var cards = PartsOf<FlashCard>(game);
            Assert.NotEmpty(cards);
            Assert.All(cards, static card => Assert.True(card.Texture != null && !card.PlayAnswerAudio().IsDeleted, card.AnswerText));
            Quit();
        }
    }
}
