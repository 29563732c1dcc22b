using System.Collections.Generic;
using GameEngine;
using Tech.Engine.Tweens;

public sealed partial class Glidex
{
    /// <summary>Builds an argument table from alternating keys and values.</summary>
    /// <remarks>If a value is missing, this logs an error and returns null, with which the launch methods throw.</remarks>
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

    /// <summary>Normalises arguments to lower-case keys and float numbers.</summary>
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

    /// <summary>Starts a tween from normalised arguments that include "type" and "method".</summary>
    public static GlidexTransient Launch(SceneObject target, Dictionary<string, object?> args) =>
        new Glidex(target, GetTweensForSceneObject(target), new TweenArguments(args)).Animating;

    private static GlidexTransient Launch(SceneObject target, Dictionary<string, object?> args, string type, string method)
    {
        args["type"] = type;
        args["method"] = method;
        return Launch(target, args);
    }
}
