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

    /// <summary>The time in which each crumb on screen is checked once, in seconds. A check looks for obstacles in front of the crumb, which is slow.</summary>
    private const float RoundSeconds = 0.5f;

    private readonly Dictionary<BreadCrumbs.Crumb, Sighting> _sightings = [];

    /// <summary>The number of checks that are due, with the fraction that remains for the next frame.</summary>
    private float _dueChecks;

    private int _lastChecked;

    /// <summary>Notes which crumbs are in sight. Each call checks only a few of them in turn.</summary>
    /// <param name="onScreen">The crumbs on screen, of which some may be hidden.</param>
    public void Update(List<BreadCrumbs.Crumb> onScreen)
    {
        foreach (var (crumb, sighting) in _sightings)
        {
            if (!IsRecent(sighting))
                _sightings.Remove(crumb);
        }

        _dueChecks = float.Min(_dueChecks + onScreen.Count * Clock.Delta / RoundSeconds, onScreen.Count);
        for (; _dueChecks >= 1; _dueChecks--)
        {
            _lastChecked = (_lastChecked + 1) % onScreen.Count;
            Check(onScreen[_lastChecked]);
        }
    }

    public void Forget(BreadCrumbs.Crumb crumb) => _sightings.Remove(crumb);

    public void Clear() => _sightings.Clear();

    /// <summary>
    /// Finds the crumb that was seen a moment ago nearest to a ray, and forgets all that the ray passes, so that a later tap reaches what is there now.
    /// </summary>
    /// <param name="touchedDistance">The distance at which the ray now meets an object to use.</param>
    public BreadCrumbs.Crumb? Take(Ray ray, float touchedDistance)
    {
        BreadCrumbs.Crumb? found = null;
        var nearest = float.MaxValue;
        foreach (var (crumb, sighting) in _sightings)
        {
            var depth = Vector3.Dot(sighting.Middle - ray.Origin, ray.Direction);
            var distance = Vector3.Distance(ray.PointAt(depth), sighting.Middle);
            if (depth < 0 || distance >= sighting.Radius)
                continue;
            _sightings.Remove(crumb);
            // The child has seen how the camera's movement put the object in front of the crumb, so she means the object.
            var isObjectMeant = touchedDistance < depth && HasMovedOnScreen(sighting);
            if (distance >= nearest || !IsRecent(sighting) || isObjectMeant)
                continue;
            found = crumb;
            nearest = distance;
        }

        return found;
    }

    private void Check(BreadCrumbs.Crumb crumb)
    {
        if (crumb is not { IsVisible: true, Physical: { } shown })
            return;
        var screenPoint = FindOnScreen(shown.Middle);
        if (PlayerController.FindSeenCrumb(screenPoint) == crumb)
            _sightings[crumb] = new Sighting(shown.Middle, shown.Radius, screenPoint, Clock.Game);
    }

    private static bool IsRecent(Sighting sighting) => Clock.Game - sighting.Time <= MemorySeconds;

    private static bool HasMovedOnScreen(Sighting sighting) =>
        Vector2.Distance(FindOnScreen(sighting.Middle), sighting.ScreenPoint) > PickupSightings.ReachPixels;

    private static Vector2 FindOnScreen(Vector3 place) => GameCamera.VirtualCameraRender.WorldToScreen(place).AsVector2();

    private readonly record struct Sighting(Vector3 Middle, float Radius, Vector2 ScreenPoint, double Time);
}
