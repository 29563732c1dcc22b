/*
 * Follows the tutor through the picture selection of three kinds of song and compares the numbers
 * of the spoken lines at each stage. Start launches a song and returns when its board is active;
 * the tests then tap, wait and read TutorLines. They cover a patient player, one who presses play
 * early and one who outruns the tutor.
 */
using Client.Activities;
using Client.Activities.Songs;
using Client.Activities.Songs.Selection;
using Client.Activities.Songs.Shows;
using Client.Activities.Songs.Timelines;
using Client.Activities.Songs.Tutorials;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using EngineClient;
using GameEngine;
using Tests.Support;
using Velmont.Wrenfold.API.Models.Shared;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Shows;

/// <summary>Tests of the tutorial in a child's first song. Hello songs, farm songs and timeline songs each have a tutorial of their own.</summary>
public sealed class SongTutorialTests : EndToEndTestBase
{
    private const InGameFlags Done = InGameFlags.SongsActivity_PlayerHasCompleted_MonkeyIntroducesSongsActivity;

    private ActivitySequence _sequence = null!;

    public SongTutorialTests()
    {
        // The hub is entered first and the completion flag is set to 0 afterwards, so that each
        // test begins with a player who has not finished the tutorial.
        Tutor.EnterHub();
        Flags.Set(Done, 0);
    }

    public static TheoryData<string> Songs => ["Hello/How are you", "OldMac/Animals 1", "Numbers/Plurals"];

    /// <summary>The numbers of the lines that the tutor has spoken.</summary>
    private string TutorLines => Tutor.LinesOf("Song");

    /// <summary>
    /// Looked up again on each use, because the two kinds of song keep their board in different
    /// places and have none at first. Null means that there is no board yet.
    /// </summary>
    private SelectionUI? Board => ((SongsActivity)_sequence.MainLoop).ActivityBeat switch
    {
        LegacySongActivityBeat beat => beat.Show?.SelectionUI,
        NewSongActivityBeat beat => beat.SongPlayer?.SelectionUI,
        _ => null,
    };

    [Theory]
    [MemberData(nameof(Songs))]
    public void SongTutorialLeadsFromTheFirstPictureToThePlayButton(string song)
    {
        var picture = "tutor-" + song.Split('/')[0];
        Start(song);
        Wait(8);
        Assert.Equal("1 2", TutorLines);
        Shot($"{picture}-choose");
        Tap("Items/ItemSlot1");
        Wait(6);
        Assert.Equal("1 2 3", TutorLines);
        foreach (var slot in new[] { 2, 3, 4 })
            Tap($"Items/ItemSlot{slot}");
        // The fourth line and the tapping hand come only after four pictures are chosen, and the
        // tutorial stays eligible until play is really pressed.
        ShotAfter($"{picture}-play", seconds: 6);
        Assert.Equal("1 2 3 4", TutorLines);
        Assert.True(Sees("TutorialHand/Tapping"));
        Assert.True(MonkeyIntroducesSongsActivityHello.IsEligible);
        Tap(Board!.Layout.PlayButtonSceneObject);
        Until(static () => !MonkeyIntroducesSongsActivityHello.IsEligible, seconds: 5);
    }

    [Theory]
    [MemberData(nameof(Songs))]
    public void SongTutorialDoesNotReturnAfterPlayWasPressedEarly(string song)
    {
        Start(song);
        Wait(8);
        Tap("Items/ItemSlot1");
        Tap("Items/ItemSlot2");
        Tap(Board!.Layout.PlayButtonSceneObject);
        Until(static () => !MonkeyIntroducesSongsActivityHello.IsEligible, seconds: 10);
        // Two pictures were enough to press play, so the fourth line was never due, yet the
        // tutorial counts as done.
        Assert.Equal("1 2 3", TutorLines);

        _sequence.Quit();
        Until(() => _sequence.IsDeleted);
        Wait(2);
        Start(song);
        Wait(8);
        // The lines of both rounds add up in this string, so an unchanged value means that the
        // tutor stayed silent in the second.
        Assert.Equal("1 2 3", TutorLines);
    }

    [Theory]
    [InlineData("Hello/How are you", "1 2")]
    [InlineData("OldMac/Animals 1", "1")]
    [InlineData("Numbers/Plurals", "1")]
    public void SongTutorialEndsWhenThePlayerIsFasterThanTheTutor(string song, string lines)
    {
        Start(song);
        // Selects as soon as the board is active, leaving the tutor time for the first line only,
        // or for two in the hello song.
        Board!.ForceSelect();
        Until(static () => !MonkeyIntroducesSongsActivityHello.IsEligible, seconds: 15);
        Assert.Equal(lines, TutorLines);
    }

    private void Start(string song)
    {
        _sequence = ActivityQuickStart.Play(EngineActivityType.Songs, new SongActivityData(NameGuid.From("Songs/" + song)));
        // The order of the conditions matters: Board reads through the main loop, so it is asked
        // only once that loop runs.
        Until(() => _sequence.IsMainLoopRunning && Board is { IsActive: true });
    }
}
