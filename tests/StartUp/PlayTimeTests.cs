/*
 * Checks that World play starts anew once a quarter of an hour of game time has passed, while the
 * teacher platform keeps its screen.
 */
using Client;
using Client.EntrySequence;
using Tech.Engine;
using Tests.Support;
using Velmont.Wrenfold.Shared.Build;
using Xunit;

namespace Tests.StartUp;

public sealed class PlayTimeTests : PlayedProgram
{
    [Theory]
    [InlineData(Product.WrenfoldWorld, true)]
    [InlineData(Product.WrenfoldTeacherPlatform, false)]
    public void AfterAQuarterOfAnHourPlayEndsInANewStart(Product product, bool ends)
    {
        StartAndEnter(product);
        var runtime = ScreenManager.Current;
        PassMinutes(14);
        Assert.Same(runtime, ScreenManager.Current);
        PassMinutes(2);
        if (ends)
            GoOnUntil(() => runtime!.IsDeleted);
        // With ends true this waits for another screen, with ends false it asks for the same one
        // as before.
        GoOnUntil(() => WrenfoldApp.State == ApplicationState.Running && (ScreenManager.Current != runtime) == ends);
        // The new run has its whole time.
        var next = ScreenManager.Current;
        PassMinutes(14);
        Assert.Same(next, ScreenManager.Current);
    }

    /// <summary>
    /// Each frame lasts 60 seconds, so 14 minutes are 14 frames.
    /// </summary>
    private void PassMinutes(int minutes) => Frames(minutes, 60);
}
