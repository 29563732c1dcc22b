using System;
using System.Numerics;
using GameEngine;
using Tech.Engine.Tweens;
using Args = System.Collections.Generic.Dictionary<string, object?>;

// Call these every frame: each call moves the object a step closer to its target. "time" controls how long that takes.
public sealed partial class Glidex
{
    public static void MoveUpdate(SceneObject target, Vector3 position, float time) =>
        MoveUpdate(target, Hash("position", position, "time", time));

    public static void MoveUpdate(SceneObject target, Args args)
    {
        var arguments = new TweenArguments(CleanArgs(args));
        var transform = target.Transform;
        var isLocal = arguments.Flag("islocal", Defaults.isLocal);
        var now = isLocal ? transform.LocalPosition : transform.Position;
        var next = StepTowards(now, arguments.Point("position") ?? arguments.Axes(now), arguments);
        var before = transform.Position;
        if (isLocal)
            transform.LocalPosition = next;
        else
            transform.Position = next;
        if (arguments.Flag("orienttopath", Defaults.orientToPath))
            transform.Forward = transform.Position - before;
    }

    public static void ScaleUpdate(SceneObject target, Vector3 scale, float time) => ScaleUpdate(target, Hash("scale", scale, "time", time));

    public static void ScaleUpdate(SceneObject target, Args args)
    {
        var arguments = new TweenArguments(CleanArgs(args));
        var now = target.Transform.LocalScale;
        target.Transform.LocalScale = StepTowards(now, arguments.Scale("scale") ?? arguments.Axes(now), arguments);
    }

    public static void RotateUpdate(SceneObject target, Vector3 rotation, float time) =>
        RotateUpdate(target, Hash("rotation", rotation, "time", time));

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
        StepRotation(target, now, faced ?? now, arguments);
    }

    public static void ColorUpdate(SceneObject target, Color color, float time) => ColorUpdate(target, Hash("color", color, "time", time));

    public static void ColorUpdate(SceneObject target, Args args)
    {
        args = CleanArgs(args);
        foreach (var (child, childArgs) in ForChildren(target, args))
            ColorUpdate(child, childArgs);
        var arguments = new TweenArguments(args);
        var targets = ColorTween.TargetsOf(target, arguments);
        var colors = targets.Read();
        var wanted = ColorTween.Changed(colors, arguments);
        for (var i = 0; i < colors.Length; i++)
            colors[i] = Color.Lerp(wanted[i], colors[i], DistanceLeft(arguments));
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

        var left = DistanceLeft(arguments);
        player.Volume = float.Lerp(arguments.Number("volume") ?? player.Volume, player.Volume, left);
        player.Pitch = float.Lerp(arguments.Number("pitch") ?? player.Pitch, player.Pitch, left);
    }

    private static void StepRotation(SceneObject target, Vector3 now, Vector3 end, TweenArguments arguments)
    {
        end = new Vector3(clerp(now.X, end.X, 1), clerp(now.Y, end.Y, 1), clerp(now.Z, end.Z, 1));
        var next = StepTowards(now, end, arguments);
        if (arguments.Flag("islocal", Defaults.isLocal))
            target.Transform.LocalEuler = next;
        else
            target.Transform.Euler = next;
    }

    private static Vector3 StepTowards(Vector3 now, Vector3 end, TweenArguments arguments) => Vector3.Lerp(end, now, DistanceLeft(arguments));

    /// <summary>Returns the fraction of the distance that remains after this frame, for a damped spring starting from rest.</summary>
    private static float DistanceLeft(TweenArguments arguments)
    {
        var smoothing = arguments.Number("time") * Defaults.updateTimePercentage ?? Defaults.updateTime;
        if (smoothing <= 0)
            return 0;
        var pulled = 2 / smoothing * Clock.Delta;
        return (1 + pulled) * MathF.Exp(-pulled);
    }
}
