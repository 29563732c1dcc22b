using System;
using System.IO;
using System.Linq;
using System.Text;
using System.Text.RegularExpressions;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Lessons;

namespace WrenfoldTools.Content;

/// <summary>Writes what a recipe makes as a source file: from then on it belongs to its author.</summary>
public sealed partial class OwnCommand : ToolCommand
{
    private const string Assets = "assets/";

    public override string Name => "own";

    public override string Summary => "KEY: writes a generated template, scene, picture, material or lesson as a source file to edit";

    public override int Run(string[] arguments)
    {
        if (arguments.Length != 1)
        {
            Console.Error.WriteLine("Usage: ./tool own KEY, as in Client.Assets.Screens.Popups.ConfirmPopup, "
                + "Screens/Popups/ConfirmPopup or BlendedLessons/Farm/meet");
            return 1;
        }

        // Lessons are no assets by themselves, and the rest of the content doesn't matter for them.
        var made = File.Exists($"content/{LessonBuilder.Folder}courses/{arguments[0].Split('/')[0]}.txt")
            ? ContentBuild.MadeByRule(LessonsCommand.Options(), ContentStage.Assets)
            : ContentBuild.MadeByRule(ContentCommand.Options());
        var wanted = Plain(arguments[0]);
        var files = made.Where(file => Plain(AssetOf(file.Key)) == wanted).ToArray();
        foreach (var (file, bytes) in files)
        {
            AtomicFile.Write(Path.Combine("content", file), Readable(file, bytes));
            Console.WriteLine("content/" + file);
        }

        if (files.Length > 0)
            return 0;
        var name = Plain(arguments[0].Split('.', '/')[^1]);
        var near = made.Keys.Select(AssetOf).Where(path => Plain(path).EndsWith(name, StringComparison.Ordinal)).Distinct().Take(8).ToArray();
        var hint = near.Length > 0 ? $". Did you mean {string.Join(", ", near)}?" : ": somebody owns it already, or there is no such thing.";
        Console.Error.WriteLine($"No recipe makes {arguments[0]}{hint}");
        return 1;
    }

    /// <summary>The path of the asset that a source file becomes.</summary>
    internal static string AssetOf(string file)
    {
        var folder = file.StartsWith(LessonBuilder.OwnLessons, StringComparison.Ordinal) ? LessonBuilder.OwnLessons : Assets;
        var path = file.StartsWith(folder, StringComparison.Ordinal) ? file[folder.Length..] : file;
        var dot = path.IndexOf('.', path.LastIndexOf('/') + 1);
        return dot < 0 ? path : path[..dot];
    }

    /// <summary>Keys and paths have the same letters; only the marks between them differ.</summary>
    private static string Plain(string key) =>
        string.Concat(key.Replace("Client.Assets.", "", StringComparison.Ordinal).Where(char.IsLetterOrDigit)).ToLowerInvariant();

    private static byte[] Readable(string file, byte[] bytes) =>
        file.EndsWith(".json", StringComparison.Ordinal)
            ? Encoding.UTF8.GetBytes(NumberList().Replace(
                JToken.Parse(Encoding.UTF8.GetString(bytes)).ToString(),
                static list => Blanks().Replace(list.Value, " ").Replace("[ ", "[").Replace(" ]", "]")) + "\n")
            : bytes;

    [GeneratedRegex(@"\[[-\d.,\sE]+\]")]
    private static partial Regex NumberList();

    [GeneratedRegex(@"\s+")]
    private static partial Regex Blanks();
}
