using System.Text;

namespace Tech.Localisation;

/// <summary>Replaces Thai marks with the positioned forms that fonts have in the private-use area.</summary>
/// <remarks>A mark moves to the left above a tall consonant, and down if there is no vowel between the two.</remarks>
public static class ThaiStringFormatter
{
    private const char SaraAa = '\u0E32';
    private const char SaraAm = '\u0E33';
    private const char Nikhahit = '\u0E4D';
    private const char NikhahitLeft = '\uF711';

    /// <returns>Null if there is no text.</returns>
    public static string? Format(string? text)
    {
        if (string.IsNullOrEmpty(text))
            return null;
        var result = new StringBuilder(text.Length);
        for (var i = 0; i < text.Length; i++)
        {
            if (!IsTop(text[i]) || i == 0)
            {
                result.Append(Letter(text, i));
            }
            else if (i + 1 < text.Length && text[i + 1] is SaraAm or Nikhahit && IsBaseAsc(Carrier(text, i)))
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
        if (IsBaseAsc(carrier))
            return (char)(tone - '\u0E48' + '\uF705');
        if (IsBase(carrier))
            return index + 1 < text.Length && text[index + 1] is SaraAm or Nikhahit ? tone : (char)(tone - '\u0E48' + '\uF70A');
        return index >= 2 && IsUpper(carrier) && IsBaseAsc(text[index - 2]) ? ToneLeft(tone) : tone;
    }

    private static char Letter(string text, int index)
    {
        var letter = text[index];
        var before = index > 0 ? text[index - 1] : default;
        if (IsUpper(letter) && IsBaseAsc(before))
            return UpperLeft(letter);
        if (IsLower(letter) && IsBaseDesc(before))
            return (char)(letter - '\u0E38' + '\uF718');
        if (index + 1 == text.Length || !IsLower(text[index + 1]))
            return letter;
        return letter switch
        {
            '\u0E10' => '\uF700',
            '\u0E0D' => '\uF70F',
            _ => letter,
        };
    }

    /// <summary>Returns the consonant that a tone mark sits on, skipping a vowel written below it.</summary>
    private static char Carrier(string text, int index) =>
        index >= 2 && IsLower(text[index - 1]) ? text[index - 2] : text[index - 1];

    private static char ToneLeft(char tone) => (char)(tone - '\u0E48' + '\uF713');

    private static char UpperLeft(char mark) => mark switch
    {
        '\u0E31' => '\uF710',
        '\u0E47' => '\uF712',
        Nikhahit => NikhahitLeft,
        _ => (char)(mark - '\u0E34' + '\uF701'),
    };

    private static bool IsTop(char letter) => letter is >= '\u0E48' and <= '\u0E4C';

    private static bool IsLower(char letter) => letter is >= '\u0E38' and <= '\u0E3A';

    private static bool IsUpper(char letter) => letter is '\u0E31' or >= '\u0E34' and <= '\u0E37' or '\u0E47' or Nikhahit;

    private static bool IsBase(char letter) => letter is >= '\u0E01' and <= '\u0E30' or '\u0E40' or '\u0E41';

    private static bool IsBaseAsc(char letter) => letter is '\u0E1B' or '\u0E1D' or '\u0E1F' or '\u0E2C';

    private static bool IsBaseDesc(char letter) => letter is '\u0E0E' or '\u0E0F';
}
