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
    private const float HatHeight = 0.25f;

    private Actor? _actor;
    private Transient? _activeAnimationTransient;
    private bool? _isWanted;

    /// <summary>Switches the tags of all actors.</summary>
    public static bool EnableNameTags { get; set; } = true;

    /// <summary>Whether it shows, or is on its way to.</summary>
    public bool IsShown => _isWanted == true;

    protected abstract bool DefaultOn { get; }

    /// <summary>Whether it hides by itself during close-ups and activities.</summary>
    protected abstract bool UpdateVisibility { get; }

    private static bool IsFreePlay => EnableNameTags && ActivityManager.Instance?.Current == null
        && (GameCamera.CameraStack == null || GameCamera.CameraStack.Peek() == GameCamera.Cinecamera.VirtualCamera);

    public void ShowNameTag() => Present(true);

    public void HideNameTag() => Present(false);

    static BaseNameTag() => StaticState.Register(static () => EnableNameTags = true);

    /// <summary>Sets a text, and makes the board behind it as wide as it needs.</summary>
    protected static void Write(WorldText text, string words, SpriteRenderer? board, float margin)
    {
        text.Text = RichText.Escape(words);
        text.RebuildNow();
        board?.Size = board.Size with { X = (text.MeshBounds.Size.X + 2 * margin) / board.Transform.LocalScale.X };
    }

    /// <returns>What ends with the entrance.</returns>
    protected abstract Transient ShowAnimationTransient();

    protected abstract Transient HideAnimationTransient();

    protected abstract void CreateLayout();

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
        Present(DefaultOn);
        NewService().Tick += Update;
    }

    private void Present(bool shows)
    {
        if (_isWanted == shows)
            return;
        _isWanted = shows;
        _activeAnimationTransient?.Delete();
        // An object that is off would forget the state.
        if (shows)
            SetActive(true);
        _activeAnimationTransient = shows ? ShowAnimationTransient() : HideAnimationTransient();
    }

    private void Update()
    {
        if (!SceneObject.Exists())
            return;
        var isInWorld = WrenfoldApp.State == ApplicationState.Running && !AreaManager.CurrentAreaIs(AreaNames.MusicRoom) && GameCamera.Instance != null;
        if (UpdateVisibility)
            Present(isInWorld && IsFreePlay);
        SetActive(isInWorld && (IsShown || IsNotNullAndNotDeleted(_activeAnimationTransient)));
        if (!SceneObject.ActiveInScene)
            return;
        if (_actor != null)
            Position = _actor.Position + new Vector3(0, _actor.MeshBounds.Size.Y + (_actor is Student { Customizer.Hat: not null } ? HatHeight : 0), 0);
        Rotation = GameCamera.VirtualCameraRender.Transform.Rotation;
    }
}
