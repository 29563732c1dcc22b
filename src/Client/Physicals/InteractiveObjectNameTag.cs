using System;
using System.Numerics;
using Client.InteractiveWorld;
using Client.Layouts.World.Physicals.Environment.Interactables.UI.ItemTag;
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

    /// <summary>The time between two looks at what the word seems to name, in seconds.</summary>
    private const float LookSeconds = 0.2f;

    /// <summary>The time for which the word must seem to name somebody until it disappears, in seconds. Somebody may only be walking past.</summary>
    private const float HoldSeconds = 0.4f;

    /// <summary>The greatest number of things above one another that the word avoids. Above one letter of the trail it could cover the next.</summary>
    private const int MostRises = 3;

    private ItemTagLayout _layout = null!;
    private bool _setVisibleByDistanceEnabled = true;
    private bool _nameTagHidden;
    private Vector3? _originalPosition;

    /// <summary>Whether the word is hidden, because it would seem to name somebody instead of its object.</summary>
    private bool _isMisleading;

    /// <summary>The time at which the last look agreed with <see cref="_isMisleading"/>.</summary>
    private double _confirmed;

    private double _nextLook;

    /// <summary>The height by which the word has risen above the trail, in metres for each metre of distance from the camera.</summary>
    private float _rise;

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

    protected override void CreateLayout() => _layout = new ItemTagLayout(SceneObject);

    protected override Transient ShowAnimationTransient()
    {
        _nameTagHidden = false;
        _confirmed = double.MinValue;
        _nextLook = 0;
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
        return AboveTrail(camera, above, width);
    }

    /// <summary>
    /// The word yields before the face of a friend, and where it would seem to name somebody. If it has a recording, the narrator still says it after a tap.
    /// </summary>
    private protected override bool MustYield(Camera camera)
    {
        if (Clock.Game >= _nextLook)
        {
            _nextLook = Clock.Game + LookSeconds;
            Look(camera);
        }

        return _isMisleading || CoversFriend(Area, camera);
    }

    private void Look(Camera camera)
    {
        var isMisleading = SeemsToNameSomebody(camera);
        if (isMisleading != _isMisleading && Clock.Game - _confirmed < HoldSeconds)
            return;
        _isMisleading = isMisleading;
        _confirmed = Clock.Game;
    }

    /// <summary>Whether the word lies on somebody's face or right above it, or the player covers the middle of the object.</summary>
    private bool SeemsToNameSomebody(Camera camera)
    {
        var belowTail = Area.BelowTail;
        return CoversStudent(Area, camera) || CoversStudent(belowTail, camera) || CoversFriend(belowTail, camera)
            || NamedObject is { IsCoveredByPlayer: true };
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
