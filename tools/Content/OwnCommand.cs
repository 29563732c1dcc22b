using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using System.Text.RegularExpressions;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Content;

/// <summary>Writes a generated asset as a source file, which then replaces the generated one and can be edited.</summary>
public sealed partial class OwnCommand : ToolCommand
{
    public override string Name => "own";

    public override string Summary => "KEY: writes a generated template, scene, picture or material as a source file to edit";

    public override int Run(string[] arguments)
    {
        if (arguments.Length != 1)
        {
            Console.Error.WriteLine("Usage: ./tool own KEY, as in Client.Assets.Screens.Popups.ConfirmPopup or Screens/Popups/ConfirmPopup");
            return 1;
        }

        var problems = new List<ContentProblem>();
        var view = ContentBuild.View(ContentCommand.Options(), ContentStage.Compositions, problems.Add);
        var generated = view.Sources.Generated;
        var wanted = Normalise(arguments[0]);
        var files = generated.Where(file => Normalise(AssetOf(file.Key)) == wanted).ToArray();
        foreach (var (file, bytes) in files)
        {
            if (view.Replacements.TryGetValue(file, out var source))
            {
                Console.Error.WriteLine($"{arguments[0]} is made from content/{source}.");
                return 1;
            }

            AtomicFile.Write(Path.Combine("content", file), Format(file, bytes));
            Console.WriteLine("content/" + file);
        }

        if (files.Length > 0)
            return 0;
        if (problems.Count > 0)
        {
            Console.Error.WriteLine($"{arguments[0]} was not generated, perhaps because of these problems:\n{string.Join('\n', problems)}");
            return 1;
        }

        Console.Error.WriteLine($"{arguments[0]} is not generated: it has a source file already, or does not exist.");
        var similar = FindSimilar(arguments[0], generated.Keys);
        if (similar.Length > 0)
            Console.Error.WriteLine($"Did you mean {string.Join(", ", similar)}?");
        return 1;
    }

    /// <summary>The path of the asset that is built from a source file.</summary>
    internal static string AssetOf(string file)
    {
        var path = file.StartsWith(AssetFiles.Folder, StringComparison.Ordinal) ? file[AssetFiles.Folder.Length..] : file;
        var dot = path.IndexOf('.', path.LastIndexOf('/') + 1);
        return dot < 0 ? path : path[..dot];
    }

    /// <summary>The assets whose path ends with the last part of the key.</summary>
    private static string[] FindSimilar(string key, IEnumerable<string> files)
    {
        const int Count = 8;
        var name = Normalise(key.Split('.', '/')[^1]);
        return [.. files.Select(AssetOf).Where(path => Normalise(path).EndsWith(name, StringComparison.Ordinal)).Distinct().Take(Count)];
    }

    /// <summary>The letters and digits of a key or path, which are the same for both.</summary>
    private static string Normalise(string key) =>
        string.Concat(key.Replace(KeyTable.Root, "", StringComparison.Ordinal).Where(char.IsLetterOrDigit)).ToLowerInvariant();

    /// <summary>Indents JSON, with each list of numbers on one line. Other files stay as they are.</summary>
    private static byte[] Format(string file, byte[] bytes)
    {
        if (!file.EndsWith(".json", StringComparison.Ordinal))
            return bytes;
        var indented = JToken.Parse(Encoding.UTF8.GetString(bytes)).ToString();
        var text = NumberList().Replace(indented, static list => Blanks().Replace(list.Value, " ").Replace("[ ", "[").Replace(" ]", "]"));
        return Encoding.UTF8.GetBytes(text + "\n");
    }

    [GeneratedRegex(@"\[[-\d.,\sE]+\]")]
    private static partial Regex NumberList();

    [GeneratedRegex(@"\s+")]
    private static partial Regex Blanks();
}
