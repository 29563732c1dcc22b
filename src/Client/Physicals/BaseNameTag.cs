using System;
using System.Collections.Generic;
using System.Numerics;
using Client.Areas;
using Client.Areas.Guidance;
using Client.EntrySequence;
using Client.Screens;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Physicals;

/// <summary>A text that floats in the world and faces the camera: the name of an actor, or the word for an object.</summary>
public abstract class BaseNameTag(Scope scope) : Physical(scope)
{
    /// <summary>The additional height of an actor with a hat, in metres.</summary>
    internal const float HatHeight = 0.25f;

    /// <summary>The time in which a tag that yields disappears, and in which it returns.</summary>
    private const float YieldSeconds = 0.2f;

    private static readonly List<BaseNameTag> Tags = [];

    private bool _yields;

    /// <summary>The share of the tag's size that is shown, which falls to 0 while the tag yields.</summary>
    private float _share = 1;

    private Vector3? _originalScale;
    private Transient? _activeAnimationTransient;
    private Visibility _visibility;

    /// <summary>The width of the widest text with its board, in the tag's own units.</summary>
    private float _width;

    /// <summary>The stages of showing and hiding a tag.</summary>
    private enum Visibility
    {
        Undecided,
        Showing,
        Shown,
        Hiding,
        Hidden,
    }

    /// <summary>Whether the name tags of actors are shown at all. Nothing switches them off at present.</summary>
    public static bool EnableNameTags { get; set; } = true;

    /// <summary>The font size in metres.</summary>
    protected abstract float LetterHeight { get; }

    /// <summary>The number of boards above one another.</summary>
    protected virtual int Lines => 1;

    /// <summary>Whether the tag appears as soon as it has been instantiated.</summary>
    protected abstract bool DefaultOn { get; }

    /// <summary>Whether the tag hides by itself during close-ups and activities.</summary>
    protected abstract bool UpdateVisibility { get; }

    /// <summary>The part of the view that the tag covers.</summary>
    private protected NameTagArea Area { get; private set; }

    /// <summary>The position of the named actor; null for an object.</summary>
    private protected virtual Vector3? ActorPosition => null;

    private static bool IsInWorld =>
        WrenfoldApp.State == ApplicationState.Running && !AreaManager.CurrentAreaIs(AreaNames.MusicRoom) && GameCamera.Instance != null;

    private static bool IsWorldViewShown => !GameManager.PlayerIsInActivity()
        && (GameCamera.CameraStack == null || GameCamera.CameraStack.Peek() == GameCamera.Cinecamera.VirtualCamera);

    public void ShowNameTag() => Animate(shows: true);

    public void HideNameTag() => Animate(shows: false);

    /// <summary>Sets a text and fits the width of the board behind it. An empty text has no board.</summary>
    protected void Write(WorldText text, string words, SpriteRenderer? board, float margin)
    {
        text.Text = RichText.Escape(words);
        var width = text.MeshBounds.Size.X + 2 * margin;
        _width = MathF.Max(_width, width);
        board?.Enabled = words != "";
        board?.Size = board.Size with { X = width / board.Transform.LocalScale.X };
    }

    /// <returns>A transient that ends when the tag has appeared.</returns>
    protected abstract Transient ShowAnimationTransient();

    /// <returns>A transient that ends when the tag has disappeared.</returns>
    protected abstract Transient HideAnimationTransient();

    protected virtual void CreateLayout()
    {
    }

    protected Transient Play(Animator animator, string state, float seconds)
    {
        AnimationUtility.Play(animator, new Animation(state));
        return NewTimerf(seconds);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        CreateLayout();
        Animate(DefaultOn);
        NewService().Tick += Update;
        // In the late update, when everybody has moved and turned. A tag floats far in front of its actor, with whom it would swing around otherwise.
        var frames = EngineMessagesProxy.Instance;
        frames.OnLateUpdate += Place;
        Deleted += _ => frames.OnLateUpdate -= Place;
        Tags.Add(this);
        Deleted += _ => Tags.Remove(this);
    }

    private protected static Vector3 TopOf(Actor actor) =>
        actor.Top + new Vector3(0, actor is Student { Customizer.Hat: not null } ? HatHeight : 0, 0);

    /// <summary>
    /// The height by which a tag must rise in order not to cover an actor's face, in metres for each metre of distance from the camera.
    /// </summary>
    private protected static float RiseAboveFace(in NameTagArea area, Actor? actor, Camera camera) =>
        actor is { IsInstatiated: true, SceneObject.ActiveInScene: true } ? area.RiseAboveFace(camera, TopOf(actor)) : 0;

    /// <summary>
    /// The height by which a tag must rise in order not to cover a letter or picture of the trail, in metres for each metre of distance from the camera.
    /// </summary>
    private protected static float RiseAboveTrail(in NameTagArea area, Camera camera)
    {
        var rise = 0f;
        var crumbs = BreadCrumbs.Instance?.VisibleCrumbs;
        // Without an enumerator, which would be allocated in every frame.
        for (var i = 0; i < crumbs?.Count; i++)
        {
            if (crumbs[i] is { Type: not BreadCrumbPhysical.CrumbType.Dot, Physical: { } picture })
                rise = MathF.Max(rise, area.RiseAbove(camera, picture.Middle, picture.Radius));
        }

        return rise;
    }

    /// <summary>Returns the placement for the current frame. It is called once in each frame in which the tag is active.</summary>
    /// <param name="width">The width of the tag at its original scale, in metres.</param>
    private protected abstract NameTagPlacement NextPlacement(Camera camera, float width);

    /// <summary>Whether the tag has to disappear, because it overlaps a nearer tag, or would cover a face or a letter of the trail.</summary>
    private protected virtual bool MustYield(Camera camera) => false;

    /// <summary>Whether a tag would lie on the face of a friend.</summary>
    /// <param name="named">The actor whose name the tag shows, who does not count.</param>
    private protected static bool CoversFriend(in NameTagArea tag, Camera camera, Actor? named = null)
    {
        if (AreaManager.Instance?.Current is not { } area)
            return false;
        foreach (var friend in area.NPCManager.NPCs.Values)
        {
            if (friend.Actor != named && RiseAboveFace(tag, friend.Actor, camera) > 0)
                return true;
        }

        return false;
    }

    /// <summary>Whether a tag would lie on the face of the player or a classmate.</summary>
    /// <inheritdoc cref="CoversFriend"/>
    private protected static bool CoversStudent(in NameTagArea tag, Camera camera, Actor? named = null)
    {
        if (AreaManager.Instance?.Current is { } area)
        {
            foreach (var student in area.StudentManager.AllStudents)
            {
                if (student != named && RiseAboveFace(tag, student, camera) > 0)
                    return true;
            }
        }

        return RiseAboveFace(tag, GameWorldRuntime.PlayerOrNull, camera) > 0;
    }

    /// <summary>Lets the tag disappear without an animation. It returns as soon as it need not yield.</summary>
    private protected void YieldAtOnce() => _share = 0;

    private protected bool IsBehindAnother()
    {
        foreach (var other in Tags)
        {
            var isVisible = !other._yields && other._visibility == Visibility.Shown && other.SceneObject is { ActiveInScene: true };
            if (isVisible && other.Area.Hides(Area))
                return true;
        }

        return false;
    }

    private void Animate(bool shows)
    {
        var running = shows ? Visibility.Showing : Visibility.Hiding;
        var ended = shows ? Visibility.Shown : Visibility.Hidden;
        if (_visibility == running || _visibility == ended)
            return;
        _activeAnimationTransient?.Delete();
        _visibility = running;
        _activeAnimationTransient = shows ? ShowAnimationTransient() : HideAnimationTransient();
        EndWith(_activeAnimationTransient, ended);
    }

    // A separate method, because the caller would allocate the closure in every frame, even when it returns early.
    private void EndWith(Transient animation, Visibility ended) => animation.Deleted += _ => _visibility = ended;

    private void Update()
    {
        if (!SceneObject.Exists())
            return;
        var isInWorld = IsInWorld;
        // Outside the world a tag counts as shown, so that it is there as soon as the world appears.
        var shows = EnableNameTags && (!isInWorld || IsWorldViewShown);
        // Hidden tags are deactivated too, because each would cost two draw calls.
        var staysActive = UpdateVisibility ? ShowOrHide(shows) : _visibility != Visibility.Hidden;
        SetActive(isInWorld && staysActive);
    }

    /// <returns>Whether the tag's object has to be active: from the end of its enter animation to the end of its exit animation.</returns>
    private bool ShowOrHide(bool shows)
    {
        if (shows)
        {
            if (_visibility != Visibility.Shown)
                ShowNameTag();
            return _visibility == Visibility.Shown;
        }

        if (_visibility != Visibility.Hidden)
            HideNameTag();
        // A tag whose enter animation had not ended was not active yet.
        return _visibility != Visibility.Hidden && IsActive;
    }

    private void Place()
    {
        if (!IsInWorld || !SceneObject.Exists() || !SceneObject.ActiveInScene)
            return;
        _originalScale ??= LocalScale;
        var camera = GameCamera.VirtualCameraRender;
        var width = _width * _originalScale.Value.X;
        var placement = NextPlacement(camera, width);
        Position = placement.Position;
        Rotation = placement.Rotation;
        Area = NameTagArea.Of(camera, placement, width, Lines * LetterHeight, ActorPosition);
        _yields = MustYield(camera);
        _share = Math.Clamp(_share + (_yields ? -1 : 1) * Clock.Delta / YieldSeconds, 0, 1);
        LocalScale = _originalScale.Value * placement.Scale * _share;
    }
}
