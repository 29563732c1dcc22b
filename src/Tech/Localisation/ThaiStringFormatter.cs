using System.Text;

namespace Tech.Localisation;

/// <summary>Replaces Thai letters and marks with the positioned forms that some fonts have in the private-use area.</summary>
/// <remarks>
/// Marks above a tall consonant move to the left. A tone mark also moves down if there is no vowel above its consonant. The program's own fonts lack these
/// forms, so the engine converts them back to plain characters and positions the marks itself.
/// </remarks>
public static class ThaiStringFormatter
{
    private const char SaraAa = '\u0E32';
    private const char SaraAm = '\u0E33';
    private const char Nikhahit = '\u0E4D';
    private const char NikhahitLeft = '\uF711';

    // The first characters of ranges. Each range of positioned forms has the order of the marks that it replaces.
    private const char Tones = '\u0E48';
    private const char TonesLowAndLeft = '\uF705';
    private const char TonesLow = '\uF70A';
    private const char TonesLeft = '\uF713';
    private const char VowelsAbove = '\u0E34';
    private const char VowelsAboveLeft = '\uF701';
    private const char VowelsBelow = '\u0E38';
    private const char VowelsBelowLow = '\uF718';

    /// <returns>Null if there is no text.</returns>
    public static string? Format(string? text)
    {
        if (string.IsNullOrEmpty(text))
            return null;
        var result = new StringBuilder(text.Length);
        for (var i = 0; i < text.Length; i++)
        {
            if (!IsTopMark(text[i]) || i == 0)
            {
                result.Append(Letter(text, i));
            }
            else if (i + 1 < text.Length && text[i + 1] is SaraAm or Nikhahit && IsTall(Carrier(text, i)))
            {
                // The vowel's ring must be drawn below the tone mark, so split the vowel into its parts.
                result.Append(NikhahitLeft).Append(ToneLeft(text[i]));
                i++;
                if (text[i] == SaraAm)
                    result.Append(SaraAa);
            }
            else
            {
                result.Append(Tone(text, i));
            }
        }

        return result.ToString();
    }

    private static char Tone(string text, int index)
    {
        var tone = text[index];
        var carrier = Carrier(text, index);
        if (IsTall(carrier))
            return (char)(tone - Tones + TonesLowAndLeft);
        if (IsBase(carrier))
            return index + 1 < text.Length && text[index + 1] is SaraAm or Nikhahit ? tone : (char)(tone - Tones + TonesLow);
        return index >= 2 && IsMarkAbove(carrier) && IsTall(text[index - 2]) ? ToneLeft(tone) : tone;
    }

    private static char Letter(string text, int index)
    {
        var letter = text[index];
        var before = index > 0 ? text[index - 1] : default;
        if (IsMarkAbove(letter) && IsTall(before))
            return MarkAboveLeft(letter);
        if (IsMarkBelow(letter) && IsDeep(before))
            return (char)(letter - VowelsBelow + VowelsBelowLow);
        if (index + 1 == text.Length || !IsMarkBelow(text[index + 1]))
            return letter;
        // These consonants lose their lower part, which would touch the mark below.
        return letter switch
        {
            '\u0E10' => '\uF700',
            '\u0E0D' => '\uF70F',
            _ => letter,
        };
    }

    /// <summary>Returns what a top mark sits on: the consonant, or the vowel directly above it. A vowel below the consonant is skipped.</summary>
    private static char Carrier(string text, int index) =>
        index >= 2 && IsMarkBelow(text[index - 1]) ? text[index - 2] : text[index - 1];

    private static char ToneLeft(char tone) => (char)(tone - Tones + TonesLeft);

    private static char MarkAboveLeft(char mark) => mark switch
    {
        '\u0E31' => '\uF710',
        '\u0E47' => '\uF712',
        Nikhahit => NikhahitLeft,
        _ => (char)(mark - VowelsAbove + VowelsAboveLeft),
    };

    /// <summary>Whether a mark belongs above all others: a tone mark or the sign of a silent letter.</summary>
    private static bool IsTopMark(char letter) => letter is >= '\u0E48' and <= '\u0E4C';

    /// <summary>Whether a mark is written below its consonant.</summary>
    private static bool IsMarkBelow(char letter) => letter is >= '\u0E38' and <= '\u0E3A';

    /// <summary>Whether a mark is written directly above its consonant, below any tone mark.</summary>
    private static bool IsMarkAbove(char letter) => letter is '\u0E31' or >= '\u0E34' and <= '\u0E37' or '\u0E47' or Nikhahit;

    private static bool IsBase(char letter) => letter is >= '\u0E01' and <= '\u0E30' or '\u0E40' or '\u0E41';

    /// <summary>Whether a consonant is so tall that marks above it must move to the left.</summary>
    private static bool IsTall(char letter) => letter is '\u0E1B' or '\u0E1D' or '\u0E1F' or '\u0E2C';

    /// <summary>Whether a consonant reaches so far down that marks below it must move down.</summary>
    private static bool IsDeep(char letter) => letter is '\u0E0E' or '\u0E0F';
}
