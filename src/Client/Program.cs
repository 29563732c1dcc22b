using System;
using System.IO;
using GameEngine;

namespace Client;

/// <summary>Starts the program: "Wrenfold [classroom] [options]".</summary>
public static class Program
{
    public static int Main(string[] arguments)
    {
        try
        {
            var launch = LaunchOptions.Parse(arguments);
            using var host = new EngineHost(new EngineOptions
            {
                HasWindow = true,
                IsForPictures = launch.Shot != null,
                DataFolder = launch.DataFolder,
                Arguments = launch.Others,
                Packs = [Path.Combine(AppContext.BaseDirectory, "content.pack")],
                Boot = FirstPicture.Build,
            });
            return host.Run(launch);
        }
        catch (Exception exception) when (exception is ArgumentException or InvalidOperationException)
        {
            Console.Error.WriteLine(exception.Message);
            return 1;
        }
    }
}
