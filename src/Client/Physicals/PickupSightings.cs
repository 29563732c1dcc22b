using System.Collections.Generic;
using System.Numerics;
using Client.Sequences.RewardCoinsOrItem.Physicals;
using GameEngine;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>
/// Remembers where on the screen coins and tapped crumbs were seen a moment ago. A child taps a coin where she saw it, but by then the player may have
/// collected it, or the camera may have moved. The same happens to the second tap of a double tap on a crumb.
/// </summary>
public sealed class PickupSightings
{
    /// <summary>The time that passes at most between a child's decision to tap a coin and the tap, or between two taps on a crumb, in seconds.</summary>
    private const float MemorySeconds = 1;

    /// <summary>
    /// The distance from the middle of a coin, or from the first tap on a crumb, within which a tap means it, in pixels of the reference resolution.
    /// </summary>
    private const float ReachReferencePixels = 45;

    private readonly Queue<Sighting> _sightings = [];

    /// <summary>The distance on the screen within which a tap means something that was seen there a moment ago, in pixels.</summary>
    public static float ReachPixels => ReachReferencePixels * GameCanvas.RenderScale;

    /// <summary>Notes where a coin is seen now. Each coin calls this in every frame in which it lies still.</summary>
    public void Add(CollectableCoin coin) => Add(new Sighting(coin, FindOnScreen(coin), coin.Position, Clock.Game));

    /// <summary>Notes a tap on a crumb of the trail.</summary>
    public void AddTappedCrumb(Vector2 screenPoint, Vector3 place) => Add(new Sighting(null, screenPoint, place, Clock.Game));

    /// <summary>Finds the place of a coin or tapped crumb that was seen at a screen point a moment ago but is not there any more.</summary>
    public Vector3? FindVanished(Vector2 screenPoint)
    {
        Vector3? place = null;
        foreach (var sighting in _sightings)
        {
            var isMeant = Clock.Game - sighting.Time <= MemorySeconds && Vector2.Distance(sighting.ScreenPoint, screenPoint) <= ReachPixels;
            if (isMeant && !IsStillAt(screenPoint, sighting.Coin))
                place = sighting.Place;
        }

        return place;
    }

    private void Add(Sighting latest)
    {
        while (_sightings.TryPeek(out var oldest) && Clock.Game - oldest.Time > MemorySeconds)
            _sightings.Dequeue();
        _sightings.Enqueue(latest);
    }

    private static bool IsStillAt(Vector2 screenPoint, CollectableCoin? coin) =>
        coin is { IsInstatiated: true } && Vector2.Distance(FindOnScreen(coin), screenPoint) <= ReachPixels;

    private static Vector2 FindOnScreen(CollectableCoin coin) => GameCamera.VirtualCameraRender.WorldToScreen(coin.Middle).AsVector2();

    private readonly record struct Sighting(CollectableCoin? Coin, Vector2 ScreenPoint, Vector3 Place, double Time);
}
