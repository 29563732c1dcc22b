using System.Text;
using Tech.Speech.Recognizers.Sphinx;

namespace Tests.Speech;

/// <summary>A speech dictionary of a few words. Some have two pronunciations, and some sound alike.</summary>
internal static class SmallSpeechDictionary
{
    public static SphinxDictionary Words { get; } = Read(
        "A\tAH", "A(2)\tEY", "ATE\tEY T", "CAT\tK AE T", "DOG\tD AO G", "EIGHT\tEY T", "IT'S\tIH T S", "READ\tR IY D", "READ(2)\tR EH D",
        "THE\tDH AH", "THE(2)\tDH IY");

    /// <param name="lines">Words in capitals, each followed by a tab and its phonemes.</param>
    public static SphinxDictionary Read(params string[] lines) => new(Encoding.UTF8.GetBytes(string.Join('\n', lines)));
}
