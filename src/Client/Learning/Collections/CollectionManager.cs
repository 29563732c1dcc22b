using System;
using System.Collections;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Reflection;
using System.Threading.Tasks;
using Client.Assets;
using Client.CurriculumObjects;
using Client.Localisation;
using Client.TeacherPlatform.Levels;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Tech.Localisation;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;
using Velmont.Curriculum.Data.Serialization;

namespace Client.TeacherPlatform;

/// <summary>Loads the curriculum's documents, and holds the words, sentences, activities and courses built from them.</summary>
public static partial class CollectionManager
{
    private static readonly Action<CurriculumObject, ICurriculumDocument> RefillWord =
        static (word, document) => ((CurriculumWord)word).Initialize((CurriculumWordDocument)document, LocalisationManager.TeachingCulture);

    private static readonly Action<CurriculumObject, ICurriculumDocument> RefillStructure =
        static (structure, document) => ((CurriculumStructure)structure).Initialize((StructureDocument)document, LocalisationManager.TeachingCulture);

    /// <summary>Raised after words and sentence patterns have been reloaded for a new teaching culture.</summary>
    public static event Action? OnTeachingCultureContentLoaded;

    public static DocumentLinkCollection CurriculumObjects { get; } = new("curriculum objects");

    /// <summary>Not used at present.</summary>
    public static bool IsInitialized { get; private set; }

    /// <summary>The text asset that stores each collection.</summary>
    public static IReadOnlyDictionary<Collection, Curriculum> CurriculaJsonMap { get; } = new Dictionary<Collection, Curriculum>
    {
        [Collection.Lessons] = Curriculum.LessonCollection,
        [Collection.DataSources] = Curriculum.DataSources,
        [Collection.Activities] = Curriculum.ActivityCollection,
        [Collection.Levels] = Curriculum.LevelCollection,
        [Collection.Courses] = Curriculum.CourseCollection,
        [Collection.Sentences] = Curriculum.SentenceCollection,
        [Collection.Icons] = Curriculum.IconCollection,
        [Collection.Library] = Curriculum.LibraryCollection,
        [Collection.LibraryCategories] = Curriculum.LibraryCategoryCollection,
        [Collection.LibraryResourceEntries] = Curriculum.LibraryResourceEntryCollection,
        [Collection.Graphemes] = Curriculum.GraphemeCollection,
        [Collection.Phonemes] = Curriculum.PhonemeCollection,
        [Collection.Words] = Curriculum.WordCollection,
        [Collection.Structures] = Curriculum.StructureCollection,
        [Collection.Questions] = Curriculum.QuestionCollection,
        [Collection.ClozeStructures] = Curriculum.ClozeStructureCollection,
        [Collection.ProgressionLevels] = Curriculum.ProgressionLevels,
        [Collection.Phonics] = Curriculum.PhonicCollection,
        [Collection.Exclusions] = Curriculum.ExclusionListCollection,
    };

    public static IEnumerable<CurriculumWord> CurriculumWordCollection => CurriculumObjects.OfType<CurriculumWord>();

    /// <summary>Not used at present.</summary>
    public static IEnumerable<CurriculumGrapheme> GraphemeCollection => CurriculumObjects.OfType<CurriculumGrapheme>();

    /// <summary>Not used at present.</summary>
    public static IEnumerable<CurriculumPhoneme> PhonemeCollection => CurriculumObjects.OfType<CurriculumPhoneme>();

    public static IEnumerable<CurriculumStructure> StructureCollection => CurriculumObjects.OfType<CurriculumStructure>();

    public static IEnumerable<CurriculumQuestion> QuestionCollection => CurriculumObjects.OfType<CurriculumQuestion>();

    public static IEnumerable<CurriculumClozeStructure> ClozeStructureCollection => CurriculumObjects.OfType<CurriculumClozeStructure>();

    /// <summary>Not used at present.</summary>
    public static IEnumerable<CurriculumPhonic> PhonicCollection => CurriculumObjects.OfType<CurriculumPhonic>();

    /// <summary>Not used at present.</summary>
    public static IEnumerable<CurriculumSentence> SentenceCollection => CurriculumObjects.OfType<CurriculumSentence>();

    public static IEnumerable<CurriculumCourse> CourseCollection => CurriculumObjects.OfType<CurriculumCourse>();

    /// <summary>Loads collections, replacing everything loaded before.</summary>
    /// <param name="additionalContent">The ids of data sources whose objects are created again, replacing the first ones.</param>
    /// <returns>A transient that ends when everything has loaded.</returns>
    public static Transient Initialize(Collection collections, IEnumerable<string>? additionalContent)
    {
        CurriculumObjects.Clear();
        LocalisationManager.TeachingCultureSet -= ChangeTeachingCulture;
        LocalisationManager.TeachingCultureSet += ChangeTeachingCulture;
        return new Coroutine(() => InitializeAsync(collections, additionalContent));
    }

    public static void Unload()
    {
        IsInitialized = false;
        CurriculumObjects.Clear();
    }

    /// <summary>Reloads words and sentence patterns in the current variety of English. They are updated in place, so existing references stay valid.</summary>
    /// <param name="culture">Has no effect: <see cref="LocalisationManager.TeachingCulture"/> applies.</param>
    public static void ChangeTeachingCulture(TeachingCulture culture) => LoadingIcon.Show(new Coroutine(ReloadTeachingCulture));

    /// <summary>Loads collections synchronously, adding to those already loaded. Only tools use it.</summary>
    public static void InitializeNonAsync(Collection collections)
    {
        Load(KeysOf(collections), static key => TextOf(key));
        ContentPack.ReleaseUnused();
        IsInitialized = true;
    }

    /// <summary>Not used at present.</summary>
    public static List<ICurriculumDocument> LoadJsonCollectionNonAsync(Curriculum key) => Read(key, TextOf(key), CurriculumDocumentLoader.Current);

    /// <summary>Loads a collection, whose documents register themselves. Not used at present.</summary>
    public static Future<List<ICurriculumDocument>> LoadAsyncAndRetrieve(object textAssetKey) =>
        LoadAsyncAndRetrieve(textAssetKey, CurriculumDocumentLoader.Current);

    /// <summary>A routine that loads a collection, whose documents register themselves. Not used at present.</summary>
    public static IEnumerator LoadAsync(object textAssetKey)
    {
        yield return LoadAsyncAndRetrieve(textAssetKey);
    }

    /// <summary>Creates an object for each document that has a constructor. All are created before any is initialised.</summary>
    public static void InitializeCurriculumObjects(DocumentLinkCollection documents)
    {
        var byType = documents.ToLookup(static document => document.GetType());
        var initializers = GetAllCurriculumObjectConstructors()
            .SelectMany(row => byType[row.Key].Select(document => row.Value.Create(document, CurriculumObjects)))
            .ToList();
        initializers.ForEach(static initializer => initializer.Initialize());
    }

    public static void InitializeAdditionalObjects(IEnumerable<ICurriculumDocument> documents)
    {
        var constructors = GetDataSourceConstructors();
        var initializers = documents.Where(document => constructors.ContainsKey(document.GetType()))
            .Select(document => constructors[document.GetType()].Create(document, CurriculumObjects))
            .ToList();
        initializers.ForEach(static initializer => initializer.Initialize());
    }

    public static Curriculum GetCollectionAssetKey(Type documentType)
    {
        if (documentType == typeof(CurriculumWordDocument))
            return Curriculum.WordCollection;
        if (documentType == typeof(StructureDocument))
            return Curriculum.StructureCollection;
        throw new ArgumentException($"Can't process {documentType.FullName} as it does not have a mapped collection in GetCollectionAssetKey");
    }

    public static Action<CurriculumObject, ICurriculumDocument> GetCurriculumObjectInitializer(Type documentType)
    {
        if (documentType == typeof(CurriculumWordDocument))
            return RefillWord;
        if (documentType == typeof(StructureDocument))
            return RefillStructure;
        throw new ArgumentException($"An initializer hasn't been set up for the type {documentType.FullName}");
    }

    private static IEnumerator InitializeAsync(Collection collections, IEnumerable<string>? additionalContent)
    {
        var texts = KeysOf(collections).ToDictionary(static key => key, static key => Asset.LoadAsync<TextAsset>(key));
        yield return new Barrier([.. texts.Values]);
        var documents = Load([.. texts.Keys], key => texts[key].Value);
        if (additionalContent?.ToHashSet() is { } ids)
            InitializeAdditionalObjects(documents.Where(document => ids.Contains(document.ID.ToString()!)));
        ContentPack.ReleaseUnused();
        IsInitialized = true;
    }

    private static IEnumerator ReloadTeachingCulture()
    {
        // Use a private serialiser, so that documents read elsewhere in the meantime keep their own registries.
        var serializer = new DocumentSerializer(new DocumentLinkContext { DocumentCollection = CurriculumObjects, ObjectDictionary = CurriculumObjects });
        var reloads = new Barrier();
        foreach (var group in CurriculumObjects.OfType<CurriculumObject>().GroupBy(static curriculumObject => curriculumObject.GetType()).ToArray())
        {
            if (group.Key.GetCustomAttribute<RequiresReloadAttribute>()?.DocumentType is not { } type)
                continue;
            var refill = GetCurriculumObjectInitializer(type);
            var loading = LoadAsyncAndRetrieve(GetCollectionAssetKey(type), serializer);
            loading.Deleted += _ => Refill(group, loading.Value, refill);
            reloads.Add(loading);
        }

        yield return reloads;
        OnTeachingCultureContentLoaded?.Invoke();
    }

    private static void Refill(
        IEnumerable<CurriculumObject> objects, List<ICurriculumDocument> documents, Action<CurriculumObject, ICurriculumDocument> refill)
    {
        var byId = documents.DistinctBy(static document => document.ID).ToDictionary(static document => document.ID);
        foreach (var curriculumObject in objects)
        {
            if (byId.TryGetValue(curriculumObject.ID, out var document))
                new DelayedInitializer<CurriculumObject, ICurriculumDocument>(curriculumObject, document, refill).Initialize();
        }
    }

    private static Future<List<ICurriculumDocument>> LoadAsyncAndRetrieve(object key, DocumentSerializer serializer)
    {
        var documents = new Future<List<ICurriculumDocument>>();
        Asset.LoadAsync<TextAsset>(key, assetLoaded: text => documents.Value = Read(key, text, serializer));
        return documents;
    }

    private static TextAsset TextOf(Curriculum key) => ContentPack.LoadOrPlaceholder<TextAsset>("Curriculum/" + key);

    /// <summary>Reads collections and creates their objects.</summary>
    private static DocumentLinkCollection Load(Curriculum[] keys, Func<Curriculum, TextAsset> textOf)
    {
        // Nearly everything that is allocated here stays in memory, so garbage collections would take half of the time and free nothing.
        const long AllocatedBytes = 32 << 20;
        var delaysCollections = GC.TryStartNoGCRegion(AllocatedBytes, disallowFullBlockingGC: true);
        try
        {
            var documents = new DocumentLinkCollection("documents");
            ReadAll(keys, textOf, documents);
            InitializeCurriculumObjects(documents);
            return documents;
        }
        finally
        {
            if (delaysCollections)
                AllowGarbageCollections();
        }
    }

    private static void AllowGarbageCollections()
    {
        try
        {
            GC.EndNoGCRegion();
        }
        catch (InvalidOperationException)
        {
            // There has been a collection already, because this or another thread allocated more.
        }
    }

    /// <summary>Reads collections on all cores, and then registers their documents in the order in which a single thread would have.</summary>
    private static void ReadAll(Curriculum[] keys, Func<Curriculum, TextAsset> textOf, DocumentLinkCollection registry)
    {
        CurriculumDocumentLoader.Initialize(registry, CurriculumObjects, true);
        var context = CurriculumDocumentLoader.Current.Context;
        var documents = new List<ICurriculumDocument>[keys.Length];
        // Parallel.For would first be compiled, which takes several milliseconds.
        var readers = new Task[keys.Length];
        for (var i = 0; i < keys.Length; i++)
        {
            var key = keys[i];
            List<ICurriculumDocument> collection = [];
            documents[i] = collection;
            readers[i] = Task.Run(() => { Read(key, textOf(key), new DocumentSerializer(context with { Unregistered = collection })); });
        }

        Task.WaitAll(readers);
        foreach (var document in documents.SelectMany(static collection => collection))
            registry.Register(document);
    }

    // An unreadable collection is only logged, so that loading still finishes.
    private static List<ICurriculumDocument> Read(object key, TextAsset text, DocumentSerializer serializer)
    {
        try
        {
            // A string of the whole text would take twice its memory, which the program would have to claim from the system during the start.
            return serializer.ReadCollection(new StreamReader(new MemoryStream(text.Bytes)));
        }
        catch (Exception e)
        {
            Log.Error($"The collection {key} can't be read: {e}");
            return [];
        }
    }

    private static Curriculum[] KeysOf(Collection collections)
    {
        // With LINQ, four times as many generic methods would have to be compiled for these enumerations while the program loads.
        var keys = new List<Curriculum>(CurriculaJsonMap.Count);
        foreach (var row in CurriculaJsonMap)
        {
            if (collections.HasFlag(row.Key))
                keys.Add(row.Value);
        }

        return keys.ToArray();
    }
}
