using System.Linq;
using Client.CurriculumObjects;
using Client.TeacherPlatform;
using GameEngine;
using Velmont.Curriculum.Data.Documents;

namespace Client.Learning;

/// <summary>A word's picture and sound.</summary>
public sealed class WordAssets(DocumentID documentID) : MappingInstance(documentID)
{
    public AudioClip? AudioClip { get; set; }

    public Texture? Texture { get; set; }

    /// <summary>Returns the first sentence pattern whose only slot accepts the word, or null.</summary>
    public CurriculumStructure? GetStructure() =>
        StructureCollection.FindByInputWord(CollectionManager.StructureCollection, DocumentID).FirstOrDefault();
}
