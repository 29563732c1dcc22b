namespace GameEngine;

/// <summary>Converts the private-use forms of Thai letters and marks back to plain characters, which the shaper positions itself.</summary>
internal static class ThaiMarks
{
    private const char First = '\uF700';

    /// <summary>The plain characters for the private-use ones from U+F700 to U+F71A.</summary>
    private const string Plain =
        "\u0E10\u0E34\u0E35\u0E36\u0E37\u0E48\u0E49\u0E4A\u0E4B\u0E4C\u0E48\u0E49\u0E4A\u0E4B\u0E4C\u0E0D"
        + "\u0E31\u0E4D\u0E47\u0E48\u0E49\u0E4A\u0E4B\u0E4C\u0E38\u0E39\u0E3A";

    public static char ToPlain(char character)
    {
        var index = character - First;
        return (uint)index < (uint)Plain.Length ? Plain[index] : character;
    }
}
