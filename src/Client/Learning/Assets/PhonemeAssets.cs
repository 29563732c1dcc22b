using GameEngine;
using Velmont.Curriculum.Data.Documents;

namespace Client.Learning;

public sealed class PhonemeAssets(DocumentID documentID) : MappingInstance(documentID)
{
    public AudioClip? AudioClip { get; set; }
}
