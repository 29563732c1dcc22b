/*
 * Builds clips, states and controllers in memory, so that a test can predict a position by simple
 * arithmetic. Slide makes the clip, State wraps it under the clip's name, and Controller puts the
 * states into one layer.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;

namespace Tests.Animation;

/// <summary>Creates small animation clips and controllers without files.</summary>
internal static class TestAnimations
{
    /// <summary>Creates a clip that moves an object along x from one place to another at an even speed.</summary>
    public static AnimationClip Slide(
        string name, float seconds, float from, float to, bool loops = false, string path = "", params (float Time, string Text)[] events)
    {
        // Both keys get this slope, which keeps the curve straight: from 0 to 10 in 1 second it is
        // 10, so X is 2 after 0.2 s. The length must not be zero.
        var slope = new Vector4((to - from) / seconds, 0, 0, 0);
        return new AnimationClip(name, seconds, loops)
        {
            Values =
            [
                new KeyedValues(
                    [new AnimatedValue(path, AnimatedValue.Position)],
                    [0, seconds],
                    [new Vector4(from, 0, 0, 0), new Vector4(to, 0, 0, 0)],
                    [slope, slope]),
            ],
            Events = [.. events.Select(passed => new ClipEvent(passed.Time, passed.Text))],
        };
    }

    public static AnimatorState State(AnimationClip clip, string? next = null, params AnimatorTransition[] transitions) =>
        new(clip.Name, new AnimatorMotion(clip)) { Next = next, Transitions = transitions };

    /// <summary>
    /// The first state's name is passed to the layer, so the list must not be empty.
    /// </summary>
    public static AnimatorAsset Controller(IReadOnlyList<AnimatorState> states, params AnimatorParameter[] parameters) =>
        new("Controller", [new AnimatorLayer("Base", states, states[0].Name)], parameters);
}
