/*
 * Checks songs as a signed-in teacher meets them: offered in courses, started from the library,
 * and played as one step of a lesson. The last two share PlayIntoTheFirstVerse, which expects a
 * song to be loading already and goes straight to its board, without a selection screen or tutor.
 */
using System.Linq;
using Client.Activities;
using Client.Activities.Common.UITutorial;
using Client.Activities.Songs;
using Client.Activities.Songs.Timelines;
using Client.Learning;
using EngineClient;
using GameEngine;
using Tests.Classroom;
using Xunit;

namespace Tests.Songs;

public sealed class SongsInTheClassroomTests : SignedInClassroomTestBase
{
    /// <summary>
    /// Null both when no activity runs and when the current one is not a song, which lets the
    /// lesson test wait for the song to end.
    /// </summary>
    private static SongsActivity? Song => ActivityManager.Instance!.Current?.MainLoop as SongsActivity;

    [Fact]
    public void CoursesOfferEverySong()
    {
        SignIn();
        var offered = ActivityQuickStart.DataInCourses(EngineActivityType.Songs).Select(static data => ((SongActivityData)data).SongID)
            .ToHashSet();
        // Comparing names rather than ids makes a failure list the songs that no course offers.
        var missing = SongVariantData.LoadData()!.AllSongVariants.Where(song => !offered.Contains(song.ChunkGuid));
        Assert.Empty(missing.Select(static song => song.Name));
    }

    [Fact]
    public void SongStartsFromTheClassroomLibraryWithoutSelectionScreenOrTutor()
    {
        SignIn();
        ChooseClass("Robins");
        Open("TabButtons/Library");
        TapText("Songs");
        Settle();
        Shot("songs-library");
        Open("PreviewButton");
        Shot("songs-library-preview");
        Open("PlayNow");
        PlayIntoTheFirstVerse("library");
    }

    [Fact]
    public void LessonContinuesAfterItsSongWithoutTheSongsScenes()
    {
        SignIn();
        ChooseClass("Robins");
        var activities = Lessons.SelectMany(static lesson => lesson.DigitalActivities).ToList();
        // The lesson is the first song followed by the first activity, so there is something to
        // continue with once the song is over.
        Play(activities.First(static activity => activity.ActivityData is SongActivityData), activities[0]);
        PlayIntoTheFirstVerse("lesson");
        Until(static () => Song == null, 150);
        UntilActivityIsOn();
        Assert.Equal(activities[0].Name, Player!.CurrentlySelectedBtn!.SceneObjectName);
        Shot("songs-lesson-after");
        Assert.Null(Scenes.Find("MusicRoom"));
        Assert.Null(Scenes.Find("Variant1"));
    }

    private void PlayIntoTheFirstVerse(string picture)
    {
        Until(static () => Sees("Items/ItemSlot1"));
        ShotAfter($"songs-{picture}-board", seconds: 1);
        Assert.False(Sees("SongsListing"));
        Assert.IsType<DummyTutorial>(Song!.ActivitySequence.Tutorial);
        // The search for Play starts two levels above the slot, which keeps it within the board.
        Tap(Find("Items/ItemSlot1").Transform.Parent!.Parent!.SceneObject.Require("Play"));
        Until(static () => !Sees("Items/ItemSlot1"), 15);
        ShotAfter($"songs-{picture}-verse", seconds: 10);
    }
}
