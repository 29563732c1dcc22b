using System;
using System.IO;
using GameEngine;
using Tech.General;

namespace Client.Activities.Songs.Timelines;

/// <summary>An asset that a timeline song shows or plays for an item, at the places that carry its tag.</summary>
public sealed class SongItemMapping(string tag, object? itemAssetKey, Type? itemType)
{
    public const string NullString = "null";

    public string Tag { get; } = tag;

    public object? ItemAssetKey { get; } = itemAssetKey;

    /// <summary>The engine type of the asset.</summary>
    public Type? ItemType { get; } = itemType;

    /// <summary>Reads one whole record. If its asset key is unknown, logs an error and returns null.</summary>
    public static SongItemMapping? Load(BinaryReader reader)
    {
        var tag = reader.ReadString();
        var keyTypeName = reader.ReadString();
        var memberName = reader.ReadString();
        var itemTypeName = reader.ReadString();

        // For the animations of labels, a file may name the enumeration without its suffix. No file does at present.
        if (keyTypeName.EndsWith("LabelsAnim", StringComparison.Ordinal))
            keyTypeName += "Question";
        if (FindItemKey(keyTypeName, memberName) is not { } key)
            return null;
        var itemType = itemTypeName == NullString ? null : typeof(SceneObject).Assembly.GetType(itemTypeName);
        return new SongItemMapping(tag, key, itemType);
    }

    public void Save(BinaryWriter writer)
    {
        writer.Write(Tag);
        writer.Write(ItemAssetKey?.GetType().FullName ?? NullString);
        writer.Write(ItemAssetKey?.ToString() ?? NullString);
        writer.Write(ItemType?.FullName ?? NullString);
    }

    private static object? FindItemKey(string keyTypeName, string memberName)
    {
        object? key = null;
        if (keyTypeName is not (NullString or "") && memberName != NullString)
        {
            if (typeof(SongItemMapping).Assembly.GetType(keyTypeName) is not { IsEnum: true } keyType)
            {
                Log.Error("Failed to find Item Enum Type with name: " + keyTypeName);
                return null;
            }

            Enum.TryParse(keyType, memberName, ignoreCase: true, out key);
        }

        if (key == null)
            Log.Error("Failed to find ItemKey with name: " + memberName);
        return key;
    }
}
