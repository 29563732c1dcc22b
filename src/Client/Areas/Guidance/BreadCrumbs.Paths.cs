using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;
using Client.Physicals;
using GameEngine;
using Tech.Engine;

namespace Client.Areas.Guidance;

// Finds the paths and places crumbs along them.
public sealed partial class BreadCrumbs
{
    [EditorField]
    private const float HeightOffset = 0.2f;

    /// <summary>The size step between crumbs that appear one after another.</summary>
    [EditorField]
    private const float GrowOffset = 0.5f;

    /// <summary>The longest detour for which the old trail is kept, in metres.</summary>
    [EditorField]
    private const float JoinPathDistThreshold = 4;

    /// <summary>The greatest distance in metres from the player to the ground at which a connection begins.</summary>
    private const float JoinStartSearchRadius = 0.5f;

    /// <summary>The greatest distance in metres by which a crumb is moved onto the ground.</summary>
    private const float CrumbSearchRadius = 1;

    /// <summary>The distance in screen heights that the last crumb must keep from the canvas's edges to count as on screen when a trail is joined.</summary>
    private const float JoinBorderPercent = 0.02f;

    private readonly NavPath _newFullPath = new();
    private readonly NavPath _joiningPath = new();
    private readonly List<Vector3> _points = [];

    private Vector3 _currentDestination;

    /// <summary>The number of crumbs when the whole trail was last laid.</summary>
    private int _numBreadcrumbsInDesiredPath;

    public int AreaMask => NavMeshMasks.Of(_owner.CurrentArea);

    /// <summary>Fills a list with points at equal steps along a path, from its last corner back to its first.</summary>
    public static List<Vector3> PointsAlong(IReadOnlyList<Vector3> corners, List<Vector3> points)
    {
        points.Clear();
        var next = Spacing;
        for (var i = corners.Count - 1; i > 0; i--)
        {
            var length = Vector3.Distance(corners[i], corners[i - 1]);
            for (; next <= length; next += Spacing)
                points.Add(Vector3.Lerp(corners[i], corners[i - 1], next / length));
            next -= length;
        }

        return points;
    }

    /// <summary>Connects the player to the existing trail, or lays a new trail if that is much shorter. Drops a trail that the player cannot reach.</summary>
    private bool CalculateNewPath()
    {
        var destination = CalculateDestination();
        if (!_owner.Controller.OnNavMesh || !Navigation.FindPath(_owner.Position, destination, AreaMask, _newFullPath))
            return false;
        _currentDestination = destination;
        var hasTrail = _trailCrumbs.Count > 0;
        if (hasTrail && !Navigation.FindPath(OnNavMesh(_owner.Position, JoinStartSearchRadius), _trailCrumbs[^1].Position, AreaMask, _joiningPath))
        {
            FreeUp(_trailCrumbs);
            return false;
        }

        _needNewPath = false;
        if (hasTrail && DetourOfJoining() < JoinPathDistThreshold)
            JoinTrail();
        else
            LayFullTrail();
        return true;
    }

    private float DetourOfJoining()
    {
        var trailLength = 0f;
        for (var i = 1; i < _trailCrumbs.Count; i++)
            trailLength += Vector3.Distance(_trailCrumbs[i - 1].Position, _trailCrumbs[i].Position);
        return trailLength + NavigationHelper.GetTotalDist(_joiningPath) - NavigationHelper.GetTotalDist(_newFullPath);
    }

    private void JoinTrail()
    {
        var last = _trailCrumbs[^1];
        var oldCount = _trailCrumbs.Count;
        var isLastGrowing = !last.IsVisible && IsWithinCanvasBorder(last.Position, JoinBorderPercent);
        GeneratePointsAlongPath(_joiningPath, last.Number, isLastGrowing ? last.Size - GrowOffset : 0);
        RecalculateNextLetterInMessage();
        // Crumbs that replace collected ones continue the word. If the trail is as long as it was at first, or longer, the new ones stay dots.
        if (_trailCrumbs.Count < _numBreadcrumbsInDesiredPath)
            Message?.Lay(CollectionsMarshal.AsSpan(_trailCrumbs)[oldCount..]);
    }

    private void LayFullTrail()
    {
        _fadingCrumbs.AddRange(_trailCrumbs);
        _trailCrumbs.Clear();
        RecalculateNextLetterInMessage();
        GeneratePointsAlongPath(_newFullPath, number: 0, size: null);
        Message?.Lay(CollectionsMarshal.AsSpan(_trailCrumbs));
        _numBreadcrumbsInDesiredPath = _trailCrumbs.Count;
    }

    /// <summary>Appends crumbs from the end of a path towards the player at its start.</summary>
    /// <param name="number">The number of the crumb before the first new one.</param>
    /// <param name="size">The size of the first new crumb. With null, crumbs are fully grown until one lies on screen.</param>
    private void GeneratePointsAlongPath(NavPath path, int number, float? size)
    {
        foreach (var point in PointsAlong(path.Corners, _points))
        {
            if (Vector3.Distance(point, _owner.Position) <= CollectDistance)
                continue;
            size ??= IsWithinCanvasBorder(point, 0) ? 0 : null;
            _trailCrumbs.Add(CreateCrumb(point, ++number, size ?? 1));
            size -= GrowOffset;
        }
    }

    /// <summary>If the destination has moved, keeps the crumbs that are on screen and lays a trail from them to the new destination.</summary>
    private void UpdatePathForMovingDestination()
    {
        if (_needNewPath)
            return;
        var destination = CalculateDestination();
        if (Vector3.Distance(destination, _currentDestination) <= Spacing)
            return;
        _currentDestination = destination;
        for (var i = _trailCrumbs.Count - 1; i >= 0; i--)
        {
            if (!_visibleCrumbs.Contains(_trailCrumbs[i]))
                FreeUpAt(i);
        }

        if (_trailCrumbs.Count == 0 || !Navigation.FindPath(destination, _trailCrumbs[0].Position, AreaMask, _joiningPath))
            return;
        if (_joiningPath.Status != NavPathStatus.Complete)
            return;
        foreach (var point in PointsAlong(_joiningPath.Corners, _points))
            _trailCrumbs.Insert(0, CreateCrumb(point, _trailCrumbs[0].Number - 1, size: 0));
    }

    private Crumb CreateCrumb(Vector3 point, int number, float size) =>
        new() { Position = OnNavMesh(point, CrumbSearchRadius) + Vector3.UnitY * HeightOffset, Number = number, Size = size };

    private Vector3 OnNavMesh(Vector3 point, float radius) =>
        Navigation.NearestPoint(point, radius, _owner.Controller.Agent.AreaMask, out var ground) ? ground : point;
}
