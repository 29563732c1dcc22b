using System;
using System.IO;
using System.Linq;
using GameEngine;

namespace Client;

/// <summary>Starts the program: "Wrenfold [classroom] [options]".</summary>
public static class Program
{
    private const string Classroom = "classroom";

    public static int Main(string[] arguments)
    {
        try
        {
            var launch = LaunchOptions.Parse(arguments);
            var isClassroom = launch.Others.Contains(Classroom);
            var edition = $"{(isClassroom ? Classroom : "world")}-{(launch.Debug ? "debug" : "release")}";
            using var host = new EngineHost(new EngineOptions
            {
                BootScene = launch.Scene ?? EngineOptions.UsualScene,
                HasWindow = true,
                IsForPictures = launch.Shot != null,
                DataFolder = launch.DataFolder,
                Arguments = [.. launch.Others.Where(static argument => argument != Classroom)],
                Packs = [PackOf("content"), PackOf(edition)],
            });
            return host.Run(launch);
        }
        catch (Exception exception) when (exception is ArgumentException or InvalidOperationException or IOException or InvalidDataException)
        {
            Console.Error.WriteLine(exception.Message);
            return 1;
        }
    }

    private static string PackOf(string name) => Path.Combine(AppContext.BaseDirectory, name + ".pack");
}
