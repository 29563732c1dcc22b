using System;
using System.Collections.Generic;
using System.Linq;
using Client.TeacherPlatform.Sections.Common;

namespace Client.TeacherPlatform.Utility.ClassSelection;

/// <summary>Shortens the name of a class to the word or initial that its badge shows.</summary>
public static class ClassAbbreviation
{
    /// <summary>The length up to which a word such as "2B" is shown whole.</summary>
    private const int LongestWholeWord = 3;

    /// <summary>
    /// If other names begin with the same word, returns the first word that differs from the most similar one. If there is no such name or word, returns
    /// the initial of the name.
    /// </summary>
    /// <remarks>Of a long word, only the initial is returned.</remarks>
    /// <param name="names">The names of all classes.</param>
    public static string Of(string name, IEnumerable<string> names)
    {
        var words = Words(name);
        var shared = names.Where(other => other != name).Select(other => CountSharedWords(words, Words(other))).DefaultIfEmpty().Max();
        if (shared == 0 || shared >= words.Length)
            return InitialBadge.InitialOf(name.TrimStart());
        return words[shared].Length <= LongestWholeWord ? words[shared] : InitialBadge.InitialOf(words[shared]);
    }

    private static string[] Words(string name) => name.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    private static int CountSharedWords(string[] words, string[] others) =>
        words.Zip(others).TakeWhile(static pair => string.Equals(pair.First, pair.Second, StringComparison.OrdinalIgnoreCase)).Count();
}
