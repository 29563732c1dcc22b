using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;

namespace GameEngine;

/// <summary>The command-line options that all programs built on this engine have in common.</summary>
public sealed class LaunchOptions
{
    /// <summary>--data FOLDER: the folder for saved data; null uses the program's default folder.</summary>
    public string? DataFolder { get; private set; }

    /// <summary>--shot FILE.png: save a screenshot, then quit.</summary>
    public string? Shot { get; private set; }

    /// <summary>--after SECONDS: the game time before the screenshot.</summary>
    public float After { get; private set; } = 1;

    /// <summary>--press NAME: before the screenshot, click the element of that name in every frame in which it is active. May be repeated.</summary>
    public List<string> Press { get; } = [];

    /// <summary>--microphone FILE.wav: use this file as the microphone's input.</summary>
    public string? Microphone { get; private set; }

    /// <summary>--debug: behave like a development build.</summary>
    public bool Debug { get; private set; }

    /// <summary>--scene NAME: the scene to start with; null uses the default one.</summary>
    public string? Scene { get; private set; }

    /// <summary>The arguments that are none of these options, in order.</summary>
    public IReadOnlyList<string> Others { get; private set; } = [];

    /// <summary>The path of a folder below the user's data directory.</summary>
    public static string UserFolder(string relativePath) => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), relativePath);

    /// <exception cref="UserException">An option lacks its value, or the value is wrong.</exception>
    public static LaunchOptions Parse(IReadOnlyList<string> arguments)
    {
        var options = new LaunchOptions();
        var others = new List<string>();
        for (var i = 0; i < arguments.Count; i++)
        {
            switch (arguments[i])
            {
                case "--data":
                    options.DataFolder = Value(arguments, ref i);
                    break;
                case "--shot":
                    options.Shot = Value(arguments, ref i);
                    break;
                case "--after":
                    options.After = Seconds(Value(arguments, ref i));
                    break;
                case "--press":
                    options.Press.Add(Value(arguments, ref i));
                    break;
                case "--microphone":
                    options.Microphone = Value(arguments, ref i);
                    break;
                case "--scene":
                    options.Scene = Value(arguments, ref i);
                    break;
                case "--debug":
                    options.Debug = true;
                    break;
                default:
                    others.Add(arguments[i]);
                    break;
            }
        }

        options.Others = others;
        return options;
    }

    /// <summary>Advances to the value of an option, and returns it.</summary>
    private static string Value(IReadOnlyList<string> arguments, ref int i)
    {
        var option = arguments[i];
        i++;
        if (i >= arguments.Count || arguments[i] == "" || arguments[i].StartsWith("--", StringComparison.Ordinal))
            throw new UserException($"{option} needs a value.");
        return arguments[i];
    }

    private static float Seconds(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var seconds) && seconds >= 0
            ? seconds
            : throw new UserException($"--after needs a number of seconds, not \"{text}\".");
}
