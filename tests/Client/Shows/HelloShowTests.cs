/*
 * Plays the Hello show with different songs and checks that each round asks and answers what was
 * chosen on the board. Further tests cover slow frames, pausing and quitting. The tests steer by
 * the markers of the music and by fixed waits after them, so the seconds here depend on the timing
 * of the songs. WatchAnswer checks one question with its answer, and reads the static state of
 * MainKid and WindowKid.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Songs.Shows.Hello;
using Xunit;
using SongsData = Client.Activities.Songs.Legacy.Data.Data;

namespace Tests.Shows;

/// <summary>Tests of the Hello show, from its selection board to its end.</summary>
public sealed class HelloShowTests : PlayedShow
{
    [Theory]
    [InlineData("Introductions", new[] { 0, 1, 1, 5 })]
    [InlineData("How old are you", new[] { 0, 1, 2, 3 })]
    [InlineData("How are you", new[] { 1, 5, 1, 2 })]
    [InlineData("Intro to present continuous", new[] { 5, 2, 0, 5 })]
    [InlineData("Basic descriptions", new[] { 2, 3, 4, 1 })]
    public void HelloShowSingsAndActsEachChosenPicture(string song, int[] slots)
    {
        var show = PlayShow<HelloShow>("Hello", song);
        var chunk = show.LegacySongSerializableChunk;
        var picture = $"hello-{song.Replace(' ', '-')}-{slots[0]}";
        ShotAfter($"{picture}-intro", seconds: 7);
        Choose(show, $"{picture}-board", slots);
        var mainKids = new List<string>();
        foreach (var (round, slot) in slots.Index())
        {
            // The first round starts at a marker of its own; the three others share the second
            // one.
            UntilMarker(round == 0 ? "1stHalfIntro" : "2ndHalfIntro");
            ShotAfter($"{picture}-{round}-0-entrance", seconds: 0.9f);
            var name = MainKid.Current!.ActorName.ToString();
            mainKids.Add(name);
            WatchAnswer(show, "Name", name, $"{picture}-{round}-1");
            foreach (var (parameter, items) in new[] { (chunk.Param1, chunk.Items1), (chunk.Param3, chunk.Items3) })
            {
                // The name has already been watched above, and an empty parameter has no question.
                if (parameter is "Name" or "")
                    continue;
                Assert.Equal("3.Vocals", NextMarker());
                // The same 0.9 seconds as after the intro marker, so WatchAnswer starts equally
                // long after its marker in both places.
                Wait(0.9f);
                WatchAnswer(show, parameter, items[slot], $"{picture}-{round}-{parameter}");
            }

            // One more vocal part follows the questions. Then rounds 0 to 2 lead to an interlude
            // and round 3 to the outro, so a row must have exactly four slots.
            Assert.Equal("3.Vocals", NextMarker());
            Assert.Equal(round < 3 ? "5.Interlude" : "4.Outro", NextMarker());
            Wait(2);
            Assert.Null(MainKid.Current);
            Shot($"{picture}-{round}-z-break");
        }

        // The names are in Items1 if the song asks for them first, otherwise in Items2.
        var names = chunk.Param1 == "Name" ? chunk.Items1 : chunk.Items2;
        // In this song the kids do not follow the slots: slot 1 is chosen twice, but four
        // different kids must appear.
        if (chunk.Param1 == "Emotion")
            Assert.Distinct(mainKids);
        else
            Assert.Equal(slots.Select(slot => names[slot]), mainKids);
        UntilOver(seconds: 20);
        Assert.True(Activity.Completed);
    }

    /// <summary>With slow frames, the music passes some markers before the show waits for them.</summary>
    [Fact]
    public void HelloShowKeepsUpWithItsMusicOnASlowMachine()
    {
        const float SlowFrameSeconds = 0.125f;
        const float VerseSeconds = 24;
        var show = PlayShow<HelloShow>("Hello", "Introductions");
        Choose(show, "hello-slow-board");
        foreach (var round in Enumerable.Range(1, 4))
        {
            // 24 seconds in steps of 0.125 are 192 frames for each verse, after which the show
            // must have counted exactly one more round.
            Frames((int)(VerseSeconds / SlowFrameSeconds), SlowFrameSeconds);
            Assert.Equal(round, show.RoundCount);
        }
    }

    [Fact]
    public void HelloShowPauseHoldsMusicAndAnimations()
    {
        var show = PlayShow<HelloShow>("Hello", "Introductions");
        Choose(show, "hello-pause-board");
        UntilMarker("1stHalfIntro");
        Wait(1);
        Sequence.Suspend();
        // A short wait before the first reading, so that the pause has taken effect.
        Wait(0.2f);
        var before = Progress();
        Wait(20);
        // Compares the music position, animation time, kid and camera exactly; the smallest
        // movement in 20 seconds fails.
        Assert.Equal(before, Progress());
        Sequence.Resume();
        // Shows that the round goes on from where it was held, with the question and answer at
        // their usual times.
        WatchAnswer(show, "Name", MainKid.Current!.ActorName.ToString(), "hello-pause");

        (int Music, float Events, Vector3 Kid, Vector3 Camera) Progress() =>
            (show.Music.TimelinePositionInMilliSeconds, show.Animator!.State().NormalizedTime, MainKid.Current!.Position, Activity.ActivityCamera!.Position);
    }

    [Fact]
    public void HelloShowRemovesItsKidsWhenItIsQuit()
    {
        Choose(PlayShow<HelloShow>("Hello", "Introductions"), "hello-quit-board");
        UntilMarker("1stHalfIntro");
        // Quitting earlier would prove nothing, as there would be no kid to remove.
        Until(static () => MainKid.Current != null);
        Quit();
        // These are static, so anything left in them would outlast the show.
        Assert.Null(MainKid.Current);
        Assert.Empty(WindowKid.Windows);
    }

    /// <summary>
    /// Expects to be called shortly after a marker, and takes 3.3 seconds to the question and 4.8
    /// more to the answer. The kid is fetched first, so the animation is checked on the one who was
    /// asked.
    /// </summary>
    private void WatchAnswer(HelloShow show, string parameter, string item, string picture)
    {
        var kid = MainKid.Current!;
        ShotAfter($"{picture}-question", seconds: 3.3f);
        Assert.Equal(3, WindowKid.Names.Count);
        // The sides are 0 and 1, so this is the side opposite the main kid. Three of its windows
        // must be occupied, one for each name.
        var otherSide = WindowKid.Windows[1 - MainKid.CurrentSide];
        Assert.Equal(3, otherSide.Count(static window => window.Transform.Children.Any()));
        ShotAfter($"{picture}-answer", seconds: 4.8f);
        Assert.Equal(SongsData.GetParameterItemID("Hello", parameter, item), show.Music.GetFloat(parameter));
        // Name and Age each have one animation, called after the parameter; for other parameters
        // it is called after the chosen item.
        Assert.True(kid.IsPlayingAnimation(new Client.Animation(MainKid.AnimationNamePrefix + (parameter is "Name" or "Age" ? parameter : item))));
    }
}
