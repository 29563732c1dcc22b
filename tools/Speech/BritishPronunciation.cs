using System.Collections.Generic;

namespace WrenfoldTools.Speech;

/// <summary>Derives how the British pronounce a word from its American phonemes: they say an r only before a vowel.</summary>
internal static class BritishPronunciation
{
    private const string Vowels = "AEIOU";

    private const string Schwa = "AH";

    /// <returns>The American phonemes themselves if the British pronounce the word in the same way.</returns>
    public static string Of(string american)
    {
        var phonemes = american.Split(' ');
        var british = new List<string>();
        for (var i = 0; i < phonemes.Length; i++)
        {
            var isBeforeVowel = i + 1 < phonemes.Length && IsVowel(phonemes[i + 1]);
            switch (phonemes[i])
            {
                case "ER":
                    british.Add(Schwa);
                    if (isBeforeVowel)
                        british.Add("R");
                    break;
                case "R" when i > 0 && !isBeforeVowel:
                    // "Pear" and "ear" end in a schwa, but "car" and "door" only in a long vowel.
                    if (phonemes[i - 1] is not ("AA" or "AO" or "OW"))
                        british.Add(Schwa);
                    break;
                default:
                    british.Add(phonemes[i]);
                    break;
            }
        }

        return string.Join(' ', british);
    }

    private static bool IsVowel(string phoneme) => Vowels.Contains(phoneme[0]);
}
