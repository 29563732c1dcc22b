using Client.Learning;
using Velmont.Curriculum.Data.Documents;

namespace Client.Activities;

/// <summary>Finds the loaded pictures and sounds of an activity's documents.</summary>
public interface IAssetContainer
{
    MappingInstance? this[DocumentID id] { get; }

    TAsset? Get<TAsset>(DocumentID id) where TAsset : MappingInstance;

    TAsset? Get<TAsset>(ICurriculumDocument document) where TAsset : MappingInstance;
}
