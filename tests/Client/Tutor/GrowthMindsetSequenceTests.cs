using System.Linq;
using Client.Screens.Common;
using Client.Sequences.GrowthMindset;
using GameEngine;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Tutor;

public sealed class GrowthMindsetSequenceTests : EndToEndTestBase
{
    [Fact]
    public void RestartDuringTheGrowthMindsetSequenceRestoresTheView()
    {
        Tutor.EnterHub();
        var view = Camera.Main!.LayerMask;
        Tutor.StartActivity().SetResult(1, 1);
        Find("Rope");
        Wait(3);
        Restart();
        Wait(2);
        Assert.Equal(view, Camera.Main!.LayerMask);
        Assert.False(Sees("Rope"));
        Assert.False(GrowthMindsetSequence.IsRunning);
        Assert.Equal(CommonUI.DisplayMode.Main, Mode);
    }

    [Fact]
    public void GrowthMindsetSequenceFollowsEveryThirdOrFourthActivityWithANewLine()
    {
        Tutor.EnterHub();
        var due = Enumerable.Range(0, 60).Where(static _ => GrowthMindsetSequence.CountActivity(Flags)).ToList();
        Assert.Equal(0, due[0]);
        Assert.Equal([3, 4], due.Zip(due.Skip(1), static (a, b) => b - a).Distinct().Order());
        var lines = Enumerable.Range(0, 18).Select(static _ => GrowthMindsetSequence.PickLine(effort: true)!.ToString()!).ToList();
        Assert.All(lines.Chunk(9), static round => Assert.Equal(9, round.Distinct().Count()));
        Assert.All(lines, static line => Assert.StartsWith("GM_Effort_", line));
    }
}
