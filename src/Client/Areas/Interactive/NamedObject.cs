using System;
using System.Linq;
using System.Numerics;
using Client.Physicals;
using Client.Screens;
using GameEngine;
using Tech.Engine;

namespace Client.InteractiveWorld;

/// <summary>An object with a word. It finds out whether the child really sees the object, or something that hides it.</summary>
internal sealed class NamedObject(Physical thing, InteractiveObjectNameTag tag)
{
    /// <summary>The time between two looks, in seconds.</summary>
    private const float LookSeconds = 0.1f;

    /// <summary>The time for which an object must be hidden, or seen again, until that counts. Somebody may only be walking past.</summary>
    private const float HoldSeconds = 0.4f;

    /// <summary>The number of points in <see cref="Samples"/> that may be hidden while the object still counts as seen.</summary>
    private const int MostHiddenSamples = 1;

    /// <summary>The least height of a point above the foot of the object, in metres. The ground would hide a lower one.</summary>
    private const float LeastSampleHeight = 0.02f;

    /// <summary>Points of the object as the camera sees it, from -1 to 1 between its sides, and between its foot and its top.</summary>
    private static readonly Vector2[] Samples = [Vector2.Zero, new(-0.5f, 0.5f), new(0.5f, 0.5f), new(-0.5f, -0.5f), new(0.5f, -0.5f)];

    private Bounds? _boundsAroundPosition;

    /// <summary>The place for which <see cref="Bounds"/> holds; null if it follows the object.</summary>
    private Vector3? _restingPlace;

    /// <summary>The time at which the last look agreed with <see cref="IsSeen"/>.</summary>
    private double _confirmed;

    /// <summary>Whether the child sees the object; null before the first look.</summary>
    public bool? IsSeen { get; private set; }

    /// <summary>The time of the last look.</summary>
    public double Looked { get; private set; }

    /// <summary>Whether the player covers the middle of the object in the view.</summary>
    public bool IsCoveredByPlayer => GameCamera.VirtualCameraRender.IsHiddenBy(GameWorldRuntime.Player.SceneObject, Bounds.Centre);

    public bool IsDue => IsSeen == null || Clock.Game - Looked >= LookSeconds;

    /// <summary>The bounds of the visible object at rest.</summary>
    public Bounds Bounds
    {
        get
        {
            var around = _boundsAroundPosition ??= FindBoundsAroundPosition();
            var place = _restingPlace ?? thing.Position;
            return new Bounds(around.Min + place, around.Max + place);
        }
    }

    public void Look()
    {
        Looked = Clock.Game;
        var isSeen = IsInView(Bounds.Centre) && SeesEnoughSamples();
        if (IsSeen != null && IsSeen != isSeen && Clock.Game - _confirmed < HoldSeconds)
            return;
        IsSeen = isSeen;
        _confirmed = Clock.Game;
    }

    /// <summary>Forgets what was seen, so that the next look counts immediately.</summary>
    public void Forget() => IsSeen = null;

    /// <summary>Measures the bounds again and keeps them in place until the next call. Otherwise the word would jump with a hopping toy.</summary>
    public void FixBounds()
    {
        _restingPlace = thing.Position;
        _boundsAroundPosition = FindBoundsAroundPosition();
    }

    private static bool IsInView(Vector3 point)
    {
        var place = GameCamera.VirtualCameraRender.WorldToViewport(point);
        return place is { Z: > 0, X: > 0 and < 1, Y: > 0 and < 1 };
    }

    private bool SeesEnoughSamples()
    {
        var camera = GameCamera.VirtualCameraRender;
        var player = GameWorldRuntime.Player.SceneObject;
        var view = camera.Transform;
        var bounds = Bounds;
        var toSide = view.Right * (Vector3.Dot(Vector3.Abs(view.Right), bounds.Size) / 2);
        var toTop = view.Up * (Vector3.Dot(Vector3.Abs(view.Up), bounds.Size) / 2);
        var lowest = bounds.Min.Y + LeastSampleHeight;
        var hidden = 0;
        foreach (var sample in Samples)
        {
            var point = bounds.Centre + toSide * sample.X + toTop * sample.Y;
            // If the player counted, a child who stands in front of one object would read the word of its neighbour.
            if (camera.Sees(point with { Y = MathF.Max(point.Y, lowest) }, thing.SceneObject, player))
                continue;
            hidden++;
            if (hidden > MostHiddenSamples)
                return false;
        }

        return true;
    }

    private Bounds FindBoundsAroundPosition()
    {
        // The name tag can be a part of the object.
        var parts = thing.SceneObject.GetBelow<Renderer>().Except(tag.SceneObject.GetBelow<Renderer>())
            .Where(static renderer => renderer is MeshRenderer or SkinnedMeshRenderer);
        var bounds = parts.Select(Interactable.RestingBounds).Aggregate((Bounds?)null, static (all, part) => all?.With(part) ?? part);
        return bounds is { } found ? new Bounds(found.Min - thing.Position, found.Max - thing.Position) : default;
    }
}
