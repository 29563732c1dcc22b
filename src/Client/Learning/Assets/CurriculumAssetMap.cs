using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Threading.Tasks;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Serialization;

namespace Client.TeacherPlatform;

/// <summary>Maps a document's id to the asset that lists its images and sounds.</summary>
public sealed class CurriculumAssetMap : AuthoredAsset
{
    public const string RuntimeAssetLocation = "Curriculum/CurriculumAssetMap";

    /// <summary>Not used at present.</summary>
    public const string EditorAssetLocation = "Assets/Resources/Curriculum/CurriculumAssetMap.asset";

    private static CurriculumAssetMap? _mapping;

    /// <summary>The mappings, which only authoring tools use. The program loads them from their paths.</summary>
    public List<CurriculumAssetMapping> CurriculumAssetMappings = [];

    public List<AssetMapping> Paths = [];

    private Dictionary<DocumentID, string> _indexedAssetPaths = [];

    /// <summary>Not used at present.</summary>
    public static bool Initialized => _mapping.Exists();

    public static CurriculumAssetMap Mapping
    {
        get
        {
            Assert.NotNull(_mapping, "Curriculum asset maps must be initialized before accessing");
            return _mapping;
        }
    }

    /// <returns>A transient that ends when the map has loaded.</returns>
    public static Transient Initialize()
    {
        // The program reads its documents later during the start, so warm up their serialiser in the meantime.
        Task.Run(DocumentSerializer.WarmUp);
        var loading = Asset.LoadAsync<CurriculumAssetMap>(RuntimeAssetLocation);
        loading.Deleted += _ => Initialize(loading.Value);
        return loading;
    }

    public static void Initialize(CurriculumAssetMap? map)
    {
        _mapping = map;
        Assert.NotNull(map, "Mapping file couldn't be found");
        map._indexedAssetPaths = map.Paths.ToDictionary(static entry => (DocumentID)entry.ID, static entry => entry.Path);
    }

    public static bool ContainsId(DocumentID documentID) => _mapping!._indexedAssetPaths.ContainsKey(documentID);

    /// <summary>Loads a document's assets.</summary>
    /// <param name="dependents">Limits a sentence to its recordings for these words; null loads all. Other documents ignore it.</param>
    /// <param name="scope">The scope that owns the assets, or null.</param>
    /// <param name="loaded">Called when the future has its value.</param>
    /// <exception cref="KeyNotFoundException">The document has no assets.</exception>
    public static Future<TMappingInstance> LoadAssetsAsync<TMapping, TMappingInstance>(
        DocumentID documentId, IEnumerable<DocumentID>? dependents, Scope? scope, Action<TMappingInstance>? loaded = null)
        where TMapping : CurriculumAssetMapping<TMappingInstance>
        where TMappingInstance : MappingInstance
    {
        try
        {
            var path = Mapping._indexedAssetPaths[documentId];
            var future = scope?.NewFuture<TMappingInstance>() ?? new Future<TMappingInstance>();
            StartCoroutine(scope, () => Load<TMapping, TMappingInstance>(path, dependents, scope, instance =>
            {
                future.SetValue(instance);
                loaded?.Invoke(instance);
            }));
            return future;
        }
        catch (Exception e)
        {
            CollectionManager.CurriculumObjects.TryGet(documentId, out var document);
            throw new KeyNotFoundException(
                $"Failed to locate mapping for document {document} of type {document?.GetType().Name} with ID {documentId}, "
                + "did something go wrong while serializing the path from the asset?",
                e);
        }
    }

    public static Future<TMappingInstance> LoadAssetsAsync<TMapping, TMappingInstance>(
        DocumentID documentId, Scope? scope, Action<TMappingInstance>? loaded)
        where TMapping : CurriculumAssetMapping<TMappingInstance>
        where TMappingInstance : MappingInstance => LoadAssetsAsync<TMapping, TMappingInstance>(documentId, null, scope, loaded);

    public static Future<TMappingInstance> LoadAssets<TMapping, TMappingInstance>(DocumentID documentId, Scope? scope)
        where TMapping : CurriculumAssetMapping<TMappingInstance>
        where TMappingInstance : MappingInstance => LoadAssetsAsync<TMapping, TMappingInstance>(documentId, null, scope);

    public static Future<TMappingInstance> LoadAssets<TMapping, TMappingInstance>(ICurriculumDocument document, Scope? scope)
        where TMapping : CurriculumAssetMapping<TMappingInstance>
        where TMappingInstance : MappingInstance => LoadAssets<TMapping, TMappingInstance>(document.ID, scope);

    /// <summary>Not used at present.</summary>
    public static Future<TMappingInstance> LoadAssetsAsync<TMapping, TMappingInstance>(TMapping mapping, Scope? scope)
        where TMapping : CurriculumAssetMapping<TMappingInstance>
        where TMappingInstance : MappingInstance => mapping.LoadRuntimeAssets(scope);

    /// <summary>Loads a document's asset list without loading the assets.</summary>
    public static Future<TMapping> LoadMappingData<TMapping>(DocumentID documentID, Scope? scope)
        where TMapping : CurriculumAssetMapping
    {
        try
        {
            return Asset.LoadAsync<TMapping>(Mapping._indexedAssetPaths[documentID], scope);
        }
        catch
        {
            Log.Error($"couldn't get mapping for document: {documentID}");
            throw;
        }
    }

    /// <summary>Not used at present.</summary>
    public static TMapping SynchronousLoadMappingUnmanaged<TMapping>(DocumentID documentID)
        where TMapping : CurriculumAssetMapping =>
        CurriculumAssetMapping.LoadNow<TMapping>(Mapping._indexedAssetPaths[documentID]);

    /// <summary>Fills in the paths. Not used at present.</summary>
    public void SerializeEditorPaths()
    {
        Paths = [];
        foreach (var mapping in CurriculumAssetMappings.Where(static mapping => mapping.Exists()))
        {
            var entry = new AssetMapping { ID = mapping.CurriculumDocumentId, Path = CurriculumAssetMapExtensions.ConvertToAssetPath(mapping) };
            if (Paths.Find(other => other.ID == entry.ID) is { } known)
                Log.Error($"duplicate id found: {entry.ID} path: {entry.Path} other path: {known.Path}");
            else
                Paths.Add(entry);
        }
    }

    /// <summary>Does nothing: <see cref="SerializeEditorPaths"/> fills in the paths.</summary>
    public void SerializePaths()
    {
    }

    /// <summary>Starts a coroutine that ends with a scope, or one without an owner if the scope is null.</summary>
    internal static Coroutine StartCoroutine(Scope? scope, Func<IEnumerator> routine) => scope?.NewCoroutine(routine) ?? new Coroutine(routine);

    private static IEnumerator Load<TMapping, TMappingInstance>(
        string path, IEnumerable<DocumentID>? dependents, Scope? scope, Action<TMappingInstance> loaded)
        where TMapping : CurriculumAssetMapping<TMappingInstance>
        where TMappingInstance : MappingInstance
    {
        var mapping = Asset.LoadAsync<TMapping>(path, scope);
        yield return mapping;
        var assets = mapping.Value.LoadRuntimeAssets(scope, dependents);
        yield return assets;
        loaded(assets.Value);
    }

    /// <summary>The location of one document's asset list.</summary>
    public sealed class AssetMapping
    {
        public string ID = "";

        /// <summary>The path, with its extension but without the culture folder.</summary>
        public string Path = "";
    }
}
