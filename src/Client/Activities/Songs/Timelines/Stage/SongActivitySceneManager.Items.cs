using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Client.Activities.Songs.Timelines.Stage;

// The objects and animation clips of the six options. An option's index is its dynamic item id.
public sealed partial class SongActivitySceneManager
{
    public const string PrefabExtension = ".prefab";
    public const string AnimationClipExtension = ".anim";
    public const string CustomOutfitExtension = ".json";

    private readonly List<Dictionary<string, List<SceneObject>>> _dynamicItems = [];
    private readonly List<Dictionary<string, AnimationClip>> _dynamicAnimationClips = [];
    private readonly List<SceneObject> _allInstantiatedObjects = [];

    /// <summary>The file extension of an item type; null, with a logged error, for a type that songs cannot use.</summary>
    public static string? GetSupportedTypeExtension(Type? type)
    {
        if (IsTemplateType(type))
            return PrefabExtension;
        if (type == typeof(AnimationClip))
            return AnimationClipExtension;
        if (type == typeof(TextAsset))
            return CustomOutfitExtension;
        Log.Error("Unsupported type: " + (type?.ToString() ?? "Null Type!"));
        return null;
    }

    public static Future<EngineObject> LoadAssetMapping(object assetKey, Type type, Scope scope)
    {
        var result = new Future<EngineObject>();
        if (type == typeof(AnimationClip))
            Asset.LoadAsync<AnimationClip>(assetKey, scope, result.SetValue);
        else if (type == typeof(TextAsset))
            Asset.LoadAsync<TextAsset>(assetKey, scope, result.SetValue);
        else
            Asset.LoadAsync<ObjectTemplate>(assetKey, scope, result.SetValue);
        return result;
    }

    /// <summary>A routine that loads the mapped assets of all options, all at once, and places them.</summary>
    public IEnumerator CreateDynamicItemsAsync(bool loadAsync)
    {
        var loads = Scope.SetDependant(new Barrier(onlyDeleteOnceYieldedOn: true));
        foreach (var (dynamicItemId, itemNames) in _songItemNames.Index())
        {
            _dynamicItems.Add([]);
            _dynamicAnimationClips.Add([]);
            foreach (var mapping in itemNames.SelectMany(static name => SongVocabItemMappings.LoadedMappings?.MappingsOf(name) ?? []))
            {
                if (FindPath(mapping) is not { } path)
                    continue;
                if (loadAsync)
                    loads.Add(StartLoading(mapping, dynamicItemId));
                else if (LoadNow(path, mapping.ItemType!) is { } asset)
                    AddVerseItemsForMapping(asset, mapping, dynamicItemId);
            }
        }

        if (loadAsync)
            yield return loads;
        loads.Delete();
    }

    /// <summary>Instantiates a template under every anchor of the mapping's tag, or keeps an animation clip for that tag.</summary>
    public void AddVerseItemsForMapping(EngineObject asset, SongItemMapping mapping, int dynamicItemId)
    {
        if (asset is ObjectTemplate template && _dataContainer.SongItemData.Find(data => data.Tag == mapping.Tag) is { } anchors)
            InstantiateAtAnchors(template, anchors, dynamicItemId);
        else if (asset is AnimationClip clip && TrackData.Any(data => data.ItemTag == mapping.Tag))
            _dynamicAnimationClips[dynamicItemId][mapping.Tag] = clip;
    }

    /// <summary>Not used at present.</summary>
    public void DestroyAllDynamicItems()
    {
        foreach (var instance in _allInstantiatedObjects)
            instance.Destroy();
        _allInstantiatedObjects.Clear();
    }

    public void SetAllDynamicItemsActive(bool active)
    {
        foreach (var instance in _allInstantiatedObjects)
            instance.Active = active;
    }

    /// <summary>Shows the objects of one option and hides those of the others.</summary>
    public void SetDynamicItemsActive(int dynamicItemId)
    {
        for (var option = 0; option < _dynamicItems.Count; option++)
        {
            foreach (var instance in GetDynamicItems(option))
                instance.Active = option == dynamicItemId;
        }
    }

    /// <summary>Does nothing: dynamic animation tracks ask for their clips themselves.</summary>
    public void SetDynamicTracks(int dynamicItemId)
    {
    }

    /// <summary>Binds the object-replacement tracks to the objects of the verse's item.</summary>
    public void UpdateDynamicObjectTrackBindings(int dynamicItemId)
    {
        foreach (var data in TrackData.Where(static data => data.Mode == SongPartCombineData.TrackMode.ObjectReplacement))
        {
            if (_dynamicItems[dynamicItemId].TryGetValue(data.ItemTag, out var instances) && data.DynamicItemIndex < instances.Count)
                Bind(data.Track, instances[data.DynamicItemIndex]);
        }
    }

    /// <summary>All objects of an option, tag by tag.</summary>
    public List<SceneObject> GetDynamicItems(int dynamicItemId) => [.. _dynamicItems[dynamicItemId].Values.SelectMany(static instances => instances)];

    public AnimationClip? GetAnimationClip(int dynamicItemId, string tag) => _dynamicAnimationClips[dynamicItemId].GetValueOrDefault(tag);

    private static bool IsTemplateType(Type? type) => type == typeof(ObjectTemplate) || type == typeof(SceneObject) || type == typeof(EngineObject);

    /// <summary>The path of the mapping's asset without its extension; null when it has none of its type.</summary>
    private static string? FindPath(SongItemMapping mapping)
    {
        if (mapping.ItemAssetKey == null || !Asset.Mappings.TryGetValue(mapping.ItemAssetKey, out var paths))
            return null;
        if (GetSupportedTypeExtension(mapping.ItemType) is not { } extension)
            return null;
        return Array.Find(paths, path => path.EndsWith(extension, StringComparison.Ordinal))?[..^extension.Length];
    }

    private static EngineObject? LoadNow(string path, Type type)
    {
        if (type == typeof(AnimationClip))
            return ContentPack.Load<AnimationClip>(path);
        return type == typeof(TextAsset) ? ContentPack.Load<TextAsset>(path) : ContentPack.Load<ObjectTemplate>(path);
    }

    private Future<EngineObject> StartLoading(SongItemMapping mapping, int dynamicItemId)
    {
        var load = LoadAssetMapping(mapping.ItemAssetKey!, mapping.ItemType!, Scope);
        load.Arrived += _ =>
        {
            // The child may have quit while the asset was on its way.
            if (SongScene.IsLoaded)
                AddVerseItemsForMapping(load.Value, mapping, dynamicItemId);
        };
        return load;
    }

    private void InstantiateAtAnchors(ObjectTemplate template, SongVariantItemData anchors, int dynamicItemId)
    {
        _dynamicItems[dynamicItemId].TryAdd(anchors.Tag, []);
        foreach (var slot in anchors.Slots)
        {
            for (var i = 0; i < slot.Count; i++)
            {
                // An empty anchor ends the placement, so all later anchors stay empty too.
                if (slot[i] is not { } anchor)
                    return;
                var instance = template.Instantiate();
                instance.Transform.ResetLocalTransform(anchor.Transform);
                _dynamicItems[dynamicItemId][anchors.Tag].Add(instance);
                _allInstantiatedObjects.Add(instance);
            }
        }
    }
}
