using System;
using System.Collections;
using System.Collections.Generic;
using Client.Assets.Areas.Bedroom_;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Screens.BedroomCustomisation;

/// <summary>Loads the materials that the bedroom's floor, walls and blankets can have.</summary>
public static class BedroomMaterialCollection
{
    /// <summary>The parts of the bedroom that can have another material.</summary>
    public enum CollectionType
    {
        Bed_Blankets,
        Walls,
        Floor,
    }

    /// <summary>All materials of each part. It is null before <see cref="Initialise"/>, and after their scope has been deleted.</summary>
    public static Dictionary<CollectionType, List<Material>>? Collections { get; private set; }

    public static IEnumerator Initialise(Scope scope)
    {
        if (Collections != null)
            yield break;
        var collections = GetBedroomMaterialCollections(scope);
        yield return collections;
        Collections = collections.Value;
        scope.Deleted += static _ => Collections = null;
    }

    public static Future<Dictionary<CollectionType, List<Material>>> GetBedroomMaterialCollections(Scope scope)
    {
        Dictionary<CollectionType, List<Material>> collections = [];
        List<Future<Material>> loads = [];
        foreach (var type in Enum.GetValues<CollectionType>())
        {
            List<Material> materials = [];
            collections[type] = materials;
            while (GetBedroomMaterial(scope, type, materials.Count) is { } load)
            {
                var index = materials.Count;
                materials.Add(null!);
                load.Deleted += _ => materials[index] = load.StoredValue;
                loads.Add(load);
            }
        }

        return After(scope, loads, collections);
    }

    /// <summary>Loads one material of a part, or returns null if the part has no material with that index.</summary>
    public static Future<Material>? GetBedroomMaterial(Scope scope, CollectionType type, int index) =>
        Enum.TryParse<CustomisationMaterials>($"{type.ToString().Replace("_", "")}{index + 1}", out var key) ? Asset.LoadAsync<Material>(key, scope) : null;

    /// <summary>Loads the chosen materials. A part whose chosen material does not exist is left out.</summary>
    public static Future<Dictionary<CollectionType, Material>> GetBedroomMaterialByData(Scope scope, BedroomCustomisationData data)
    {
        Dictionary<CollectionType, Material> chosen = [];
        List<Future<Material>> loads = [];
        var choices = new[] { (CollectionType.Floor, data.Floor), (CollectionType.Walls, data.Walls), (CollectionType.Bed_Blankets, data.BedBlankets) };
        foreach (var (type, index) in choices)
        {
            if (GetBedroomMaterial(scope, type, index) is not { } load)
                continue;
            load.Deleted += _ => chosen[type] = load.StoredValue;
            loads.Add(load);
        }

        return After(scope, loads, chosen);
    }

    private static Future<T> After<T>(Scope scope, List<Future<Material>> loads, T result)
    {
        var future = new Future<T>();
        var barrier = scope.NewBarrier([.. loads]);
        barrier.Deleted += _ => future.SetValue(result);
        barrier.DeleteIfEmpty();
        return future;
    }
}
