using System;
using System.Collections;
using System.Collections.Generic;
using Client.CurriculumObjects;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using Client.TeacherPlatform;
using Tech.Engine;
using Tech.Flow;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities;

/// <summary>Loads pictures and sounds of the curriculum for one run of an activity, and finds them again by their documents.</summary>
public abstract class ActivityAssetLoader<TActivityData> : IAssetContainer
    where TActivityData : ActivityData
{
    public TActivityData ActivityData { get; private set; } = null!;

    /// <summary>The owner of all that is loaded.</summary>
    public Scope Scope { get; private set; } = null!;

    public List<ActivityRequirement>? ActivityRequirements { get; private set; }

    /// <summary>Null stands for what is on its way.</summary>
    public virtual Dictionary<DocumentID, MappingInstance?> LoadedAssets { get; set; } = [];

    public virtual MappingInstance? this[DocumentID id] => LoadedAssets[id];

    /// <returns>Null while it is on its way, or if it is of another kind.</returns>
    /// <exception cref="KeyNotFoundException">Nobody has asked for it.</exception>
    public virtual TAsset? Get<TAsset>(DocumentID id) where TAsset : MappingInstance => this[id] as TAsset;

    /// <inheritdoc cref="Get{TAsset}(DocumentID)"/>
    public virtual TAsset? Get<TAsset>(ICurriculumDocument document) where TAsset : MappingInstance => Get<TAsset>(document.ID);

    public virtual void SetActivityData(Scope scope, TActivityData activityData, List<ActivityRequirement>? activityRequirements)
    {
        Scope = scope;
        ActivityData = activityData;
        ActivityRequirements = activityRequirements;
        LoadedAssets = [];
        DataSet();
    }

    /// <summary>Loads a document's assets once. Who asks again does not wait for the first.</summary>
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

    /// <summary>Loads recordings of a sentence, and adds them to those that are there.</summary>
    /// <param name="dependents">The words that matter; null for all.</param>
    /// <param name="voTypes">The voices that matter; null for all.</param>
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

    /// <summary>The data has been set.</summary>
    protected virtual void DataSet()
    {
    }

    protected Transient LoadWord(CurriculumWord word) => LoadCurriculumAssets<CurriculumWordAssetMapping, WordAssets>(word);

    protected Transient LoadPhoneme(CurriculumPhoneme phoneme) => LoadCurriculumAssets<PhonemeAssetMapping, PhonemeAssets>(phoneme);

    /// <summary>Starts all loads at once.</summary>
    protected Barrier Together(IEnumerable<Transient> loads) => Scope.NewBarrier([.. loads]);
}
