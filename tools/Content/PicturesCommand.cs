using System;
using System.Collections.Generic;
using System.Formats.Tar;
using System.IO;
using System.IO.Compression;
using System.Linq;
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Content;

/// <summary>Copies pictures out of openly licensed sets into the content, where they belong to us: no build asks for a set again.</summary>
public sealed class PicturesCommand : ToolCommand
{
    private const string WordFolder = "Activities/Common/Content/Pictures/";

    /// <summary>The sets by the mark before the name; without a mark it is a coloured picture.</summary>
    private static readonly Dictionary<string, PictureSet> Sets = new()
    {
        ["emoji"] = new("@iconify-json/fluent-emoji", "1.2.7", "pictures of words and things"),
        ["sign"] = new("@iconify-json/ph", "1.2.2", "signs on buttons"),
    };

    public override string Name => "pictures";

    public override string Summary => "take NAME KEY [NAME KEY ...]: copies pictures of a set into the content (NAME or sign:NAME; KEY is a word or a path)";

    public override int Run(string[] arguments)
    {
        if (arguments.Length < 3 || arguments.Length % 2 == 0 || arguments[0] != "take")
        {
            Console.Error.WriteLine("Usage: ./tool pictures " + Summary);
            return 1;
        }

        var missing = 0;
        foreach (var wish in arguments.Skip(1).Chunk(2).GroupBy(static wish => wish[0].Contains(':') ? wish[0][..wish[0].IndexOf(':')] : "emoji"))
        {
            var set = Sets[wish.Key];
            var pictures = Fetch(set);
            foreach (var pair in wish)
                missing += Take(pictures, pair[0][(pair[0].IndexOf(':') + 1)..], pair[1]) ? 0 : 1;
            Credit(set, pictures.Info);
        }

        return missing == 0 ? 0 : 1;
    }

    private static bool Take((JObject Icons, JObject Info) pictures, string name, string key)
    {
        var icon = pictures.Icons["icons"]![name] ?? pictures.Icons["icons"]![(string?)pictures.Icons["aliases"]?[name]?["parent"] ?? ""];
        if (icon == null)
        {
            var near = ((JObject)pictures.Icons["icons"]!).Properties()
                .Select(static icon => icon.Name)
                .Where(known => name.Split('-').Any(known.Contains))
                .Take(12);
            Console.Error.WriteLine($"There is no {name}. Near it: {string.Join(", ", near)}");
            return false;
        }

        var width = (float)(icon["width"] ?? pictures.Icons["width"] ?? 16);
        var height = (float)(icon["height"] ?? pictures.Icons["height"] ?? width);
        // Room for the rim that pictures have when they stand in the world.
        var margin = width / 32;
        var body = ((string)icon["body"]!).Replace("currentColor", "#fff", StringComparison.Ordinal);
        var path = key.Contains('/') ? key : WordFolder + key;
        var viewBox = FormattableString.Invariant($"{-margin} {-margin} {width + 2 * margin} {height + 2 * margin}");
        AtomicFile.Write($"content/assets/{path}.svg", $"<svg xmlns=\"http://www.w3.org/2000/svg\" viewBox=\"{viewBox}\">{body}</svg>\n");
        return true;
    }

    /// <summary>Fetches a set with the package manager's own client, once for each checkout.</summary>
    private static (JObject Icons, JObject Info) Fetch(PictureSet set)
    {
        var folder = Path.Combine("build", "pictures");
        Directory.CreateDirectory(folder);
        var file = Path.Combine(folder, $"{set.Package.TrimStart('@').Replace('/', '-')}-{set.Version}.tgz");
        if (!File.Exists(file))
            ExternalProgram.Run("npm", "npm", "pack", "--silent", "--pack-destination", folder, $"{set.Package}@{set.Version}");
        return (ReadFile(file, "icons.json"), ReadFile(file, "info.json"));
    }

    private static JObject ReadFile(string archive, string name)
    {
        using var unpacked = new GZipStream(File.OpenRead(archive), CompressionMode.Decompress);
        using var reader = new TarReader(unpacked);
        while (reader.GetNextEntry() is { } entry)
        {
            if (entry.Name != "package/" + name)
                continue;
            using var text = new JsonTextReader(new StreamReader(entry.DataStream!, Encoding.UTF8));
            return JObject.Load(text);
        }

        throw new InvalidDataException($"{archive} holds no {name}.");
    }

    private static void Credit(PictureSet set, JObject info)
    {
        const string Credits = "content/CREDITS.md";
        var row = $"| Pictures {info["name"]}, © {info["author"]!["name"]} | {set.Use} | {info["license"]!["title"]}, the text in `LICENSE` with that name |";
        var text = File.ReadAllText(Credits);
        if (!text.Contains(row, StringComparison.Ordinal))
            AtomicFile.Write(Credits, text.TrimEnd() + "\n" + row + "\n");
    }

    private sealed record PictureSet(string Package, string Version, string Use);
}
