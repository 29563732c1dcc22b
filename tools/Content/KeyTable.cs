using System;
using System.Collections.Generic;
using System.Linq;
using Newtonsoft.Json;

namespace WrenfoldTools.Content;

/// <summary>The assets that the program names by key, with the paths at which they lie.</summary>
public sealed class KeyTable
{
    public const string File = "tables/asset-keys.json";

    private const string Root = "Client.Assets.";

    private KeyTable(IReadOnlyList<AssetKeyRow> rows, IReadOnlyList<SceneRow> scenes)
    {
        Rows = rows;
        Scenes = scenes;
        ByKey = rows.ToDictionary(static row => row.Key, StringComparer.Ordinal);
    }

    public IReadOnlyList<AssetKeyRow> Rows { get; }

    public IReadOnlyDictionary<string, AssetKeyRow> ByKey { get; }

    public IReadOnlyList<SceneRow> Scenes { get; }

    public static KeyTable Read(ContentContext context)
    {
        var table = JsonConvert.DeserializeObject<Table>(context.ReadText(File))!;
        var rows =
            from enumeration in table.Enumerations
            let type = enumeration.Type ?? enumeration.ProposedType!
            let folder = enumeration.Folder ?? FolderOf(type)
            from member in enumeration.Members
            select new AssetKeyRow(
                $"{type}.{member.Member}",
                $"{folder}/{member.AlsoWrittenAs?.FirstOrDefault() ?? member.Member}",
                member.AssetType,
                member.Content,
                member.Hint,
                member.Used != false,
                member.NeededForStart);
        return new KeyTable([.. rows], table.Scenes);
    }

    /// <summary>An enumeration bears the name of its folder; a "_" at the end of a name only keeps it apart from an enumeration.</summary>
    private static string FolderOf(string type) => type[Root.Length..].Replace("_.", ".", StringComparison.Ordinal).Replace('.', '/');

    /// <summary>A scene that the program loads by name.</summary>
    public sealed record SceneRow(string Scene, string? Folder, string? Hint, bool Optional)
    {
        public string Path => Folder == null ? Scene : $"{Folder}/{Scene}";
    }

    private sealed record Table(IReadOnlyList<EnumerationRow> Enumerations, IReadOnlyList<SceneRow> Scenes);

    private sealed record EnumerationRow(string? Type, string? ProposedType, string? Folder, IReadOnlyList<MemberRow> Members);

    private sealed record MemberRow(
        string Member, string? AssetType, string? Content, string? Hint, IReadOnlyList<string>? AlsoWrittenAs, bool? Used, bool NeededForStart);
}
