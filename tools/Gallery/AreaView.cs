using System;
using System.Collections;
using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.EditorWorldData;
using Client.EditorWorldData.RuntimeObjects;
using Client.Physicals.WorldData;
using GameEngine;
using Tech.Engine;

namespace Gallery;

/// <summary>An area as a child finds it, through its own camera.</summary>
internal sealed class AreaView
{
    private Camera _camera = null!;
    private Vector3 _child;

    public IEnumerator Show(AreaData area)
    {
        var loading = Scenes.LoadAsync(area.SceneName);
        while (!loading.IsDone)
            yield return null;
        Scenes.Active = loading.Scene!;
        Settle(area, loading.Scene!);
        _camera = new SceneObject("Eye").Add<Camera>();
        Aim(area);
    }

    private void Aim(AreaData area)
    {
        // Made only to be asked; it never gets to load anything.
        var place = (Area)Activator.CreateInstance(area.ClassType!)!;
        var view = place.DefaultCamera;
        place.Delete();
        _camera.FieldOfView = view.Fov;
        _camera.Transform.Rotation = view.Rotation;
        _camera.Transform.Position = view.Mode == CameraMode.FollowPlayer
            ? _child + Vector3.UnitY * 0.8f - _camera.Transform.Forward * view.FollowDistance
            : view.Position;
    }

    /// <summary>Puts in what the program adds: launchers, things to tap, and a child at the first door.</summary>
    private void Settle(AreaData area, Scene scene)
    {
        foreach (var (_, record) in AreaMap.Records(area))
        {
            var template = record switch
            {
                RuntimeObjectActivityLauncher { RepresentativeObjectAssetKey: { } key } => PathOf(key),
                InteractableLearningRuntimeObject { Words: { } words } =>
                    "World/Physicals/Environment/Interactables/Prefabs/" + char.ToUpperInvariant(words[0][0]) + words[0][1..],
                RuntimeObjectNpcHotspot when record.Position != Vector3.Zero => "World/Physicals/Actors/Squirrel",
                _ => null,
            };
            if (template != null && ContentPack.Load<ObjectTemplate>(template) is { } thing)
                Scenes.Move(thing.Instantiate(record.Position, record.Rotation == default ? Quaternion.Identity : record.Rotation), scene);
        }

        var door = area.TriggerMapping.Values.OfType<RuntimeObjectTriggerDoorWay>().FirstOrDefault();
        _child = door?.ExitPoint ?? scene.Roots[0].Find(area.SceneName)?.Transform.Position ?? Vector3.Zero;
        Scenes.Move(ContentPack.Load<ObjectTemplate>("World/Physicals/Actors/Kid")!.Instantiate(_child, Rotations.FromEuler(0, 180, 0)), scene);
    }

    private static string PathOf(object key) => $"{key.GetType().FullName!["Client.Assets.".Length..].Replace("_.", ".").Replace('.', '/')}/{key}";
}
