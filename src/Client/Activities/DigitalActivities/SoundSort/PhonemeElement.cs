using System;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Layouts.Activities.DigitalActivities.SoundSort.UIs.PhonemeElement;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Templates = Client.Assets.Activities.DigitalActivities.SoundSort.UIs;

namespace Client.Activities.DigitalActivities.SoundSort;

/// <summary>A picture card that is sorted by the sound of its word. Until it has been placed, a press plays its word.</summary>
public sealed class PhonemeElement(Scope scope) : Physical2D(scope)
{
    private const float PictureSide = 0.64f;
    private const float MostTiltDegrees = 15;

    private PhonemeElementLayout _layout = null!;
    private Transient? _speech;

    /// <summary>Raised at each press of a card that can be dragged.</summary>
    public event Action? OnDraggableSelected;

    public bool Draggable { get; set; }

    /// <summary>The position to which the card returns after a wrong drop.</summary>
    public new Vector3 OriginalPosition { get; private set; }

    public AudioClip? WordAudio { get; set; }

    public Sprite? Sprite
    {
        get => _layout.SpriteRenderer.Sprite;
        set => _layout.SpriteRenderer.ShowFitted(value, PictureSide);
    }

    /// <summary>The card's rectangle. Not used at present.</summary>
    public UiRect RectTransform => _layout.PhonemeElementRectTransform;

    public override object PrefabKey => Templates.PhonemeElement;

    public void SetOriginalPosition(Vector3 position) => OriginalPosition = position;

    /// <summary>Rotates the card a little at random, as if it had been thrown onto the table.</summary>
    public void Tilt() => SetRotation(Rand.NextFloat(-MostTiltDegrees, MostTiltDegrees));

    public override void OnMouseDown()
    {
        base.OnMouseDown();
        if (!Draggable)
            return;
        Scope.SayIfSilent(WordAudio, ref _speech);
        OnDraggableSelected?.Invoke();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        ListenForCollisions = true;
        _layout = new PhonemeElementLayout(SceneObject);
    }
}
