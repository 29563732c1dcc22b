using GameEngine;
using Velmont.Curriculum.Data.Documents;

namespace Client.Learning;

/// <summary>The loaded sprite of a curriculum icon.</summary>
public sealed class IconAssets(DocumentID documentID) : MappingInstance(documentID)
{
    public Sprite? Sprite { get; set; }
}
