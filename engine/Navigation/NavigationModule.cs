using System.Numerics;

namespace GameEngine;

/// <summary>Holds the walkable grounds with all who walk on them.</summary>
internal sealed class NavigationModule : FrameModule
{
    public static NavigationModule Current { get; private set; } = null!;

    public LiveSet<WalkableGround> Grounds { get; } = new();

    public LiveSet<NavAgent> Agents { get; } = new();

    public override void Start(EngineHost host) => Current = this;

    public override void MoveAgents()
    {
        foreach (var agent in Agents.All)
            agent.Move(Clock.Delta);
    }

    public bool NearestPoint(Vector3 point, float range, int mask, out Vector3 result)
    {
        result = point;
        var nearest = range;
        var found = false;
        foreach (var ground in Grounds.All)
        {
            var local = ground.Transform.PointToLocal(point);
            foreach (var (area, polygons) in ground.Areas)
            {
                if ((mask >> Navigation.AreaIndex(area) & 1) == 0)
                    continue;
                foreach (var polygon in polygons)
                {
                    var (least, most) = (polygon[0], polygon[0]);
                    foreach (var corner in polygon)
                        (least, most) = (Vector2.Min(least, corner), Vector2.Max(most, corner));
                    var flat = Vector2.Clamp(new Vector2(local.X, local.Z), least, most);
                    var candidate = ground.Transform.PointToWorld(new Vector3(flat.X, 0, flat.Y));
                    var distance = Vector3.Distance(point, candidate);
                    if (distance > nearest)
                        continue;
                    nearest = distance;
                    result = candidate;
                    found = true;
                }
            }
        }

        return found;
    }

    public bool FindPath(Vector3 from, Vector3 to, int mask, NavPath path)
    {
        path.Clear();
        if (!NearestPoint(from, 1, mask, out var start) || !NearestPoint(to, 1, mask, out var end))
            return false;
        path.CornerList.Add(start);
        path.CornerList.Add(end);
        path.Status = NavPathStatus.Complete;
        return true;
    }
}
