/*
 * Starts the game from the command line and turns expected failures into a printed message and
 * exit code 1. Main parses the arguments, and Run picks the edition, settles the data folder and
 * tests it, then builds the engine host and hands control to it. The folder test must stay ahead
 * of the host, because its errors should reach the console before a window opens.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Client.EntrySequence.Platform.CommandLineArgProcessor;
using GameEngine;
using Tech.Pellora;

namespace Client;

/// <summary>The entry point of the program: "Wrenfold [classroom] [options]".</summary>
public static class Program
{
    private const string Classroom = "classroom";

    /// <summary>The space that the settings and a child's account need. With less, the child would play as a guest, and lose what she earns.</summary>
    private const long SmallestDataBytes = 1 << 20;

    public static int Main(string[] arguments)
    {
        try
        {
            // A UserException from parsing or from Run ends up in the catch below; other exception
            // types pass through.
            return Run(LaunchOptions.Parse(arguments));
        }
        catch (UserException exception)
        {
            Console.Error.WriteLine(exception.Message);
            return 1;
        }
    }

    private static int Run(LaunchOptions launch)
    {
        var edition = launch.Others.Contains(Classroom) ? Classroom : "world";
        // The edition word may stand anywhere among the arguments. It is removed here, or
        // WarnOfUnknown would report it.
        string[] arguments = [.. launch.Others.Where(static argument => argument != Classroom)];
        WarnOfUnknown(arguments);
        // Without an explicit folder, each edition gets its own, such as wrenfold/classroom, so
        // their data stays apart.
        var dataFolder = launch.DataFolder ?? LaunchOptions.UserFolder(Path.Combine("wrenfold", edition));
        RequireWritable(dataFolder);
        using var host = new EngineHost(new EngineOptions
        {
            BootScene = launch.Scene ?? EngineOptions.DefaultScene,
            HasWindow = true,
            Title = "Wrenfold",
            IsForScreenshots = launch.Shot != null,
            DataFolder = dataFolder,
            Arguments = arguments,
            Packs = [PackOf("content"), PackOf($"{edition}-{(launch.Debug ? "debug" : "release")}")],
        });
        if (!host.HasBootScene)
            throw new UserException($"There is no scene \"{host.Options.BootScene}\".");
        return host.Run(launch, static () => TaskExtensions.IsAnyPending);
    }

    private static void WarnOfUnknown(IReadOnlyList<string> arguments)
    {
        for (var i = 0; i < arguments.Count; i++)
        {
            // An option takes the next argument as its value, so both are skipped. If only "-a" is
            // an option, "-a 1 b" warns about "b" alone, and a final "-a" is warned about because
            // no value follows.
            if (CommandLineArgProcessor.IsOption(arguments[i]) && i + 1 < arguments.Count)
                i++;
            else
                EngineLog.Warning($"The argument \"{arguments[i]}\" is not understood, and is ignored.");
        }
    }

    /// <summary>Checks that the data folder is writable and its disk not full, so that an error appears before a window opens.</summary>
    private static void RequireWritable(string folder)
    {
        try
        {
            DataFolder.Create(folder);
            // An empty file tests access without needing space, so that an IOException from the
            // larger file below can be reported as a full disk.
            CreateTemporaryFile(folder, bytes: 0);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            throw new UserException($"The data folder \"{Path.GetFullPath(folder)}\" cannot be written.", exception);
        }

        try
        {
            CreateTemporaryFile(folder, SmallestDataBytes);
        }
        catch (IOException exception)
        {
            throw new UserException($"The disk of the data folder \"{Path.GetFullPath(folder)}\" is full. Please free some space.", exception);
        }
    }

    /// <summary>Reserves space for a file, which is deleted again at once.</summary>
    private static void CreateTemporaryFile(string folder, long bytes) => new FileStream(Path.Combine(folder, Path.GetRandomFileName()), new FileStreamOptions
    {
        Mode = FileMode.CreateNew,
        Access = FileAccess.Write,
        Options = FileOptions.DeleteOnClose,
        PreallocationSize = bytes,
    }).Dispose();

    private static string PackOf(string name) => Path.Combine(AppContext.BaseDirectory, name + ".pack");
}
