using System;
using System.Collections;
using System.Numerics;
using Client.Layouts.Activities.CountingSheep.Physicals.Animal;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Sounds = Client.FMOD.Banks.CountingSheep.sfx.Activities.CountingSheep;
using States = Client.Animations.Activities.CountingSheep.Physicals.Animal_CountingSheep.AnimalCountingSheepAnimations;
using Templates = Client.Assets.Activities.CountingSheep.Physicals;

namespace Client.Activities.Activities2D.CountingSheep.Physicals;

/// <summary>An animal that runs into the field to be counted. A tap makes it call, and answers nothing.</summary>
public sealed class Animal(Scope scope) : Physical2D(scope)
{
    /// <summary>From any place of the field, that far to the side is out of sight.</summary>
    private const float WayIn = 5;

    private AnimalLayout _layout = null!;
    private bool _isRunning;

    public AnimalType AnimalType { get; private set; }

    public Vector3 DestinationPosition { get; private set; }

    public Vector3 OffScreenPosition => DestinationPosition + Vector3.UnitX * (DestinationPosition.X >= 0 ? WayIn : -WayIn);

    public override object PrefabKey => Templates.Animal;

    public void SetAnimal(AnimalType animalType, Sprite sprite, Vector3 destination)
    {
        AnimalType = animalType;
        _layout.SpriteRenderer.Sprite = sprite;
        DestinationPosition = destination;
        Position = OffScreenPosition;
    }

    public IEnumerator MoveOnScreen()
    {
        yield return RunTo(DestinationPosition, 1.5f);
        _isRunning = false;
        _layout.Animator.FadeTo(States.Idle);
    }

    public void MoveOffScreen() => RunTo(OffScreenPosition, 2);

    public IEnumerator PlayBounceAnimation() => PlayThenRest(States.Bounce);

    public override void OnMouseUp()
    {
        FMODEvent.PlayOneShot(Scope, Enum.Parse<Sounds>($"{AnimalType}Reaction"));
        if (!_isRunning)
            NewCoroutine(() => PlayThenRest(States.Click));
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new AnimalLayout(SceneObject);
        ListenForCollisions = true;
    }

    private Transient RunTo(Vector3 place, float seconds)
    {
        _isRunning = true;
        LocalScale = LocalScale with { X = MathF.Abs(LocalScale.X) * (Position.X < place.X ? 1 : -1) };
        _layout.Animator.FadeTo(States.Run);
        return Glidex.MoveTo(SceneObject, place, seconds, Glidex.EaseType.linear);
    }

    private IEnumerator PlayThenRest(Animation state)
    {
        yield return _layout.Animator.PlayOnce(state);
        _layout.Animator.FadeTo(_isRunning ? States.Run : States.Idle);
    }
}
