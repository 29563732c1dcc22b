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

/// <summary>The picture card of a word that is to be sorted by its sound. It says its word until it has been placed.</summary>
public sealed class PhonemeElement(Scope scope) : Physical2D(scope)
{
    private const float PictureSide = 0.64f;
    private const float MostTilt = 15;

    private PhonemeElementLayout _layout = null!;
    private Transient? _speaking;

    /// <summary>Raised at each press of a card that can be dragged.</summary>
    public event Action? OnDraggableSelected;

    public bool Draggable { get; set; }

    /// <summary>Where a wrong drop sends the card back to.</summary>
    public new Vector3 OriginalPosition { get; set; }

    public AudioClip? WordAudio { get; set; }

    public Sprite? Sprite
    {
        get => _layout.SpriteRenderer.Sprite;
        set => _layout.SpriteRenderer.ShowFitted(value, PictureSide);
    }

    public UiRect RectTransform => _layout.PhonemeElementRectTransform;

    public override object PrefabKey => Templates.PhonemeElement;

    /// <summary>Lies a little askew, as if thrown there.</summary>
    public void Tilt() => SetRotation(Rand.NextFloat(-MostTilt, MostTilt));

    public override void OnMouseDown()
    {
        base.OnMouseDown();
        if (!Draggable)
            return;
        if (IsNullOrDeleted(_speaking))
            _speaking = Scope.Say(WordAudio);
        OnDraggableSelected?.Invoke();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        ListenForCollisions = true;
        _layout = new PhonemeElementLayout(SceneObject);
    }
}
