/*
 * Filters and sorts items by a rank that GetRank computes from their key and supplementary terms.
 * Items of rank 0 are dropped, and those of equal rank keep their input order. The query is lazy,
 * so ranks are computed anew at each enumeration.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Velmont.Curriculum.Data.Utility;

namespace Client.TeacherPlatform.Utility;

/// <summary>Searches lessons and activities for a text. Not used at present.</summary>
public static class Search
{
    private const int KeyRank = 50;
    private const int TermRank = 10;

    /// <summary>Returns all matching items, the one with the lowest rank first.</summary>
    public static IEnumerable<ISearchable> ByString(IEnumerable<ISearchable> items, string pattern, bool onlyUseKey) => items
        .Select(item => (Item: item, Rank: GetRank(item, pattern, onlyUseKey)))
        .Where(static ranked => ranked.Rank > 0)
        .OrderBy(static ranked => ranked.Rank)
        .Select(static ranked => ranked.Item);

    /// <summary>
    /// A match in the key and in two terms gives 50 + 2 * 10 = 70, or 50 if only the key counts.
    /// </summary>
    public static int GetRank(ISearchable item, string pattern, bool onlyUseKey) =>
        (CaseInsensitiveContains(item.Key, pattern) ? KeyRank : 0)
        + (onlyUseKey ? 0 : TermRank * item.SupplementaryTerms.Count(term => CaseInsensitiveContains(term, pattern)));

    /// <summary>
    /// A null text never matches, while an empty value matches any other text.
    /// </summary>
    public static bool CaseInsensitiveContains(string? text, string value, StringComparison comparison = StringComparison.CurrentCultureIgnoreCase) =>
        text?.Contains(value, comparison) == true;
}
