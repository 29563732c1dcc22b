/*
 * Holds the mappings of one item name and turns them to and from binary; Load must read name,
 * count and mappings in exactly the order in which Save writes them.
 */
using System.Collections.Generic;
using System.IO;

namespace Client.Activities.Songs.Timelines;

/// <summary>All assets that are mapped to one item name.</summary>
public sealed class SongVocabItemMapping(string itemName)
{
    public string ItemName { get; } = itemName;

    public List<SongItemMapping> ItemMappings { get; } = [];

    public static SongVocabItemMapping Load(BinaryReader reader)
    {
        var item = new SongVocabItemMapping(reader.ReadString());
        for (var left = reader.ReadInt32(); left > 0; left--)
        {
            // An entry that loads as null is dropped, so the list can be shorter than the stored
            // count.
            if (SongItemMapping.Load(reader) is { } mapping)
                item.ItemMappings.Add(mapping);
        }

        return item;
    }

    public void Save(BinaryWriter writer)
    {
        writer.Write(ItemName);
        writer.Write(ItemMappings.Count);
        foreach (var mapping in ItemMappings)
            mapping.Save(writer);
    }
}
