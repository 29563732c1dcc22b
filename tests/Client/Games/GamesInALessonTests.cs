/*
 * Checks the games that lessons hand out, first as data and then in a running lesson. The data
 * tests enter as a guest and go through the activities of all lessons, looking for a configuration
 * and for enough words. The other tests start a lesson with chosen activities and check that
 * pointer positions fit what is drawn and that an unplayable game is passed over.
 */
using System.Linq;
using Client.Activities;
using Client.Activities.Activities2D.MemoryMatch;
using Client.Activities.Activities2D.MemoryMatch.Physicals;
using Client.Activities.DigitalActivities.Common.Physicals;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using Client.TeacherPlatform;
using Tech.Engine;
using Tests.Classroom;
using Tests.Support;
using Velmont.Curriculum.Data.Objects;
using Xunit;

namespace Tests.Games;

public sealed class GamesInALessonTests : ClassroomTestBase
{
    /// <summary>The games in which the class has to find the picture of a word among others.</summary>
    private static readonly EngineActivityType[] GamesWithChoice =
    [
        EngineActivityType.MiniMemory, EngineActivityType.MemoryMatch, EngineActivityType.MatchMaster, EngineActivityType.MatchUp,
        EngineActivityType.ShadowMatch, EngineActivityType.Patterns,
    ];

    [Fact]
    public void EveryLessonGameHasAConfiguration()
    {
        EnterAsGuest();
        var games = Lessons.SelectMany(static lesson => lesson.DigitalActivities).Where(static activity => activity.IsDigitalActivity)
            .Select(static activity => activity.EngineActivityType).Distinct();
        Assert.DoesNotContain(games, static game => !ActivityConfigurations.GetInstance().TryGet(game, out _));
    }

    [Fact]
    public void LessonGamesHaveEnoughWordsWithoutSimilarOnes()
    {
        const int FewestWords = 4;
        EnterAsGuest();
        var library = CollectionManager.CurriculumObjects.OfType<CurriculumLibraryCategory>().SelectMany(static category => category.Activities);
        var games = Lessons.SelectMany(static lesson => lesson.DigitalActivities).Concat(library)
            .Where(static activity => GamesWithChoice.Contains(activity.EngineActivityType))
            .ToList();
        // Assert.All passes on an empty list, so this keeps the test from succeeding when the
        // filter finds few games or none.
        Assert.True(games.Count > 200);
        Assert.All(games, static game =>
        {
            // The words are counted after the similar ones are left out, so even a long list fails
            // if fewer than four remain.
            var offered = SimilarWords.LeaveOut(((WordListActivityData)game.ActivityData!).CurriculumWords!.OfType<CurriculumWord>(), 2);
            Assert.True(offered.Count >= FewestWords, game.Key);
        });
    }

    [Fact]
    public void LessonGamesTakeThePointerAtItsPlaceAboveTheActivityBar()
    {
        EnterAsGuest();
        Play(FindActivity(EngineActivityType.MatchMaster), FindActivity(EngineActivityType.MemoryMatch));
        Shot("Lesson-1");
        Tap("Modal/Button");
        Wait(1.5f);
        var tile = (VocabPhysical)Scope.GetPhysical(Find("Selectable1"))!;
        Drag(PlaceOf(tile.Position), PlaceOf(tile.MatchingVocabPhysical!.Position));
        ShotAfter("Lesson-2", seconds: 0.4f);
        // A tile that can no longer be dragged has been accepted, which shows that the drop landed
        // on its partner.
        Assert.False(tile.Draggable);

        TapText("Memory match");
        Find("ActivitySettingsButton");
        ShotAfter("Lesson-3", seconds: 2);
        var memory = (MemoryMatchActivity)ActivityManager.Instance!.Current!.MainLoop;
        new MemoryMatchDriver(this, memory).Begin();
        // The last card of the grid is tapped, and that same card must turn face up. A shifted
        // pointer would miss it or hit another.
        Tap(PlaceOf(memory.Grid!.AllCards[^1]!.Position));
        ShotAfter("Lesson-4", seconds: 1);
        Assert.Equal(Card.CardState.FaceUp, memory.Grid!.AllCards[^1]!.CurrentState);
    }

    [Fact]
    public void LessonContinuesAfterAGameThatCannotBePlayed()
    {
        EnterAsGuest();
        var memory = FindActivity(EngineActivityType.MiniMemory);
        var words = (WordListActivityData)memory.ActivityData!;
        // The list is shortened in the activity's own data, and before the lesson starts, so that
        // the game finds a single word and cannot be played.
        words.CurriculumWords = [words.CurriculumWords![0]];
        LessonStarter.Start(Platform, [memory, FindActivity(EngineActivityType.BalloonPop)]);
        Until(static () => ActivityManager.Instance!.Current is { Type: EngineActivityType.BalloonPop, IsMainLoopRunning: true });
        // Exactly one error may be reported, and TakeErrors collects it here as an expected one.
        Assert.Contains("can't be played", Assert.Single(TakeErrors()));
    }

    /// <summary>
    /// Takes the first match in lesson order and throws if no lesson contains such a game.
    /// </summary>
    private static ClassroomActivity FindActivity(EngineActivityType kind) =>
        Lessons.SelectMany(static lesson => lesson.DigitalActivities).First(activity => activity.EngineActivityType == kind);
}
