/*
 * Holds one record of song data as read-only values and converts it to and from a binary form.
 * Create takes a filled Data object and Load fills one from a reader; both end in the private
 * constructor, which parses the id, sanitizes the item names and turns a missing second or third
 * parameter into empty text. Save writes the values in the sequence in which Load reads them, so
 * the two must change together.
 */
using System;
using System.Collections.Generic;
using System.IO;
using Tech.General;

namespace Client.Activities.Songs.Legacy.Data;

/// <summary>One playable song of the song data file: its family and up to three parameters with six items each.</summary>
public sealed class LegacySongSerializableChunk
{
    /// <summary>Not used at present.</summary>
    public const string SheetName = "MASTER";

    /// <summary>The placeholder of an item that is drawn at random from its parameter's list.</summary>
    public const string RandomItem = "*";

    /// <summary>
    /// Callers go through Create or Load, so the items of a chunk have passed SanitizeItemName.
    /// </summary>
    private LegacySongSerializableChunk(Data data)
    {
        ID = data.ID;
        // Guid.Parse throws on text that is not a GUID, so a bad id stops the construction.
        Guid = Guid.Parse(data.Guid);
        Name = data.Name;
        Song = data.Song;
        Param1 = data.Param1;
        Item1_1 = SanitizeItemName(data.Item1_1);
        Item1_2 = SanitizeItemName(data.Item1_2);
        Item1_3 = SanitizeItemName(data.Item1_3);
        Item1_4 = SanitizeItemName(data.Item1_4);
        Item1_5 = SanitizeItemName(data.Item1_5);
        Item1_6 = SanitizeItemName(data.Item1_6);
        // Null becomes empty here and for Param3, because Save passes both to BinaryWriter.Write,
        // which throws on a null string.
        Param2 = data.Param2 ?? "";
        Item2_1 = SanitizeItemName(data.Item2_1);
        Item2_2 = SanitizeItemName(data.Item2_2);
        Item2_3 = SanitizeItemName(data.Item2_3);
        Item2_4 = SanitizeItemName(data.Item2_4);
        Item2_5 = SanitizeItemName(data.Item2_5);
        Item2_6 = SanitizeItemName(data.Item2_6);
        Param3 = data.Param3 ?? "";
        Item3_1 = SanitizeItemName(data.Item3_1);
        Item3_2 = SanitizeItemName(data.Item3_2);
        Item3_3 = SanitizeItemName(data.Item3_3);
        Item3_4 = SanitizeItemName(data.Item3_4);
        Item3_5 = SanitizeItemName(data.Item3_5);
        Item3_6 = SanitizeItemName(data.Item3_6);
    }

    public int ID { get; }

    /// <summary>The song's id, by which activity data names it.</summary>
    public Guid Guid { get; }

    public string Name { get; }

    /// <summary>The key of the song's parameter lists, and the name of its song document if it has one. Without its digits it is the family.</summary>
    public string Song { get; }

    public string Param1 { get; }

    public string Item1_1 { get; }

    public string Item1_2 { get; }

    public string Item1_3 { get; }

    public string Item1_4 { get; }

    public string Item1_5 { get; }

    public string Item1_6 { get; }

    /// <summary>The name of the second parameter; empty if the song has none.</summary>
    public string Param2 { get; }

    public string Item2_1 { get; }

    public string Item2_2 { get; }

    public string Item2_3 { get; }

    public string Item2_4 { get; }

    public string Item2_5 { get; }

    public string Item2_6 { get; }

    /// <summary>The name of the third parameter; empty if the song has none.</summary>
    public string Param3 { get; }

    public string Item3_1 { get; }

    public string Item3_2 { get; }

    public string Item3_3 { get; }

    public string Item3_4 { get; }

    public string Item3_5 { get; }

    public string Item3_6 { get; }

    /// <summary>
    /// Builds a new list on each call, in slot order and counted from zero: Items1[3] is Item1_4.
    /// Save depends on this order too.
    /// </summary>
    public IReadOnlyList<string> Items1 => [Item1_1, Item1_2, Item1_3, Item1_4, Item1_5, Item1_6];

    public IReadOnlyList<string> Items2 => [Item2_1, Item2_2, Item2_3, Item2_4, Item2_5, Item2_6];

    public IReadOnlyList<string> Items3 => [Item3_1, Item3_2, Item3_3, Item3_4, Item3_5, Item3_6];

    public static LegacySongSerializableChunk Create(Data data) => new(data);

    /// <summary>
    /// An object initializer runs its assignments from top to bottom, so the order of these lines
    /// is the binary layout: one Int32, then 24 strings. Nothing in the stream names a field, so
    /// moving, adding or dropping a line shifts the values after it. A stream that ends early
    /// throws EndOfStreamException. The constructor sanitizes the items again, so a saved chunk
    /// comes back the same only if sanitizing leaves its own output unchanged.
    /// </summary>
    public static LegacySongSerializableChunk Load(BinaryReader reader) => Create(new Data
    {
        ID = reader.ReadInt32(),
        Guid = reader.ReadString(),
        Name = reader.ReadString(),
        Song = reader.ReadString(),
        Param1 = reader.ReadString(),
        Item1_1 = reader.ReadString(),
        Item1_2 = reader.ReadString(),
        Item1_3 = reader.ReadString(),
        Item1_4 = reader.ReadString(),
        Item1_5 = reader.ReadString(),
        Item1_6 = reader.ReadString(),
        Param2 = reader.ReadString(),
        Item2_1 = reader.ReadString(),
        Item2_2 = reader.ReadString(),
        Item2_3 = reader.ReadString(),
        Item2_4 = reader.ReadString(),
        Item2_5 = reader.ReadString(),
        Item2_6 = reader.ReadString(),
        Param3 = reader.ReadString(),
        Item3_1 = reader.ReadString(),
        Item3_2 = reader.ReadString(),
        Item3_3 = reader.ReadString(),
        Item3_4 = reader.ReadString(),
        Item3_5 = reader.ReadString(),
        Item3_6 = reader.ReadString(),
    });

    /// <summary>
    /// Lets the star through untouched, so that an item can still be compared with RandomItem after
    /// construction. Other values, null among them, go to the asset helper.
    /// </summary>
    public static string SanitizeItemName(string? name) => name == RandomItem ? name : AssetHelper.SanitizeMemberName(name);

    public void Save(BinaryWriter writer)
    {
        writer.Write(ID);
        // The order must match Load: 4 strings, 6 items, a parameter, 6 items, a parameter and 6
        // items, which makes 24. Guid.ToString gives the hyphenated form, which Guid.Parse
        // accepts.
        string[] texts = [Guid.ToString(), Name, Song, Param1, .. Items1, Param2, .. Items2, Param3, .. Items3];
        foreach (var text in texts)
            writer.Write(text);
    }

    /// <summary>The fields of a chunk as plain text, from which <see cref="Create"/> builds one.</summary>
    public sealed class Data
    {
        public int ID { get; set; }

        public string Guid { get; set; } = "";

        public string Name { get; set; } = "";

        public string Song { get; set; } = "";

        public string Param1 { get; set; } = "";

        /// <summary>
        /// Items may stay null, unlike the strings above, because the constructor passes them
        /// through SanitizeItemName, which takes null.
        /// </summary>
        public string? Item1_1 { get; set; }

        public string? Item1_2 { get; set; }

        public string? Item1_3 { get; set; }

        public string? Item1_4 { get; set; }

        public string? Item1_5 { get; set; }

        public string? Item1_6 { get; set; }

        /// <summary>
        /// Null is allowed and stands for no second parameter; the constructor stores it as empty
        /// text.
        /// </summary>
        public string? Param2 { get; set; }

        public string? Item2_1 { get; set; }

        public string? Item2_2 { get; set; }

        public string? Item2_3 { get; set; }

        public string? Item2_4 { get; set; }

        public string? Item2_5 { get; set; }

        public string? Item2_6 { get; set; }

        public string? Param3 { get; set; }

        public string? Item3_1 { get; set; }

        public string? Item3_2 { get; set; }

        public string? Item3_3 { get; set; }

        public string? Item3_4 { get; set; }

        public string? Item3_5 { get; set; }

        public string? Item3_6 { get; set; }
    }
}
