using System.Numerics;
using GameEngine;

namespace Client.Physicals;

/// <summary>Helper methods for navigation paths and obstacles.</summary>
public static class NavigationHelper
{
    /// <summary>Returns the length of a path, in metres.</summary>
    public static float GetTotalDist(NavPath path)
    {
        var total = 0f;
        for (var i = 1; i < path.Corners.Count; i++)
            total += Vector3.Distance(path.Corners[i - 1], path.Corners[i]);
        return total;
    }

    /// <summary>Makes a standing agent an obstacle on the navmesh until the returned component is destroyed.</summary>
    public static NavObstacle AddObstacle(NavAgent agent, float radius)
    {
        var obstacle = agent.Get<NavObstacle>() ?? agent.SceneObject.Add<NavObstacle>();
        obstacle.Shape = NavObstacleShape.Capsule;
        obstacle.Radius = radius;
        obstacle.Height = agent.Height;
        obstacle.Centre = new Vector3(0, agent.Height / 2, 0);
        obstacle.CarvesOnlyAtRest = false;
        obstacle.Carves = true;
        return obstacle;
    }
}
