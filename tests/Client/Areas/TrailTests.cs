/*
 * Checks the trail of crumbs that leads the child to a goal. The first three tests call the laying
 * of words, the spacing of points and the choice of goals directly. The last two play in the
 * world: one walks from crumb to crumb to the goal, the other blocks the trail and then goes
 * indoors. Both read the one shared BreadCrumbs instance, which is why they first enter the world
 * and wait for crumbs.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.Areas.Guidance;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Xunit;

namespace Tests.Areas;

public sealed class TrailTests : WorldTest
{
    private static BreadCrumbs Trail => BreadCrumbs.Instance!;

    [Theory]
    [InlineData(19, "...................")]
    [InlineData(20, "....c....a....t....#")]
    [InlineData(47, "....c....a....t....#....c....a....t....#.......")]
    public void From_the_child_on_the_trail_spells_whole_words(int length, string expected)
    {
        var crumbs = Enumerable.Range(0, length).Select(static _ => new Crumb()).ToArray();
        new WordTrail([("c", null), ("a", null), ("t", null)], null).Lay(crumbs);
        Assert.Equal(expected, string.Concat(crumbs.Reverse().Select(static crumb =>
            crumb.Type switch { BreadCrumbPhysical.CrumbType.Dot => ".", BreadCrumbPhysical.CrumbType.Icon => "#", _ => crumb.Text })));
    }

    [Fact]
    public void Crumbs_keep_their_distance_around_corners()
    {
        // The path is measured from its last corner: 0.5 along it gives (0, 0, 0), another 0.25 +
        // 0.25 round the corner gives (0.25, 0, 0.25), and 0.5 more gives z = 0.75. The last 0.25
        // is too short for a point.
        Vector3[] corners = [new(0.25f, 0, 1), new(0.25f, 0, 0), new(0.125f, 0, 0), new(-0.5f, 0, 0)];
        Assert.Equal([new(0, 0, 0), new(0.25f, 0, 0.25f), new(0.25f, 0, 0.75f)], BreadCrumbs.PointsAlong(corners).Select(static point => Vector3.Round(point * 100) / 100));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(5)]
    public void Every_activity_has_its_turn_before_one_comes_again(int count)
    {
        var places = Enumerable.Range(0, count).Select(static x => new Vector3(x)).ToList();
        var recent = new List<Vector3>();
        // One list of recent places goes through all forty calls, so each choice can take account
        // of the earlier ones.
        var turns = Enumerable.Range(0, 40).Select(_ => TrailGoal.ChooseFresh(places, recent)).ToArray();
        Assert.Equal(count, turns.Take(count).Distinct().Count());
        Assert.True(count == 1 || turns.Zip(turns.Skip(1)).All(static pair => pair.First != pair.Second));
    }

    [Fact]
    public void A_child_who_follows_the_crumbs_hears_their_letters_and_gets_to_the_goal()
    {
        GoTo(AreaNames.World);
        Here.StudentManager.ExitArea();
        Until(static () => Trail.VisibleCrumbs.Count > 0);
        var goal = Trail.CalculateDestination();
        StandAt(new Vector3(goal.X + (goal.X < 0 ? 24 : -24), 0, 17));
        var letters = 0;
        FMODEvent.EventAdded += sound => letters += sound.HasProgrammerSounds ? 1 : 0;
        // Each leg ends at the sixth visible crumb, or at the last if there are fewer. Forty legs
        // are the limit, so the distance is checked again below.
        for (var step = 0; step < 40 && Child.Position.Distance2D(Trail.CalculateDestination()) > 2.5f; step++)
        {
            Until(static () => Trail.VisibleCrumbs.Count > 0 && Trail.VisibleCrumbs.All(static crumb => crumb.IsVisible), 20);
            Shot("trail" + step);
            Child.Controller.WalkToWorldPoint(Trail.VisibleCrumbs.Take(6).Last().Position);
            Until(static () => !Child.IsMoving);
        }

        Assert.True(Child.Position.Distance2D(Trail.CalculateDestination()) <= 2.5f);
        Assert.True(Trail.HasPhonics && letters > 1, $"{letters} letters");
    }

    [Fact]
    public void The_trail_hides_while_it_is_blocked_and_indoors()
    {
        GoTo(AreaNames.World);
        Until(static () => All("Dot").Exists(static dot => dot.Get<MeshDrawer>() != null));
        // Only deleted, not taken out of the blockers, because its deletion alone must bring the
        // trail back.
        var blocker = new Transient();
        Trail.VisibleBlockers.Add(blocker);
        Frames(2);
        Assert.DoesNotContain(All("Dot"), static dot => dot.Get<MeshDrawer>() != null);
        blocker.Delete();
        Until(static () => Trail.VisibleCrumbs.Count > 0, 1);
        GoTo(AreaNames.Kitchen);
        Wait(1);
        Assert.Empty(Trail.VisibleCrumbs);
    }
}
