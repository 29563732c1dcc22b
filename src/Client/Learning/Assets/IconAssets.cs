using GameEngine;
using Velmont.Curriculum.Data.Documents;

namespace Client.Learning;

public sealed class IconAssets(DocumentID documentID) : MappingInstance(documentID)
{
    public Sprite? Sprite { get; set; }
}
