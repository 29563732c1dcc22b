/*
 * Turns the stored recordings of a sentence into loaded StructureAssets. The asynchronous
 * overloads narrow the list by word and then by voice, skipping a filter that is null, and end in
 * LoadInternal, which starts the loads, waits for them together and only then passes on the
 * result. The synchronous method takes the whole list. Loading reads only the paths, so these must
 * be filled in beforehand.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Velmont.Curriculum.Data.Documents;

namespace Client.Learning;

/// <summary>The recordings of a sentence, for each word and each voice.</summary>
public sealed class StructureAssetMapping : CurriculumAssetMapping<StructureAssets>
{
    public List<VoiceOverStructure> VoiceOverStructures = [];

    /// <summary>Returns the recordings that contain any of the words, followed by those that suit every word.</summary>
    public static List<VoiceOverStructure> FilterByDependents(IEnumerable<VoiceOverStructure> voStructures, IEnumerable<DocumentID>? dependents)
    {
        Assert.NotNull(dependents, "Dependent collection was null");
        // The recordings store their words as strings, so the ids are converted to match; the
        // comparison is case-sensitive.
        var words = dependents.Select(static id => id.ToString()).ToHashSet();
        var all = voStructures.ToList();
        // The two parts can't overlap, since a recording without words matches nothing in the
        // first. For word A, the recordings [], [A, B], [B] give [A, B], []. StructureAssets falls
        // back on its first recording, so this order favours the more specific one.
        return
        [
            .. all.Where(recording => recording.InputWordIds.Exists(words.Contains)),
            .. all.Where(static recording => recording.InputWordIds.Count == 0),
        ];
    }

    /// <summary>
    /// Keeps the order of the recordings. One whose voice can't be resolved to a type is dropped,
    /// and an empty collection of voices leaves none.
    /// </summary>
    public static List<VoiceOverStructure> FilterByVoTypes(IEnumerable<VoiceOverStructure> voStructures, IEnumerable<Type>? voTypes)
    {
        Assert.NotNull(voTypes, "VoiceOver types collection was null");
        return [.. voStructures.Where(recording => recording.GetVoiceOverType() is { } voice && voTypes.Contains(voice))];
    }

    public override void SerializePaths() => VoiceOverStructures.ForEach(static recording => recording.SerializePaths());

    public override StructureAssets LoadInstanceSynchronousUnmanaged() => new(CurriculumDocumentId)
    {
        VoiceOverAssetsCollection =
        [
            .. VoiceOverStructures.Select(static recording =>
            {
                var assets = NewAssets(recording);
                assets.AudioClips = [.. recording.AudioClipPaths.Select(LoadNow<AudioClip>)];
                if (!string.IsNullOrEmpty(recording.ComboImagePath))
                    assets.ComboImage = LoadNow<Texture>(recording.ComboImagePath);
                return assets;
            }),
        ],
    };

    public override IEnumerator LoadInstance(Scope? scope, Action<StructureAssets> loaded) => LoadInternal(scope, VoiceOverStructures, loaded);

    public override IEnumerator LoadInstance(Scope? scope, IEnumerable<DocumentID>? dependents, Action<StructureAssets> loaded) =>
        LoadInstance(scope, dependents, null, loaded);

    public override IEnumerator LoadInstance(
        Scope? scope, IEnumerable<DocumentID>? dependents, IEnumerable<Type>? voTypes, Action<StructureAssets> loaded)
    {
        var recordings = VoiceOverStructures;
        // Only null turns the filter off: an empty collection still leaves just the recordings
        // without words.
        if (dependents != null)
            recordings = FilterByDependents(recordings, dependents);
        if (voTypes != null)
            recordings = FilterByVoTypes(recordings, voTypes);
        return LoadInternal(scope, recordings, loaded);
    }

    /// <summary>Loads everything in parallel, keeping the order of the recordings and clips.</summary>
    public IEnumerator LoadInternal(Scope? scope, IEnumerable<VoiceOverStructure> voStructures, Action<StructureAssets> loaded)
    {
        var assets = new StructureAssets(CurriculumDocumentId);
        var loading = scope?.NewBarrier() ?? new Barrier();
        foreach (var recording in voStructures)
        {
            var voice = NewAssets(recording);
            assets.VoiceOverAssetsCollection.Add(voice);
            if (!string.IsNullOrEmpty(recording.ComboImagePath))
                loading.Add(Asset.LoadAsync<Texture>(recording.ComboImagePath, scope, picture => voice.ComboImage = picture));
            for (var i = 0; i < recording.AudioClipPaths.Count; i++)
            {
                // Each callback needs its own copy, because the lambdas would share the loop
                // variable. With two clips, a callback that runs after the loop would see 2, which
                // is outside the list.
                var index = i;
                loading.Add(Asset.LoadAsync<AudioClip>(recording.AudioClipPaths[index], scope, clip => voice.AudioClips[index] = clip));
            }
        }

        yield return loading;
        loaded(assets);
    }

    /// <summary>
    /// The list of clips starts with one null for each path, so that LoadInternal's callbacks can
    /// assign by index in whatever order the loads finish. An empty list would throw there.
    /// </summary>
    private static VoiceOverAssets NewAssets(VoiceOverStructure recording) => new()
    {
        VoiceOverType = recording.GetVoiceOverType(),
        InputWordIds = [.. recording.InputWordIds.Select(static id => (DocumentID)id)],
        AudioClips = [.. new AudioClip?[recording.AudioClipPaths.Count]],
    };
}
