/*
 * Plays a farm song from its intro to its end with four animals chosen on the board. For each
 * verse it compares the music's parameters, the actor's animation, the wagon and the hat with the
 * chosen animal. The shots and marker waits also move the show along, so their order and seconds
 * follow the timeline of the song.
 */
using System.Linq;
using Client.Activities.Songs.Shows;
using Client.Physicals;
using Xunit;
using SongsData = Client.Activities.Songs.Legacy.Data.Data;

namespace Tests.Shows;

/// <summary>Tests of the farm show, which is driven by a song document.</summary>
public sealed class FarmShowTests : PlayedShow
{
    [Theory]
    [InlineData("Animals 2", new[] { 0, 4, 4, 1 })]
    [InlineData("Animals 3", new[] { 5, 1, 2, 3 })]
    public void FarmShowSingsAndActsEachChosenAnimal(string song, int[] slots)
    {
        var show = PlayShow<SongsSequence>("OldMac", song);
        var chunk = show.LegacySongSerializableChunk;
        // "Animals 2" with first slot 0 gives "farm-2-0", which keeps the pictures of the two rows
        // apart.
        var picture = $"farm-{song[^1]}-{slots[0]}";
        ShotAfter($"{picture}-intro", seconds: 3.5f);
        Choose(show, $"{picture}-board", slots);
        // A slot is an index into Items1. The first row has slot 4 twice in a row, so a repeated
        // animal is covered as well.
        foreach (var (verse, animal) in slots.Select(slot => chunk.Items1[slot]).Index())
        {
            UntilMarker("1.Intro");
            ShotAfter($"{picture}-{verse}-0-farmer", seconds: 4.2f);
            Assert.Null(show.GetPhysical("SelectionUI"));
            Assert.Equal(SongsData.GetParameterItemID(chunk.Song, "Animal Type", animal), show.Music.GetFloat("Animal Type"));
            // Group must be on for the song OldMac2 and off for another.
            Assert.Equal(chunk.Song == "OldMac2", show.Music.GetBool("Group"));
            ShotAfter($"{picture}-{verse}-1-wagon", seconds: 6.3f);
            Assert.Equal("3.Vocals", NextMarker());
            ShotAfter($"{picture}-{verse}-2-{animal}", seconds: 0.6f);
            var actor = (StudentNamed)show.GetPhysical("Actor")!;
            Assert.True(actor.IsPlayingAnimation(new Client.Animation("OldMac_Animal_" + animal)));
            Assert.Equal(animal, show.GetPhysical("Wagon")!.PrefabKey!.ToString());
            Assert.Equal(animal, show.GetPhysical("Hat")!.PrefabKey!.ToString());
            // The hat must hang from the head of this very actor, not merely exist.
            Assert.Same(actor.Layout.HeadJoint, show.GetPhysical("Hat")!.Transform.Parent);
        }

        // After the last verse the outro has to come, not another intro.
        Assert.Equal("4.Outro", NextMarker());
        ShotAfter($"{picture}-z-outro", seconds: 2);
        UntilOver(seconds: 20);
        Assert.True(Activity.Completed);
    }
}
