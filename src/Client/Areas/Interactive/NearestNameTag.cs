using System.Numerics;
using Client.Physicals;
using Client.Screens;
using GameEngine;
using Tech.Engine;

namespace Client.InteractiveWorld;

/// <summary>
/// Shows the word of the nearest object that the child sees, or only that of a tapped object until the child does something else. Several name tags at a time
/// would cover each other, and the word of a hidden object would seem to name what hides it.
/// </summary>
internal static class NearestNameTag
{
    /// <summary>The distance by which another object must be nearer to the player to take over. Otherwise two words could alternate.</summary>
    private const float NearerMetres = 0.2f;

    /// <summary>The time for which a tapped object shows its word at any distance, in seconds.</summary>
    private const float TappedSeconds = 2.5f;

    private static Candidate _shown;

    /// <summary>The last name tag that appeared.</summary>
    private static InteractiveObjectNameTag? _lastTag;

    /// <summary>The object that is looked at in this frame: of those near the player, the one whose last look was the longest ago.</summary>
    private static NamedObject? _lookedAt;

    private static NamedObject? _nextToLookAt;
    private static long _frame;
    private static Physical? _tapped;
    private static double _tappedUntil;

    /// <summary>Whether no other word than that of the tapped object may appear. It would seem to name the tapped object.</summary>
    private static bool _hidesOthers;

    /// <summary>
    /// Shows the word of a tapped object for a while, however far away it is and even if something hides a part of it. Otherwise a child who does not hear
    /// the word would see no answer to the tap. But where the word would seem to name somebody, it is hidden. Other words are hidden until the next press.
    /// </summary>
    public static void ShowTapped(Physical thing)
    {
        HideAll();
        _tapped = thing;
        _tappedUntil = Clock.Game + TappedSeconds;
    }

    /// <summary>
    /// Hides all words until the next press, because something has been tapped. A child who taps a stove could otherwise read "apple", the word of something
    /// beside it. If the tapped object has a word, <see cref="ShowTapped"/> must follow.
    /// </summary>
    public static void HideAll()
    {
        _tapped = null;
        _hidesOthers = true;
    }

    /// <summary>Lets the nearest object show its word again. Called when a new press begins, or when a press leaves its place and steers the player.</summary>
    public static void EndHiding() => _hidesOthers = false;

    /// <summary>Forgets the objects of an area that the player has left. Otherwise they would keep it in memory.</summary>
    public static void Reset()
    {
        EndHiding();
        _tapped = null;
        _shown = default;
        _lastTag = null;
        _lookedAt = null;
        _nextToLookAt = null;
    }

    /// <summary>Shows or hides the name tag of an object. Each object with a tag must call this in every frame.</summary>
    public static void Update(InteractiveObjectNameTag tag, Physical thing)
    {
        if (GameWorldRuntime.PlayerOrNull is not { IsInstatiated: true } player)
            return;
        var distance = Vector3.Distance(player.Position, thing.Position);
        var named = tag.NamedObject ??= new NamedObject(thing, tag);
        KeepNearestSeen(named, new Candidate(thing, distance));
        // The dialogue camera is so near that a name tag would cover the speakers. Beside the question before a game, a word would seem to name the game.
        var isBlocked = player.Controller.InteractBlockers.Count > 0 || GameManager.PlayerIsInDialogue() || GameManager.IsLauncherAsking()
            || GameManager.PlayerIsInActivity();
        if (_tapped is { IsDeleted: false, IsActive: true } && Clock.Game < _tappedUntil)
        {
            Show(tag, distance: 0, isBlocked || thing != _tapped);
            return;
        }

        var isChosen = _hidesOthers ? thing == _tapped && named.IsSeen == true : thing == _shown.Thing;
        Show(tag, distance, isBlocked || !isChosen);
    }

    private static void KeepNearestSeen(NamedObject named, in Candidate candidate)
    {
        if (candidate.Distance < InteractiveObjectNameTag.VisibleDistance)
            LookInTurn(named);
        else
            named.Forget();
        if (named.IsSeen == true)
            KeepNearer(candidate);
        else if (candidate.Thing == _shown.Thing)
            _shown = default;
    }

    /// <summary>Looks at one object in each frame, because a look takes long.</summary>
    private static void LookInTurn(NamedObject named)
    {
        if (_frame != Clock.FrameNumber)
        {
            _frame = Clock.FrameNumber;
            _lookedAt = _nextToLookAt;
            _nextToLookAt = null;
        }

        if (named == _lookedAt && named.IsDue)
            named.Look();
        if (_nextToLookAt == null || named.Looked < _nextToLookAt.Looked)
            _nextToLookAt = named;
    }

    private static void KeepNearer(in Candidate candidate)
    {
        var isFree = _shown.Thing is not { IsDeleted: false, IsActive: true };
        if (isFree || candidate.Thing == _shown.Thing || candidate.Distance < _shown.Distance - NearerMetres)
            _shown = candidate;
    }

    /// <summary>Shows or hides a name tag. It appears only when the last one has disappeared, because neighbouring tags overlap.</summary>
    private static void Show(InteractiveObjectNameTag tag, float distance, bool isBlocked)
    {
        if (!isBlocked && tag != _lastTag)
        {
            if (_lastTag is { IsDeleted: false, SceneObject.ActiveInScene: true })
                isBlocked = true;
            else
                _lastTag = tag;
        }

        tag.SetVisibleByDistanceAndBlockers(distance, isBlocked);
    }

    private readonly record struct Candidate(Physical? Thing, float Distance);
}
