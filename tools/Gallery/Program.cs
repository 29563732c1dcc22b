using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using GameEngine;
using Tech.Pellora;

namespace Gallery;

/// <summary>Opens a scene of the gallery by name, or lists all scenes.</summary>
public static class Program
{
    /// <summary>The content pack, which lies beside the program.</summary>
    internal static string PackFile => Path.Combine(AppContext.BaseDirectory, "content.pack");

    public static int Main(string[] arguments)
    {
        var scenes = Scenes();
        if (arguments.Length == 0 || Create(scenes, arguments[0]) is not { } scene)
        {
            Console.Error.WriteLine("Scenes of the gallery: " + string.Join(", ", scenes.Keys.Order()));
            return 1;
        }

        try
        {
            return Run(scene, arguments);
        }
        catch (UserException exception)
        {
            Console.Error.WriteLine(exception.Message);
            return 1;
        }
    }

    private static int Run(GalleryScene scene, string[] arguments)
    {
        var launch = LaunchOptions.Parse(["--after", scene.ShotAfter.ToString(System.Globalization.CultureInfo.InvariantCulture), .. arguments[1..]]);
        using var host = new EngineHost(new EngineOptions
        {
            HasWindow = true,
            IsForScreenshots = launch.Shot != null,
            // Screenshots must not depend on how long the frames before them take.
            Time = launch.Shot != null ? new SteppedTime() : null,
            Title = "Wrenfold gallery: " + arguments[0],
            DataFolder = launch.DataFolder ?? LaunchOptions.UserFolder("wrenfold/gallery"),
            Arguments = launch.Others,
            Packs = [PackFile],
            // Replaces the boot scene of the content, which would start the program.
            Boot = scene.Build,
        });
        return host.Run(launch, static () => TaskExtensions.IsAnyPending);
    }

    /// <summary>Creates the scene of a name. What follows its own name is passed on: "poses-Kid" is the scene "poses" for "Kid".</summary>
    private static GalleryScene? Create(Dictionary<string, Type> scenes, string name)
    {
        if (scenes.TryGetValue(name, out var type) && type.GetConstructor([]) != null)
            return (GalleryScene)Activator.CreateInstance(type)!;
        var end = name.IndexOf('-');
        return end > 0 && scenes.TryGetValue(name[..end], out type) && type.GetConstructor([typeof(string)]) != null
            ? (GalleryScene)Activator.CreateInstance(type, name[(end + 1)..])!
            : null;
    }

    private static Dictionary<string, Type> Scenes() => typeof(Program).Assembly.GetTypes()
        .Where(static type => type.IsSubclassOf(typeof(GalleryScene)) && !type.IsAbstract)
        .ToDictionary(static type => Hyphenated(type.Name));

    private static string Hyphenated(string name)
    {
        var text = new StringBuilder();
        foreach (var letter in name)
        {
            if (char.IsUpper(letter) && text.Length > 0)
                text.Append('-');
            text.Append(char.ToLowerInvariant(letter));
        }

        return text.ToString();
    }
}
