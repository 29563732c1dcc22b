/*
 * Loads an area and draws a map of it from straight above. Build fills the static area data and
 * hands over to Surveyor, which polls the load in every frame and draws once when it is done. The
 * walkable mesh comes first, and its outline sets the camera. Mark then takes the points that
 * Points reads from the area's data by reflection, and tries a path to each from a common start.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using System.Reflection;
using Client.Areas;
using Client.EditorWorldData;
using Client.EditorWorldData.RuntimeObjects;
using GameEngine;

namespace Gallery;

/// <summary>An area from above, as in "ground-Kitchen": where one can walk, all places at which somebody stands, and the ways to them from the first door. What is red can't be reached.</summary>
public sealed class Ground(string area) : GalleryScene
{
    public Ground() : this(nameof(World))
    {
    }

    public override float ShotAfter => 2;

    public override void Build()
    {
        StaticAreaData.Initialize();
        new SceneObject("Surveyor").Add<Surveyor>().Area = area;
    }

    private sealed class Surveyor : ScriptComponent
    {
        private SceneOperation? _loading;
        private bool _isDone;

        public string Area { get; set; } = "";

        protected override void EachFrame()
        {
            // The load starts in the first frame and not in Build, as Area is set only after the
            // component has been added.
            _loading ??= Scenes.LoadAsync(Area);
            if (!_loading.IsDone || _isDone)
                return;
            _isDone = true;
            var ground = SceneObject.AllOf<WalkableGround>().Single();
            Shapes.Place(ground.Mesh.MakePicture(Navigation.AreaIndex("Area")), "#FFF3C4B0", Vector3.UnitY * 0.08f, Vector3.One, shader: "Unlit");
            var corners = ground.Areas["Area"][0];
            // Both work on each axis alone, so the corners give the bounding box in any order. An
            // outline without corners throws here.
            var (least, most) = (corners.Aggregate(Vector2.Min), corners.Aggregate(Vector2.Max));
            var middle = (least + most) / 2;
            var half = (most - least) / 2;
            var eye = new SceneObject("MainCamera") { Tag = "MainCamera" };
            eye.Transform.Position = new Vector3(middle.X, 60, middle.Y);
            eye.Transform.Euler = new Vector3(90, 0, 0);
            var camera = eye.Add<Camera>();
            camera.Orthographic = true;
            // Size is half the height of the view, so half the width is scaled by 784 / 1152
            // first. With halves of 18 by 10, the width asks for 12.25 and wins, and the margin
            // makes it 13.25.
            camera.Size = System.MathF.Max(half.Y, half.X * 784 / 1152) + 1;
            Mark(camera.Size / 70);
        }

        private void Mark(float size)
        {
            var path = new NavPath();
            Vector3? first = null;
            // True sorts before false, so names with "exit" come first and the first of them
            // becomes the start of all paths.
            foreach (var (name, point) in Points().OrderByDescending(static point => point.Name.Contains("exit")))
            {
                var isThere = Navigation.NearestPoint(point, 1, -1, out var standing);
                first ??= standing;
                // The &= runs FindPath even when no near point was found, so path is asked anew
                // for each point.
                isThere &= Navigation.FindPath(first.Value, standing, -1, path) && path.Status == NavPathStatus.Complete;
                // Corners A, B, C give the pairs AB and BC.
                foreach (var (from, to) in path.Corners.Zip(path.Corners.Skip(1)))
                    Toys.AddBlock(null, (from + to) / 2 + Vector3.UnitY * 7, new Vector3(size * 0.15f, 0.01f, Vector3.Distance(from, to)), "#5C9BE0").Transform.Forward = to - from;
                Toys.AddDisc(null, point + Vector3.UnitY * 8, size * 1.1f, isThere ? "#4FB04A" : "#E8374A");
                Picture.Label(name, point + new Vector3(0, 9, -size * 1.1f), size * 1.1f).Transform.Euler = new Vector3(90, 0, 0);
            }
        }

        private IEnumerable<(string Name, Vector3 Point)> Points()
        {
            // Single throws unless exactly one area has this scene name.
            foreach (var field in StaticAreaData.AreaData.Values.Single(data => data.SceneName == Area).GetType().GetNestedTypes().SelectMany(static group => group.GetFields(BindingFlags.Public | BindingFlags.Static)))
            {
                // Without an underscore IndexOf gives -1, so the whole name stays.
                var name = field.Name[(field.Name.IndexOf('_') + 1)..];
                switch (field.GetValue(null))
                {
                    case RuntimeObjectTriggerDoorWay door:
                        yield return (name, door.InteractionPoint);
                        yield return ("exit", door.ExitPoint);
                        break;
                    case NewInteractiveRuntimeObject prop:
                        yield return (name, prop.InteractionPoint);
                        break;
                    // A hotspot with no player position, or one at zero, gets no mark.
                    case RuntimeObjectNpcHotspot { PlayerPosition: { } player } when player.Position != Vector3.Zero:
                        yield return (name, player.Position);
                        break;
                    case RuntimeObjectCrowdSpot or RuntimeObjectActivityLauncher:
                        yield return (name, ((RuntimeObject)field.GetValue(null)!).Position);
                        break;
                }
            }
        }
    }
}
