using System;
using System.Collections.Generic;
using System.Linq;
using Client;
using Client.Account;
using Client.EntrySequence;
using EngineClient;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using Tech.General;
using Tests.Support;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Shared.Build;
using Xunit;

namespace Tests.StartUp;

public sealed class StartTests : EndToEndTestBase
{
    [Theory]
    [InlineData(Product.WrenfoldWorld,
        "Loading, Loading LoadingScreen, Loading SetupFlow, Loading LoadingScreen, Entering LoadingScreen, Entering WelcomeScreen, "
        + "Entering LoadingScreen, Entering GenderSelectScreen, Entering IntroSequence, Entering GameWorldRuntime, Running GameWorldRuntime")]
    [InlineData(Product.WrenfoldTeacherPlatform,
        "Loading, Loading LoadingScreen, Loading SetupFlow, Loading LoadingScreen, Entering ClassroomRuntime, Running ClassroomRuntime")]
    public void ProgramShowsItsScreensInOrderAtTheStartAndAfterARestart(Product product, string expected)
    {
        var trace = new List<string>();
        Start(product);
        GoOnUntil(static () => WrenfoldApp.State == ApplicationState.Running, RecordScreen);
        Assert.Equal(expected, string.Join(", ", trace));

        var runtime = expected.Split(' ').Last();
        trace.Clear();
        new RestartApplication().Perform(logout: false);
        GoOnUntil(static () => WrenfoldApp.State == ApplicationState.Running, RecordScreen);
        Assert.Equal(expected.Replace("Loading, ", $"Loading {runtime}, "), string.Join(", ", trace));

        void RecordScreen()
        {
            var step = $"{WrenfoldApp.State} {ScreenManager.Current?.ToString().Split('(')[0]}".Trim();
            if (trace.LastOrDefault() != step)
                trace.Add(step);
        }
    }

    [Theory]
    [InlineData(Product.WrenfoldWorld)]
    [InlineData(Product.WrenfoldTeacherPlatform)]
    public void RepeatedRestartsLeaveNoObjectsBehind(Product product)
    {
        const int Restarts = 19;
        StartAndEnter(product);
        RestartWithTheSameCrowd();
        var once = TakeCensus();
        for (var i = 0; i < Restarts; i++)
            RestartWithTheSameCrowd();
        // One more classmate may be in view by now. A leak grows with the restarts.
        Assert.Empty(TakeCensus().GrowthSince(once, leastGrowth: Restarts / 2));
    }

    [Theory]
    [InlineData(Product.WrenfoldWorld)]
    [InlineData(Product.WrenfoldTeacherPlatform)]
    public void SoundEffectsStayMutedAfterARestartUntilTheyAreSwitchedOn(Product product)
    {
        StartAndEnter(product);
        AudioSetting.SFXEnabled = false;
        // A newly started program knows only the stored setting.
        ProgramStatics.Restore(typeof(AudioSetting));
        FMODController.Instance!.SetSfxMute(false);
        Restart();
        Assert.True(FMODController.Instance!.IsSfxMuted);
        Assert.False(FMODController.Instance.IsMusicMuted);
        AudioSetting.SFXEnabled = true;
        Assert.False(FMODController.Instance!.IsSfxMuted);
    }

    [Theory]
    [InlineData(Product.WrenfoldWorld)]
    [InlineData(Product.WrenfoldTeacherPlatform)]
    public void GuestKeepsTheirCoinsWhenTheProgramRestarts(Product product)
    {
        StartAndEnter(product);
        Pellora.BaseService!.FlagStore.Set(InGameFlags.Coins, 7);
        Restart();
        Restart();
        Assert.Equal(7, Pellora.BaseService!.FlagStore.GetValue(InGameFlags.Coins, 0));
    }

    [Fact]
    public void ProgramQuitsWhenItsBuildManifestIsInvalid()
    {
        ContentPack.Put(BaseGame.ManifestPath, new TextAsset("buildinfo", [24, 0, 0]));
        Frames();
        ClaimErrors("^EndOfStreamException");
        Assert.True(Host is { IsQuitting: true, HasFailed: true });
    }

    [Fact]
    public void ProgramQuitsWhenItsAssetMappingsAreInvalid()
    {
        Start(Product.WrenfoldWorld);
        ContentPack.Put("BuildInfo/Internals/assetmappingsen-UK", new TextAsset("mappings", [0xFF, 0xFF, 0xFF]));
        Until(() => Host.IsQuitting);
        ClaimErrors("^InvalidDataException");
        Assert.True(Host.HasFailed);
    }

    [Fact]
    public void ProgramQuitsWhenARestartFails()
    {
        StartAndEnter(Product.WrenfoldTeacherPlatform);
        new EmptyScope().Deleted += static _ => throw new InvalidOperationException("A scope cannot be deleted.");
        new RestartApplication().Perform(logout: false);
        Until(() => Host.IsQuitting);
        ClaimErrors("A scope cannot be deleted");
        Assert.True(Host.HasFailed);
    }

    private void RestartWithTheSameCrowd()
    {
        Rand.Seed(1);
        Restart();
    }

    private Census TakeCensus()
    {
        // Some objects of the setup are deleted only after a while.
        Frames(120, 0.25f);
        return Census.Take();
    }
}
