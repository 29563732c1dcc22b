/*
 * Starts tweens on scene objects. An overload with typed parameters packs them into a table with
 * Hash and hands it to the overload that takes a table. That one works on the copy CleanArgs
 * makes, so the caller's table stays unchanged, and passes it to Launch, which adds "type" and
 * "method" and creates the tween. The "From" launchers change the object at once, before any
 * delay, and store its former state in the table as the goal of an ordinary "to" tween. The type
 * and method chosen here also decide which running tweens ReplaceOthers cancels when the first run
 * starts.
 */
using System.Collections.Generic;
using System.Numerics;
using GameEngine;
using Tech.Engine.Tweens;
using Args = System.Collections.Generic.Dictionary<string, object?>;

// TweenArguments documents the arguments that the tables of all tweens can have, and each subclass of TweenKind those of its own kind of tween.
public sealed partial class Glidex
{
    /// <summary>
    /// The mixed-case keys work because the table overload lower-cases them with CleanArgs before
    /// anything looks them up.
    /// </summary>
    public static GlidexTransient MoveTo(
        SceneObject target, Vector3 position, float time, EaseType easeType = Defaults.easeType, bool isLocal = Defaults.isLocal) =>
        MoveTo(target, Hash("position", position, "time", time, "easeType", easeType, "isLocal", isLocal));

    /// <summary>
    /// "position" may hold a point or a Transform, which ExpandTransform turns into plain values.
    /// </summary>
    public static GlidexTransient MoveTo(SceneObject target, Args args)
    {
        // Comes first because later lookups use lower-case keys. Two keys that differ only in
        // case, such as "Time" and "time", make CleanArgs throw.
        args = CleanArgs(args);
        ExpandTransform(args, "position");
        return Launch(target, args, "move", "to");
    }

    /// <summary>Sets the object's position and tweens back to its original one.</summary>
    public static GlidexTransient MoveFrom(SceneObject target, Vector3 position, float time) =>
        MoveFrom(target, Hash("position", position, "time", time));

    /// <summary>
    /// With the object at (5, 0, 0) and a "position" of (0, 0, 0), the object jumps to (0, 0, 0),
    /// the table's "position" becomes (5, 0, 0), and a "move" "to" tween brings it back.
    /// </summary>
    public static GlidexTransient MoveFrom(SceneObject target, Args args)
    {
        args = CleanArgs(args);
        var arguments = new TweenArguments(args);
        var transform = target.Transform;
        var isLocal = arguments.Flag("islocal", Defaults.isLocal);
        // Must be read before the transform is written, and in the space that "islocal" selects,
        // because the tween reads the same flag and takes this value as its goal.
        var former = isLocal ? transform.LocalPosition : transform.Position;
        // Without a usable "position", the start comes from Axes, which is given the former
        // position to work from.
        var from = arguments.Point("position") ?? arguments.Axes(former);
        if (isLocal)
            transform.LocalPosition = from;
        else
            transform.Position = from;
        // Replaces the caller's start point with the goal, so it has to follow the computation of
        // the start above.
        args["position"] = former;
        return Launch(target, args, "move", "to");
    }

    /// <summary>An alias of <see cref="MoveBy(SceneObject, Vector3, float)"/>.</summary>
    public static GlidexTransient MoveAdd(SceneObject target, Vector3 amount, float time) => MoveAdd(target, Amount(amount, time));

    /// <summary>
    /// Launches with the method "add" where MoveBy uses "by". ReplaceOthers leaves a running tween
    /// of the same type but another method alone, so a MoveAdd does not cancel a running MoveBy.
    /// </summary>
    public static GlidexTransient MoveAdd(SceneObject target, Args args) => Launch(target, CleanArgs(args), "move", "add");

    public static GlidexTransient MoveBy(SceneObject target, Vector3 amount, float time) => MoveBy(target, Amount(amount, time));

    public static GlidexTransient MoveBy(SceneObject target, Args args) => Launch(target, CleanArgs(args), "move", "by");

    public static GlidexTransient ScaleTo(SceneObject target, Vector3 scale, float time, EaseType easeType = Defaults.easeType) =>
        ScaleTo(target, Hash("scale", scale, "time", time, "easetype", easeType));

    /// <summary>
    /// Follows the same steps as MoveTo, with "scale" as the key that may hold a Transform.
    /// </summary>
    public static GlidexTransient ScaleTo(SceneObject target, Args args)
    {
        args = CleanArgs(args);
        ExpandTransform(args, "scale");
        return Launch(target, args, "scale", "to");
    }

    /// <summary>Sets the object's scale and tweens back to its original one.</summary>
    public static GlidexTransient ScaleFrom(SceneObject target, Vector3 scale, float time) =>
        ScaleFrom(target, Hash("scale", scale, "time", time));

    /// <summary>
    /// Works like MoveFrom, but reads and writes only the local scale, so "islocal" plays no part
    /// in choosing the start. An object of scale 1 started from 0 shrinks to 0 at once, then grows
    /// back to 1.
    /// </summary>
    public static GlidexTransient ScaleFrom(SceneObject target, Args args)
    {
        args = CleanArgs(args);
        var arguments = new TweenArguments(args);
        // The only record of the original scale once the next statement has overwritten it; it
        // then becomes the goal.
        var former = target.Transform.LocalScale;
        target.Transform.LocalScale = arguments.Scale("scale") ?? arguments.Axes(former);
        args["scale"] = former;
        return Launch(target, args, "scale", "to");
    }

    public static GlidexTransient ScaleAdd(SceneObject target, Vector3 amount, float time) => ScaleAdd(target, Amount(amount, time));

    public static GlidexTransient ScaleAdd(SceneObject target, Args args) => Launch(target, CleanArgs(args), "scale", "add");

    public static GlidexTransient ScaleBy(SceneObject target, Vector3 amount, float time) => ScaleBy(target, Amount(amount, time));

    public static GlidexTransient ScaleBy(SceneObject target, Args args) => Launch(target, CleanArgs(args), "scale", "by");

    public static GlidexTransient RotateTo(SceneObject target, Vector3 rotation, float time, EaseType easeType = Defaults.easeType) =>
        RotateTo(target, Hash("rotation", rotation, "time", time, "easeType", easeType));

    /// <summary>
    /// A Transform under "rotation" is replaced by its angles before the launch.
    /// </summary>
    public static GlidexTransient RotateTo(SceneObject target, Args args)
    {
        args = CleanArgs(args);
        ExpandTransform(args, "rotation");
        return Launch(target, args, "rotate", "to");
    }

    /// <summary>Sets the object's angles and tweens back to its original ones.</summary>
    public static GlidexTransient RotateFrom(SceneObject target, Vector3 rotation, float time) =>
        RotateFrom(target, Hash("rotation", rotation, "time", time));

    /// <summary>
    /// Only works out the start angles. RotateBack reads the former angles again for the goal, so
    /// nothing may turn the object before that call.
    /// </summary>
    public static GlidexTransient RotateFrom(SceneObject target, Args args)
    {
        args = CleanArgs(args);
        var arguments = new TweenArguments(args);
        var former = AnglesOf(target, arguments);
        return RotateBack(target, args, arguments.Angles("rotation") ?? arguments.Axes(former));
    }

    /// <summary>Rotates the object by an amount in degrees.</summary>
    public static GlidexTransient RotateAdd(SceneObject target, Vector3 amount, float time) => RotateAdd(target, Amount(amount, time));

    /// <summary>
    /// The table's "amount" is in degrees: 90 here turns the object as far as 0.25 does in
    /// RotateBy.
    /// </summary>
    public static GlidexTransient RotateAdd(SceneObject target, Args args) => Launch(target, CleanArgs(args), "rotate", "add");

    /// <summary>Rotates the object by an amount in full turns.</summary>
    public static GlidexTransient RotateBy(SceneObject target, Vector3 amount, float time) => RotateBy(target, Amount(amount, time));

    public static GlidexTransient RotateBy(SceneObject target, Args args) => Launch(target, CleanArgs(args), "rotate", "by");

    public static GlidexTransient ShakePosition(SceneObject target, Vector3 amount, float time) => ShakePosition(target, Amount(amount, time));

    /// <summary>
    /// The type is "shake", not "move", so this does not cancel a running MoveTo. Shakes of
    /// position, scale and rotation differ in method, so they do not cancel one another either.
    /// </summary>
    public static GlidexTransient ShakePosition(SceneObject target, Args args) => Launch(target, CleanArgs(args), "shake", "position");

    public static GlidexTransient ShakeScale(SceneObject target, Vector3 amount, float time) => ShakeScale(target, Amount(amount, time));

    public static GlidexTransient ShakeScale(SceneObject target, Args args) => Launch(target, CleanArgs(args), "shake", "scale");

    public static GlidexTransient ShakeRotation(SceneObject target, Vector3 amount, float time) => ShakeRotation(target, Amount(amount, time));

    public static GlidexTransient ShakeRotation(SceneObject target, Args args) => Launch(target, CleanArgs(args), "shake", "rotation");

    public static GlidexTransient PunchPosition(SceneObject target, Vector3 amount, float time) => PunchPosition(target, Amount(amount, time));

    /// <summary>
    /// Goes through Punch, which sets the easing itself, so an "easetype" in the table has no
    /// effect.
    /// </summary>
    public static GlidexTransient PunchPosition(SceneObject target, Args args) => Punch(target, args, "position");

    public static GlidexTransient PunchRotation(SceneObject target, Vector3 amount, float time) => PunchRotation(target, Amount(amount, time));

    public static GlidexTransient PunchRotation(SceneObject target, Args args) => Punch(target, args, "rotation");

    public static GlidexTransient PunchScale(SceneObject target, Vector3 amount, float time) => PunchScale(target, Amount(amount, time));

    public static GlidexTransient PunchScale(SceneObject target, Args args) => Punch(target, args, "scale");

    public static GlidexTransient LookTo(SceneObject target, Vector3 looktarget, float time) =>
        LookTo(target, Hash("looktarget", looktarget, "time", time));

    public static GlidexTransient LookTo(SceneObject target, Args args) => Launch(target, CleanArgs(args), "look", "to");

    /// <summary>Makes the object face a point and tweens back to its original rotation.</summary>
    public static GlidexTransient LookFrom(SceneObject target, Vector3 looktarget, float time) =>
        LookFrom(target, Hash("looktarget", looktarget, "time", time));

    /// <summary>
    /// Launches a "rotate" tween rather than a "look" one, because the way back leads to known
    /// angles, not to a point. ReplaceOthers therefore matches it against RotateTo, not LookTo.
    /// </summary>
    public static GlidexTransient LookFrom(SceneObject target, Args args)
    {
        args = CleanArgs(args);
        var arguments = new TweenArguments(args);
        var former = AnglesOf(target, arguments);
        var isLocal = arguments.Flag("islocal", Defaults.isLocal);
        // If no angles result from the arguments, the object keeps its own, and the tween starts
        // and ends at the same angles.
        var faced = LookTween.AnglesFor(target.Transform, arguments, former, isLocal) ?? former;
        return RotateBack(target, args, faced);
    }

    /// <summary>Tweens a value between "from" and "to", passing it to the "onupdate" callback.</summary>
    /// <returns>Null, with an error in the log, if "onupdate", "from" or "to" is missing, or if values of that type cannot be tweened.</returns>
    public static GlidexTransient ValueTo(SceneObject target, Args args)
    {
        args = CleanArgs(args);
        // Checks only that the keys exist. "from" is fetched here because its type selects the
        // tween method below.
        if (!args.ContainsKey("onupdate") || !args.TryGetValue("from", out var from) || !args.ContainsKey("to"))
        {
            EngineLog.Error("Glidex Error: ValueTo() requires an 'onupdate' callback function and a 'from' and 'to' property.  "
                + "The supplied 'onupdate' callback must accept a single argument");
            return null!;
        }

        // CleanArgs has already made a float of an int or double "from", so MethodFor sees a float
        // for either. The type of "to" is not checked here.
        if (ValueTween.MethodFor(from) is not { } method)
        {
            EngineLog.Error("Glidex Error: ValueTo() only works with interpolating Vector3s, Vector2s, floats, ints, Rects and Colors!");
            return null!;
        }

        // Keeps an easing the caller chose. Without this entry the tween's constructor would fall
        // back to Defaults.easeType.
        args.TryAdd("easetype", EaseType.linear);
        return Launch(target, args, "value", method);
    }

    /// <summary>Fades the text, materials or light of the object and of its descendants.</summary>
    public static GlidexTransient ColorTo(SceneObject target, Color color, float time) =>
        ColorTo(target, Hash("color", color, "time", time));

    /// <summary>Fades the text, materials or light of the object and, unless "includechildren" is false, of its descendants.</summary>
    public static GlidexTransient ColorTo(SceneObject target, Args args)
    {
        args = CleanArgs(args);
        // ForChildren yields direct children only; the recursive call reaches deeper levels. Each
        // object gets a tween of its own, and only the topmost transient is returned, so deleting
        // that one stops the fade of the topmost object alone.
        foreach (var (child, childArgs) in ForChildren(target, args))
            ColorTo(child, childArgs);
        args.TryAdd("easetype", EaseType.linear);
        return Launch(target, args, "color", "to");
    }

    /// <summary>Sets the colours of the object and of its descendants, and fades back to the original ones.</summary>
    public static void ColorFrom(SceneObject target, Color color, float time) => ColorFrom(target, Hash("color", color, "time", time));

    /// <summary>
    /// Each object's own colours are read, overwritten and stored as the goal of its fade.
    /// </summary>
    public static GlidexTransient ColorFrom(SceneObject target, Args args)
    {
        args = CleanArgs(args);
        // Runs before the former colours are stored in the table, because the children receive
        // copies of it and would otherwise inherit their parent's colours.
        foreach (var (child, childArgs) in ForChildren(target, args))
            ColorFrom(child, childArgs);
        var arguments = new TweenArguments(args);
        var targets = ColorTween.TargetsOf(target, arguments);
        // Has to precede Write, after which the original colours can no longer be read from the
        // object.
        var former = targets.Read();
        targets.Write(ColorTween.Changed(former, arguments));
        // Hands the original colours to the tween under a key of its own, since an object can have
        // several and "color" describes the start here.
        args[ColorTween.FormerColors] = former;
        args.TryAdd("easetype", EaseType.linear);
        return Launch(target, args, "color", "to");
    }

    public static GlidexTransient FadeTo(SceneObject target, float alpha, float time, EaseType easeType = EaseType.linear) =>
        FadeTo(target, Hash("alpha", alpha, "time", time, "easetype", easeType));

    /// <summary>
    /// A fade is a colour tween whose table has "alpha" instead of "color". Both launch as "color"
    /// "to", so a FadeTo can cancel a running ColorTo on the same object, and the reverse.
    /// </summary>
    public static GlidexTransient FadeTo(SceneObject target, Args args) => ColorTo(target, args);

    public static void FadeFrom(SceneObject target, float alpha, float time) => FadeFrom(target, Hash("alpha", alpha, "time", time));

    public static void FadeFrom(SceneObject target, Args args) => ColorFrom(target, args);

    public static GlidexTransient AudioTo(SceneObject target, float volume, float pitch, float time) =>
        AudioTo(target, Hash("volume", volume, "pitch", pitch, "time", time));

    /// <summary>
    /// A caller's "easetype" is kept; otherwise the change is linear.
    /// </summary>
    public static GlidexTransient AudioTo(SceneObject target, Args args)
    {
        args = CleanArgs(args);
        args.TryAdd("easetype", EaseType.linear);
        return Launch(target, args, "audio", "to");
    }

    /// <summary>Sets the volume and pitch, and tweens back to the original ones.</summary>
    public static GlidexTransient AudioFrom(SceneObject target, float volume, float pitch, float time) =>
        AudioFrom(target, Hash("volume", volume, "pitch", pitch, "time", time));

    public static GlidexTransient AudioFrom(SceneObject target, Args args)
    {
        args = CleanArgs(args);
        var arguments = new TweenArguments(args);
        // Without a player there is nothing to tween, so the caller gets a transient that has
        // already ended rather than null.
        if (SoundTween.PlayerOf(target, arguments) is not { } player)
        {
            EngineLog.Error("Glidex Error: AudioFrom requires an audio source!");
            var ended = new GlidexTransient();
            ended.Delete();
            return ended;
        }

        var volume = player.Volume;
        var pitch = player.Pitch;
        // A missing "volume" or "pitch" leaves that property as it is, and its tween then starts
        // and ends at the same value.
        player.Volume = arguments.Number("volume") ?? volume;
        player.Pitch = arguments.Number("pitch") ?? pitch;
        // The former values become the goal: a player at volume 1 started from 0 falls silent at
        // once and rises back to 1.
        args["volume"] = volume;
        args["pitch"] = pitch;
        args.TryAdd("easetype", EaseType.linear);
        return Launch(target, args, "audio", "to");
    }

    /// <summary>Plays a clip once, and returns a transient that ends with it.</summary>
    public static GlidexTransient Stab(SceneObject target, AudioClip audioclip, float delay) =>
        Stab(target, Hash("audioclip", audioclip, "delay", delay));

    /// <summary>
    /// Stabs share one type and method, so a second one with other arguments can cancel the one
    /// still running on the object.
    /// </summary>
    public static GlidexTransient Stab(SceneObject target, Args args) => Launch(target, CleanArgs(args), "stab", "");

    /// <summary>
    /// Builds the table for the launchers that take a relative amount.
    /// </summary>
    private static Args Amount(Vector3 amount, float time) => Hash("amount", amount, "time", time);

    private static GlidexTransient Punch(SceneObject target, Args args, string method)
    {
        args = CleanArgs(args);
        // Assigned rather than added with TryAdd, so it overrides any easing the caller passed.
        args["easetype"] = EaseType.punch;
        return Launch(target, args, "punch", method);
    }

    /// <summary>Replaces a transform argument with its current position, angles and scale.</summary>
    private static void ExpandTransform(Args args, string key)
    {
        // A point or a missing entry is left for the tween to read.
        if (args.GetValueOrDefault(key) is not Transform transform)
            return;
        // Takes a snapshot: the table holds where the transform is now, not the transform. The
        // three entries are written whichever key held it, so they overwrite values the caller
        // gave under those names.
        args["position"] = transform.Position;
        args["rotation"] = transform.Euler;
        args["scale"] = transform.LocalScale;
    }

    /// <summary>
    /// Reads in the space that "islocal" selects; code that writes the angles back must use the
    /// same flag.
    /// </summary>
    private static Vector3 AnglesOf(SceneObject target, TweenArguments arguments) =>
        arguments.Flag("islocal", Defaults.isLocal) ? target.Transform.LocalEuler : target.Transform.Euler;

    /// <summary>
    /// Shared end of RotateFrom and LookFrom. The object must still have its original angles on
    /// entry.
    /// </summary>
    private static GlidexTransient RotateBack(SceneObject target, Args args, Vector3 from)
    {
        var arguments = new TweenArguments(args);
        // Stored before the object is turned below. At 90 degrees with a start of 0, the goal
        // becomes 90; in the reverse order it would be 0 and nothing would move.
        args["rotation"] = AnglesOf(target, arguments);
        if (arguments.Flag("islocal", Defaults.isLocal))
            target.Transform.LocalEuler = from;
        else
            target.Transform.Euler = from;
        return Launch(target, args, "rotate", "to");
    }

    /// <summary>Returns each child with the arguments of its tween: the parent's and "ischild", which disables the callbacks.</summary>
    private static IEnumerable<(SceneObject Child, Args Args)> ForChildren(SceneObject target, Args args)
    {
        if (!new TweenArguments(args).Flag("includechildren", true))
            yield break;
        // Each child gets its own copy of the table, so keys added for one do not reach its
        // siblings. The indexer sets "ischild" because a grandchild's copy already contains it,
        // and Add would throw.
        foreach (var child in target.Transform.Children)
            yield return (child.SceneObject, new Args(args) { ["ischild"] = true });
    }
}
