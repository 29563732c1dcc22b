using System.Collections.Generic;
using System.Linq;

namespace Velmont.Curriculum.Data.Documents;

/// <summary>Extension methods for collections of document links.</summary>
public static class CollectionExtensions
{
    /// <summary>Resolves links to documents, with null for each missing one.</summary>
    public static List<T?> FromLinks<T>(this IEnumerable<DocumentLink<T>> links) => [.. links.Select(static link => link.Get())];
}
