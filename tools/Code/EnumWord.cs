using System;

namespace WrenfoldTools.Code;

/// <summary>Reads the words in sources that stand for members of enumerations.</summary>
public static class EnumWord
{
    /// <exception cref="FormatException">There is no such member. The message lists all members.</exception>
    public static T Parse<T>(string word) where T : struct, Enum =>
        // .NET would also accept any number, and combine the members of a list.
        word is [>= 'A', ..] && !word.Contains(',') && Enum.TryParse<T>(word, ignoreCase: true, out var member)
            ? member
            : throw new FormatException($"\"{word}\" is none of {string.Join(", ", Enum.GetNames<T>()).ToLowerInvariant()}");
}
