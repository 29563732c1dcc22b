using System.Numerics;
using Client.Activities;
using Client.Areas;
using Client.EntrySequence;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Client.Physicals;

/// <summary>A name that floats in the world and faces the camera; that of an actor rides above its head.</summary>
public abstract class BaseNameTag(Scope scope) : Physical(scope)
{
    /// <summary>The render queue of the names of actors, which are drawn after ordinary transparent objects.</summary>
    private const int NameQueue = 3004;

    private const float HatHeight = 0.25f;

    private Actor? _actor;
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

    protected abstract bool DefaultOn { get; }

    /// <summary>Whether it hides by itself during close-ups and activities.</summary>
    protected abstract bool UpdateVisibility { get; }

    private static bool IsInWorld =>
        WrenfoldApp.State == ApplicationState.Running && !AreaManager.CurrentAreaIs(AreaNames.MusicRoom) && GameCamera.Instance != null;

    private static bool IsFreePlay => ActivityManager.Instance?.Current == null
        && (GameCamera.CameraStack == null || GameCamera.CameraStack.Peek() == GameCamera.Cinecamera.VirtualCamera);

    public void ShowNameTag() => Animate(shows: true);

    public void HideNameTag() => Animate(shows: false);

    static BaseNameTag() => StaticState.Register(static () => EnableNameTags = true);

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

    private void Place()
    {
        if (_actor != null)
            Position = _actor.Position + new Vector3(0, _actor.MeshBounds.Size.Y + (_actor is Student { Customizer.Hat: not null } ? HatHeight : 0), 0);
        var camera = GameCamera.VirtualCameraRender.Transform;
        Rotation = Rotations.Looking(Position - camera.Position, camera.Up);
    }
}
