/*
 * Runs the sequence that shows gained progression on a row of crowns, once to its end and once cut
 * off by Delete. Both tests enter the hub first and finish by checking that the normal controls
 * are back.
 */
using System.Linq;
using Client.Screens.Common;
using Client.Sequences.CelebrateProgression;
using GameEngine;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Tutor;

public sealed class CelebrateProgressionTests : EndToEndTestBase
{
    [Fact]
    public void CelebrateProgressionSharesItsGainBetweenTwoCrowns()
    {
        const int Crown = CommonUICrowns.CrownThreshold;
        Tutor.EnterHub();
        // The gain of 10 starts 5 below the threshold: 5 fill the first crown and 5 go to the
        // second, so the fills are 1, 5 / Crown and 0.
        var sequence = new CelebrateProgressionSequence(initialProgression: Crown - 5, currentProgression: Crown + 5, deltaProgression: 10);
        ShotAfter("crown", seconds: 3);
        Until(() => sequence.IsDeleted);
        var fills = Enumerable.Range(1, 3).Select(static slot => All($"Crown{slot}/Crown/Fill").Single().Get<UiImage>()!.FillAmount);
        Assert.Equal([1, 5f / Crown, 0], fills, static (a, b) => float.Abs(a - b) < 0.001f);
        Assert.True(CommonUI.Instance!.SettingButtonEnabled);
        Assert.Equal(CommonUI.DisplayMode.Main, Mode);
    }

    [Fact]
    public void CelebrateProgressionRestoresCameraAndControlsWhenInterrupted()
    {
        Tutor.EnterHub();
        var view = Camera.Main!.Transform.Position;
        var sequence = new CelebrateProgressionSequence(0, 20, 20);
        Wait(4);
        Assert.False(Child.Controller.IsPlayingDefaultAnimation());
        CelebrateProgressionSequence.Instance!.Delete();
        Assert.True(sequence.IsDeleted);
        Assert.False(CelebrateProgressionSequence.IsRunning);
        Wait(0.5f);
        // The camera must still be on its way half a second after the deletion and exactly back a
        // second later, so it returns gradually instead of jumping.
        Assert.NotEqual(view, Camera.Main.Transform.Position);
        Wait(1);
        Assert.Equal(view, Camera.Main.Transform.Position);
        Assert.True(Child.Controller.IsPlayingDefaultAnimation());
        Assert.False(Child.Controller.DenialOfMoving);
        Assert.True(CommonUI.Instance!.SettingButtonEnabled);
        Assert.Equal(CommonUI.DisplayMode.Main, Mode);
    }
}
