/*
 * Goes through the language revisions and language checks of the courses and checks, in the
 * running games, that what appears on screen has a recording and a picture. Revisions are paged
 * through sentence by sentence, while the flash cards of a check are examined all together. The
 * last test covers a picture that is overridden, which needs its data loaded before the game
 * starts.
 */
using System.Linq;
using Client.Activities;
using Client.Activities.DigitalActivities.LanguageCheck;
using Client.Activities.DigitalActivities.LanguageRevision;
using Client.Assets.Activities.Common.Content;
using Client.GameData.Common;
using Client.Learning;
using EngineClient;
using Tech.Flow;
using Xunit;

namespace Tests.Games;

/// <summary>Tests of the recordings and pictures that the language revisions and language checks of the courses need.</summary>
public sealed class LessonRecordingTests : PlayedGame
{
    [Fact]
    public void EverySentenceOfTheLessonsHasARecording()
    {
        foreach (var data in ActivityQuickStart.DataInCourses(EngineActivityType.LanguageRevision))
        {
            // All responses of a lesson have the same speaker.
            var voice = LanguageRevisionActivity.GetSpeakerType(((LanguageRevisionActivityData)data).LanguageRevisionData.Responses[0].Speaker);
            var game = Play<LanguageRevisionActivity>(EngineActivityType.LanguageRevision, data);
            var text = game.ActivityScene.SceneLayout.ResponseText;
            // The sentence appears some time after the game has started, and reading it earlier
            // would look up a recording for an empty text.
            Until(() => text.Text.Length > 0);
            foreach (var _ in Pages("RightArrow", game.RightArrowPress))
            {
                var sentence = text.Text;
                // The lookup uses the sentence as displayed, so a difference between the shown
                // text and the recorded one is found too.
                Assert.True(LanguageRevisionActivity.GetAudioClip(voice, sentence) != null, sentence);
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
            // Without this, a game that shows no cards would pass the check below.
            Assert.NotEmpty(cards);
            Assert.All(cards, static card => Assert.True(card.Texture != null && !card.PlayAnswerAudio().IsDeleted, card.AnswerText));
            Quit();
        }
    }

    [Fact]
    public void LanguageCheckAboutFoodShowsSeveralEggs()
    {
        const string CheckAboutFood = "4c18733e-c286-5e40-a3a9-df49132c0446";
        var loading = new Coroutine(static () => OverridenPictureData.Initialize(ActivityQuickStartRuntime.Instance!));
        // The coroutine is deleted when it has finished, which is the sign that the overriding
        // pictures are loaded.
        Until(() => loading.IsDeleted);
        var data = ActivityQuickStart.DataInCourses(EngineActivityType.LanguageCheck).First(static data => data.SourceCurriculumDocumentId == CheckAboutFood);
        var game = Play<LanguageCheckActivity>(EngineActivityType.LanguageCheck, data);
        Assert.Contains(PartsOf<FlashCard>(game), static card => card.Texture!.Name == nameof(Pictures.Eggs));
    }
}
