using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Newtonsoft.Json;

namespace WrenfoldTools.Content.Recipes;

/// <summary>The records of one area of the world: who and what has a place in it.</summary>
internal sealed record AreaTable(string Area, string SceneName, IReadOnlyList<AreaTable.RecordRow> Records)
{
    public const string Folder = "tables/areas/";
    public const string Common = Folder + "areas.json";

    public static AreaTable Read(ContentContext context, string file) => JsonConvert.DeserializeObject<AreaTable>(context.ReadText(file))!;

    public static IReadOnlySet<string> ScenesOf(ContentContext context) =>
        JsonConvert.DeserializeObject<CommonTable>(context.ReadText(Common))!.Areas.Select(static area => area.SceneName).ToHashSet(StringComparer.Ordinal);

    /// <summary>A record as the program knows it. What its transform does not give is ours to choose.</summary>
    public sealed record RecordRow(string Group, string Name, string Class, IReadOnlyDictionary<string, object?> Settings, TransformRow? Transform, string? PlacementHint)
    {
        public string Key => $"{Group}.{Name}";

        /// <summary>Whether anything looks at where it stands.</summary>
        public bool NeedsPlace => PlacementHint != null && !PlacementHint.StartsWith("May stay", StringComparison.Ordinal);

        public bool HasPlace => NeedsPlace || Transform?.Position != null;

        public bool ComesFromScene(string setting) => Settings.TryGetValue(setting, out var value) && value is "FromScene";
    }

    public sealed record TransformRow(float[]? Position, float[]? Rotation, float[]? LocalScale)
    {
        public Vector3? Place => Position == null ? null : new Vector3(Position);
    }

    private sealed record CommonTable(IReadOnlyList<AreaRow> Areas);

    private sealed record AreaRow(string SceneName);
}
