/*
 * Checks with the project's own animation files that a footstep event comes while its foot is near
 * the ground, and that the feet take turns. CreateLibrary plans the generated sources from the
 * tables and combines them with the files on disk. The test lets a rig walk for four seconds at
 * several speeds, records heights and events frame by frame, and compares them at the end.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using GameEngine;
using Newtonsoft.Json.Linq;
using Tests.Animation;
using Tests.Support;
using WrenfoldTools.Animators;
using Xunit;

namespace Tests.Animators;

/// <summary>Tests that the walk animations of the content fire their footstep events when a foot touches the ground.</summary>
public sealed class FootstepTests : EngineTest
{
    /// <summary>
    /// Static, so that the files are read and planned once for all speeds.
    /// </summary>
    private static readonly AnimationLibrary Library = CreateLibrary();

    [Theory]
    [InlineData(0.5f)]
    [InlineData(1)]
    [InlineData(1.5f)]
    public void FootstepEventFiresWhenItsFootTouchesTheGround(float speed)
    {
        var rig = Library.Rig("Kid");
        var kid = new SceneObject("Kid");
        RigObjects.AddTo(kid, rig);
        // The left foot gets index 0 and the right one 1, the same numbers that the listener gives
        // to events.
        var feet = new[] { "footL", "footR" }.Select(name => kid.Find(rig.Joints.Single(joint => joint.Name == name).Path)!.Transform).ToArray();
        var listener = kid.Add<EventListener>();
        var animator = kid.Add<Animator>();
        animator.Controller = Library.Controller("World/Physicals/Actors/Player/StudentAnimController");
        animator.SetFloat("WalkSpeed", speed);

        var heights = new List<float[]>();
        var steps = new List<(int Frame, int Foot)>();
        // An event fires during a step, before that frame's heights are added, so the count is the
        // index that the heights will have. Any text other than "left_footstep" counts as the
        // right foot.
        listener.Then = text => steps.Add((heights.Count, text == "left_footstep" ? 0 : 1));
        const int Frames = 4 * 60;
        for (var frame = 0; frame < Frames; frame++)
        {
            Step();
            heights.Add([feet[0].Position.Y, feet[1].Position.Y]);
        }

        Assert.True(steps.Count > 6, $"{steps.Count} steps in four seconds.");
        foreach (var (frame, foot) in steps)
        {
            // The limit is a quarter of the foot's own range over the whole walk. A foot that
            // moves between 0 and 0.2 must be below 0.05 at its event.
            var lowest = heights.Min(pair => pair[foot]);
            var highest = heights.Max(pair => pair[foot]);
            Assert.True(heights[frame][foot] - lowest < (highest - lowest) * 0.25f,
                $"Foot {foot} is at {heights[frame][foot]} in frame {frame}, between {lowest} and {highest}.");
        }

        // Pairs each step with the one after it, which must belong to the other foot.
        Assert.All(steps.Zip(steps.Skip(1)), static pair => Assert.NotEqual(pair.First.Foot, pair.Second.Foot));
    }

    private static AnimationLibrary CreateLibrary()
    {
        var plan = new AnimatorPlanner(Read).Plan(AnimatorNeeds.Read(Read("../tables/animators.json")!, Read("../tables/animation-events.json")!));
        // The plan's keys lack the "generated/" prefix, so it is cut off first. A file that wasn't
        // planned gives null, like a missing file on disk.
        return new AnimationLibrary(
            file => file.StartsWith("generated/", StringComparison.Ordinal) ? plan.GetValueOrDefault(file["generated/".Length..]) : Read(file));
    }

    /// <summary>
    /// Null means that an optional source doesn't exist. The two tables are required, and "../"
    /// leads to them from the animation folder.
    /// </summary>
    private static JObject? Read(string file)
    {
        var path = ProjectFolder.PathOf($"content/animation/{file}");
        return File.Exists(path) ? JObject.Parse(File.ReadAllText(path)) : null;
    }
}
