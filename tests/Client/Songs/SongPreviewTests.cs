/*
 * Opens one song scene by itself, with no menu or world around it, and checks which song it plays.
 * A saved choice from another scene must be passed over for the scene's own first song. Then Toys
 * is previewed through the editor controller and played into its first verse.
 */
using System.Linq;
using Client.Activities.Songs.Authoring;
using Client.Activities.Songs.Timelines;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Songs;

public sealed class SongPreviewTests() : EndToEndTestBase("Activities/Songs_New/Question/BakedVariants/Variant1")
{
    private static SongPlayer_DebugInformation? Player => SongPlayer_DebugInformation.Instance;

    [Fact]
    public void SongSceneOpenedAlonePlaysItsFirstSongAndCanPreviewOthers()
    {
        // This song belongs to another scene, so the first song of the open scene is played.
        Preferences.SetString(SongsEditorController.PreviewChunkPrefKey, $"{NameGuid.From("Songs/Numbers/Plurals")}");
        Until(static () => Player is { RuntimeSongData.LastHitMarker: "Interaction" });
        Assert.Equal("Family", Player!.SongVariantData.Name);

        var toys = SongVariantData.LoadData()!.AllSongVariants.Single(static song => song.Name == "Toys");
        All<SongsEditorController>()[0].Preview(toys);
        // The song before has already reached this marker, so the name is checked as well;
        // otherwise the wait could end on the old song.
        Until(static () => Player is { SongVariantData.Name: "Toys", RuntimeSongData.LastHitMarker: "Interaction" });
        Wait(1);
        Tap("ItemSlot3");
        Tap("Play");
        Until(static () => Player!.RuntimeSongData.CurrentVerse == 0);
        ShotAfter("song-preview", seconds: 4);
        // The picture in ItemSlot3 is the only one tapped, so it takes the first verse, whose
        // answer must be the kite.
        Assert.Equal(("Answer", Player!.ConvertFMODStringToFloat("Answer", "It's a kite.")), Player.RuntimeSongData.FMODParameterData![0]);
        Assert.True(Sees("ElectricGuitar"));
        Assert.False(Sees("MusicRoomEnvironment/Curtains"));
    }
}
