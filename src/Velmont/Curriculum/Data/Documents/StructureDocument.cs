using System.Linq;
using System.Runtime.Serialization;

namespace Velmont.Curriculum.Data.Documents;

/// <summary>A sentence, which can have gaps, and the words that fit into them.</summary>
public partial class StructureDocument
{
    // Authors may list a word twice, and would get each of its sentences twice.
    [OnDeserialized]
    private void DropRepeatedWords(StreamingContext context)
    {
        foreach (var slot in InputWords.Keys.ToArray())
            InputWords[slot] = [.. (InputWords[slot] ?? []).Distinct()];
    }
}
