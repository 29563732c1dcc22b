/*
 * Eases properties towards a goal without creating a tween. Nothing is remembered between calls: a
 * call reads the object's current value, works out the goal, and writes back a blend of the two.
 * DistanceLeft sets the weight of that blend from "time" and the length of the frame. Angles first
 * pass through StepTowardsAngles, then join positions and scales in StepTowards; colours and sound
 * apply the weight themselves.
 */
using System;
using System.Numerics;
using GameEngine;
using Tech.Engine.Tweens;
using Args = System.Collections.Generic.Dictionary<string, object?>;

// Call these every frame: each call brings the value a step closer to its target. "time" controls how long that takes.
// Only the overloads for a position, a scale or a rotation allocate nothing; all others read a table of arguments.
// Except for MoveUpdate with a position, they are not used at present.
public sealed partial class Glidex
{
    public static void MoveUpdate(SceneObject target, Vector3 position, float time) =>
        target.Transform.Position = StepTowards(target.Transform.Position, position, time);

    public static void MoveUpdate(SceneObject target, Args args)
    {
        var arguments = new TweenArguments(CleanArgs(args));
        var transform = target.Transform;
        var isLocal = arguments.Flag("islocal", Defaults.isLocal);
        var now = isLocal ? transform.LocalPosition : transform.Position;
        // Without "position", the goal comes from Axes, which is given the current position. A
        // missing "time" stays null, and DistanceLeft then uses its default.
        var next = StepTowards(now, arguments.Point("position") ?? arguments.Axes(now), arguments.Number("time"));
        // Read separately from the value above, which may be local, because the direction below is
        // a difference of two values of Position.
        var before = transform.Position;
        if (isLocal)
            transform.LocalPosition = next;
        else
            transform.Position = next;
        if (arguments.Flag("orienttopath", Defaults.orientToPath))
            transform.Forward = transform.Position - before;
    }

    public static void ScaleUpdate(SceneObject target, Vector3 scale, float time) =>
        target.Transform.LocalScale = StepTowards(target.Transform.LocalScale, scale, time);

    public static void ScaleUpdate(SceneObject target, Args args)
    {
        var arguments = new TweenArguments(CleanArgs(args));
        var now = target.Transform.LocalScale;
        // The current scale serves both as the start of the step and as the basis for Axes.
        target.Transform.LocalScale = StepTowards(now, arguments.Scale("scale") ?? arguments.Axes(now), arguments.Number("time"));
    }

    public static void RotateUpdate(SceneObject target, Vector3 rotation, float time) =>
        target.Transform.Euler = StepTowardsAngles(target.Transform.Euler, rotation, time);

    public static void RotateUpdate(SceneObject target, Args args)
    {
        var arguments = new TweenArguments(CleanArgs(args));
        var now = AnglesOf(target, arguments);
        StepRotation(target, now, arguments.Angles("rotation") ?? arguments.Axes(now), arguments);
    }

    public static void LookUpdate(SceneObject target, Vector3 looktarget, float time) =>
        LookUpdate(target, Hash("looktarget", looktarget, "time", time));

    public static void LookUpdate(SceneObject target, Args args)
    {
        var arguments = new TweenArguments(CleanArgs(args));
        var now = AnglesOf(target, arguments);
        var faced = LookTween.AnglesFor(target.Transform, arguments, now, arguments.Flag("islocal", Defaults.isLocal));
        // If no angles to face result, the goal is the current angles.
        StepRotation(target, now, faced ?? now, arguments);
    }

    public static void ColorUpdate(SceneObject target, Color color, float time) => ColorUpdate(target, Hash("color", color, "time", time));

    public static void ColorUpdate(SceneObject target, Args args)
    {
        // Must precede ForChildren, which looks up "includechildren" in lower case.
        args = CleanArgs(args);
        foreach (var (child, childArgs) in ForChildren(target, args))
            ColorUpdate(child, childArgs);
        var arguments = new TweenArguments(args);
        var targets = ColorTween.TargetsOf(target, arguments);
        var colors = targets.Read();
        var wanted = ColorTween.Changed(colors, arguments);
        // Blends each colour with the goal at the same index, so the two arrays have to stay in
        // the same order.
        for (var i = 0; i < colors.Length; i++)
            colors[i] = Color.Lerp(wanted[i], colors[i], DistanceLeft(arguments.Number("time")));
        targets.Write(colors);
    }

    public static void FadeUpdate(SceneObject target, float alpha, float time) => FadeUpdate(target, Hash("alpha", alpha, "time", time));

    public static void FadeUpdate(SceneObject target, Args args) => ColorUpdate(target, args);

    public static void AudioUpdate(SceneObject target, float volume, float pitch, float time) =>
        AudioUpdate(target, Hash("volume", volume, "pitch", pitch, "time", time));

    public static void AudioUpdate(SceneObject target, Args args)
    {
        var arguments = new TweenArguments(CleanArgs(args));
        if (SoundTween.PlayerOf(target, arguments) is not { } player)
        {
            EngineLog.Error("Glidex Error: AudioUpdate requires an audio source!");
            return;
        }

        var left = DistanceLeft(arguments.Number("time"));
        // A missing "volume" makes the goal equal to the current volume, which then stays put;
        // "pitch" works the same way.
        player.Volume = float.Lerp(arguments.Number("volume") ?? player.Volume, player.Volume, left);
        player.Pitch = float.Lerp(arguments.Number("pitch") ?? player.Pitch, player.Pitch, left);
    }

    /// <summary>
    /// The caller must have read the current angles with AnglesOf, so that reading and writing use
    /// the same space.
    /// </summary>
    private static void StepRotation(SceneObject target, Vector3 now, Vector3 end, TweenArguments arguments)
    {
        var next = StepTowardsAngles(now, end, arguments.Number("time"));
        if (arguments.Flag("islocal", Defaults.isLocal))
            target.Transform.LocalEuler = next;
        else
            target.Transform.Euler = next;
    }

    private static Vector3 StepTowardsAngles(Vector3 now, Vector3 end, float? time) =>
        StepTowards(now, new Vector3(clerp(now.X, end.X, 1), clerp(now.Y, end.Y, 1), clerp(now.Z, end.Z, 1)), time);

    /// <summary>
    /// The goal comes first because the weight is the distance left: from 0 to 10 with 0.25 left
    /// gives 7.5, and with 0 left exactly 10.
    /// </summary>
    private static Vector3 StepTowards(Vector3 now, Vector3 end, float? time) => Vector3.Lerp(end, now, DistanceLeft(time));

    /// <summary>Returns the fraction of the distance that remains after this frame, for a damped spring starting from rest.</summary>
    private static float DistanceLeft(float? time)
    {
        // The product is null when the time is, so the default applies only to a missing time, not
        // to 0.
        var smoothing = time * Defaults.updateTimePercentage ?? Defaults.updateTime;
        // A time of zero or less reaches the goal in this call, and the division below never sees
        // zero.
        if (smoothing <= 0)
            return 0;
        // With a smoothing of 0.5 and a frame of 0.25 seconds this is 1, and the result 2/e, about
        // 0.74, so the value covers some 26 percent of the way. A frame of length 0 gives 1, and
        // nothing moves.
        var pulled = 2 / smoothing * Clock.Delta;
        return (1 + pulled) * MathF.Exp(-pulled);
    }
}
