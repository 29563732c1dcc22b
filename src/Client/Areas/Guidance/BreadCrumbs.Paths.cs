using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;
using Client.Physicals;
using GameEngine;

namespace Client.Areas.Guidance;

public sealed partial class BreadCrumbs
{
    private const float HeightOffset = 0.2f;

    /// <summary>By how much each crumb lags behind the one before, as they appear.</summary>
    private const float GrowOffset = 0.5f;

    /// <summary>The longest detour for which the old trail is kept, in metres.</summary>
    private const float JoinPathDistThreshold = 4;

    /// <summary>Seconds until the next try, where there is no way or the child is at the goal.</summary>
    private const float RestAfterNothing = 0.5f;

    private readonly NavPath _newFullPath = new();
    private readonly NavPath _joiningPath = new();
    private Vector3 _currentDestination;
    private float _nextPathTime;
    private int _numBreadcrumbsInDesiredPath;

    public int AreaMask => _owner.CurrentArea == AreaNames.World ? NavMeshMasks.AllAreas : NavMeshMasks.Area;

    /// <summary>Places in equal steps along a way, from its last corner back to the first.</summary>
    public static IEnumerable<Vector3> PointsAlong(IReadOnlyList<Vector3> corners)
    {
        var next = Spacing;
        for (var i = corners.Count - 1; i > 0; i--)
        {
            var length = Vector3.Distance(corners[i], corners[i - 1]);
            for (; next <= length; next += Spacing)
                yield return Vector3.Lerp(corners[i], corners[i - 1], next / length);
            next -= length;
        }
    }

    /// <summary>Leads a child who has strayed back to the trail, or lays a new one where that is much shorter.</summary>
    private void RenewPath()
    {
        if (Clock.Game < _nextPathTime)
            return;
        _goal.ChooseAnimal();
        var destination = CalculateDestination();
        var crumbs = _finalCrumbs.Count;
        if (_owner.Controller.OnNavMesh && Navigation.FindPath(_owner.Position, destination, AreaMask, _newFullPath))
        {
            if (crumbs > 0 && Vector3.Distance(destination, _currentDestination) <= Spacing && CanJoin())
                Join();
            else
                LayAnew(destination);
        }

        if (_finalCrumbs.Count == crumbs || _finalCrumbs.Count == 0)
            _nextPathTime = (float)Clock.Game + RestAfterNothing;
    }

    private bool CanJoin() => Navigation.FindPath(_owner.Position, _finalCrumbs[^1].Position, AreaMask, _joiningPath)
        && (_finalCrumbs.Count - 1) * Spacing + NavigationHelper.GetTotalDist(_joiningPath) - NavigationHelper.GetTotalDist(_newFullPath)
            < JoinPathDistThreshold;

    private void Join()
    {
        var last = _finalCrumbs[^1];
        var first = _finalCrumbs.Count;
        AddTowardsChild(_joiningPath, !last.IsVisible && IsInPicture(last.Position, 0.02f) ? last.Size - GrowOffset : 0);
        if (_finalCrumbs.Count < _numBreadcrumbsInDesiredPath)
            _word?.Lay(CollectionsMarshal.AsSpan(_finalCrumbs)[first..]);
    }

    private void LayAnew(Vector3 destination)
    {
        _currentDestination = destination;
        _deadCrumbs.AddRange(_finalCrumbs);
        _finalCrumbs.Clear();
        AddTowardsChild(_newFullPath, null);
        _word?.Lay(CollectionsMarshal.AsSpan(_finalCrumbs));
        _numBreadcrumbsInDesiredPath = _finalCrumbs.Count;
    }

    /// <param name="path">From the child on.</param>
    /// <param name="size">Of the first crumb; null lets all be grown already until one is in the picture.</param>
    private void AddTowardsChild(NavPath path, float? size)
    {
        foreach (var point in PointsAlong(path.Corners))
        {
            if (Vector3.Distance(point, _owner.Position) <= CollectDistance)
                continue;
            size ??= IsInPicture(point, 0) ? 0 : null;
            _finalCrumbs.Add(CrumbAt(point, size ?? 1));
            size -= GrowOffset;
        }
    }

    /// <summary>Keeps what the child sees of the trail, and lets the rest follow a goal that walks about.</summary>
    private void UpdatePathForMovingDestination()
    {
        var destination = CalculateDestination();
        if (Vector3.Distance(destination, _currentDestination) <= Spacing)
            return;
        _currentDestination = destination;
        var unseen = _visibleCrumbs.Count > 0 ? _finalCrumbs.IndexOf(_visibleCrumbs[^1]) : _finalCrumbs.Count;
        _finalCrumbs.RemoveRange(0, unseen);
        if (_finalCrumbs.Count == 0
            || !Navigation.FindPath(destination, _finalCrumbs[0].Position, AreaMask, _joiningPath)
            || _joiningPath.Status != NavPathStatus.Complete)
            return;
        foreach (var point in PointsAlong(_joiningPath.Corners))
            _finalCrumbs.Insert(0, CrumbAt(point, 0));
    }

    private Crumb CrumbAt(Vector3 point, float size) => new()
    {
        Position = (Navigation.NearestPoint(point, 1, _owner.Controller.Agent.AreaMask, out var ground) ? ground : point) + Vector3.UnitY * HeightOffset,
        Size = size,
    };
}
