/*
 * Stores a word with its part of speech and its topic, phonics and storybook levels, and exposes
 * its text as the search key. Save and Load write and read the fields in one fixed order, with the
 * enum lists going through WriteEnumList and ReadEnumList. The data has no field names or version
 * number, so a change to one side needs the same change on the other.
 */
using System;
using System.Collections.Generic;
using System.IO;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Utility;

namespace Client.ContentSystem.Old;

/// <summary>A curriculum word in the legacy binary format. Not used at present.</summary>
/// <remarks>The program uses <see cref="Velmont.Curriculum.Data.Objects.CurriculumWord"/>.</remarks>
public sealed class CurriculumWord : ISearchable
{
    public string Text { get; set; } = "";

    public Guid Guid { get; set; }

    public PartOfSpeech PartOfSpeech { get; set; }

    public List<WrenfoldStorybookSubLevel> WrenfoldSubLevelList { get; set; } = [];

    public List<WrenfoldPhonicsLevel> WrenfoldPhonicsLevelList { get; set; } = [];

    public List<WrenfoldTopic> WrenfoldTopicList { get; set; } = [];

    public string Key => Text;

    public List<string?> SupplementaryTerms => [Text];

    /// <summary>
    /// Writes the count and then each value as a 32-bit integer, so a list of two takes 12 bytes. A
    /// value outside the range of int makes Convert.ToInt32 throw.
    /// </summary>
    public static void WriteEnumList<TEnum>(BinaryWriter writer, List<TEnum> values)
        where TEnum : struct, Enum
    {
        writer.Write(values.Count);
        foreach (var value in values)
            writer.Write(Convert.ToInt32(value));
    }

    /// <summary>Reads one value at a time, so that a corrupt count cannot cause a huge allocation.</summary>
    public static List<TEnum> ReadEnumList<TEnum>(BinaryReader reader)
        where TEnum : struct, Enum
    {
        List<TEnum> values = [];
        // A count of zero or less gives an empty list. Enum.ToObject accepts numbers that the enum
        // does not define, so an unknown value is kept and does not fail here.
        for (var left = reader.ReadInt32(); left > 0; left--)
            values.Add((TEnum)Enum.ToObject(typeof(TEnum), reader.ReadInt32()));
        return values;
    }

    /// <summary>
    /// The order is text, GUID as a string, part of speech, topics, phonics levels, sub-levels, and
    /// Load depends on it.
    /// </summary>
    public void Save(BinaryWriter writer)
    {
        writer.Write(Text);
        writer.Write(Guid.ToString());
        writer.Write((int)PartOfSpeech);
        WriteEnumList(writer, WrenfoldTopicList);
        WriteEnumList(writer, WrenfoldPhonicsLevelList);
        WriteEnumList(writer, WrenfoldSubLevelList);
    }

    /// <summary>
    /// Overwrites this instance and returns it, so that creating and loading can be one expression.
    /// If a read fails midway, the fields read before it keep their new values.
    /// </summary>
    public CurriculumWord Load(BinaryReader reader)
    {
        Text = reader.ReadString();
        Guid = Guid.Parse(reader.ReadString());
        PartOfSpeech = (PartOfSpeech)reader.ReadInt32();
        WrenfoldTopicList = ReadEnumList<WrenfoldTopic>(reader);
        WrenfoldPhonicsLevelList = ReadEnumList<WrenfoldPhonicsLevel>(reader);
        WrenfoldSubLevelList = ReadEnumList<WrenfoldStorybookSubLevel>(reader);
        return this;
    }

    public override string ToString() => $"{Text} : {Guid}";
}
