using System;
using System.Collections.Generic;
using System.Numerics;
using Client.Areas;
using Client.EntrySequence;
using Client.Screens;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Physicals;

/// <summary>A name that floats in the world and faces the camera. The name of an actor floats above the actor's head.</summary>
public abstract class BaseNameTag(Scope scope) : Physical(scope)
{
    /// <summary>The render queue of the names of actors, which are drawn after ordinary transparent objects.</summary>
    private const int NameQueue = 3004;

    /// <summary>The additional height of an actor with a hat, in metres.</summary>
    private const float HatHeight = 0.25f;

    /// <summary>The time in which a name disappears behind another tag.</summary>
    private const float YieldSeconds = 0.2f;

    /// <summary>
    /// An actor is in the foreground if it is at least this much nearer to the camera than the player, in metres. Its name would cover the player
    /// and the way.
    /// </summary>
    private const float ForegroundDistance = 2;

    /// <summary>The speed at which the word for an object rises above the player's face, in the unit of its area per second.</summary>
    private const float RiseSpeed = 0.5f;

    private static readonly List<BaseNameTag> Tags = [];

    private Actor? _actor;
    private NameTagArea _area;

    /// <summary>Whether the tag disappears, so that another or the player can be seen.</summary>
    private bool _yields;

    /// <summary>The share of the tag's size, which is 0 while the tag yields to another.</summary>
    private float _share = 1;

    /// <summary>The height by which the word for an object has risen so that the player's face can be seen, in the unit of its area.</summary>
    private float _rise;

    private Vector3? _originalPosition;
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

    /// <summary>Whether the name tags of actors are shown at all.</summary>
    public static bool EnableNameTags { get; set; } = true;

    /// <summary>The font size in metres.</summary>
    protected abstract float LetterHeight { get; }

    /// <summary>The number of boards above one another.</summary>
    protected virtual int Lines => 1;

    /// <summary>Whether the tag appears as soon as it has been instantiated.</summary>
    protected abstract bool DefaultOn { get; }

    /// <summary>Whether the tag hides by itself during close-ups and activities.</summary>
    protected abstract bool UpdateVisibility { get; }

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
        text.RebuildNow();
        var width = text.MeshBounds.Size.X + 2 * margin;
        _width = MathF.Max(_width, width);
        board?.Enabled = words != "";
        board?.Size = board.Size with { X = width / board.Transform.LocalScale.X };
    }

    /// <summary>Writes the name of an actor on its board.</summary>
    protected void WriteName(WorldText text, string name)
    {
        const float Margin = 0.12f;
        Write(text, name, text.SceneObject.Find("Board")?.Get<SpriteRenderer>(), Margin);
        text.FontMaterial.Queue = NameQueue;
    }

    /// <returns>A transient that ends when the tag has appeared.</returns>
    protected abstract Transient ShowAnimationTransient();

    /// <returns>A transient that ends when the tag has disappeared.</returns>
    protected abstract Transient HideAnimationTransient();

    protected virtual void CreateLayout()
    {
    }

    /// <summary>Keeps the tag above an actor's head.</summary>
    protected void AttachTo(Actor actor) => _actor = actor;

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
        Tags.Add(this);
        Deleted += _ => Tags.Remove(this);
    }

    private static Vector3 TopOf(Actor actor) =>
        actor.Top + new Vector3(0, actor is Student { Customizer.Hat: not null } ? HatHeight : 0, 0);

    private void Animate(bool shows)
    {
        var running = shows ? Visibility.Showing : Visibility.Hiding;
        var ended = shows ? Visibility.Shown : Visibility.Hidden;
        if (_visibility == running || _visibility == ended)
            return;
        _activeAnimationTransient?.Delete();
        _visibility = running;
        _activeAnimationTransient = shows ? ShowAnimationTransient() : HideAnimationTransient();
        _activeAnimationTransient.Deleted += _ => _visibility = ended;
    }

    private void Update()
    {
        if (!SceneObject.Exists())
            return;
        var isInWorld = IsInWorld;
        // Hidden tags are deactivated too, because each would cost two draw calls.
        var staysActive = UpdateVisibility ? ShowOrHide(EnableNameTags && (!isInWorld || IsWorldViewShown)) : _visibility != Visibility.Hidden;
        SetActive(isInWorld && staysActive);
        if (SceneObject.ActiveInScene)
            Place();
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
        _originalPosition ??= LocalPosition;
        _originalScale ??= LocalScale;
        var camera = GameCamera.VirtualCameraRender;
        var width = _width * _originalScale.Value.X;
        var placement = _actor != null
            ? NameTagPlacement.ForActor(camera, TopOf(_actor), LetterHeight, width)
            : NameTagPlacement.ForObject(camera, Transform.Parent?.PointToWorld(_originalPosition.Value) ?? _originalPosition.Value, LetterHeight, width);
        Position = placement.Position;
        Rotation = placement.Rotation;
        _area = NameTagArea.Of(camera, placement, width, Lines * LetterHeight, _actor?.Position);
        if (_actor == null)
            RiseAbovePlayer(camera);
        else
            _yields = IsInForeground(camera) || IsBehindAnother() || CoversFace(camera);
        _share = Math.Clamp(_share + (_yields ? -1 : 1) * Clock.Delta / YieldSeconds, 0, 1);
        LocalScale = _originalScale.Value * placement.Scale * _share;
    }

    private void RiseAbovePlayer(Camera camera)
    {
        var goal = RiseAbove(GameWorldRuntime.Player, camera);
        var step = RiseSpeed * Clock.Delta;
        _rise += Math.Clamp(goal - _rise, -step, step);
        var view = camera.Transform;
        Position += view.Up * (_rise * Vector3.Dot(Position - view.Position, view.Forward));
        _area = _area with { Centre = _area.Centre + new Vector2(0, _rise) };
    }

    /// <summary>The height by which the tag must rise in order not to cover an actor's face, in the unit of its area.</summary>
    private float RiseAbove(Actor? actor, Camera camera) =>
        actor is { IsInstatiated: true, SceneObject.ActiveInScene: true } ? _area.RiseAboveFace(camera, TopOf(actor)) : 0;

    /// <summary>Whether the name lies on the face of the player, or of another classmate.</summary>
    private bool CoversFace(Camera camera)
    {
        if (AreaManager.Instance?.Current is { } area)
        {
            foreach (var student in area.StudentManager.AllStudents)
            {
                if (student != _actor && RiseAbove(student, camera) > 0)
                    return true;
            }
        }

        return RiseAbove(GameWorldRuntime.Player, camera) > 0;
    }

    private bool IsInForeground(Camera camera) =>
        GameWorldRuntime.PlayerOrNull is { IsInstatiated: true } player
        && _area.Distance < Vector3.Distance(player.Position, camera.Transform.Position) - ForegroundDistance;

    private bool IsBehindAnother()
    {
        foreach (var other in Tags)
        {
            var isVisible = !other._yields && other._visibility == Visibility.Shown && other.SceneObject is { ActiveInScene: true };
            if (isVisible && other._area.Hides(_area))
                return true;
        }

        return false;
    }
}
