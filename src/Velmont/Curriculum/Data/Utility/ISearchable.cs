using System.Collections.Generic;

namespace Velmont.Curriculum.Data.Utility;

/// <summary>An item that can be found by a text search. Activities, lessons, levels and words implement it, but nothing searches them at present.</summary>
public interface ISearchable
{
    string? Key { get; }

    /// <summary>Additional texts to match against.</summary>
    List<string?> SupplementaryTerms { get; }
}
