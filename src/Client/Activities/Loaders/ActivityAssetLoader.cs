using System;
using System.Collections;
using System.Collections.Generic;
using Client.CurriculumObjects;
using Client.Entities.ActivityLauncher;
using Client.GameData.Common;
using Client.Learning;
using Client.TeacherPlatform;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities;

/// <summary>Loads curriculum pictures and sounds for one run of an activity, and keeps them by the ID of their curriculum document.</summary>
public abstract class ActivityAssetLoader<TActivityData> : IAssetContainer
    where TActivityData : ActivityData
{
    public TActivityData ActivityData { get; private set; } = null!;

    /// <summary>The owner of all loaded assets.</summary>
    public Scope Scope { get; private set; } = null!;

    /// <summary>Not used at present.</summary>
    public List<ActivityRequirement>? ActivityRequirements { get; private set; }

    /// <summary>The assets by document ID. While they are loading, the value is null, but a sentence has no entry yet.</summary>
    public virtual Dictionary<DocumentID, MappingInstance?> LoadedAssets { get; set; } = [];

    public virtual MappingInstance? this[DocumentID id] => LoadedAssets[id];

    /// <inheritdoc/>
    public virtual TAsset? Get<TAsset>(DocumentID id) where TAsset : MappingInstance => this[id] as TAsset;

    /// <inheritdoc/>
    public virtual TAsset? Get<TAsset>(ICurriculumDocument document) where TAsset : MappingInstance => Get<TAsset>(document.ID);

    public virtual void SetActivityData(Scope scope, TActivityData activityData, List<ActivityRequirement>? activityRequirements)
    {
        Scope = scope;
        ActivityData = activityData;
        ActivityRequirements = activityRequirements;
        LoadedAssets = [];
        DataSet();
    }

    /// <summary>Loads a document's assets, unless they have been requested before. A repeated call does not wait for the first load.</summary>
    public Transient LoadCurriculumAssets<TMapping, TAssets>(ICurriculumDocument document, IEnumerable<DocumentID>? dependents = null)
        where TMapping : CurriculumAssetMapping<TAssets>
        where TAssets : MappingInstance
    {
        if (!LoadedAssets.TryAdd(document.ID, null))
            return Transient.DeletedTransient();
        var loading = CurriculumAssetMap.LoadAssetsAsync<TMapping, TAssets>(document.ID, dependents, Scope);
        loading.Deleted += _ => LoadedAssets[document.ID] = loading.StoredValue;
        return loading;
    }

    /// <summary>Loads recordings of a sentence, and adds them to those that are already loaded.</summary>
    /// <param name="dependents">The words in the sentence whose recordings are loaded, or null for all.</param>
    /// <param name="voTypes">The types of voices whose recordings are loaded, or null for all.</param>
    public Transient LoadStructureCurriculumAssets(CurriculumStructure structure, IEnumerable<DocumentID>? dependents, IEnumerable<Type>? voTypes)
    {
        var mapping = CurriculumAssetMap.LoadMappingData<StructureAssetMapping>(structure.ID, Scope);
        return Scope.NewCoroutine(Load);

        IEnumerator Load()
        {
            yield return mapping;
            var recordings = mapping.Value.LoadRuntimeAssets(Scope, dependents, voTypes);
            yield return recordings;
            if (LoadedAssets.GetValueOrDefault(structure.ID) is StructureAssets known)
                known.Merge(recordings.Value);
            else
                LoadedAssets[structure.ID] = recordings.Value;
        }
    }

    /// <summary>Called when the activity data has been set.</summary>
    protected virtual void DataSet()
    {
    }

    /// <summary>Loads the sound and the picture of a word. A lesson can show another picture than usual.</summary>
    protected Transient LoadWord(CurriculumWord word)
    {
        var loading = LoadCurriculumAssets<CurriculumWordAssetMapping, WordAssets>(word);
        return FindOverridingPicture(word) is { } picture ? Scope.NewCoroutine(() => OverridePicture(word, loading, picture)) : loading;
    }

    protected Transient LoadPhoneme(CurriculumPhoneme phoneme) => LoadCurriculumAssets<PhonemeAssetMapping, PhonemeAssets>(phoneme);

    /// <summary>Waits for several loads, which run at the same time.</summary>
    protected Barrier WaitForAll(IEnumerable<Transient> loads) => Scope.NewBarrier([.. loads]);

    private OverridenPictureData.AssetData? FindOverridingPicture(CurriculumWord word) =>
        Guid.TryParse(ActivityData.SourceCurriculumDocumentId, out var chunk) ? OverridenPictureData.GetBy(chunk)?.GetAssetData(word.Text ?? "") : null;

    private IEnumerator OverridePicture(CurriculumWord word, Transient loading, OverridenPictureData.AssetData picture)
    {
        var texture = picture.assetType == OverridenPictureData.AssetType.Texture2D ? Asset.LoadAsync<Texture>(picture.assetKey, Scope) : null;
        var sprite = texture == null ? Asset.LoadAsync<Sprite>(picture.assetKey, Scope) : null;
        yield return loading;
        yield return texture;
        yield return sprite;
        if (LoadedAssets[word.ID] is WordAssets assets)
            assets.Texture = texture?.Value ?? sprite?.Value.Texture;
    }
}
