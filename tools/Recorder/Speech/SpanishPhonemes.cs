using System;
using System.Linq;
using System.Text;
using System.Text.RegularExpressions;
using WrenfoldTools.Content;

namespace Recorder.Speech;

/// <summary>Converts the Spanish texts of the tutor to the phonemes of the speech model.</summary>
internal static partial class SpanishPhonemes
{
    /// <summary>The symbols of espeak-ng, with those of the model.</summary>
    private static readonly (string Old, string New)[] Symbols =
        [("a^ɪ", "I"), ("a^ʊ", "W"), ("e^ɪ", "A"), ("o^ʊ", "O"), ("ɔ^ɪ", "Y"), ("d^ʒ", "ʤ"), ("t^ʃ", "ʧ"), ("^", ""), ("-", "")];

    /// <summary>Returns the phonemes of a text, with the punctuation marks that shape its melody.</summary>
    /// <remarks>The dash after an exclamation such as "¡Hola!" makes the pause there long enough to be found.</remarks>
    public static string Transcribe(string text) => string.Join(' ', Clause().Matches(text)
        .Where(static clause => clause.Value.Any(char.IsLetter))
        .Select(static clause => Pronounce(clause.Groups[1].Value.Trim()) + (clause.Groups[2].Value is [.., var last] ? last : '.')))
        .Replace("! ", "! — ", StringComparison.Ordinal);

    private static string Pronounce(string words)
    {
        var ipa = Encoding.UTF8.GetString(ExternalProgram.Run("espeak-ng", "espeak-ng", "-v", "es-419", "-q", "--ipa", "--tie=^", "--", words));
        return Symbols.Aggregate(ipa.Replace('\n', ' ').Trim(), static (text, symbol) => text.Replace(symbol.Old, symbol.New, StringComparison.Ordinal));
    }

    [GeneratedRegex("([^.!?,;:¡¿]+)([.!?,;:]*)")]
    private static partial Regex Clause();
}
