using System.Linq;
using System.Runtime.Serialization;

namespace Velmont.Curriculum.Data.Documents;

public partial class StructureDocument
{
    [OnDeserialized]
    private void DropRepeatedWords(StreamingContext context)
    {
        foreach (var slot in InputWords.Keys.ToArray())
            InputWords[slot] = [.. (InputWords[slot] ?? []).Distinct()];
    }
}
