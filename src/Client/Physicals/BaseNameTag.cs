using Client.Areas;
using Client.EntrySequence;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Physicals;

/// <summary>A text that floats in the world and faces the camera: the name of an actor, or the word for an object.</summary>
public abstract class BaseNameTag(Scope scope) : Physical(scope)
{
    private Transient? _activeAnimationTransient;
    private Visibility _visibility;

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
    protected static void Write(WorldText text, string words, SpriteRenderer? board, float margin)
    {
        text.Text = RichText.Escape(words);
        var width = text.MeshBounds.Size.X + 2 * margin;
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
    }

    /// <summary>Turns the tag towards the camera.</summary>
    protected virtual void Place()
    {
        var view = GameCamera.VirtualCameraRender.Transform;
        Rotation = Rotations.Looking(Position - view.Position, view.Up);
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
}
