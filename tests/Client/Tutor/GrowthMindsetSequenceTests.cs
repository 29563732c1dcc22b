/*
 * Covers the rope swing that follows some activities: its clean-up after a restart, its passage
 * back to the area, how often it comes and which lines it speaks. The first two tests play it in
 * the game, started by an activity's result or by DebugPreview. The other two call CountActivity
 * and PickLine many times in a row and look for the pattern in the results.
 */
using System;
using System.Linq;
using System.Numerics;
using Client.Physicals;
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
        // Read before the sequence starts, because this is the value that the restart has to bring
        // back.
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
    public void GrowthMindsetSequenceWipesOutToThePlayerWhoFacesTheCamera()
    {
        Tutor.EnterHub();
        GrowthMindsetSequence.DebugPreview();
        // The spoken line marks the point in the sequence from which the following shots and
        // checks are timed.
        Until(() => Tutor.Heard.Exists(static name => name.StartsWith("GM_Effort_", StringComparison.Ordinal)));
        ShotAfter("rainbow-glow", seconds: 1);
        // The player has just disappeared, which must happen outside the view.
        Assert.InRange(Camera.Main!.WorldToViewport(Child.Position).X, -10, -0.1f);
        var cloudsSize = SizeOfClouds();
        Until(static () => !Sees("Rope"));
        // The area has another field of view, in which the ends of the clouds must not come into sight.
        Assert.Equal(cloudsSize, SizeOfClouds(), 0.05f);
        ShotAfter("wipe-out-1", seconds: 0.1f);
        ShotAfter("wipe-out-2", seconds: 0.3f);
        Assert.InRange(Vector3.Distance(GameCamera.Cinecamera.Position, Camera.Main.Transform.Position), 0, 0.01f);
        Assert.Equal(GameCamera.Cinecamera.FieldOfView, Camera.Main.FieldOfView, 0.01f);
        // The height is left out, so only the horizontal direction counts. A dot product of at
        // least 0.99 allows a deviation of about 8 degrees, and the bound above 1 leaves room for
        // rounding.
        var toCamera = (Camera.Main.Transform.Position - Child.Position) with { Y = 0 };
        Assert.InRange(Vector3.Dot(Child.Direction, Vector3.Normalize(toCamera)), 0.99f, 1.01f);

        float SizeOfClouds()
        {
            // Measures the clouds on the screen rather than in the world: from their centre to the
            // point one local unit along X, both in viewport coordinates. A change of the field of
            // view would alter this distance.
            var clouds = Find("Clouds").Transform;
            return Vector3.Distance(Camera.Main!.WorldToViewport(clouds.PointToWorld(Vector3.UnitX)), Camera.Main.WorldToViewport(clouds.Position));
        }
    }

    [Fact]
    public void GrowthMindsetSequenceFollowsEveryThirdOrFourthActivity()
    {
        Tutor.EnterHub();
        // Keeps the indices of the calls that return true. Indices 0, 3, 7, 10 would give the gaps
        // 3, 4, 3, and both lengths have to occur. ToList matters, since each call moves the count
        // on and a second enumeration would count again.
        var due = Enumerable.Range(0, 60).Where(static _ => GrowthMindsetSequence.CountActivity(Flags)).ToList();
        Assert.Equal(0, due[0]);
        Assert.Equal([3, 4], due.Zip(due.Skip(1), static (a, b) => b - a).Distinct().Order());
    }

    [Fact]
    public void GrowthMindsetSequenceRepeatsNoLineBeforeAllHaveBeenSpoken()
    {
        const int Lines = 9;
        var picks = Enumerable.Range(0, 10 * Lines).Select(static _ => GrowthMindsetSequence.PickLine(effort: true)!.ToString()!).ToList();
        Assert.Equal(Lines, picks.Distinct().Count());
        Assert.All(picks, static pick => Assert.StartsWith("GM_Effort_", pick));
        // The picks are cut into ten rounds of nine, and each round must hold nine different
        // lines. This works only if the first pick opens a new round, so no line may be picked
        // before it in this test.
        Assert.All(picks.Chunk(Lines), static round => Assert.Equal(Lines, round.Distinct().Count()));
    }
}
