using System;
using System.Collections.Generic;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Areas;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using Sounds = Client.FMOD.Banks.World.sfx.World._Misc_;

namespace Client.InteractiveWorld;

/// <summary>Scenery that looks like a toy. It hops with a sound when it is tapped. Some toys also have a word.</summary>
public sealed class SceneryToy : ScriptComponent
{
    /// <summary>The distance from a toy at which a tap still counts, in pixels of the reference resolution. Some toys are very small.</summary>
    private const float MarginReferencePixels = 10;

    /// <summary>A single hop is easily overlooked.</summary>
    private const int HopsPerTap = 3;

    private const float HopSeconds = 0.45f;

    /// <summary>The least height of a hop. If small toys only changed their size, it would hardly be seen.</summary>
    private const float HopMetres = 0.25f;

    /// <summary>The height of a hop in relation to that of the toy. The hop of a small toy would be overlooked on a rocket.</summary>
    private const float HopPerHeight = 0.2f;

    /// <summary>
    /// The least distance between the middle of a toy with a word and a place beside it, in metres. Otherwise the word of a small toy would lie on the face of
    /// the player there.
    /// </summary>
    private const float LeastMetresBesideWord = 0.87f;

    /// <summary>
    /// The size from which a toy counts as seen only where it really is, in metres. The rectangle around a scarecrow with stretched arms contains much else.
    /// </summary>
    private const float LargeToyMetres = 1;

    /// <summary>A tap this near to a large toy still means it, in pixels of the reference resolution. Ducklings swim on while a child aims.</summary>
    private const float NearReferencePixels = 28;

    /// <summary>The number of points around a tap at which a large toy is looked for.</summary>
    private const int NearPoints = 8;

    /// <summary>A distance from the camera that is greater than that of any toy, in metres.</summary>
    private const float FarMetres = 200;

    private static readonly List<SceneryToy> Toys = [];

    private int _hopsLeft;
    private double _hopStart;
    private float _hopMetres;
    private Vector3 _restingPlace;

    public event Action? Tapped;

    /// <summary>The word for the toy; empty if it has none. Nothing shows it.</summary>
    public string Word { get; set; } = "";

    /// <summary>The sound of the hop. The area's source can name another than the default.</summary>
    public Sounds Sound { get; set; } = Sounds.sfx_Interactive_item1;

    private bool IsLarge
    {
        get
        {
            var size = FindBounds().Size;
            return MathF.Max(size.X, MathF.Max(size.Y, size.Z)) >= LargeToyMetres;
        }
    }

    /// <summary>Lets the toy under a screen point react, if there is one. Where several overlap, it is the one with the nearest middle.</summary>
    /// <returns>The toy that reacts, if any.</returns>
    public static SceneryToy? Tap(Vector2 screenPoint)
    {
        var toy = Find(screenPoint);
        toy?.React();
        return toy;
    }

    /// <summary>Finds the toy under a screen point. Where several overlap, it is the one with the nearest middle.</summary>
    public static SceneryToy? Find(Vector2 screenPoint)
    {
        SceneryToy? nearest = null;
        var nearestPixels = float.MaxValue;
        foreach (var toy in Toys)
        {
            if (toy.FindPixelsToMiddle(screenPoint) is not { } pixels || pixels >= nearestPixels)
                continue;
            nearest = toy;
            nearestPixels = pixels;
        }

        return nearest;
    }

    /// <summary>Whether a toy is seen under a screen point in front of something else. Toys have no colliders, so a ray finds what is behind them.</summary>
    /// <param name="distance">The distance of the other thing from the camera.</param>
    public static bool IsBefore(Vector2 screenPoint, float distance)
    {
        var camera = GameCamera.VirtualCameraRender;
        if (Find(screenPoint) is not { } toy || Vector3.Distance(camera.Transform.Position, toy.FindMiddle()) >= distance)
            return false;
        return !toy.IsLarge || toy.IsSeenAtRestUnder(screenPoint, distance);
    }

    /// <summary>Whether only the rectangle around a large toy lies under a screen point, and the toy itself is not even near.</summary>
    public static bool IsMissed(Vector2 screenPoint)
    {
        if (Find(screenPoint) is not { IsLarge: true } toy || toy.IsSeenAtRestUnder(screenPoint, FarMetres))
            return false;
        for (var i = 0; i < NearPoints; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / NearPoints);
            var near = screenPoint + new Vector2(cos, sin) * (NearReferencePixels * GameCanvas.RenderScale);
            if (toy.IsSeenAtRestUnder(near, FarMetres))
                return false;
        }

        return true;
    }

    /// <summary>Lets all toys react that are parts of an object.</summary>
    public static void ReactBelow(SceneObject owner) => owner.GetBelow<SceneryToy>().ForEach(static toy => toy.React());

    /// <summary>Lets all toys react that are parts of an object and do not hop already.</summary>
    public static void ReactBelowIfAtRest(SceneObject owner) =>
        owner.GetBelow<SceneryToy>().FindAll(static toy => toy._hopsLeft == 0).ForEach(static toy => toy.React());

    /// <summary>Hops, and plays the reaction of its animator, if there is one. Hides the words of other objects, which would seem to name the toy.</summary>
    public void React()
    {
        if (_hopsLeft == 0)
        {
            _restingPlace = Transform.LocalPosition;
            _hopMetres = float.Max(HopMetres, FindBounds().Size.Y * HopPerHeight);
        }

        // The word of the toy is placed above its resting place, even if the toy still hops.
        Transform.LocalPosition = _restingPlace;
        _hopsLeft = HopsPerTap;
        Tapped?.Invoke();
        Hop();
        SceneObject.Get<Animator>()?.SetTrigger("Enter");
        FMODEvent.PlayOneShot(AreaManager.Instance?.Current, Sound, Transform);
    }

    public Vector3 FindMiddle() => FindBounds().Centre;

    public Vector3 FindPlaceAbove(float gapMetres)
    {
        var bounds = FindBounds();
        return bounds.Centre with { Y = bounds.Max.Y + gapMetres };
    }

    /// <summary>Finds the place on the ground beside the toy, to the left or the right of it as the camera sees it, whichever is nearer to a point.</summary>
    /// <param name="gapMetres">The least distance between the toy's side and the place.</param>
    public Vector3 FindPlaceBeside(Vector3 point, float gapMetres)
    {
        var bounds = FindBounds();
        var right = GameCamera.VirtualCameraRender.Transform.Right;
        var halfWidth = Vector3.Dot(Vector3.Abs(right), bounds.Size) / 2;
        var leastMetres = Word.Length > 0 ? LeastMetresBesideWord : 0;
        var toSide = right * MathF.Max(halfWidth + gapMetres, leastMetres);
        var isLeft = Vector3.Dot(point - bounds.Centre, right) < 0;
        return (isLeft ? bounds.Centre - toSide : bounds.Centre + toSide) with { Y = point.Y };
    }

    protected override void SwitchedOn() => Toys.Add(this);

    protected override void SwitchedOff()
    {
        Toys.Remove(this);
        if (_hopsLeft > 0)
            Transform.LocalPosition = _restingPlace;
        _hopsLeft = 0;
    }

    protected override void EachFrame()
    {
        if (_hopsLeft == 0)
            return;
        var share = (float)(Clock.Game - _hopStart) / HopSeconds;
        if (share < 1)
        {
            Transform.LocalPosition = _restingPlace + Vector3.UnitY * _hopMetres * 4 * share * (1 - share);
            return;
        }

        Transform.LocalPosition = _restingPlace;
        _hopsLeft--;
        if (_hopsLeft > 0)
            Hop();
    }

    /// <summary>
    /// Returns the distance from a screen point to the middle of the rectangle that the toy covers; null if the point lies outside. During a hop, its resting
    /// place also counts, because children tap a toy several times.
    /// </summary>
    private float? FindPixelsToMiddle(Vector2 screenPoint)
    {
        var camera = GameCamera.VirtualCameraRender;
        var min = new Vector2(float.MaxValue);
        var max = new Vector2(float.MinValue);
        var hop = FindHop();
        foreach (var renderer in SceneObject.GetBelow<Renderer>())
        {
            var box = Interactable.RestingBounds(renderer);
            box = box.With(new Bounds(box.Min - hop, box.Max - hop));
            for (var corner = 0; corner < 8; corner++)
            {
                var upper = new Vector3(corner & 1, (corner >> 1) & 1, corner >> 2);
                var place = camera.WorldToScreen(box.Min + upper * box.Size);
                if (place.Z <= 0)
                    return null;
                min = Vector2.Min(min, new Vector2(place.X, place.Y));
                max = Vector2.Max(max, new Vector2(place.X, place.Y));
            }
        }

        var margin = new Vector2(MarginReferencePixels * GameCanvas.RenderScale);
        var isUnder = Vector2.Clamp(screenPoint, min - margin, max + margin) == screenPoint;
        return isUnder ? Vector2.Distance(screenPoint, (min + max) / 2) : null;
    }

    /// <summary>Whether the toy, in its resting place, hides what is at a distance from the camera under a screen point.</summary>
    private bool IsSeenAtRestUnder(Vector2 screenPoint, float distance)
    {
        var camera = GameCamera.VirtualCameraRender;
        var eye = camera.Transform.Position;
        var toyDistance = Vector3.Distance(eye, FindMiddle());
        // Follows the toy in its hop, and then goes on to the distance.
        var toToy = camera.RayThrough(screenPoint).PointAt(toyDistance) + FindHop() - eye;
        return camera.IsHiddenBy(SceneObject, eye + toToy * (distance / toyDistance));
    }

    /// <summary>The way from the resting place to the present place.</summary>
    private Vector3 FindHop() => _hopsLeft > 0 ? Transform.LocalPosition - _restingPlace : Vector3.Zero;

    private Bounds FindBounds() => Interactable.FindRestingBounds(SceneObject);

    private void Hop()
    {
        _hopStart = Clock.Game;
        Flourish.Bounce(SceneObject);
    }
}
