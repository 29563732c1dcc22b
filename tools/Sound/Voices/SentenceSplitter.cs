using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;

namespace WrenfoldTools.Sound;

/// <summary>Splits a spoken text into its sentences, in all languages of the tutor.</summary>
internal static partial class SentenceSplitter
{
    /// <summary>
    /// Returns the sentences without the blanks between them. Pieces with nothing to say are left out, but a text of only such pieces is returned whole.
    /// </summary>
    public static IReadOnlyList<string> Split(string text)
    {
        var sentences = SentenceBoundary().Split(text).Where(static piece => piece.Any(char.IsLetterOrDigit)).ToArray();
        return sentences.Length > 0 ? sentences : [text];
    }

    /// <summary>
    /// The blanks after an end mark and an optional closing quotation mark. A small letter after them continues the sentence, as in
    /// "Hello!" says Ben, and so does a name after a title. Chinese and Japanese have no blanks there, but the tutor's Chinese is written in Latin
    /// letters, each syllable with the number of its tone: "ni3 hao3! kan4 kan5."
    /// </summary>
    [GeneratedRegex("""(?<=[.!?]["'”’»]?)(?<!\b(Mr|Mrs|Ms|Dr)\.)\s+(?!\p{Ll})|(?<=\p{L}\d[.!?])\s+|(?<=[。！？])(?![”」』])""", RegexOptions.ExplicitCapture)]
    private static partial Regex SentenceBoundary();
}
