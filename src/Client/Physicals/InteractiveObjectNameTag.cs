using System;
using System.Numerics;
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

    private const string Enter = "ItemTagBEnter";
    private const string Exit = "ItemTagBExit";

    /// <summary>The animator speed at which a state ends immediately.</summary>
    private const float InstantSpeed = 100;

    private const float Scale = 0.1f;

    /// <summary>The width of the board on each side of the word, in the tag's own units.</summary>
    private const float BoardMargin = 1.5f;

    /// <summary>The speed at which the word rises above a face or the trail, in metres per second for each metre of distance from the camera.</summary>
    private const float RiseSpeed = 0.5f;

    /// <summary>The greatest number of things above one another that the word avoids. Above one letter of the trail it could cover the next.</summary>
    private const int MostRises = 3;

    /// <summary>The distance from which the word is visible, in metres.</summary>
    private const float VisibleDistance = 2.5f;

    private ItemTagLayout _layout = null!;
    private bool _setVisibleByDistanceEnabled = true;
    private bool _nameTagHidden;
    private Vector3? _originalPosition;

    /// <summary>
    /// The height by which the word has risen so that the player's face and the trail can be seen, in metres for each metre of distance from the camera.
    /// </summary>
    private float _rise;

    /// <summary>The text of the tag.</summary>
    public string? Word { get; private set; }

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

    /// <param name="distance">The distance from the player in metres; for the stand-in of a covered object, that of the covered one.</param>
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
        return AbovePlayerAndTrail(camera, NameTagPlacement.ForObject(camera, PlaceAboveObject, LetterHeight, width), width);
    }

    /// <summary>Above the face of a friend, the word would seem to name the friend, so it yields.</summary>
    private protected override bool MustYield(Camera camera) => CoversFriend(camera);

    /// <summary>Raises a placement step by step until the tag covers neither the player's face nor a letter of the trail, or lets it sink again.</summary>
    private NameTagPlacement AbovePlayerAndTrail(Camera camera, in NameTagPlacement placement, float width)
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
            var next = MathF.Max(RiseAboveFace(area, GameWorldRuntime.Player, camera), RiseAboveTrail(area, camera));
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
