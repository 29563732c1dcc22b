using System;
using System.Numerics;
using Client.InteractiveWorld;
using Client.Layouts.World.Physicals.Environment.Interactables.UI.ItemTag;
using Client.Screens;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Physicals;

/// <summary>The word for an object, which appears when the player comes near.</summary>
public sealed class InteractiveObjectNameTag(Scope scope) : BaseNameTag(scope)
{
    public const float NameTagEnterAnimTime = 0.333f;
    public const float NameTagExitAnimTime = 0.333f;

    /// <summary>The distance from which the word is visible, in metres.</summary>
    internal const float VisibleDistance = 2.5f;

    private const string Enter = "ItemTagBEnter";
    private const string Exit = "ItemTagBExit";

    /// <summary>The animator speed at which a state ends immediately.</summary>
    private const float InstantSpeed = 100;

    private const float Scale = 0.1f;

    /// <summary>The width of the board on each side of the word, in the tag's own units.</summary>
    private const float BoardMargin = 1.5f;

    /// <summary>The speed at which the word rises above the trail, in metres per second for each metre of distance from the camera.</summary>
    private const float RiseSpeed = 0.5f;

    /// <summary>The distance between the lower end of an object, as the camera sees it, and the middle of a word below it.</summary>
    private const float GapAboveWord = 0.3f;

    /// <summary>The time between two choices of the side, in seconds.</summary>
    private const float ChoiceSeconds = 0.2f;

    /// <summary>The time for which the other side must be better until the word moves there. Somebody may only be walking past.</summary>
    private const float HoldSeconds = 0.4f;

    /// <summary>The greatest number of things above one another that the word avoids. Above one letter of the trail it could cover the next.</summary>
    private const int MostRises = 3;

    private ItemTagLayout _layout = null!;
    private Transform _tail = null!;

    /// <summary>The place of the tail while the word is above its object.</summary>
    private Vector3 _tailBelowBoard;

    private bool _setVisibleByDistanceEnabled = true;
    private bool _nameTagHidden;
    private Vector3? _originalPosition;
    private Side _side;
    private Side _bestSide;

    /// <summary>The last time at which the word was on its best side.</summary>
    private double _wasOnBestSide;

    private double _nextChoice;

    /// <summary>The height by which the word has risen above the trail, in metres for each metre of distance from the camera.</summary>
    private float _rise;

    /// <summary>The places for a word at its object.</summary>
    private enum Side
    {
        Undecided,
        Above,
        Below,

        /// <summary>The word is hidden, because it would seem to name somebody else.</summary>
        Nowhere,
    }

    /// <summary>The text of the tag.</summary>
    public string? Word { get; private set; }

    /// <summary>The object to which the word belongs.</summary>
    internal NamedObject? NamedObject { get; set; }

    /// <summary>The fixed place above the object. While the tag is visible, it is moved from there to where it can be read.</summary>
    public Vector3 PlaceAboveObject
    {
        get
        {
            var place = _originalPosition ?? LocalPosition;
            return Transform.Parent?.PointToWorld(place) ?? place;
        }
    }

    public override object PrefabKey => Assets.World.Physicals.Environment.Interactables.UI.ItemTag;

    protected override float LetterHeight => 0.24f;

    protected override bool DefaultOn => false;

    protected override bool UpdateVisibility => false;

    public void Initialise(string name)
    {
        Word = name.ToLowerInvariant();
        Write(_layout.NameText, Word, _layout.Background, BoardMargin);
        LocalScale = new Vector3(Scale);
        // The tag starts hidden, and the exit animation must not be visible.
        AnimationUtility.Play(_layout.Animator, new Animation(Exit));
        _layout.Animator.Speed = InstantSpeed;
    }

    /// <summary>Moves the tag to another fixed place, because its object has moved.</summary>
    /// <param name="place">The place in the world.</param>
    public void MoveAboveObject(Vector3 place) => _originalPosition = Transform.Parent?.PointToLocal(place) ?? place;

    /// <param name="distance">The distance from the player in metres.</param>
    /// <param name="isBlocked">Whether the tag must be hidden at any distance, because the player is busy or another object shows its word.</param>
    public void SetVisibleByDistanceAndBlockers(float distance, bool isBlocked)
    {
        if (!_setVisibleByDistanceEnabled)
            return;
        if (distance < VisibleDistance && !isBlocked && _nameTagHidden)
            ShowNameTag();
        else if ((distance > VisibleDistance || isBlocked) && !_nameTagHidden)
            HideNameTag();
    }

    /// <summary>Enables or disables the tag. A disabled tag stays hidden, however near the player is.</summary>
    public void SetNameTagEnabled(bool enabled)
    {
        _setVisibleByDistanceEnabled = enabled;
        if (!enabled)
            HideNameTag();
    }

    protected override void CreateLayout()
    {
        _layout = new ItemTagLayout(SceneObject);
        _tail = _layout.NameText.SceneObject.Require("Tail").Transform;
        _tailBelowBoard = _tail.LocalPosition;
    }

    protected override Transient ShowAnimationTransient()
    {
        _nameTagHidden = false;
        _side = Side.Undecided;
        YieldAtOnce();
        // The animator of an inactive object would ignore the state.
        SetActive(true);
        return PlayIfAnimated(Enter, NameTagEnterAnimTime);
    }

    protected override Transient HideAnimationTransient()
    {
        _nameTagHidden = true;
        return PlayIfAnimated(Exit, NameTagExitAnimTime);
    }

    private protected override NameTagPlacement NextPlacement(Camera camera, float width)
    {
        _originalPosition ??= LocalPosition;
        var above = NameTagPlacement.ForObject(camera, PlaceAboveObject, LetterHeight, width);
        if (NamedObject == null)
            return AboveTrail(camera, above, width);
        var below = NameTagPlacement.ForObject(camera, FindPlaceBelow(camera, NamedObject.Bounds), LetterHeight, width);
        if (_side == Side.Undecided || Clock.Game >= _nextChoice)
        {
            _bestSide = FindBestSide(camera, above, below, width);
            _nextChoice = Clock.Game + ChoiceSeconds;
        }

        MoveToBestSide();
        return _side == Side.Below ? below : AboveTrail(camera, above, width);
    }

    /// <summary>
    /// The word yields before the face of a friend, before a letter of the trail, and where it would seem to name something else. That of a tapped object only
    /// changes its side, because it answers the child.
    /// </summary>
    private protected override bool MustYield(Camera camera)
    {
        if (_side == Side.Nowhere || ChangesSide())
            return true;
        if (NamedObject is { IsTapped: true })
            return false;
        return CoversFriend(Area, camera) || (_side == Side.Below && RiseAboveTrail(Area, camera) > 0);
    }

    /// <summary>Finds the place for a word below an object. It is used if the word would seem to name somebody or something else behind the object.</summary>
    private static Vector3 FindPlaceBelow(Camera camera, in Bounds thing)
    {
        var up = camera.Transform.Up;
        return thing.Centre - up * (Vector3.Dot(Vector3.Abs(up), thing.Size) / 2 + GapAboveWord);
    }

    /// <summary>Finds the side where the word seems to name nothing else. A face is worse than an object. A tapped object always shows its word.</summary>
    private Side FindBestSide(Camera camera, in NameTagPlacement above, in NameTagPlacement below, float width)
    {
        var namesSomebody = SeemsToNameSomebody(camera, above, width);
        if (!namesSomebody && !CoversNeighbour(camera, above, width))
            return Side.Above;
        var isTapped = NamedObject!.IsTapped;
        if ((isTapped || !CoversTrail(camera, below, width)) && !SeemsToNameSomebody(camera, below, width) && !CoversNeighbour(camera, below, width)
            && !IsRightBelowPlayer(camera, below))
        {
            return Side.Below;
        }

        return namesSomebody && !isTapped ? Side.Nowhere : Side.Above;
    }

    private bool CoversTrail(Camera camera, in NameTagPlacement placement, float width) =>
        RiseAboveTrail(NameTagArea.Of(camera, placement, width, LetterHeight, actor: null), camera) > 0;

    /// <summary>Whether a word would lie on somebody's face, or right above it.</summary>
    private bool SeemsToNameSomebody(Camera camera, in NameTagPlacement placement, float width)
    {
        var area = NameTagArea.Of(camera, placement, width, LetterHeight, actor: null);
        return CoversFace(area) || CoversFace(area.BelowTail);

        bool CoversFace(in NameTagArea part) => CoversStudent(part, camera) || CoversFriend(part, camera);
    }

    /// <summary>Whether a word would lie on something else that it could name, or right above it.</summary>
    private bool CoversNeighbour(Camera camera, in NameTagPlacement placement, float width)
    {
        var toSide = camera.Transform.Right * (width / 4 * placement.Scale);
        var toFoot = camera.Transform.Up * (2 * LetterHeight * placement.Scale);
        var middle = placement.Position;
        return NamedObject!.IsBeforeNeighbour(middle - toSide) || NamedObject.IsBeforeNeighbour(middle + toSide)
            || NamedObject.IsBeforeNeighbour(middle - toFoot);
    }

    /// <summary>Whether a word below its object would point at the player's feet, because the object flies.</summary>
    private bool IsRightBelowPlayer(Camera camera, in NameTagPlacement below)
    {
        const float FarBehindTag = 10;
        const int MostLetterHeights = 6;
        var eye = camera.Transform.Position;
        for (var letterHeights = 2; letterHeights <= MostLetterHeights; letterHeights++)
        {
            var pointAbove = below.Position + camera.Transform.Up * (letterHeights * LetterHeight * below.Scale);
            var farPoint = eye + (pointAbove - eye) * FarBehindTag;
            if (NamedObject!.IsBefore(farPoint))
                return false;
            if (camera.IsHiddenBy(GameWorldRuntime.Player.SceneObject, farPoint))
                return true;
        }

        return false;
    }

    /// <summary>Whether the word disappears in order to return on the other side.</summary>
    private bool ChangesSide() => _side != _bestSide && Clock.Game - _wasOnBestSide > HoldSeconds;

    private void MoveToBestSide()
    {
        if (_side == Side.Undecided || (ChangesSide() && HasYielded))
        {
            _side = _bestSide;
            // The board is symmetrical, so only the tail has to be turned.
            var isBelow = _side == Side.Below;
            var board = _layout.Background!.Transform.LocalPosition;
            _tail.LocalPosition = isBelow ? _tailBelowBoard with { Y = 2 * board.Y - _tailBelowBoard.Y } : _tailBelowBoard;
            _tail.LocalRotation = Rotations.FromEuler(0, 0, isBelow ? 180 : 0);
        }

        if (_side == _bestSide)
            _wasOnBestSide = Clock.Game;
    }

    /// <summary>Raises a placement step by step until the tag covers no letter of the trail, or lets it sink again.</summary>
    private NameTagPlacement AboveTrail(Camera camera, in NameTagPlacement placement, float width)
    {
        var area = NameTagArea.Of(camera, placement, width, LetterHeight, actor: null);
        var goal = FindRise(area, camera);
        var step = RiseSpeed * Clock.Delta;
        _rise += Math.Clamp(goal - _rise, -step, step);
        var view = camera.Transform;
        var depth = Vector3.Dot(placement.Position - view.Position, view.Forward);
        return placement with { Position = placement.Position + view.Up * (_rise * depth) };
    }

    /// <summary>Returns the height by which a tag must rise until it covers nothing, in metres for each metre of distance from the camera.</summary>
    private static float FindRise(NameTagArea area, Camera camera)
    {
        var rise = 0f;
        for (var step = 0; step < MostRises; step++)
        {
            var next = RiseAboveTrail(area, camera);
            rise += next;
            area = area with { Centre = area.Centre + new Vector2(0, next) };
        }

        return rise;
    }

    private Transient PlayIfAnimated(string state, float seconds)
    {
        if (_layout.Animator.Controller == null)
            return DeletedTransient();
        _layout.Animator.Speed = 1;
        return Play(_layout.Animator, state, seconds);
    }
}
