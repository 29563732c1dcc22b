using System.Text;

namespace Tech.Localisation;

/// <summary>Replaces Thai marks by the ready-placed forms that fonts carry in the private-use area.</summary>
/// <remarks>A mark stands further left above a tall consonant, and lower where no vowel is between the two.</remarks>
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
                // The ring of the vowel belongs below the tone mark, so the vowel is taken apart.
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

    private static char Tone(string text, int place)
    {
        var tone = text[place];
        var carrier = Carrier(text, place);
        if (IsBaseAsc(carrier))
            return (char)(tone - '\u0E48' + '\uF705');
        if (IsBase(carrier))
            return place + 1 < text.Length && text[place + 1] is SaraAm or Nikhahit ? tone : (char)(tone - '\u0E48' + '\uF70A');
        return place >= 2 && IsUpper(carrier) && IsBaseAsc(text[place - 2]) ? ToneLeft(tone) : tone;
    }

    private static char Letter(string text, int place)
    {
        var letter = text[place];
        var before = place > 0 ? text[place - 1] : default;
        if (IsUpper(letter) && IsBaseAsc(before))
            return UpperLeft(letter);
        if (IsLower(letter) && IsBaseDesc(before))
            return (char)(letter - '\u0E38' + '\uF718');
        if (place + 1 == text.Length || !IsLower(text[place + 1]))
            return letter;
        return letter switch
        {
            '\u0E10' => '\uF700',
            '\u0E0D' => '\uF70F',
            _ => letter,
        };
    }

    /// <summary>Returns the consonant that a tone mark sits on, skipping a vowel written below it.</summary>
    private static char Carrier(string text, int place) =>
        place >= 2 && IsLower(text[place - 1]) ? text[place - 2] : text[place - 1];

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
