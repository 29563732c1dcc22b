using System.Collections.Generic;
using System.Linq;
using Client;
using Client.EntrySequence;
using Tech.Engine;
using Tech.FMOD;
using Tests.Support;
using Velmont.Wrenfold.Shared.Build;
using Xunit;

namespace Tests.StartUp;

public sealed class StartTests : EndToEndTestBase
{
    [Theory]
    [InlineData(Product.WrenfoldWorld,
        "Loading, Loading LoadingScreen, Loading SetupFlow, Loading LoadingScreen, Entering LoadingScreen, Entering WelcomeScreen, "
        + "Entering LoadingScreen, Entering GenderSelectScreen, Entering IntroSequence, Entering GameWorldRuntime, Running GameWorldRuntime")]
    [
        InlineData(
            Product.WrenfoldTeacherPlatform,
            "Loading, Loading LoadingScreen, Loading SetupFlow, Loading LoadingScreen, Entering ClassroomRuntime, Running ClassroomRuntime")
    ]
    public void TheWholeStartAndASecondEntry(Product product, string expected)
    {
        var trace = new List<string>();
        void Note()
        {
            var step = $"{WrenfoldApp.State} {ScreenManager.Current?.ToString().Split('(')[0]}".Trim();
            if (trace.LastOrDefault() != step)
                trace.Add(step);
        }

        Start(product);
        GoOnUntil(static () => WrenfoldApp.State == ApplicationState.Running, Note);
        Assert.Equal(expected, string.Join(", ", trace));

        var runtime = expected.Split(' ').Last();
        trace.Clear();
        new RestartApplication().Perform(logout: false);
        GoOnUntil(static () => WrenfoldApp.State == ApplicationState.Running, Note);
        Assert.Equal(expected.Replace("Loading, ", $"Loading {runtime}, "), string.Join(", ", trace));
    }

    [Theory]
    [InlineData(Product.WrenfoldWorld)]
    [InlineData(Product.WrenfoldTeacherPlatform)]
    public void TwentyRestartsLeaveNoMoreThanOne(Product product)
    {
        StartAndEnter(product);
        RestartWithTheSameCrowd();
        var once = TakeCensus();
        for (var i = 0; i < 19; i++)
            RestartWithTheSameCrowd();
        Assert.Empty(TakeCensus().GrowthSince(once));
    }

    [Theory]
    [InlineData(Product.WrenfoldWorld)]
    [InlineData(Product.WrenfoldTeacherPlatform)]
    public void ASoundThatWasSwitchedOffIsOffFromTheStart(Product product)
    {
        StartAndEnter(product);
        AudioSetting.SFXEnabled = false;
        // As after a start of the program, which knows nothing but what is stored.
        ProgramStatics.Restore(typeof(AudioSetting));
        FMODController.Instance!.SetSfxMute(false);
        Restart();
        Assert.True(FMODController.Instance!.IsSfxMuted);
        Assert.False(FMODController.Instance.IsMusicMuted);
        AudioSetting.SFXEnabled = true;
        Assert.False(FMODController.Instance!.IsSfxMuted);
    }

    private void RestartWithTheSameCrowd()
    {
        Tech.General.Rand.Seed(1);
        Restart();
    }

    private Census TakeCensus()
    {
        // Some notes of the setup fade away by themselves.
        Frames(120, 0.25f);
        return Census.Take();
    }
}
