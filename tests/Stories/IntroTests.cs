/*
 * Plays the World edition as a new child until the intro runs, then takes pictures of it.
 */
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
    public IntroTests() => IsNewChild = true;

    [Fact]
    public void ANewChildGetsThroughTheIntro()
    {
        Start(Product.WrenfoldWorld);
        GoOnUntil(static () => ScreenManager.Owns<IntroSequence>());
        Wait(19);
        // Gives twelve pictures, i10 to i21, half a second apart.
        for (var i = 10; i < 22; i++)
        {
            Shot("i" + i);
            Wait(0.5f);
        }
    }
}
