using System.Collections.Generic;

namespace Velmont.Curriculum.Data.Utility;

/// <summary>Something that a search for a text can find.</summary>
public interface ISearchable
{
    string? Key { get; }

    /// <summary>Further texts that count.</summary>
    List<string?> SupplementaryTerms { get; }
}
