/*
 * Handles "take" requests, each a pair of picture name and key, and writes every picture found as
 * an SVG file under content/assets. Run checks all pairs before anything is downloaded, then
 * groups them by set, so that CopyAll fetches and credits each set once. The set comes from npm as
 * an archive kept in build/pictures, from which the icons and the licence details are read. A name
 * missing from its set does not stop the other copies, but makes the exit code 1.
 */
using System;
using System.Collections.Generic;
using System.Formats.Tar;
using System.IO;
using System.IO.Compression;
using System.Linq;
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Tech.General;

namespace WrenfoldTools.Content;

/// <summary>Copies pictures from openly licensed sets into the content, so that no build has to download a set.</summary>
public sealed class PicturesCommand : ToolCommand
{
    private const string DefaultSet = "emoji";
    private const int MaxSuggestions = 12;

    /// <summary>The size of icons whose set does not define one.</summary>
    private const float DefaultIconSize = 16;

    /// <summary>The sets by the prefix that selects them on the command line.</summary>
    private static readonly Dictionary<string, PictureSet> Sets = new()
    {
        [DefaultSet] = new("@iconify-json/fluent-emoji", "1.2.7", "pictures of words and things"),
        ["sign"] = new("@iconify-json/ph", "1.2.2", "signs on buttons"),
    };

    public override string Name => "pictures";

    public override string Summary => "take NAME KEY [NAME KEY ...]: copies pictures of a set into the content (NAME or sign:NAME; KEY is a word or a path)";

    public override int Run(string[] arguments)
    {
        // "take" plus whole pairs is an odd number of arguments, and at least 3.
        if (arguments.Length < 3 || arguments.Length % 2 == 0 || arguments[0] != "take")
        {
            Console.Error.WriteLine("Usage: ./tool pictures " + Summary);
            return 1;
        }

        var project = ContentContext.OfProject;
        // Looks for every key under each ending a picture source can have, so an existing PNG also
        // blocks a new SVG. One hit refuses the whole command before any file is written.
        var existing = arguments.Skip(1).Chunk(2).Select(request => PictureSources.Find(project, PathOf(key: request[1]))).OfType<string>().ToArray();
        if (existing.Length > 0)
        {
            Console.Error.WriteLine($"There is a picture already. To replace it, first delete content/{existing[0]}.");
            return 1;
        }

        var requestsBySet = arguments.Skip(1).Chunk(2).ToLookup(static request => SetOf(request[0]));
        if (requestsBySet.FirstOrDefault(static requests => !Sets.ContainsKey(requests.Key)) is { } unknown)
        {
            Console.Error.WriteLine($"There is no set \"{unknown.Key}\". The sets are {string.Join(", ", Sets.Keys)}.");
            return 1;
        }

        var areAllCopied = true;
        // The operator &= evaluates its right side even after a failure, so the remaining sets are
        // still copied.
        foreach (var requests in requestsBySet)
            areAllCopied &= CopyAll(Sets[requests.Key], requests);
        return areAllCopied ? 0 : 1;
    }

    /// <summary>
    /// "sign:house" gives "sign"; a name without a colon belongs to the default set.
    /// </summary>
    private static string SetOf(string name) => name.Contains(':') ? name[..name.IndexOf(':')] : DefaultSet;

    /// <summary>
    /// Without a colon IndexOf returns -1, so the slice starts at 0 and keeps the whole name.
    /// </summary>
    private static string NameOf(string name) => name[(name.IndexOf(':') + 1)..];

    /// <summary>Downloads a set, copies pictures of it and credits it. Returns whether the set has all of them.</summary>
    private static bool CopyAll(PictureSet set, IEnumerable<string[]> requests)
    {
        var (icons, info) = Download(set);
        // ToList runs each copy exactly once. Left lazy, the two Contains calls below would stop
        // early or write files again.
        var copied = requests.Select(request => Copy(set, icons, NameOf(request[0]), key: request[1])).ToList();
        if (copied.Contains(true))
            AddCredits(set, info);
        return !copied.Contains(false);
    }

    /// <summary>The path in the pack for a key, which is either such a path or a word.</summary>
    private static string PathOf(string key) => key.Contains('/') ? key : PictureSources.Words + AssetHelper.SanitizeMemberName(key);

    private static bool Copy(PictureSet set, JObject content, string name, string key)
    {
        var icons = (JObject)content["icons"]!;
        // A name that is no icon may be an alias, which is followed one step to its parent.
        var icon = icons[name] ?? icons[(string?)content["aliases"]?[name]?["parent"] ?? ""];
        if (icon == null)
        {
            var names = icons.Properties().Select(static icon => icon.Name);
            // One shared part is enough: "red-apple" suggests names that contain "red" or "apple".
            var similar = names.Where(known => name.Split('-').Any(known.Contains)).Take(MaxSuggestions).ToArray();
            var advice = similar.Length > 0 ? $"Similar names: {string.Join(", ", similar)}" : $"All pictures of the set are at {set.Page}";
            Console.Error.WriteLine($"There is no {name}. {advice}");
            return false;
        }

        // The icon's own size comes first, then the set's, then the default. Without any height
        // the icon counts as square.
        var width = (float)(icon["width"] ?? content["width"] ?? DefaultIconSize);
        var height = (float)(icon["height"] ?? content["height"] ?? width);
        // Leaves room for the outline that pictures have in the world.
        var margin = width / 32;
        // Signs have no colour of their own, and are white on the buttons.
        var body = ((string)icon["body"]!).Replace("currentColor", "#fff", StringComparison.Ordinal);
        // A width and height of 32 give a margin of 1 and the view box "-1 -1 34 34". The
        // invariant culture keeps a decimal point, which SVG needs, where the system would write a
        // comma.
        var viewBox = FormattableString.Invariant($"{-margin} {-margin} {width + 2 * margin} {height + 2 * margin}");
        AtomicFile.Write($"content/assets/{PathOf(key)}.svg", $"<svg xmlns=\"http://www.w3.org/2000/svg\" viewBox=\"{viewBox}\">{body}</svg>\n");
        return true;
    }

    /// <summary>Downloads a set with the package manager, unless this checkout has it already.</summary>
    private static (JObject Icons, JObject Info) Download(PictureSet set)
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
            // npm puts the files of a package under "package/" in its archive.
            if (entry.Name != "package/" + name)
                continue;
            // The entry is read from the stream as it passes, so the JSON is loaded completely
            // before the reader and archive are closed.
            using var text = new JsonTextReader(new StreamReader(entry.DataStream!, Encoding.UTF8));
            return JObject.Load(text);
        }

        throw new InvalidDataException($"{archive} does not contain {name}.");
    }

    private static void AddCredits(PictureSet set, JObject info)
    {
        const string Credits = "content/CREDITS.md";
        var row = $"| Pictures {info["name"]}, © {info["author"]!["name"]} | {set.Use} | {info["license"]!["title"]}, the text in `LICENSE` with that name |";
        var lines = File.ReadAllLines(Credits).ToList();
        // Only an identical row counts as present, so a changed Use text or licence title adds a
        // second row.
        if (lines.Contains(row))
            return;
        // The new row goes below the last line that starts with a bar, which continues the last
        // table. With no such line the index is -1, and the row becomes the first line.
        var lastRow = lines.FindLastIndex(static line => line.StartsWith('|'));
        lines.Insert(lastRow + 1, row);
        AtomicFile.Write(Credits, string.Join('\n', lines) + "\n");
    }

    private sealed record PictureSet(string Package, string Version, string Use)
    {
        /// <summary>The web page that shows all pictures of the set.</summary>
        public string Page => $"https://icon-sets.iconify.design/{Package.Split('/')[1]}/";
    }
}
