using System.Collections.Generic;
using System.Numerics;
using Client.Physicals;
using GameEngine;

namespace Client.Areas.Guidance;

/// <summary>
/// Remembers which crumbs the child has seen a moment ago. Until she taps one, the trail may have vanished, or something may have moved in front of it.
/// </summary>
internal sealed class CrumbSightings
{
    /// <summary>The time that passes at most between the last sight of a crumb and a tap that means it, in seconds.</summary>
    private const float MemorySeconds = 2.5f;

    /// <summary>The time between two checks of what is in sight, in seconds. Each of them looks for obstacles in front of every crumb.</summary>
    private const float CheckSeconds = 0.25f;

    private readonly Dictionary<BreadCrumbs.Crumb, Sighting> _sightings = [];
    private double _nextCheck;

    /// <summary>Notes which crumbs are in sight.</summary>
    /// <param name="onScreen">The crumbs on screen, of which some may be hidden.</param>
    public void Update(IReadOnlyList<BreadCrumbs.Crumb> onScreen)
    {
        if (Clock.Game < _nextCheck)
            return;
        _nextCheck = Clock.Game + CheckSeconds;
        foreach (var (crumb, sighting) in _sightings)
        {
            if (!IsRecent(sighting))
                _sightings.Remove(crumb);
        }

        foreach (var crumb in onScreen)
        {
            if (crumb is { IsVisible: true, Physical: { } shown } && IsInSight(crumb, shown.Middle))
                _sightings[crumb] = new Sighting(shown.Middle, shown.Radius, Clock.Game);
        }
    }

    public void Forget(BreadCrumbs.Crumb crumb) => _sightings.Remove(crumb);

    public void Clear() => _sightings.Clear();

    /// <summary>Finds a crumb that was seen a moment ago where a ray passes, and forgets it, so that a later tap reaches what is there now.</summary>
    public BreadCrumbs.Crumb? Take(Ray ray)
    {
        foreach (var (crumb, sighting) in _sightings)
        {
            var passed = ray.PointAt(Vector3.Dot(sighting.Middle - ray.Origin, ray.Direction));
            if (!IsRecent(sighting) || Vector3.Distance(passed, sighting.Middle) >= sighting.Radius)
                continue;
            _sightings.Remove(crumb);
            return crumb;
        }

        return null;
    }

    private static bool IsRecent(Sighting sighting) => Clock.Game - sighting.Time <= MemorySeconds;

    private static bool IsInSight(BreadCrumbs.Crumb crumb, Vector3 middle) =>
        PlayerController.FindSeenCrumb(GameCamera.VirtualCameraRender.WorldToScreen(middle).AsVector2()) == crumb;

    private readonly record struct Sighting(Vector3 Middle, float Radius, double Time);
}
