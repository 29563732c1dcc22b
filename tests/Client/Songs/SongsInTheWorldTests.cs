using System.Linq;
using System.Numerics;
using Client.Activities;
using Client.Activities.Songs;
using Client.Activities.Songs.Selection;
using Client.Activities.Songs.Timelines;
using Client.Areas;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameEngine;
using Tech.FMOD;
using Tests.Activities;
using Tests.Support;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Shared.Build;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Songs;

public sealed class SongsInTheWorldTests : EndToEndTestBase
{
    private Vector3 _startPosition;

    private static ActivitySequence? Current => ActivityManager.Instance!.Current;

    private static SongsActivity Activity => (SongsActivity)Current!.MainLoop;

    [Fact]
    public void SongLauncherOffersFiveFamiliesAndReturnsThePlayerAfterTheSong()
    {
        EnterWorld();
        var screen = Launch();
        Shot("songs-families");
        Assert.Equal(AreaNames.MusicRoom, Here.AreaName);
        Assert.Equal([6, 3, 6, 4, 3], screen.FamilyCards.Select(card => OpenFamily(screen, card.Layout.SongNameTypesetLabel.Text)));

        // A tapped card that is being replaced must not show the play button again.
        var leaving = screen.VariationCards.First().Layout.SongSelectionButton;
        Tap(leaving.SceneObject);
        Tap(screen.FamilyCards[0].Layout.SongSelectionButtonButton.SceneObject);
        Assert.False(leaving.Enabled);
        Assert.False(Sees("Controls/PlayButton"));

        Wait(2);
        Choose(screen, "Question", "What's this?");
        Until(static () => Sees("Items/ItemSlot1"));
        Assert.False(Child.IsActive);
        Wait(1);
        Tap("Play");
        Until(static () => Activity.Completed, 120);
        Shot("songs-over");
        UntilBackAtTheLauncher();
    }

    [Fact]
    public void SongRestartSkipsTheSelectionScreen()
    {
        EnterWorld();
        Choose(Launch(), "Numbers", "Count the fruit");
        Until(static () => Sees("Items/ItemSlot1"));
        var first = Activity;
        Tap("InGameDisplay/Button");
        Tap("RestartActivityButton");
        Until(() => Activity != first && SongPlayer.Instance is { IsRunningSong: true });
        Assert.Null(Activity.SongSelection);
        Assert.Equal("Plurals", SongPlayer.Instance!.SongVariantData.Name);
        Assert.False(Child.IsActive);
    }

    [Fact]
    public void SongLauncherOffersTheSelectionAgainAfterASongWasQuit()
    {
        EnterWorld();
        Choose(Launch(), "Numbers", "Count the fruit");
        Until(static () => Sees("Items/ItemSlot1"));
        Current!.Quit();
        UntilBackAtTheLauncher();
        Assert.NotNull(Launch());
    }

    [Theory]
    [InlineData("selection")]
    [InlineData("loading")]
    [InlineData("board")]
    [InlineData("verse")]
    public void QuittingASongRestoresCurtainPlayerAndMuting(string moment)
    {
        EnterWorld();
        FMODController.Instance!.SetMusicMute(true);
        var screen = Launch();
        Assert.False(FMODController.Instance.IsMusicMuted);
        if (moment != "selection")
            Choose(screen, "Yes or no", "Is it a crayon?");
        if (moment is "board" or "verse")
            Until(static () => Sees("Items/ItemSlot1"));
        if (moment == "verse")
        {
            SongPlayer.Instance!.SelectionUI.ForceSelect();
            Until(static () => SongPlayer.Instance.CurrentVerse == 0);
        }

        Current!.Quit();
        Until(static () => Current.IsExiting);
        Assert.True(Sees("MusicRoomEnvironment/Curtains"));
        Assert.True(Child.IsActive);
        UntilBackAtTheLauncher();
        Assert.True(FMODController.Instance.IsMusicMuted);
        Assert.False(Sees("SongsListing"));
        Assert.Null(Scenes.Find("Variant1"));
    }

    [Fact]
    public void RestartDuringASongRestoresTheMuting()
    {
        EnterWorld();
        FMODController.Instance!.SetMusicMute(true);
        Choose(Launch(), "Numbers", "Count the colours");
        Until(static () => Sees("Items/ItemSlot1"));
        var isMutedAfterwards = false;
        Activity.Deleted += _ => isMutedAfterwards = FMODController.Instance.IsMusicMuted;
        Restart();
        Assert.True(isMutedAfterwards);
        Assert.Null(SongPlayer.Instance);
        Assert.Null(Scenes.Find("Variant1"));
    }

    private void EnterWorld()
    {
        StartAndEnter(Product.WrenfoldWorld);
        Flags.Set(InGameFlags.SongsActivity_PlayerHasCompleted_MonkeyIntroducesSongsActivity, true);
    }

    private SongSelection Launch()
    {
        var launcher = this.FindLauncher(static launcher => launcher.ActivityConfig.Type == EngineActivityType.Songs);
        World.PlacePlayer(launcher.ActivityLauncherRuntimeObject.Position + new Vector3(-1.4f, 0, -0.6f));
        Shot("songs-launcher");
        Tap(PointerDriver.PlaceOf(launcher.SceneObject.Get<BoxCollider>()!.Bounds.Centre));
        Until(static () => Sees("TickButton"), 10);
        Wait(1);
        _startPosition = launcher.Sequence?.OriginalPlayerTransform?.Position ?? Child.Position;
        Tap("TickButton");
        Until(static () => Sees("SongsListing") && !AreaManager.InTransition, 20);
        Wait(1);
        return Activity.SongSelection!;
    }

    /// <returns>How many songs the family shows.</returns>
    private int OpenFamily(SongSelection screen, string family)
    {
        Tap(screen.FamilyCards.Single(card => card.Layout.SongNameTypesetLabel.Text == family).Layout.SongSelectionButtonButton.SceneObject);
        Wait(2.2f);
        Shot("songs-family-" + family);
        return screen.VariationCards.Count();
    }

    private void Choose(SongSelection screen, string family, string song)
    {
        OpenFamily(screen, family);
        Tap(screen.VariationCards.Single(card => card.Layout.SongNameText.Text == song).Layout.SongSelectionButton.SceneObject);
        Shot("songs-chosen");
        Tap("Controls/PlayButton");
        Until(static () => Activity.ActivityBeat != null);
    }

    private void UntilBackAtTheLauncher()
    {
        Until(static () => Current == null);
        Wait(6);
        Assert.Equal(AreaNames.World, Here.AreaName);
        Assert.True(Child.IsActive);
        Assert.InRange(Vector3.Distance(_startPosition, Child.Position), 0, 0.3f);
    }
}
