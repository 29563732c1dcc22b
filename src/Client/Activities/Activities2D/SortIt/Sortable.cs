using System;
using System.Collections;
using System.Numerics;
using Client.Animations.Activities.SortIt.Physicals.Sortable.Sortable;
using Client.Layouts.Activities.SortIt.Physicals.Sortable.Sortable;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Templates = Client.Assets.Activities.SortIt.Physicals.Sortable;

namespace Client.Activities.Activities2D.SortIt;

/// <summary>The picture of a thing that has to be dragged into the bucket of its colour.</summary>
public sealed class Sortable(Scope scope) : Physical2D(scope)
{
    /// <summary>The distance from the bucket within which a dropped thing counts as sorted.</summary>
    private const float DistToTrigger = 4.5f;

    private const float SecondsToOriginalPosition = 0.15f;

    // The values of the animator parameter for the state.
    private const int Idle = 0;
    private const int Hovered = 1;
    private const int Held = 2;
    private const int InPlace = 3;

    /// <summary>The routine of the thing that is being named. All things share it, so that only one speaks at a time.</summary>
    private static Coroutine? _speaking;

    private SortableLayout _layout = null!;
    private ColourData? _data;
    private Vector3 _returnPosition;
    private Transient? _attachment;

    public event Action? CorrectActionTaken;

    public event Action? IncorrectActionTaken;

    /// <summary>A transient that ends when the thing has been sorted.</summary>
    public Transient Sorted { get; private set; } = null!;

    public SortingColour Colour => _data!.Colour;

    /// <summary>The position of the bucket.</summary>
    public Vector3 TargetLocation { get; private set; }

    public override object PrefabKey => Templates.Sortable;

    public void SetData(ColourData colourData, Vector3 targetLocation)
    {
        Assert.True(SceneObject.Exists(), "Ensure instantiated before applying data");
        Assert.True(colourData.IsLoaded, "Load the data before providing it to the instantiated physical");
        _data = colourData;
        TargetLocation = targetLocation;
        SceneObjectName = $"{colourData.NarratorColourKey} - {colourData.NarratorElementKey}";
        _layout.SpriteRenderer.Sprite = colourData.ElementSprite;
    }

    /// <summary>Sets the position of the thing, to which it returns after a wrong drop.</summary>
    public void SetInitialPosition(Vector3 position)
    {
        Position = position;
        _returnPosition = position;
    }

    public void SetAnimState(int state) => _layout.SpriteAnimator.SetInt(SortableAnimations.Parameters.StatePosition, state);

    public bool AtCorrectLocation() => Vector2.Distance(Position.AsVector2(), TargetLocation.AsVector2()) < DistToTrigger;

    public void ReturnToOriginalPosition()
    {
        _attachment?.Delete();
        Glidex.MoveTo(SceneObject, _returnPosition, SecondsToOriginalPosition, Glidex.EaseType.linear);
    }

    /// <summary>Says the name of the thing and, until it has been sorted, its colour. Does not start again if the thing is being named already.</summary>
    /// <returns>A transient that ends with the recordings.</returns>
    public Transient PlayAudio()
    {
        Assert.True(_data is { IsLoaded: true }, "The data is not loaded");
        var name = _data.ToString();
        if (IsNotNullAndNotDeleted(_speaking))
        {
            if (_speaking!.Name == name)
                return _speaking;
            _speaking.Delete();
        }

        // The routine owns the sounds, so it must exist before its first step.
        _speaking = NewCoroutine(Speak, startImmediate: false, name);
        _speaking.Deleted += static ended =>
        {
            if (_speaking == ended)
                _speaking = null;
        };
        return _speaking;
    }

    public override void OnMouseDown()
    {
        PlayAudio();
        if (Sorted.IsDeleted)
            return;
        Glidex.Stop(SceneObject);
        this.BringToFront();
        SetAnimState(Held);
        _attachment = SpriteDrag.AttachToMouse(this, Drop);
    }

    public override void OnMouseEnter() => ShowHover(Hovered);

    public override void OnMouseExit() => ShowHover(Idle);

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new SortableLayout(SceneObject);
        ListenForCollisions = true;
        Sorted = Scope.NewTransient();
    }

    private IEnumerator Speak()
    {
        var voice = _speaking!;
        if (!Sorted.IsDeleted)
            yield return voice.SetDependant(_data!.PlayColourAudio());
        yield return voice.SetDependant(_data!.PlayElementAudio());
    }

    private void ShowHover(int state)
    {
        if (!Sorted.IsDeleted && IsNullOrDeleted(_attachment))
            SetAnimState(state);
    }

    private void Drop()
    {
        if (IsDeleted)
            return;
        if (AtCorrectLocation())
        {
            CorrectActionTaken?.Invoke();
            SetAnimState(InPlace);
            Sorted.Delete();
            return;
        }

        IncorrectActionTaken?.Invoke();
        SetAnimState(Idle);
        ReturnToOriginalPosition();
    }
}
