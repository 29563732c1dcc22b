using System.Collections.Generic;
using System.Linq;

namespace Velmont.Curriculum.Data.Documents;

public static class CollectionExtensions
{
    /// <summary>The documents behind the links; null stands for one that is not there.</summary>
    public static List<T?> FromLinks<T>(this IEnumerable<DocumentLink<T>> links) => [.. links.Select(static link => link.Get())];
}
