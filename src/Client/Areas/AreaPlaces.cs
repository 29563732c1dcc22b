/*
 * Puts the records of an area at the places stored for it in a JSON text of the content. Of finds
 * the table of an area, reading it on first use into a static cache that later calls share, and
 * binds it to one group. Put then looks up a single record by group and name and overwrites its
 * transform and, where the entry has them, its points of use.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Client.EditorWorldData;
using Client.EditorWorldData.RuntimeObjects;
using GameEngine;
using Newtonsoft.Json;

namespace Client.Areas;

/// <summary>Where the records of an area stand. That is decided with its scene, so the content brings it.</summary>
public sealed class AreaPlaces
{
    /// <summary>
    /// Entries are never removed. An area without content is stored too, as an empty table, so its
    /// error is logged once and not on each call.
    /// </summary>
    private static readonly Dictionary<string, Dictionary<string, Place>> Areas = new(StringComparer.Ordinal);

    private readonly Dictionary<string, Place> _places;
    private readonly string _group;

    private AreaPlaces(Dictionary<string, Place> places, string group)
    {
        _places = places;
        _group = group;
    }

    /// <summary>The places of one group of records.</summary>
    public static AreaPlaces Of(string area, string group)
    {
        if (!Areas.TryGetValue(area, out var places))
            Areas[area] = places = Read(area);
        return new AreaPlaces(places, group);
    }

    /// <summary>Gives a record its place, and a trigger or a plaything the points at which the child uses it.</summary>
    public void Put(RuntimeObject record, string name)
    {
        // The key joins group and name with a dot: group Triggers and name Door give
        // Triggers.Door. A record without an entry keeps the transform it had.
        if (!_places.TryGetValue($"{_group}.{name}", out var place))
            return;
        record.Position = new Vector3(place.Position);
        // The array holds x, y, z and w, in that order.
        record.Rotation = new Quaternion(place.Rotation[0], place.Rotation[1], place.Rotation[2], place.Rotation[3]);
        record.LocalScale = new Vector3(place.Scale);
        if (record is RuntimeObjectTrigger trigger && place.InteractionPoint != null)
            trigger.InteractionPoint = new Vector3(place.InteractionPoint);
        if (record is NewInteractiveRuntimeObject thing && place.InteractionPoint != null)
        {
            thing.InteractionPoint = new Vector3(place.InteractionPoint);
            // Relies on the rotation having been assigned above.
            thing.InteractionPointRotation = record.Rotation;
        }
        if (record is RuntimeObjectTriggerDoorWay doorway && place.ExitPoint != null)
            doorway.ExitPoint = new Vector3(place.ExitPoint);
    }

    private static Dictionary<string, Place> Read(string area)
    {
        if (ContentPack.Load<TextAsset>("Areas/Places/" + area) is { } places)
            return JsonConvert.DeserializeObject<Dictionary<string, Place>>(places.Text)!;
        EngineLog.Error($"The content has no places for the area {area}: all that is in it stands in its middle.");
        return [];
    }

    private sealed record Place(float[] Position, float[] Rotation, float[] Scale, float[]? InteractionPoint, float[]? ExitPoint);
}
