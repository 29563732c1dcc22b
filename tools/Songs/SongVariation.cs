using System;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Songs.Timelines;
using GameEngine;
using Tech.General;
using WrenfoldTools.Code;

namespace WrenfoldTools.Songs;

/// <summary>One song of a sheet: a name and a table of the six items on its board.</summary>
internal sealed class SongVariation
{
    public SongVariation(SongSheet sheet, SheetEntry entry)
    {
        Sheet = sheet;
        Entry = entry;
        var columns = entry.Require("columns").Cells();
        Parameters = [.. columns.Where(SongItem.IsParameter)];
        Items = [.. entry.Entries("item").Select((line, slot) => new SongItem(this, slot, line, columns))];
        if (Items.Count != SongVariantData.SlotCount)
            throw entry.Fault($"\"{Name}\" has {Items.Count} items in place of {SongVariantData.SlotCount}");
    }

    public SongSheet Sheet { get; }

    /// <summary>The song's line, with all lines inside it.</summary>
    public SheetEntry Entry { get; }

    public string Name => Entry.Text;

    /// <summary>Family and name, as units of the curriculum write them.</summary>
    public string Path => $"{Sheet.Family}/{Name}";

    public Guid Id => NameGuid.From("Songs/" + Path);

    /// <summary>Family and name as an identifier, which is also the name of the song's picture.</summary>
    public string Key => AssetHelper.SanitizeMemberName(Sheet.Family + Name);

    /// <summary>The name of the song's show or document: the family, unless a line "show" names another.</summary>
    public string Show => Entry.Find("show")?.Text ?? Sheet.Family;

    /// <summary>The title that children and teachers see.</summary>
    public string Title => Entry.Require("title").Text;

    /// <summary>The words of the first verse, without repetitions.</summary>
    public string Verse => Entry.Require("verse").Text;

    /// <summary>The audio parameters that the items set. In the song data, the items of the first one also name the pictures on the board.</summary>
    public IReadOnlyList<string> Parameters { get; }

    public IReadOnlyList<SongItem> Items { get; }
}
