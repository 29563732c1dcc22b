using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.EditorWorldData;
using Client.EditorWorldData.RuntimeObjects;
using Client.NPCs;
using Client.Physicals;
using Client.Physicals.WorldData;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Tech.General;
using WrenfoldTools.Content;

namespace Gallery;

/// <summary>An area through its default camera, with the objects that the program adds to its scene.</summary>
internal sealed class AreaView
{
    /// <summary>The NPCs by their places. Areas have more hotspots, at which no NPC stands.</summary>
    private readonly Dictionary<RuntimeObjectNpcHotspot, ActorNames> _npcs =
        NPCConfigurationsFactory.Create().Values.ToDictionary(static npc => npc.Location, static npc => npc.ActorName);

    private Camera _camera = null!;
    private Vector3 _childPosition;

    /// <param name="area">The area to load.</param>
    /// <param name="child">The position of the child; null for the first door.</param>
    public IEnumerator Show(AreaData area, Vector3? child = null)
    {
        var loading = Scenes.LoadAsync(area.SceneName);
        while (!loading.IsDone)
            yield return null;
        Scenes.Active = loading.Scene!;
        AddObjects(area, loading.Scene!, child);
        _camera = new SceneObject("Eye").Add<Camera>();
        _camera.SceneObject.Add<Meter>();
        PlaceCamera(area);
    }

    private void PlaceCamera(AreaData area)
    {
        // Created only to read its default camera, and deleted before it loads anything.
        var instance = (Area)Activator.CreateInstance(area.ClassType!)!;
        var view = instance.DefaultCamera;
        instance.Delete();
        _camera.FieldOfView = view.Fov;
        _camera.Transform.Rotation = view.Rotation;
        _camera.Transform.Position = view.Mode == CameraMode.FollowPlayer
            ? _childPosition + GameCamera.MountOffset - _camera.Transform.Forward * view.FollowDistance
            : view.Position;
    }

    /// <summary>Adds activity launchers, learning objects, NPCs, and the child.</summary>
    private void AddObjects(AreaData area, Scene scene, Vector3? child)
    {
        foreach (var (_, record) in AreaMap.Records(area))
        {
            var template = record switch
            {
                RuntimeObjectActivityLauncher { RepresentativeObjectAssetKey: { } key } => KeyTable.PathOf(key),
                InteractableLearningRuntimeObject { Words: { } words } =>
                    "World/Physicals/Environment/Interactables/Prefabs/" + words[0].UppercaseFirst(),
                RuntimeObjectNpcHotspot place when _npcs.TryGetValue(place, out var npc) => "World/Physicals/Actors/" + npc,
                _ => null,
            };
            if (template != null && ContentPack.Load<ObjectTemplate>(template) is { } sceneObject)
                Scenes.Move(sceneObject.Instantiate(record.Position, record.Rotation == default ? Quaternion.Identity : record.Rotation), scene);
        }

        var door = area.TriggerMapping.Values.OfType<RuntimeObjectTriggerDoorWay>().FirstOrDefault();
        _childPosition = child ?? door?.ExitPoint ?? scene.Roots[0].Find(area.SceneName)?.Transform.Position ?? Vector3.Zero;
        Scenes.Move(ContentPack.Load<ObjectTemplate>("World/Physicals/Actors/Kid")!.Instantiate(_childPosition, Rotations.FromEuler(0, 180, 0)), scene);
    }
}
