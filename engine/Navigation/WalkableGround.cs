using System.Collections.Generic;
using System.Linq;
using System.Numerics;

namespace GameEngine;

/// <summary>Defines a scene's navmesh as top-down polygons, by area type.</summary>
/// <remarks>
/// The navmesh exists while the object is active, and is not connected to those of other scenes. Colliders on the layer WALLS
/// are cut out automatically if they block the way, and those on the layer GROUND determine the height.
/// </remarks>
public sealed class WalkableGround : Component
{
    /// <summary>The maximum distance of a corner from the origin, in metres. Anything farther must be a typo.</summary>
    private const float MaxCoordinateMetres = 2000;

    private Dictionary<string, Vector2[][]> _areas = [];
    private Vector2[][] _holes = [];
    private NavMesh? _mesh;
    private long _transformVersion;

    /// <summary>The polygons of each area type, in the object's x-z plane. Later types override earlier ones.</summary>
    public Dictionary<string, Vector2[][]> Areas
    {
        get => _areas;
        set
        {
            _areas = value;
            _mesh = null;
        }
    }

    /// <summary>The polygons that are cut out of all areas.</summary>
    public Vector2[][] Holes
    {
        get => _holes;
        set
        {
            _holes = value;
            _mesh = null;
        }
    }

    /// <summary>The navmesh, which is built on first use and after every change of the polygons or the transform.</summary>
    public NavMesh Mesh
    {
        get
        {
            if (_mesh != null && _transformVersion == Transform.ChangeNumber)
                return _mesh;
            _transformVersion = Transform.ChangeNumber;
            _mesh = Build();
            return _mesh;
        }
    }

    /// <summary>Returns a message for each invalid area name and polygon. They fail the content build.</summary>
    public List<string> FindProblems()
    {
        var problems = new List<string>();
        foreach (var (name, polygons) in _areas)
        {
            if (Navigation.AreaIndex(name) < 0)
                problems.Add($"there is no kind of ground named \"{name}\"");
            AddProblems($"\"{name}\"", polygons, problems);
        }

        AddProblems("holes", _holes, problems);
        return problems;
    }

    internal override void OnActivated() => NavigationModule.Current.Grounds.Add(this);

    internal override void OnDeactivated() => NavigationModule.Current.Grounds.Remove(this);

    private static void AddProblems(string place, Vector2[][] polygons, List<string> problems)
    {
        for (var i = 0; i < polygons.Length; i++)
        {
            if (FindProblem(polygons[i]) is { } problem)
                problems.Add($"{place}, polygon {i + 1}: {problem}");
        }
    }

    private static string? FindProblem(Vector2[] polygon)
    {
        if (polygon.Length < 3)
            return "it has fewer than three corners";
        for (var i = 0; i < polygon.Length; i++)
        {
            if (!(polygon[i].Length() <= MaxCoordinateMetres))
                return $"corner {i + 1} lies more than {MaxCoordinateMetres} m away";
            if (polygon[i] == polygon[(i + 1) % polygon.Length])
                return $"the corner after corner {i + 1} is the same";
            for (var k = i + 2; k < polygon.Length && (i > 0 || k < polygon.Length - 1); k++)
            {
                if (Outline2D.EdgesCross(polygon[i], polygon[i + 1], polygon[k], polygon[(k + 1) % polygon.Length]))
                    return $"the edge after corner {i + 1} crosses the edge after corner {k + 1}";
            }
        }

        return null;
    }

    private NavMesh Build()
    {
        foreach (var problem in FindProblems())
            EngineLog.Error($"{SceneObject.Scene.Name}: {problem}.");
        var areas = new List<(int, Vector2[][])>();
        foreach (var (name, polygons) in _areas)
        {
            var area = Navigation.AreaIndex(name);
            if (area >= 0)
                areas.Add((area, ToWorld(polygons)));
        }

        var heights = new GroundHeights(CollidersOn("GROUND"), Transform.Position.Y);
        var holes = ToWorld(_holes).ToList();
        foreach (var wall in CollidersOn("WALLS"))
        {
            if (heights.BlocksWay(wall))
                holes.Add(GroundOutline.Of(wall.Shape));
        }

        return new NavMesh(areas, holes, Transform.Position.Y, heights.IsFlat ? null : heights.HeightAt);
    }

    private Vector2[][] ToWorld(Vector2[][] polygons) => polygons
        .Where(static polygon => FindProblem(polygon) == null)
        .Select(polygon => polygon.Select(corner => GroundOutline.Flat(Transform.PointToWorld(new Vector3(corner.X, 0, corner.Y)))).ToArray())
        .ToArray();

    private List<Collider> CollidersOn(string layer)
    {
        var found = new List<Collider>();
        foreach (var collider in PhysicsModule.Current.Colliders.All)
        {
            if (collider.SceneObject.Layer == Layers.Number(layer) && collider.SceneObject.Scene == SceneObject.Scene && !collider.IsTrigger)
                found.Add(collider);
        }

        return found;
    }
}
