using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using Client;
using GameEngine;
using Tech.Engine;
using Tech.General;
using WrenfoldTools.Books;
using WrenfoldTools.Code;
using WrenfoldTools.Lessons;
using WrenfoldTools.Sound;

namespace WrenfoldTools.Content;

/// <summary>Writes the tables that map asset keys to files: one for British and one for American English, without the files of the other one.</summary>
/// <remarks>A missing asset gets the path that it will have, so that the program shows a placeholder for it.</remarks>
public sealed class MappingStep : IContentStep
{
    private const string LocalisedFolder = "/Localised/";

    /// <summary>The asset types by the words that the key table has for them.</summary>
    private static readonly Dictionary<string, Type> Types = new()
    {
        ["objectTemplate"] = typeof(ObjectTemplate),
        ["sprite"] = typeof(Sprite),
        ["texture"] = typeof(Texture),
        ["audioClip"] = typeof(AudioClip),
        ["textAsset"] = typeof(TextAsset),
        ["shader"] = typeof(Shader),
        ["material"] = typeof(Material),
        ["animatorController"] = typeof(AnimatorAsset),
        ["dataAsset"] = typeof(AuthoredAsset),
        ["fontAsset"] = typeof(Font),
        ["animationClip"] = typeof(AnimationClip),
    };

    public string Name => "mappings";

    public int Version => 13;

    public ContentStage Stage => ContentStage.Indexes;

    public string? JobOf(string file) => file == KeyTable.File ? file : null;

    public void Run(ContentContext context)
    {
        var table = KeyTable.Read(context);
        var files = Types.Values.SelectMany(type => FilesOf(context, type)).Distinct().Order(StringComparer.Ordinal).ToArray();
        foreach (var culture in Cultures.All)
        {
            var own = files.Where(file => !file.Contains(LocalisedFolder) || file.Contains(LocalisedFolder + culture + "/"));
            var mappings = Map(context, table, own.ToArray());
            context.Add("BuildInfo/Internals/assetmappings" + culture, nameof(TextAsset), ObjectSerialize.Compress(MappingsFormat.Write(mappings)));
        }
    }

    private static List<(string Type, string Name, string[] Paths)> Map(ContentContext context, KeyTable table, string[] files)
    {
        var mappings = new List<(string Type, string Name, string[] Paths)>();
        foreach (var mapping in MapKeys(context, table, files))
        {
            var names = mapping.Paths.Select(PathHelper.GetFileNameAndPathWithoutExtension).Distinct(StringComparer.OrdinalIgnoreCase).ToArray();
            if (names.Length > 1)
                context.Problem(context.File, 0, $"{mapping.Type}.{mapping.Name}", $"these files have the same key: {string.Join(", ", names)}");
            if (mapping.Paths.Length > 0)
                mappings.Add(mapping);
        }

        // The program loads the remaining files by their paths, if at all.
        var mapped = mappings.SelectMany(static mapping => mapping.Paths).ToHashSet();
        var patterns = table.PathPatterns.Select(static pattern => Regex.Replace(Regex.Escape(pattern), @"\\\{[^}]*}", ".+"));
        var byPath = new Regex($@"^({string.Join('|', patterns)})(\.\w+)?$", RegexOptions.IgnoreCase);
        foreach (var file in files)
        {
            if (!mapped.Contains(file) && (file.Contains(LocalisedFolder) || byPath.IsMatch(file)))
                mappings.Add(("", file, [file]));
        }

        return mappings;
    }

    /// <summary>Finds the files of all keys: those of the table, and those that incomplete enumerations have for further assets of their folders.</summary>
    private static IEnumerable<(string Type, string Name, string[] Paths)> MapKeys(ContentContext context, KeyTable table, string[] files)
    {
        var byMember = files.ToLookup(
            static file => MemberPath(PathHelper.GetFileNameAndPathWithoutExtension(WithoutCulture(file))), StringComparer.OrdinalIgnoreCase);
        foreach (var row in table.Rows)
        {
            var (type, member) = SplitKey(row.Key);
            yield return (type, member, WithExpected(row, byMember[MemberPath(row.Path)]));
        }

        var folderKeys = ReadFolderKeys(context);
        foreach (var (type, folder) in table.OpenFolders)
        {
            var ownFiles = context.List("assets/" + folder).Select(FolderKeys.OfFile);
            var writtenLines = SpeechClipStep.ClipsIn(SoundSources.Of(context), folder);
            foreach (var member in ownFiles.Concat(writtenLines).Concat(folderKeys.In(folder)).Distinct())
            {
                if (!table.ByKey.ContainsKey($"{type}.{member}"))
                    yield return (type, member, [.. byMember[$"{folder}/{member}"]]);
            }
        }
    }

    private static FolderKeys ReadFolderKeys(ContentContext context) => new(
        [.. context.List(BookFile.TopicFolder).Select(file => BookStep.Read(context, file))],
        [.. context.List(SongKeys.SheetFolder).Where(SongKeys.IsSheet).Select(context.ReadSheet)],
        context.Exists(ClothesList.File) ? context.ReadText(ClothesList.File).Split('\n', StringSplitOptions.TrimEntries) : [],
        context.Exists(WordCatalog.File) ? [.. TableLines.Read(context, WordCatalog.File).Select(static line => line.Cells)] : [],
        [.. context.List(UnitQuestion.Folder).SelectMany(file => UnitQuestion.ReadAll(context.ReadSheet(file)))]);

    /// <summary>The files of a key, and that of its expected type even if it does not exist yet.</summary>
    private static string[] WithExpected(AssetKeyRow row, IEnumerable<string> found)
    {
        var files = found.ToArray();
        if (row.IsOptional && files.Length == 0)
            return files;
        var endings = row.AssetType == null ? [""] : AssetEndings.Of(Types[row.AssetType])!;
        return files.Any(file => endings.Any(ending => file.EndsWith(ending, StringComparison.Ordinal))) ? files : [.. files, row.Path + endings[0]];
    }

    private static IEnumerable<string> FilesOf(ContentContext context, Type type)
    {
        var endings = AssetEndings.Of(type)!;
        foreach (var path in context.PathsOf(type.Name))
        {
            // Code loads texts with the extension of their source file. All other types have a fixed one.
            var ending = type == typeof(TextAsset) ? endings.FirstOrDefault(ending => context.Exists($"assets/{path}{ending}")) : null;
            yield return path + (ending ?? endings[0]);
        }
    }

    /// <summary>The path of an asset, with the member name of its key instead of its own name.</summary>
    private static string MemberPath(string path)
    {
        var nameStart = path.LastIndexOf('/') + 1;
        return path[..nameStart] + AssetHelper.SanitizeMemberName(path[nameStart..]);
    }

    private static string WithoutCulture(string path) =>
        Cultures.All.Aggregate(path, static (path, culture) => path.Replace($"{LocalisedFolder}{culture}/", "/", StringComparison.Ordinal));

    private static (string Type, string Member) SplitKey(string key)
    {
        var dot = key.LastIndexOf('.');
        return (key[..dot], key[(dot + 1)..]);
    }
}
