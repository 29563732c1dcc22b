using System.Collections.Generic;
using System.IO;
using Tech.Localisation;
using Velmont.Curriculum.Data.Translatables;

namespace Client.Activities;

/// <summary>A question and its possible answers.</summary>
public sealed class LanguageRevisionInputData
{
    public SentenceInputData? Question { get; set; }

    public List<SentenceInputData> Responses { get; set; } = [];

    /// <summary>Reads the question from the old binary format, and skips the rest. Not used at present.</summary>
    public void Read(BinaryReader reader)
    {
        if (reader.ReadInt32() == 1)
        {
            var text = new TeachingTranslatable<string> { [TeachingCulture.EnglishUk] = reader.ReadString() };
            Question = new SentenceInputData { Text = text, Speaker = (Speaker)reader.ReadInt32() };
        }

        if (reader.ReadInt32() != 1)
            return;
        reader.ReadString();
        reader.ReadInt32();
        for (var words = reader.ReadInt32(); words > 0; words--)
            reader.ReadString();
    }
}
