using System;
using System.Numerics;
using Client.Activities;
using Client.Areas;
using Client.EntrySequence;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Physicals;

/// <summary>A name that floats in the world and faces the camera; that of an actor rides above its head.</summary>
public abstract class BaseNameTag(Scope scope) : Physical(scope)
{
    /// <summary>The render queue of the names of actors, which are drawn after ordinary transparent objects.</summary>
    private const int NameQueue = 3004;

    private const float HatHeight = 0.25f;

    /// <summary>The part of the way from the camera to the named object at which the tag is drawn, so that no scenery stands before it.</summary>
    private const float Nearness = 0.35f;

    /// <summary>The smallest letters, in pixels of a view that is <see cref="ViewHeight"/> high.</summary>
    private const float SmallestLetters = 21;

    private const float ViewHeight = 784;

    /// <summary>The highest place for the word of a thing, as a share of the way from the view's centre to its top. The counters lie above it.</summary>
    private const float HighestWord = 0.68f;

    /// <summary>The highest place for an actor's top, in the same measure. The name floats a little above it.</summary>
    private const float HighestHead = 0.58f;

    /// <summary>How far the name of an actor may slide down its face to stay below the counters, in metres.</summary>
    private const float MostSliding = 0.5f;

    private Actor? _actor;
    private Vector3? _ownPosition;
    private Vector3? _ownScale;
    private Transient? _activeAnimationTransient;
    private Visibility _visibility;

    private enum Visibility
    {
        Undecided,
        Showing,
        Shown,
        Hiding,
        Hidden,
    }

    /// <summary>Switches the tags of all actors.</summary>
    public static bool EnableNameTags { get; set; } = true;

    /// <summary>The font's size in metres.</summary>
    protected abstract float LetterHeight { get; }

    protected abstract bool DefaultOn { get; }

    /// <summary>Whether it hides by itself during close-ups and activities.</summary>
    protected abstract bool UpdateVisibility { get; }

    private static bool IsInWorld =>
        WrenfoldApp.State == ApplicationState.Running && !AreaManager.CurrentAreaIs(AreaNames.MusicRoom) && GameCamera.Instance != null;

    private static bool IsFreePlay => ActivityManager.Instance?.Current == null
        && (GameCamera.CameraStack == null || GameCamera.CameraStack.Peek() == GameCamera.Cinecamera.VirtualCamera);

    public void ShowNameTag() => Animate(shows: true);

    public void HideNameTag() => Animate(shows: false);

    /// <summary>Sets a text, and makes the board behind it as wide as it needs. An empty text has no board.</summary>
    protected static void Write(WorldText text, string words, SpriteRenderer? board, float margin)
    {
        text.Text = RichText.Escape(words);
        text.RebuildNow();
        board?.Enabled = words != "";
        board?.Size = board.Size with { X = (text.MeshBounds.Size.X + 2 * margin) / board.Transform.LocalScale.X };
    }

    /// <summary>Writes the name of an actor on its board.</summary>
    protected static void WriteName(WorldText text, string name)
    {
        const float Margin = 0.12f;
        Write(text, name, text.SceneObject.Find("Board")?.Get<SpriteRenderer>(), Margin);
        text.FontMaterial.Queue = NameQueue;
    }

    /// <returns>What ends with the entrance.</returns>
    protected abstract Transient ShowAnimationTransient();

    protected abstract Transient HideAnimationTransient();

    protected virtual void CreateLayout()
    {
    }

    protected void RideOn(Actor actor) => _actor = actor;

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
        _activeAnimationTransient.Deleted += _ => _visibility = ended;
    }

    private void Update()
    {
        if (!SceneObject.Exists())
            return;
        var isInWorld = IsInWorld;
        // Hidden tags are switched off too, because each would cost two draw calls.
        var staysActive = UpdateVisibility ? FollowWorld(EnableNameTags && (!isInWorld || IsFreePlay)) : _visibility != Visibility.Hidden;
        SetActive(isInWorld && staysActive);
        if (SceneObject.ActiveInScene)
            Place();
    }

    /// <summary>Shows or hides the tag.</summary>
    /// <returns>Whether it is to be seen: only when its entrance is over, and until its exit is.</returns>
    private bool FollowWorld(bool isVisible)
    {
        if (isVisible)
        {
            if (_visibility != Visibility.Shown)
                ShowNameTag();
            return _visibility == Visibility.Shown;
        }

        if (_visibility != Visibility.Hidden)
            HideNameTag();
        // One that was still on its way in has not been seen yet.
        return _visibility != Visibility.Hidden && IsActive;
    }

    /// <summary>Shrinks the tag towards the camera, which does not change how it looks, but grows it where it would be too small to read.</summary>
    private void Place()
    {
        _ownPosition ??= LocalPosition;
        _ownScale ??= LocalScale;
        var camera = GameCamera.VirtualCameraRender;
        var eye = camera.Transform.Position;
        var place = _actor != null
            ? BelowCounters(camera, TopOf(_actor), HighestHead, MostSliding)
            : BelowCounters(camera, Transform.Parent?.PointToWorld(_ownPosition.Value) ?? _ownPosition.Value, HighestWord, float.PositiveInfinity);
        var growth = MathF.Max(1, SmallestLetters / PixelsOfLetters(camera, Vector3.Distance(eye, place)));
        Position = Vector3.Lerp(eye, place, Nearness);
        LocalScale = _ownScale.Value * (growth * Nearness);
        Rotation = Rotations.Looking(place - eye, camera.Transform.Up);
    }

    private float PixelsOfLetters(Camera camera, float distance) =>
        LetterHeight * ViewHeight / (2 * distance * MathF.Tan(camera.FieldOfView * MathF.PI / 360));

    private static Vector3 BelowCounters(Camera camera, Vector3 place, float highestShare, float mostLowering)
    {
        var view = camera.Transform;
        var offset = place - view.Position;
        var highest = highestShare * Vector3.Dot(offset, view.Forward) * MathF.Tan(camera.FieldOfView * MathF.PI / 360);
        var excess = Vector3.Dot(offset, view.Up) - highest;
        return excess > 0 ? place - view.Up * MathF.Min(excess, mostLowering) : place;
    }

    private static Vector3 TopOf(Actor actor) =>
        actor.Top + new Vector3(0, actor is Student { Customizer.Hat: not null } ? HatHeight : 0, 0);
}
