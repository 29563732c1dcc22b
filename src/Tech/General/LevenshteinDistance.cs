using System;
using System.Collections.Generic;

namespace Tech.General;

/// <summary>Computes the smallest number of insertions, deletions and replacements that turn one text or phoneme sequence into another.</summary>
public static class LevenshteinDistance
{
    public static int Compute(string s, string t) => Compute<char>(s, t);

    public static int Compute(ReadOnlySpan<int> s, ReadOnlySpan<int> t) => Compute<int>(s, t);

    /// <summary>Not used at present.</summary>
    public static int ComputePhonemes(string[] s, string[] t) => Compute<string>(s, t);

    /// <summary>Returns the candidate with the smallest distance, and the first one in a tie; "" if there are no candidates.</summary>
    public static string GetClosestMatch(string valueToFind, IEnumerable<string> possibleValues)
    {
        var best = "";
        var bestDistance = int.MaxValue;
        foreach (var candidate in possibleValues)
        {
            var distance = Compute(valueToFind, candidate);
            if (distance >= bestDistance)
                continue;
            best = candidate;
            bestDistance = distance;
        }

        return best;
    }

    private static int Compute<T>(ReadOnlySpan<T> s, ReadOnlySpan<T> t) where T : IEquatable<T>
    {
        // The distances from the prefix of s read so far to each prefix of t.
        var distances = new int[t.Length + 1];
        for (var j = 0; j <= t.Length; j++)
            distances[j] = j;
        for (var i = 1; i <= s.Length; i++)
        {
            var diagonal = distances[0];
            distances[0] = i;
            for (var j = 1; j <= t.Length; j++)
            {
                var replaced = diagonal + (s[i - 1].Equals(t[j - 1]) ? 0 : 1);
                diagonal = distances[j];
                distances[j] = Math.Min(replaced, Math.Min(distances[j], distances[j - 1]) + 1);
            }
        }

        return distances[t.Length];
    }
}
