using System;
using System.Collections.Generic;
using System.Linq;
using Newtonsoft.Json;

namespace WrenfoldTools.Content;

/// <summary>The table of all asset keys, with the paths of their assets.</summary>
public sealed class KeyTable
{
    public const string File = "tables/asset-keys.json";

    /// <summary>The beginning of the full names of all asset keys.</summary>
    internal const string Root = "Client.Assets.";

    private KeyTable(IReadOnlyList<AssetKeyRow> rows, Table table)
    {
        Rows = rows;
        Scenes = table.Scenes;
        PathPatterns = [.. table.Paths.Select(static row => row.Path)];
        OpenFolders = [.. table.Enumerations.Where(static row => row is { Complete: false, Folder: not null }).Select(static row => (row.Type!, row.Folder!))];
        ByKey = rows.ToDictionary(static row => row.Key, StringComparer.Ordinal);
    }

    public IReadOnlyList<AssetKeyRow> Rows { get; }

    /// <summary>The paths of all assets that are loaded by key before the first screens can appear.</summary>
    public IReadOnlySet<string> PathsForStart =>
        Rows.Where(static row => row.NeededForStart).Select(static row => row.Path).ToHashSet(StringComparer.OrdinalIgnoreCase);

    public IReadOnlyDictionary<string, AssetKeyRow> ByKey { get; }

    public IReadOnlyList<SceneRow> Scenes { get; }

    /// <summary>The paths of assets that the program loads by path. A name in braces stands for any text.</summary>
    public IReadOnlyList<string> PathPatterns { get; }

    /// <summary>The enumerations that also have a member for each asset of their folder that is not in the table.</summary>
    public IReadOnlyList<(string Type, string Folder)> OpenFolders { get; }

    public static KeyTable Read(ContentContext context) => From(context.ReadJson<Table>(File));

    public static KeyTable Parse(string text) => From(JsonConvert.DeserializeObject<Table>(text)!);

    /// <summary>The path of an asset key. It is right only if the enumeration is named after its folder, and the file after the member.</summary>
    public static string PathOf(object key) => $"{FolderOf(key.GetType().FullName!)}/{key}";

    private static KeyTable From(Table table)
    {
        var rows =
            from enumeration in table.Enumerations
            let type = enumeration.Type
            let folder = enumeration.Folder ?? FolderOf(type)
            from member in enumeration.Members
            select new AssetKeyRow(
                $"{type}.{member.Member}",
                $"{folder}/{member.AlsoWrittenAs?.FirstOrDefault() ?? member.Member}",
                member.AssetType,
                member.Content,
                member.Hint,
                member.Used != false,
                member.NeededForStart,
                member.Optional);
        return new KeyTable([.. rows], table);
    }

    /// <summary>The folder that an enumeration is named after. A "_" at the end of a name only distinguishes a namespace from an enumeration.</summary>
    private static string FolderOf(string type) => type[Root.Length..].Replace("_.", ".", StringComparison.Ordinal).Replace('.', '/');

    /// <summary>A scene, which the program loads by name.</summary>
    /// <param name="Used">False for a scene that no code loads; null otherwise.</param>
    /// <param name="Pattern">Whether the name and folder contain names in braces, which stand for any text.</param>
    public sealed record SceneRow(string Scene, string? Folder, bool Optional, bool Pattern, bool? Used)
    {
        public string Path => Folder == null ? Scene : $"{Folder}/{Scene}";
    }

    private sealed record Table(
        IReadOnlyList<EnumerationRow> Enumerations,
        IReadOnlyList<SceneRow> Scenes,
        IReadOnlyList<PathRow> Paths);

    private sealed record PathRow(string Path);

    private sealed record EnumerationRow(
        string Type, string? Folder, bool Complete, IReadOnlyList<MemberRow> Members);

    private sealed record MemberRow(
        string Member,
        string? AssetType,
        string? Content,
        string? Hint,
        IReadOnlyList<string>? AlsoWrittenAs,
        bool? Used,
        bool NeededForStart,
        bool Optional);
}
