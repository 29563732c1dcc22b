using System;
using System.Collections;
using System.Collections.Generic;
using Client.TeacherPlatform;
using Tech.Engine;
using Tech.Flow;
using Velmont.Curriculum.Data.Documents;

namespace Client.Learning;

/// <summary>Lists the paths of one document's images and sounds, and loads them.</summary>
/// <typeparam name="TMappingInstance">The type that holds the loaded assets.</typeparam>
public abstract class CurriculumAssetMapping<TMappingInstance> : CurriculumAssetMapping
    where TMappingInstance : MappingInstance
{
    /// <summary>Not used at present.</summary>
    public Future<TMappingInstance> LoadRuntimeAssets(Scope? scope) => Load(scope, loaded => LoadInstance(scope, loaded));

    /// <param name="dependents">Limits a sentence to its recordings for these words; null loads all. Other documents ignore it.</param>
    public Future<TMappingInstance> LoadRuntimeAssets(Scope? scope, IEnumerable<DocumentID>? dependents) =>
        Load(scope, loaded => LoadInstance(scope, dependents, loaded));

    /// <param name="dependents">Limits a sentence to its recordings for these words; null loads all. Other documents ignore it.</param>
    /// <param name="voTypes">The voices to load; null for all.</param>
    public Future<TMappingInstance> LoadRuntimeAssets(Scope? scope, IEnumerable<DocumentID>? dependents, IEnumerable<Type>? voTypes) =>
        Load(scope, loaded => LoadInstance(scope, dependents, voTypes, loaded));

    /// <summary>Not used at present.</summary>
    public TMappingInstance LoadRuntimeAssetsSynchronousUnmanaged() => LoadInstanceSynchronousUnmanaged();

    /// <summary>Not used at present.</summary>
    public abstract TMappingInstance LoadInstanceSynchronousUnmanaged();

    public abstract IEnumerator LoadInstance(Scope? scope, Action<TMappingInstance> loaded);

    public virtual IEnumerator LoadInstance(Scope? scope, IEnumerable<DocumentID>? dependents, Action<TMappingInstance> loaded) =>
        LoadInstance(scope, loaded);

    public virtual IEnumerator LoadInstance(
        Scope? scope, IEnumerable<DocumentID>? dependents, IEnumerable<Type>? voTypes, Action<TMappingInstance> loaded) =>
        LoadInstance(scope, loaded);

    private static Future<TMappingInstance> Load(Scope? scope, Func<Action<TMappingInstance>, IEnumerator> routine)
    {
        var future = scope?.NewFuture<TMappingInstance>() ?? new Future<TMappingInstance>();
        CurriculumAssetMap.StartCoroutine(scope, () => routine(future.SetValue));
        return future;
    }
}
