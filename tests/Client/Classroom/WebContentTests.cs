/*
 * Plays a film and then a storybook in one lesson, waiting in real time for each because its
 * content has to load first.
 */
using System.Linq;
using Client.Learning;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Classroom;

public sealed class WebContentTests : SignedInClassroomTestBase
{
    [Fact]
    public void LessonPlaysAVideoAndAStorybookFromTheAssetHost()
    {
        TestFilm.RequireFfmpeg();
        SignIn();
        ChooseClass("Robins");
        // Grouped by type across all lessons, so the test does not depend on which lesson has
        // them. First throws if none does.
        var activities = Lessons.SelectMany(static lesson => lesson.DigitalActivities).ToLookup(static activity => activity.EngineActivityType);
        Play(activities[EngineActivityType.LiveVideo].First(), activities[EngineActivityType.LiveStorybook].First());
        UntilInRealTime(static () => All("Screen") is [var screen] && screen.Get<VideoPlayer>() is { IsPlaying: true });
        ShotAfter("lesson-film", seconds: 15);

        InputFeed.Key(Key.Right);
        Wait(1);
        UntilInRealTime(static () => Shows("Leo has two eyes."));
        ShotAfter("lesson-book", seconds: 1);
        // Moving on must have removed the film's player.
        Assert.Empty(All<VideoPlayer>());
    }
}
