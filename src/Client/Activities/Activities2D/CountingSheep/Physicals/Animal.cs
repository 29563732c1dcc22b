/*
 * Moves one animal between a point out of view and its spot, and keeps its animation in step with
 * the movement. The game clones it, sets its kind, its positions and its scale, and then starts
 * the run in; the run out goes back to the same starting point. The current run is kept in a
 * field, so that a tap or a hop on the way can return to the right animation.
 */
using System;
using System.Collections;
using System.Numerics;
using Client.Layouts.Activities.CountingSheep.Physicals.Animal;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using Sounds = Client.FMOD.Banks.CountingSheep.sfx.Activities.CountingSheep;
using States = Client.Animations.Activities.CountingSheep.Physicals.Animal_CountingSheep.AnimalCountingSheepAnimations;
using Templates = Client.Assets.Activities.CountingSheep.Physicals;

namespace Client.Activities.Activities2D.CountingSheep.Physicals;

/// <summary>An animal that runs into the field of the counting game. It makes its sound when it is tapped.</summary>
public sealed class Animal(Scope scope) : Physical2D(scope)
{
    private const float SecondsIn = 1.5f;
    private const float SecondsOut = 2;

    private AnimalLayout _layout = null!;
    private Transient? _run;

    public AnimalType AnimalType { get; private set; }

    public Vector3 OffScreenPosition { get; private set; }

    public Vector3 DestinationPosition { get; private set; }

    public override object PrefabKey => Templates.Animal;

    /// <summary>
    /// Needs the layout, so the animal must be instantiated before this is called.
    /// </summary>
    public void SetAnimal(AnimalType animalType, Sprite sprite)
    {
        AnimalType = animalType;
        _layout.SpriteRenderer.Sprite = sprite;
    }

    /// <summary>
    /// Also puts the animal at its starting point at once. For a spot at x = 1 the game passes a
    /// start at x = 6, so the animal comes from the right.
    /// </summary>
    public void SetPositions(Vector3 position, Vector3 destinationPosition)
    {
        Position = position;
        OffScreenPosition = position;
        DestinationPosition = destinationPosition;
    }

    public void SetCustomScale(Vector3 scale) => LocalScale = scale;

    /// <summary>Mirrors the animal so that it faces the direction in which it runs.</summary>
    public void SetDirectionalScale(Vector3 origin, Vector3 destination)
    {
        // The absolute width keeps the size and drops an earlier mirroring: a scale of -0.8
        // becomes 0.8 when the animal runs to the right, and stays -0.8 to the left.
        var width = MathF.Abs(LocalScale.X);
        LocalScale = LocalScale with { X = origin.X < destination.X ? width : -width };
    }

    public IEnumerator MoveOnScreen()
    {
        SetDirectionalScale(OffScreenPosition, DestinationPosition);
        PlayRunAnimation();
        _run = Glidex.MoveTo(SceneObject, DestinationPosition, SecondsIn, Glidex.EaseType.linear);
        // The run animation loops on its own terms, so the change to idle has to wait for the
        // movement to end.
        yield return _run;
        PlayIdleAnimation();
    }

    /// <summary>
    /// Returns at once while the animal is still moving; the caller doesn't wait for it to be gone.
    /// </summary>
    public void MoveOffScreen()
    {
        SetDirectionalScale(DestinationPosition, OffScreenPosition);
        _run = Glidex.MoveTo(SceneObject, OffScreenPosition, SecondsOut, Glidex.EaseType.linear);
        PlayRunAnimation();
    }

    public void PlayRunAnimation() => _layout.Animator.FadeTo(States.Run);

    public void PlayIdleAnimation() => _layout.Animator.FadeTo(States.Idle);

    public IEnumerator PlayAnimationAndWait(Animation animation) => _layout.Animator.FadeToAndWait(animation);

    public IEnumerator PlayBounceAnimation() => PlayThenRest(States.Bounce);

    public IEnumerator PlayClickAnimation() => PlayThenRest(States.Click);

    public override void OnMouseUp()
    {
        NewCoroutine(PlayClickAnimation);
        // A sheep looks for SheepReaction. A kind without such a sound is logged and plays the
        // failure sound instead, so the tap is still heard.
        if (!Enum.TryParse<Sounds>($"{AnimalType}Reaction", out var reaction))
        {
            Log.Error($"Couldn't find a sound effect for the animal :{AnimalType}");
            reaction = Sounds.SelectionFailure;
        }

        FMODEvent.PlayOneShot(Scope, reaction);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new AnimalLayout(SceneObject);
        ListenForCollisions = true;
    }

    private IEnumerator PlayThenRest(Animation animation)
    {
        yield return PlayAnimationAndWait(animation);
        // An animal that is still moving must go back to running, or it would slide over the field
        // in its idle pose.
        if (IsNotNullAndNotDeleted(_run))
            PlayRunAnimation();
        else
            PlayIdleAnimation();
    }
}
