using System;
using System.Collections;
using System.Numerics;
using Client.Layouts.Activities.FindIt.Door;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Templates = Client.Assets.Activities.FindIt;

namespace Client.Activities.Activities2D.FindIt;

/// <summary>A door that hides an answer. Not used at present.</summary>
public sealed class Door(Scope scope) : Physical2D(scope)
{
    private const float SwingSeconds = 0.5f;
    private const float PauseSeconds = 0.3f;
    private const float PictureSide = 0.85f;

    /// <summary>The relative width below which a door is hidden, because it would be drawn as a thin line.</summary>
    private const float ThinnestDoor = 0.01f;

    private DoorLayout _layout = null!;
    private Vector3 _initialScale;
    private AudioClip? _audioClip;
    private Transient? _revealing;

    /// <summary>Raised when the door has been pressed, has opened and has said its answer.</summary>
    public event Action<Answer>? OnOpened;

    public Answer Answer { get; private set; } = null!;

    public override object PrefabKey => Templates.Door;

    public void SetAnswer(Answer answer)
    {
        Asset.LoadAsync<AudioClip>(answer.AudioKey, Scope, clip => _audioClip = clip);
        _layout.RevealableText.Text = answer.Text;
        _layout.RevealableTextSceneObject.Active = false;
        _layout.RevealableSpriteRenderer.ShowFitted(answer.Sprite, PictureSide);
        Answer = answer;
    }

    /// <summary>A routine that opens the door and says the answer.</summary>
    public IEnumerator Reveal()
    {
        yield return LerpDoorOpen(true, SwingSeconds);
        yield return PlayAudio();
        yield return PauseSeconds;
    }

    public IEnumerator Close()
    {
        yield return LerpDoorOpen(false, SwingSeconds);
        yield return PauseSeconds;
    }

    /// <summary>A routine that keeps the door open until <paramref name="doorHolder"/> ends.</summary>
    public IEnumerator RevealWhileTransientAlive(Transient doorHolder)
    {
        yield return LerpDoorOpen(true, SwingSeconds);
        yield return doorHolder;
        yield return LerpDoorOpen(false, SwingSeconds);
    }

    /// <summary>A routine that opens or closes the door.</summary>
    /// <param name="open">Whether to open the door.</param>
    /// <param name="time">The duration in seconds.</param>
    public IEnumerator LerpDoorOpen(bool open, float time)
    {
        var door = _layout.DoorAnchorTransform;
        var swing = this.LerpScale(door, open ? _initialScale with { X = 0 } : _initialScale, time);
        while (swing.MoveNext())
        {
            _layout.DoorSpriteRenderer.Enabled = door.LocalScale.X > ThinnestDoor;
            yield return swing.Current;
        }

        _layout.DoorSpriteRenderer.Enabled = !open;
    }

    /// <summary>A routine that enlarges the picture behind the door.</summary>
    /// <param name="sizeMultiple">The new size of the picture, as a multiple of the present one.</param>
    /// <param name="time">In seconds.</param>
    public IEnumerator GrowSpriteInside(float sizeMultiple, float time)
    {
        var picture = _layout.RevealableSpriteSceneObject;
        picture.BringToFront();
        return this.LerpScale(picture.Transform, picture.Transform.LocalScale * sizeMultiple, time);
    }

    /// <summary>Says the answer.</summary>
    /// <returns>A transient that ends with the recording.</returns>
    public Transient PlayAudio() => Scope.Say(_audioClip);

    public override void OnMouseDown()
    {
        if (IsNullOrDeleted(_revealing))
            _revealing = NewCoroutine(RevealAndReport);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new DoorLayout(SceneObject);
        ListenForCollisions = true;
        _initialScale = _layout.DoorAnchorTransform.LocalScale;
    }

    private IEnumerator RevealAndReport()
    {
        yield return Reveal();
        OnOpened?.Invoke(Answer);
    }
}
