using System.Linq;
using System.Numerics;
using Client.Physicals;
using Client.Screens;
using GameEngine;
using Tech.Engine;

namespace Client.InteractiveWorld;

/// <summary>Shows the word of the object just tapped, or else of the one nearest to the player. Several name tags at a time would cover each other.</summary>
/// <remarks>If somebody or something covers the nearest object, the word appears at the next one of its kind, or not at all.</remarks>
internal static class NearestNameTag
{
    /// <summary>The height of the middle of most objects.</summary>
    private const float MiddleMetres = 0.5f;

    /// <summary>The distance up to which an object can show the word in place of one that is covered.</summary>
    private const float StandInMetres = 4;

    /// <summary>The time for which a tapped object shows its word, in seconds.</summary>
    private const float TappedSeconds = 2.5f;

    /// <summary>The time for which tapped scenery hides the words of its neighbours, in seconds.</summary>
    private const float HiddenSeconds = 4;

    /// <summary>The distance between tapped scenery and the line of sight to a word up to which the word could seem to name it, in metres.</summary>
    private const float NeighbourMetres = 1.5f;

    private static Candidate _nearest;
    private static Candidate _shown;
    private static Physical? _tapped;
    private static double _tappedUntil;
    private static double _hiddenUntil;
    private static Vector3 _tappedScenery;

    /// <summary>
    /// Shows the word of a tapped object for a while, however far away it is. Otherwise a child who does not hear the word would see no answer to the tap.
    /// </summary>
    public static void ShowTapped(Physical thing)
    {
        _tapped = thing;
        _tappedUntil = Clock.Game + TappedSeconds;
    }

    /// <summary>
    /// Hides the words that are seen near tapped scenery for a moment. Otherwise a child who taps a stove could read "apple", the word of something beside it
    /// or far in front of it. If the scenery has a word of its own, call <see cref="ShowTapped"/> afterwards.
    /// </summary>
    /// <param name="scenery">The middle of the scenery.</param>
    public static void HideNear(Vector3 scenery)
    {
        _tapped = null;
        _hiddenUntil = Clock.Game + HiddenSeconds;
        _tappedScenery = scenery;
    }

    /// <summary>Ends the effect of <see cref="HideNear"/> early. Called when a new press begins.</summary>
    public static void EndHiding() => _hiddenUntil = 0;

    /// <summary>Shows or hides the name tag of an object. Each object with a tag must call this in every frame.</summary>
    public static void Update(InteractiveObjectNameTag tag, Physical thing)
    {
        if (GameWorldRuntime.PlayerOrNull is not { IsInstatiated: true } player)
            return;
        var candidate = new Candidate(thing, Vector3.Distance(player.Position, thing.Position), tag.Word);
        KeepNearer(ref _nearest, candidate);
        if (tag.Word == _nearest.Word && !GameCamera.IsBehindPlayer(thing.Position + Vector3.UnitY * MiddleMetres) && !IsCoveredByAnother(thing))
            KeepNearer(ref _shown, candidate);
        else if (thing == _shown.Thing)
            _shown = default;
        // The dialogue camera is so near that a name tag would cover the speakers.
        var isBlocked = player.Controller.InteractBlockers.Count > 0 || GameManager.PlayerIsInDialogue();
        if (_tapped is { IsDeleted: false, IsActive: true } && Clock.Game < _tappedUntil)
        {
            tag.SetVisibleByDistanceAndBlockers(distance: 0, isBlocked || thing != _tapped);
            return;
        }

        isBlocked |= thing != _tapped && Clock.Game < _hiddenUntil && IsSeenNearTappedScenery(tag.PlaceAboveObject);
        // A stand-in may be too far away for its tag to be visible, so it is shown as if it were at the place of the nearest object.
        var canStandIn = candidate.Distance < StandInMetres;
        tag.SetVisibleByDistanceAndBlockers(canStandIn ? _nearest.Distance : candidate.Distance, isBlocked || thing != _shown.Thing);
    }

    private static void KeepNearer(ref Candidate kept, in Candidate candidate)
    {
        if (candidate.Thing == kept.Thing || kept.Thing is not { IsDeleted: false, IsActive: true } || candidate.Distance < kept.Distance)
            kept = candidate;
    }

    private static bool IsSeenNearTappedScenery(Vector3 word)
    {
        var camera = GameCamera.VirtualCameraRender.Transform.Position;
        var sight = Vector3.Normalize(word - camera);
        var toScenery = _tappedScenery - camera;
        return Vector3.Distance(toScenery, sight * Vector3.Dot(toScenery, sight)) < NeighbourMetres;
    }

    /// <summary>Whether an animal, a classmate or another object stands between the camera and the middle of an object.</summary>
    private static bool IsCoveredByAnother(Physical thing)
    {
        if (thing.Colliders is not [var collider, ..])
            return false;
        var camera = GameCamera.VirtualCameraRender.Transform.Position;
        return Physics.LineCast(camera, collider.Bounds.Centre, out var hit, Layers.INTERACT.ToMask()) && !thing.Colliders.Contains(hit.Collider);
    }

    private readonly record struct Candidate(Physical? Thing, float Distance, string? Word);
}
