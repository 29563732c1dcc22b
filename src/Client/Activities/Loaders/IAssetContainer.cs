using Client.Learning;
using Velmont.Curriculum.Data.Documents;

namespace Client.Activities;

/// <summary>Provides the loaded pictures and sounds of curriculum documents.</summary>
public interface IAssetContainer
{
    MappingInstance? this[DocumentID id] { get; }

    TAsset? Get<TAsset>(DocumentID id) where TAsset : MappingInstance;

    TAsset? Get<TAsset>(ICurriculumDocument document) where TAsset : MappingInstance;
}
