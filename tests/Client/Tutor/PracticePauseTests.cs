/*
 * Takes the player to a game, pauses it while the tutor is explaining, resumes it, and then pauses
 * again and quits. Tutor.LinesOf gives the lines heard so far for one game, so an unchanged text
 * means that the tutor is silent and a changed one that he goes on.
 */
using System.Numerics;
using Client.Activities;
using Client.Areas;
using Client.Learning;
using Client.Screens.Common;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Tutor;

/// <summary>Tests of the pause menu while the tutor explains a game.</summary>
public sealed class PracticePauseTests : EndToEndTestBase
{
    [Theory]
    [InlineData(AreaNames.World, EngineActivityType.Mushroom, "Mushroom")]
    [InlineData(AreaNames.World, EngineActivityType.Battle, "Monster")]
    [InlineData(AreaNames.FishingHole, EngineActivityType.Fishing, "Fishing")]
    [InlineData(AreaNames.Formal_Garden, EngineActivityType.Drawing, "ArtClass")]
    [InlineData(AreaNames.Observatory, EngineActivityType.Firework, "Firework")]
    public void PracticeCanBePausedAndLeft(AreaNames area, EngineActivityType game, string lines)
    {
        Tutor.EnterHub();
        World.GoTo(area);
        Here.StudentManager.ExitArea();
        // Mushroom launchers must also lead to the Mushroom_World variation, while for the other
        // games the type alone decides.
        var launcher = World.FindLauncher(found => found.IsInstatiated && found.ActivityConfig.Type == game
            && (game != EngineActivityType.Mushroom || found.ActivityVariationExecutor?.AreaName == AreaNames.Mushroom_World));
        World.Launch(launcher, new Vector3(0.5f, 0, -2));
        // The sequence is suspended during the explanation already, before the menu opens, and the
        // pause must leave it so.
        Until(() => ActivityManager.Instance!.Current is { IsSuspended: true } && Tutor.LinesOf(lines) != "");
        var sequence = ActivityManager.Instance!.Current!;
        Tap("InGameDisplay/Button");
        // Taken after the tap, so a line that began just before the pause doesn't count as spoken
        // during it.
        var said = Tutor.LinesOf(lines);
        ShotAfter("practice-" + game, seconds: 12);
        Assert.Equal(said, Tutor.LinesOf(lines));
        Assert.True(sequence.IsSuspended);

        Tap("CloseMenuButton");
        Until(() => Tutor.LinesOf(lines) != said, 20, "the tutor to go on");
        Tap("InGameDisplay/Button");
        Tap("QuitActivityButton");
        Until(static () => ActivityManager.Instance!.Current == null && CommonUI.CurrentDisplayMode == CommonUI.DisplayMode.Main);
        Wait(2);
        World.AssertPlayerCanWalk(new Vector3(-1.5f, 0, -0.5f));
    }
}
