using System.Collections.Generic;
using Client.Learning;
using Velmont.Curriculum.Data.Documents;

namespace Client.Activities;

/// <summary>Provides the loaded pictures and sounds of curriculum documents.</summary>
public interface IAssetContainer
{
    /// <summary>The assets of a document; null while they are loading.</summary>
    /// <exception cref="KeyNotFoundException">The assets were never requested, or a sentence's recordings are still loading.</exception>
    MappingInstance? this[DocumentID id] { get; }

    /// <summary>Returns the assets of a document.</summary>
    /// <returns>Null while the assets are loading, or if they are of another type.</returns>
    /// <exception cref="KeyNotFoundException">The assets were never requested, or a sentence's recordings are still loading.</exception>
    TAsset? Get<TAsset>(DocumentID id) where TAsset : MappingInstance;

    /// <inheritdoc cref="Get{TAsset}(DocumentID)"/>
    TAsset? Get<TAsset>(ICurriculumDocument document) where TAsset : MappingInstance;
}
