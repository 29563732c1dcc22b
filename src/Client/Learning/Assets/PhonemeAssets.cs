using GameEngine;
using Velmont.Curriculum.Data.Documents;

namespace Client.Learning;

/// <summary>The loaded sound of a phoneme.</summary>
public sealed class PhonemeAssets(DocumentID documentID) : MappingInstance(documentID)
{
    public AudioClip? AudioClip { get; set; }
}
