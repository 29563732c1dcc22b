/*
 * Plays each song from its board to its end with the same four pictures and checks that the verses
 * follow the choice. Start, board and ending are common to all songs, while the middle depends on
 * the beat: WatchShow listens to the markers of a show's music, and WatchTimelineSong inspects the
 * running scene verse by verse. Both take one screenshot within the view's budget.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Songs.Shows;
using Client.Activities.Songs.Timelines;
using Client.Layouts.World.Physicals.Actors.Kid;
using Tech.General;
using Xunit;
using SongsData = Client.Activities.Songs.Legacy.Data.Data;

namespace Tests.Songs;

/// <summary>Plays every song to its end, compares what each verse sings with the chosen pictures, and checks the budget of its view.</summary>
public sealed class AllSongsTests : PlayedSong
{
    /// <summary>The beginning of the names of the mouth shapes of speech.</summary>
    private const string SpeakingMouth = "Mouth10";

    /// <summary>The time from the first marker "3.Vocals" to the screenshot of a song show.</summary>
    private const float PictureSeconds = 2.9f;

    /// <summary>
    /// The order of tapping is the order of the verses. It is not ascending, so a song that sang
    /// the pictures in board order would fail.
    /// </summary>
    private static readonly int[] ChosenSlots = [5, 1, 3, 0];

    [Theory]
    [InlineData("Hello/Introductions")]
    [InlineData("Hello/How old are you")]
    [InlineData("Hello/How are you")]
    [InlineData("Hello/Instructions")]
    [InlineData("Hello/Intro to present continuous")]
    [InlineData("Hello/Basic descriptions")]
    [InlineData("OldMac/Animals 1")]
    [InlineData("OldMac/Animals 2")]
    [InlineData("OldMac/Animals 3")]
    [InlineData("Numbers/Numbers 1-6")]
    [InlineData("Numbers/Colours")]
    [InlineData("Numbers/Plurals")]
    [InlineData("Numbers/Things 1")]
    [InlineData("Numbers/Things 2")]
    [InlineData("Numbers/Vehicles")]
    [InlineData("Question/Family")]
    [InlineData("Question/People")]
    [InlineData("Question/These and those")]
    [InlineData("Question/Toys")]
    [InlineData("YesNo/Intro to negatives")]
    [InlineData("YesNo/Yes-no with adj")]
    [InlineData("YesNo/Let's create")]
    public void SongSingsTheChosenPictureInEachVerse(string song)
    {
        var activity = Start(song);
        UntilBoard();
        Pick(ChosenSlots);
        PressPlay();
        var picture = "song-" + AssetHelper.SanitizeMemberName(song);
        if (activity.ActivityBeat is LegacySongActivityBeat { Show: { } show })
            WatchShow(show, picture);
        else
            WatchTimelineSong(picture);
        UntilOver();
        Assert.True(activity.Completed);
    }

    private void WatchShow(SongsShow show, string picture)
    {
        var chunk = show.LegacySongSerializableChunk;
        var sung = new List<float>();
        show.Music.OnNewTimelineMarker += marker =>
        {
            var value = show.Music.GetFloat(chunk.Param1);
            // The marker can pass more than once in a verse, so a value is noted only when it
            // differs from the last one. This counts verses correctly because neighbouring verses
            // have different pictures.
            if (marker == "3.Vocals" && (sung.Count == 0 || sung[^1] != value))
                sung.Add(value);
        };
        Until(() => sung.Count == 1);
        Wait(PictureSeconds);
        ShotWithinBudget(picture);
        Until(() => sung.Count == ChosenSlots.Length, 180);
        // Turns each chosen slot into the item's number in the music's parameter, so the
        // comparison covers both the pictures and their order.
        Assert.Equal(ChosenSlots.Select(slot => (float)SongsData.GetParameterItemID(chunk.Song, chunk.Param1, chunk.Items1[slot])), sung);
    }

    private void WatchTimelineSong(string picture)
    {
        var mouth = new KidLayout(Find("answerer avatar")).MouthRenderer;
        foreach (var (verse, slot) in ChosenSlots.Index())
        {
            Until(() => Player.CurrentVerse == verse);
            // Waits until the answer has run for half a second and the mouth has a speaking shape,
            // so that the checks below see the verse while it is being sung.
            Until(() => SongPlayer.CurrentSongTime > FlowClip("answer").Start + 0.5
                && mouth.SharedMaterial!.Name.StartsWith(SpeakingMouth, StringComparison.Ordinal));
            // The wait above could slip into the next verse if the kid never spoke in this one, so
            // the verse is checked again.
            Assert.Equal(verse, Player.CurrentVerse);
            if (verse == 0)
                ShotWithinBudget(picture);
            foreach (var parameter in Player.SongVariantData.Parameters)
            {
                var options = Player.FMODParameterInfo[parameter.Name].FMODOptions;
                // The parameter counts from 1 and the options from 0, so a value of 3 belongs to
                // options[2].
                Assert.Equal(parameter.Items[slot], options[(int)Player.SongEvent.GetFloat(parameter.Name) - 1].A);
            }

            // Exactly one item may be visible at the anchor, and it must be the very object that
            // belongs to the chosen slot. A scale close to 1 shows that it has reached its full
            // size.
            var shown = Assert.Single(Find("Item Anchor").Transform.Children, static item => item.SceneObject.Active);
            Assert.Same(Assert.Single(Player.SongSceneManager!.GetDynamicItems(slot)), shown.SceneObject);
            Assert.Equal(1, shown.LocalScale.X, tolerance: 0.01f);
        }
    }

    private void ShotWithinBudget(string picture)
    {
        Shot(picture);
        AssertViewIsWithinBudget();
    }
}
