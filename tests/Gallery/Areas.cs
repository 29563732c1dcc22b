/*
 * Builds a gallery page with pictures of the world's areas, either a sheet of all or one in large.
 * Build creates an empty texture for each area, puts it on the stage and hands the list to a
 * Traveller. Frame by frame, the Traveller then loads one area's scene, adds what the program
 * would add, waits a little, draws the scene into its texture and unloads it. Only one area is in
 * work at a time, and _loading, _wait and _next hold how far it has got.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using System.Reflection;
using Client.Areas;
using Client.Areas.Generated;
using Client.EditorWorldData;
using Client.EditorWorldData.RuntimeObjects;
using Client.Physicals.WorldData;
using GameEngine;
using Tech.Engine;

namespace Gallery;

/// <summary>All areas of the world as a child finds them, a small picture of each; "areas-Kitchen" shows one in large, through its own camera.</summary>
public sealed class Areas(string area) : GalleryScene
{
    private const int Columns = 6;

    public Areas() : this("")
    {
    }

    /// <summary>
    /// The sheet needs longer, as its areas are loaded and drawn one after another.
    /// </summary>
    public override float ShotAfter => area.Length == 0 ? 12 : 3;

    public override void Build()
    {
        StaticAreaData.Initialize();
        var stage = new InterfaceStage("#EAF6FD");
        // An empty name selects all areas; a name that no area has leaves the stage empty.
        var areas = StaticAreaData.AreaData.Values.Where(data => area.Length == 0 || data.SceneName == area).ToArray();
        var size = area.Length == 0 ? new Vector2(186, 180) : new Vector2(1152, 784);
        var frames = new List<(AreaData, RenderTexture)>();
        for (var i = 0; i < areas.Length; i++)
        {
            var picture = new RenderTexture((int)size.X * (area.Length == 0 ? 2 : 1), (int)size.Y * (area.Length == 0 ? 2 : 1), name: areas[i].SceneName);
            frames.Add((areas[i], picture));
            // Centres six columns on x = 0 and lets the rows run downwards. Area 7, for example,
            // is in column 1 of row 1, at -1.5 * 191 = -286.5 and 294 - 195 = 99. The 2.5 is half
            // of Columns - 1 and must change with it.
            var place = area.Length == 0 ? new Vector2((i % Columns - 2.5f) * 191, 294 - i / Columns * 195) : Vector2.Zero;
            stage.Add<UiPicture>(areas[i].SceneName, place.X, place.Y, size.X, size.Y).Texture = picture;
            if (area.Length == 0)
                stage.AddText(areas[i].SceneName, place.X, place.Y - 80, size.X, 24, 15);
        }

        new SceneObject("Traveller").Add<Traveller>().Frames = frames;
    }

    /// <summary>Goes from area to area and takes a picture of each.</summary>
    private sealed class Traveller : ScriptComponent
    {
        private Camera _camera = null!;
        private SceneOperation? _loading;
        private int _next;
        private int _wait;
        private Vector3 _child;

        public List<(AreaData Area, RenderTexture Picture)> Frames { get; set; } = [];

        protected override void Begin()
        {
            _camera = new SceneObject("Eye").Add<Camera>();
            // Switched off, so that the camera draws only when EachFrame calls Draw, once its
            // target is set.
            _camera.Enabled = false;
            _camera.FieldOfView = 36;
        }

        protected override void EachFrame()
        {
            if (_next == Frames.Count)
                return;
            var (area, picture) = Frames[_next];
            // Starts loading once; later frames keep the running operation until it is set back to
            // null after the picture.
            _loading ??= Scenes.LoadAsync(area.SceneName);
            if (!_loading.IsDone)
                return;
            // Runs in the first frame after loading. The picture follows in the fourth, so the
            // added objects get some frames before it. Settle also sets _child, which Aim may
            // need.
            if (_wait++ == 0)
                Settle(area, _loading.Scene!);
            if (_wait < 4)
                return;
            Aim(area);
            // The light of the area counts, not that of the sheet.
            var sheet = Scenes.Active;
            Scenes.Active = _loading.Scene!;
            _camera.Target = picture;
            _camera.Draw();
            Scenes.Active = sheet;
            Scenes.UnloadAsync(_loading.Scene!);
            (_loading, _wait, _next) = (null, 0, _next + 1);
        }

        private void Aim(AreaData area)
        {
            // A single area is seen through its own camera settings. For a camera that follows the
            // player, the eye starts 0.8 above the child and moves back against the view
            // direction, so the rotation has to be set before the position.
            if (Frames.Count == 1)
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
                return;
            }

            var ground = SceneObject.FindActive("Ground");
            var middle = ground?.Find(area.SceneName)?.Transform.Position ?? Vector3.Zero;
            // Half the width of the floor, or 3.2 if there is no ground or floor. With 3.2 the
            // camera stands 2.72 above and 5.6 in front of the middle, and looks at a point
            // slightly above the ground.
            var extent = ground?.Find("Floor")?.Transform.LocalScale.X / 2 ?? 3.2f;
            _camera.Transform.Position = middle + new Vector3(0, extent * 0.85f, -extent * 1.75f);
            _camera.Transform.LookAt(middle + new Vector3(0, 0.4f, -extent * 0.1f));
        }

        /// <summary>Puts in what the program adds: launchers, things to tap, and a child at the first door.</summary>
        private void Settle(AreaData area, Scene scene)
        {
            // Collects the records by reflection from the public static fields of the public types
            // nested in the area's class, so a new record is found without a change here.
            var records = area.GetType().GetNestedTypes().SelectMany(static group => group.GetFields(BindingFlags.Public | BindingFlags.Static)).Select(static field => field.GetValue(null)).OfType<RuntimeObject>();
            foreach (var record in records)
            {
                // Picks the template by the kind of record; the word "ball" leads to a prefab
                // called "Ball". Records that match no case give null and are left out, as are
                // those whose template can't be loaded.
                var template = record switch
                {
                    RuntimeObjectActivityLauncher { RepresentativeObjectAssetKey: { } key } => PathOf(key),
                    InteractableLearningRuntimeObject { Words: { } words } => "World/Physicals/Environment/Interactables/Prefabs/" + char.ToUpperInvariant(words[0][0]) + words[0][1..],
                    RuntimeObjectNpcHotspot when record.Position != Vector3.Zero => "World/Physicals/Actors/Squirrel",
                    _ => null,
                };
                if (template != null && ContentPack.Load<ObjectTemplate>(template) is { } thing)
                    Scenes.Move(thing.Instantiate(record.Position, record.Rotation == default ? Quaternion.Identity : record.Rotation), scene);
            }

            // The child stands at the exit of the first doorway, else at the object named after
            // the scene, else at the origin. It is moved into the area's scene, like the things
            // above, and so goes when that scene is unloaded.
            var door = area.TriggerMapping.Values.OfType<RuntimeObjectTriggerDoorWay>().FirstOrDefault();
            _child = door?.ExitPoint ?? scene.Roots[0].Find(area.SceneName)?.Transform.Position ?? Vector3.Zero;
            Scenes.Move(ContentPack.Load<ObjectTemplate>("World/Physicals/Actors/Kid")!.Instantiate(_child, Rotations.FromEuler(0, 180, 0)), scene);
        }

        /// <summary>
        /// Makes a content path from the key's type and text: a key Kid of type
        /// Client.Assets.World_.Actors gives "World/Actors/Kid". The prefix is cut off by its
        /// length without a check, so key types must lie in that namespace.
        /// </summary>
        private static string PathOf(object key) => $"{key.GetType().FullName!["Client.Assets.".Length..].Replace("_.", ".").Replace('.', '/')}/{key}";
    }
}
