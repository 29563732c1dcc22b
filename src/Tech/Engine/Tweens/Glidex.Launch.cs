using System.Collections.Generic;
using GameEngine;
using Tech.Engine.Tweens;

public sealed partial class Glidex
{
    /// <summary>A table of arguments from keys and values in turn.</summary>
    /// <remarks>If a value is missing, there is an error in the log and no table, which launchers refuse.</remarks>
    public static Dictionary<string, object?> Hash(params object?[] args)
    {
        if (args.Length % 2 != 0)
        {
            EngineLog.Error("Tween Error: Hash requires an even number of arguments!");
            return null!;
        }

        var table = new Dictionary<string, object?>(args.Length / 2);
        for (var i = 0; i < args.Length; i += 2)
            table.Add((string)args[i]!, args[i + 1]);
        return table;
    }

    /// <summary>The same arguments as the engine reads them: small letters as keys, and all numbers as float.</summary>
    public static Dictionary<string, object?> CleanArgs(Dictionary<string, object?> args)
    {
        // Room for the keys that launchers add.
        var clean = new Dictionary<string, object?>(args.Count + 4);
        foreach (var (key, value) in args)
        {
            clean.Add(key.ToLowerInvariant(), value switch
            {
                int number => (float)number,
                double number => (float)number,
                _ => value,
            });
        }

        return clean;
    }

    /// <summary>Starts the tween that a clean table describes, "type" and "method" included.</summary>
    public static GlidexTransient Launch(SceneObject target, Dictionary<string, object?> args) =>
        new Glidex(target, GetTweensForSceneObject(target), new TweenArguments(args)).Animating;

    private static GlidexTransient Launch(SceneObject target, Dictionary<string, object?> args, string type, string method)
    {
        args["type"] = type;
        args["method"] = method;
        return Launch(target, args);
    }
}
