using System;
using System.Collections.Frozen;
using System.Collections.Generic;
using System.Linq;
using System.Text;
using Client.Localisation;

namespace Client.Account;

/// <summary>
/// Spells names in the letters a to z: Cyrillic, kana and Hangul as they sound, and an accented letter as the plain one, followed by its accent.
/// </summary>
/// <remarks>
/// A name field converts its text after every key press, so a text can begin with the result of earlier conversions. Chinese and Thai are not
/// converted. The caller removes the accents and all other characters that are not letters from a to z.
/// </remarks>
internal static class LatinSpelling
{
    private const char SmallTsu = 'っ';
    private const int KatakanaToHiragana = 'あ' - 'ア';

    private static readonly FrozenDictionary<char, string> Letters = Read(
        "ß ss,æ ae,œ oe,ø o,đ d,ð d,þ th,ł l,ı i,"
        + "а a,б b,в v,г g,ґ g,д d,е e,є ye,ё yo,ж zh,з z,и i,і i,ї yi,й y,к k,л l,м m,н n,о o,п p,р r,с s,т t,у u,ў u,ф f,х kh,ц ts,ч ch,ш sh,"
        + "щ shch,ъ ,ы y,ь ,э e,ю yu,я ya,"
        + "あ a,い i,う u,え e,お o,か ka,き ki,く ku,け ke,こ ko,が ga,ぎ gi,ぐ gu,げ ge,ご go,さ sa,し shi,す su,せ se,そ so,ざ za,じ ji,ず zu,ぜ ze,"
        + "ぞ zo,た ta,ち chi,つ tsu,て te,と to,だ da,ぢ ji,づ zu,で de,ど do,な na,に ni,ぬ nu,ね ne,の no,は ha,ひ hi,ふ fu,へ he,ほ ho,ば ba,び bi,"
        + "ぶ bu,べ be,ぼ bo,ぱ pa,ぴ pi,ぷ pu,ぺ pe,ぽ po,ま ma,み mi,む mu,め me,も mo,や ya,ゆ yu,よ yo,ら ra,り ri,る ru,れ re,ろ ro,わ wa,を o,"
        + "ん n,ゔ vu");

    private static readonly FrozenDictionary<char, string> UkrainianLetters = Read("г h,и y");

    /// <summary>Small kana, which change the vowel of the syllable before them.</summary>
    private static readonly FrozenDictionary<char, string> SmallKana = Read("ゃ ya,ゅ yu,ょ yo,ぁ a,ぃ i,ぅ u,ぇ e,ぉ o");

    // A Korean syllable decomposes into an initial consonant, a vowel and perhaps a final consonant, whose characters are consecutive.
    private static readonly string[] KoreanInitials = "g,kk,n,d,tt,r,m,b,pp,s,ss,,j,jj,ch,k,t,p,h".Split(',');
    private static readonly string[] KoreanVowels = "a,ae,ya,yae,eo,e,yeo,ye,o,wa,wae,oe,yo,u,wo,we,wi,yu,eu,ui,i".Split(',');
    private static readonly string[] KoreanFinals = "k,k,k,n,n,n,t,l,k,m,l,l,l,p,l,m,p,p,t,t,ng,t,t,k,t,p,t".Split(',');

    public static string Convert(string name)
    {
        // Emoji and rare Chinese characters have no Latin spelling, and half of a surrogate pair cannot be normalized.
        var text = string.Concat(name.Where(static character => !char.IsSurrogate(character)));
        var result = new StringBuilder();
        var doublesConsonant = false;
        // Form KC composes accents, and replaces wide and narrow forms of letters.
        foreach (var character in text.Normalize(NormalizationForm.FormKC))
        {
            var letter = character is >= 'ァ' and <= 'ヴ' ? (char)(character + KatakanaToHiragana) : char.ToLowerInvariant(character);
            if (letter == SmallTsu)
            {
                doublesConsonant = true;
                continue;
            }

            if (SmallKana.TryGetValue(letter, out var vowel))
            {
                ReplaceVowel(result, vowel);
                continue;
            }

            if (IsLongVowel(result, letter))
                continue;
            var spelling = Spell(letter);
            if (doublesConsonant && spelling.Length > 1)
                result.Append(spelling[0] == 'c' ? 't' : spelling[0]);
            doublesConsonant = false;
            result.Append(char.IsUpper(character) && spelling.Length > 0 ? char.ToUpperInvariant(spelling[0]) + spelling[1..] : spelling);
        }

        return result.ToString();
    }

    private static FrozenDictionary<char, string> Read(string table)
    {
        var letters = new Dictionary<char, string>();
        foreach (var entry in table.Split(','))
            letters[entry[0]] = entry[2..];
        return letters.ToFrozenDictionary();
    }

    private static string Spell(char letter)
    {
        if (LocalisationManager.Language == Language.Ukrainian && UkrainianLetters.TryGetValue(letter, out var ukrainian))
            return ukrainian;
        if (Letters.TryGetValue(letter, out var spelling))
            return spelling;
        var parts = new StringBuilder();
        foreach (var part in letter.ToString().Normalize(NormalizationForm.FormD))
        {
            parts.Append(part switch
            {
                >= '\u1100' and <= '\u1112' => KoreanInitials[part - '\u1100'],
                >= '\u1161' and <= '\u1175' => KoreanVowels[part - '\u1161'],
                >= '\u11A8' and <= '\u11C2' => KoreanFinals[part - '\u11A8'],
                _ => part.ToString(),
            });
        }

        return parts.ToString();
    }

    /// <summary>Adds a small kana: "ki" and "ya" become "kya", "shi" and "ya" become "sha", "fu" and "i" become "fi", and "u" and "i" become "wi".</summary>
    private static void ReplaceVowel(StringBuilder result, string vowel)
    {
        var followsU = result.Length > 0 && char.ToLowerInvariant(result[^1]) == 'u';
        if (result.Length > 0)
            result.Length--;
        var text = result.ToString().ToLowerInvariant();
        // A "u" without a consonant sounds like "w" before another vowel.
        if (followsU && vowel is ("a" or "i" or "e" or "o") && (text.Length == 0 || "aeiou".Contains(text[^1])))
            result.Append('w');
        var dropsY = text.EndsWith("sh", StringComparison.Ordinal) || text.EndsWith("ch", StringComparison.Ordinal) || text.EndsWith('j');
        result.Append(dropsY ? vowel[^1..] : vowel);
    }

    /// <summary>Whether a kana only makes the vowel before it longer, which Latin letters do not show.</summary>
    private static bool IsLongVowel(StringBuilder result, char letter) =>
        result.Length > 0 && (letter, char.ToLowerInvariant(result[^1])) is ('う', 'o' or 'u') or ('お', 'o');
}
