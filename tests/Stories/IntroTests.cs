using Client;
using Client.Areas;
using Client.EntrySequence;
using Client.Physicals;
using Client.Screens;
using Tech.Engine;
using Tests.Support;
using Velmont.Wrenfold.Shared.Build;
using Xunit;

namespace Tests.Stories;

/// <summary>The first minutes of a child.</summary>
public sealed class IntroTests : PlayedProgram
{
    [Fact]
    public void ANewChildGetsThroughTheIntro()
    {
        Start(Product.WrenfoldWorld);
        GoOnUntil(static () => ScreenManager.Owns<IntroSequence>());
        for (var i = 10; i < 34; i++)
        {
            Shot("i" + i);
            Wait(1);
        }
    }
}
