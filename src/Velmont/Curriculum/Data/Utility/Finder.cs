using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using System.Threading.Tasks;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Translatables;

namespace Velmont.Curriculum.Data.Utility;

/// <summary>Finds references between documents, including those inside translatable values.</summary>
/// <remarks>It caches the properties of types and the JSON of documents.</remarks>
public sealed class Finder(int searchDepth = Finder.DefaultSearchDepth)
{
    public const int DefaultSearchDepth = 14;

    private NoIdJsonCollection? _noIdJsonCollection;

    public int SearchDepth { get; } = searchDepth;

    public Dictionary<Type, List<PropertyInfo>> PropertyInfoCache { get; } = [];

    public NoIdJsonCollection NoIdJsonCollection => _noIdJsonCollection ??= new NoIdJsonCollection();

    /// <summary>Finds the instances of a type in an object, except those inside a link or another instance.</summary>
    /// <remarks>It runs synchronously, and reports errors through the task.</remarks>
    public Task<List<T>> GetAllInstancesOf<T>(object? target) => RunAsTask(() => Find<T>(target));

    /// <summary>Not used at present.</summary>
    /// <param name="targets">The objects to search.</param>
    /// <param name="progress">Receives each target's index before it is searched.</param>
    public Task<List<T>> GetAllInstancesOf<T>(IEnumerable<object> targets, IProgress<int>? progress = null) => RunAsTask(() =>
    {
        var found = new List<T>();
        foreach (var (index, target) in targets.Index())
        {
            progress?.Report(index);
            found.AddRange(Find<T>(target));
        }

        return found;
    });

    /// <summary>Returns the documents that link to a document. Not used at present.</summary>
    public Task<HashSet<ICurriculumDocument>> GetDependencies(ICurriculumDocument referredDocument, IEnumerable<ICurriculumDocument> searchDocuments) =>
        RunAsTask(() => searchDocuments.Where(document => Find<IDocumentLink>(document).Exists(link => link.ID == referredDocument.ID)).ToHashSet());

    /// <summary>Finds dependants by searching their JSON, which also matches documents that only mention the id. Not used at present.</summary>
    public HashSet<ICurriculumDocument> GetDependenciesByJson(ICurriculumDocument referredDocument, IEnumerable<ICurriculumDocument> searchDocuments) =>
        [.. searchDocuments.Where(document => ContainsDocumentLinkReferences(referredDocument, document))];

    /// <summary>Whether the JSON of one document contains the id of another. Not used at present.</summary>
    public bool ContainsDocumentLinkReferences(ICurriculumDocument document, ICurriculumDocument documentToScan) =>
        NoIdJsonCollection.GetOrConvertToJson(documentToScan).Contains(document.ID.ToString()!, StringComparison.Ordinal);

    public List<PropertyInfo> GetPropertyInfos(Type type)
    {
        if (PropertyInfoCache.TryGetValue(type, out var known))
            return known;
        List<PropertyInfo> members = [.. type.GetProperties(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)];
        PropertyInfoCache[type] = members;
        return members;
    }

    private static Task<T> RunAsTask<T>(Func<T> work)
    {
        try
        {
            return Task.FromResult(work());
        }
        catch (Exception e)
        {
            return Task.FromException<T>(e);
        }
    }

    private List<T> Find<T>(object? target)
    {
        var found = new List<T>();
        Find(target, SearchDepth, found);
        return found;
    }

    private void Find<T>(object? target, int depth, List<T> found)
    {
        if (target == null || depth == 0)
            return;
        if (target is T hit)
        {
            found.Add(hit);
            return;
        }

        foreach (var inner in target is IDocumentLink ? [] : ValuesIn(target))
            Find(inner, depth - 1, found);
    }

    private IEnumerable<object?> ValuesIn(object target)
    {
        if (target is IDictionary map)
            return map.Keys.Cast<object?>().Concat(map.Values.Cast<object?>());
        if (target is IEnumerable sequence)
            return target is string ? [] : sequence.Cast<object?>();
        var values = target is ITranslatable texts ? texts.GetAllKeyValues().Select(texts.GetValueAsObject) : [];
        return target.GetType().IsModelType()
            ? values.Concat(GetPropertyInfos(target.GetType()).Where(static member => member.IsRegular()).Select(member => member.GetValue(target)))
            : values;
    }
}
