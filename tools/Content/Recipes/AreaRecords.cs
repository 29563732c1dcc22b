/*
 * Loads an area's text files as nodes, links them by parent ID, and turns each node that has a
 * parent into a record with a key and a world transform. The constructor does all the work in two
 * passes, because a file may be listed before that of its parent. KeyOf and WorldTransformOf climb
 * from a node to its root through ParentOf. Nodes without a parent are groups: they lend their
 * names and transforms to their descendants but are no records themselves.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Numerics;
using Client.EditorWorldData;
using Tech.General;
using WrenfoldTools.WorldData;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Reads the records of an area from <c>content/world-data</c> for the content build.</summary>
/// <remarks>The jobs that generate scenes run in parallel and without an engine host, so they cannot create the editor objects themselves.</remarks>
internal sealed class AreaRecords
{
    private const string Folder = "world-data/";

    /// <summary>
    /// By file name without extension, the ID that other files give as their parent. It must be
    /// complete before ParentOf is called.
    /// </summary>
    private readonly Dictionary<string, Node> _nodesById = [];

    public AreaRecords(ContentContext context, string area)
    {
        Area = area;
        Order = context.ReadJson($"{Folder}{area}/{AreaOrder.FileName}", AreaOrder.Parse);
        foreach (var file in context.List(Folder + area).Where(static file => file.EndsWith(EditorObjectSerializer.FileExtension, StringComparison.Ordinal)))
            _nodesById[Path.GetFileNameWithoutExtension(file)] = new Node(file, ReadValues(context.ReadText(file)));
        // The filter resolves the parent of every node, so an unknown parent ID already fails
        // here. Ordinal sorting keeps the result independent of culture and listing order.
        All = [.. _nodesById.Values.Where(node => ParentOf(node) != null).Select(ToRecord).OrderBy(static record => record.Key, StringComparer.Ordinal)];
    }

    public string Area { get; }

    /// <summary>
    /// Not applied to All, which is sorted by key.
    /// </summary>
    public AreaOrder Order { get; }

    /// <summary>All records, sorted by key.</summary>
    public IReadOnlyList<AreaRecord> All { get; }

    /// <summary>The area whose <c>order.json</c> this is; null for any other file.</summary>
    public static string? AreaOf(string file) => file.Split('/') is ["world-data", var area, AreaOrder.FileName] ? area : null;

    private static Dictionary<string, string> ReadValues(string text)
    {
        var values = new Dictionary<string, string>();
        // A line end of two characters yields an empty piece, which has no colon and is skipped.
        // Only the first colon splits, so "Name: a: b" keeps "a: b" as its value.
        foreach (var line in text.Split('\r', '\n'))
        {
            // The blocks of camera nodes and control points repeat the labels of the object's own entries, which follow them and so replace theirs.
            if (line.Split(':', 2, StringSplitOptions.TrimEntries) is [var name, var value])
                values[name] = value;
        }

        return values;
    }

    private AreaRecord ToRecord(Node node)
    {
        try
        {
            var typeName = node.Values["Type"];
            var kind = EditorObjectSerializer.Kinds.FirstOrDefault(type => type.Name == typeName)
                ?? throw new FormatException($"there is no type \"{typeName}\"");
            var (toWorld, rotation) = WorldTransformOf(node);
            return new AreaRecord(KeyOf(node), node.File, kind, node.Values, toWorld.Translation, rotation);
        }
        catch (Exception exception) when (exception is FormatException or KeyNotFoundException)
        {
            // Names the record's own file, even when the bad value was read from an ancestor.
            throw new ContentException(exception.Message, node.File);
        }
    }

    /// <summary>
    /// A missing or empty ID marks a group, whereas an ID without a file is an error.
    /// </summary>
    private Node? ParentOf(Node node) => node.Values.GetValueOrDefault(nameof(EditorObject.ParentObject)) is { Length: > 0 } id
        ? _nodesById.GetValueOrDefault(id) ?? throw new ContentException($"its parent {id} does not exist", node.File)
        : null;

    private string KeyOf(Node node)
    {
        var name = WorldDataText.ParseText(node.Values[nameof(EditorObject.Name)]);
        if (ParentOf(node) is not { } parent)
            return name;
        // A dot follows only the group, deeper levels get an underscore: Cup below Table in group
        // Props becomes "Props.Table_Cup".
        var separator = ParentOf(parent) == null ? '.' : '_';
        return KeyOf(parent) + separator + AssetHelper.SanitizeMemberName(name);
    }

    private (Matrix4x4 ToWorld, Quaternion Rotation) WorldTransformOf(Node? node)
    {
        if (node == null)
            return (Matrix4x4.Identity, Quaternion.Identity);
        var position = WorldDataText.ParseVector3(node.Values[nameof(EditorObject.Position)]);
        var rotation = WorldDataText.ParseQuaternion(node.Values[nameof(EditorObject.Rotation)]);
        var scale = WorldDataText.ParseVector3(node.Values[nameof(EditorObject.LocalScale)]);
        // Vectors are rows here, so the leftmost matrix applies first. Without rotation, a child
        // at x = 1 below a parent at x = 10 with scale 2 ends at x = 12.
        var toParent = Matrix4x4.CreateScale(scale) * Matrix4x4.CreateFromQuaternion(rotation) * Matrix4x4.CreateTranslation(position);
        var parent = WorldTransformOf(ParentOf(node));
        // Quaternion products apply the right factor first, hence the opposite order. The rotation
        // is carried separately because uneven scales can shear the matrix.
        return (toParent * parent.ToWorld, parent.Rotation * rotation);
    }

    private sealed record Node(string File, Dictionary<string, string> Values);
}
