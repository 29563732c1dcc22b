using System;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities.DigitalActivities.Common.Physicals;

/// <summary>A tile whose word is spoken when it is pressed.</summary>
public abstract class VocabPhysicalBase : Physical2D
{
    private Transient? _speech;

    protected VocabPhysicalBase(Scope scope) : base(scope)
    {
    }

    /// <summary>Wraps an existing scene object.</summary>
    protected VocabPhysicalBase(SceneObject sceneObject, Scope scope) : base(sceneObject, scope, preserveSceneObject: false)
    {
        SetColliders(shouldSetLayer: true);
        ListenForCollisions = true;
    }

    /// <summary>Raised at each press of a tile that can be dragged.</summary>
    public event Action? OnDraggableSelected;

    /// <summary>Raised at each press. Not used at present.</summary>
    public event Action? OnClick;

    public bool Draggable { get; set; }

    /// <summary>The position to which the tile returns after a wrong drop.</summary>
    public new Vector3 OriginalPosition { get; private set; }

    public AudioClip? Audio { get; set; }

    public abstract Sprite? Sprite { get; set; }

    public abstract UiRect RectTransform { get; }

    /// <summary>Changes the size of a square tile and of its collider.</summary>
    public void Resize(float side)
    {
        var size = new Vector2(side);
        RectTransform.SizeDelta = size;
        SceneObject.Get<BoxCollider2D>()!.Size = size;
    }

    public void SetOriginalPosition(Vector3 position) => OriginalPosition = position;

    public void ClearDraggableAction() => OnDraggableSelected = null;

    public void SetWord(WordAssets word)
    {
        Sprite = word.Picture();
        Audio = word.AudioClip;
    }

    /// <summary>Plays the recording of the word, unless it is still playing.</summary>
    public void PlayAudio() => Scope.SayIfSilent(Audio, ref _speech);

    /// <summary>Returns to the original position after a wrong drop.</summary>
    public void GoBack()
    {
        this.GlideTo(OriginalPosition);
        Flourish.Shake(SceneObject);
    }

    /// <summary>Moves to the correct position after a correct drop. The tile can't be dragged any more.</summary>
    public void Land(Vector3 place, Cheer cheer)
    {
        Draggable = false;
        this.GlideTo(place);
        Flourish.Bounce(SceneObject);
        cheer.Sparkle(place);
    }

    public override void OnMouseDown()
    {
        PlayAudio();
        if (Draggable)
            OnDraggableSelected?.Invoke();
        else
            Flourish.Bounce(SceneObject);
        OnClick?.Invoke();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        ListenForCollisions = true;
    }
}
