using System;
using System.Numerics;
using Client.Activities.DigitalActivities.Common.Physicals;
using Client.Layouts.Activities.BalloonPop.Physicals.BalloonSprite;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Sounds = Client.FMOD.Banks.SortIt.sfx.Activities.SortIt;
using Templates = Client.Assets.Activities.BalloonPop.Physicals;

namespace Client.Activities.DigitalActivities.BalloonPop;

/// <summary>A rising balloon with a picture in it. The picture's word is spoken when the balloon is popped.</summary>
public sealed class BalloonPhysical(Scope scope) : Physical2D(scope)
{
    /// <summary>The speed of a balloon, in metres a second.</summary>
    private const float RiseSpeed = 0.8f;

    /// <summary>The side of the picture's square in units of its parent object, which the template enlarges.</summary>
    private const float PictureSide = 0.75f;

    private BalloonSpriteLayout _layout = null!;
    private VocabPhysical _picture = null!;
    private Timer _life = null!;
    private bool _isPopped;

    public event Action? BalloonPopped;

    /// <summary>The parent object of the picture.</summary>
    public SceneObject LearningObjectPlaceHolder => _layout.LearningObjectPlaceholderSceneObject;

    public override object PrefabKey => Templates.BalloonSprite;

    public void OnBalloonPopped() => BalloonPopped?.Invoke();

    public void SetBalloonColour(Color balloonColour)
    {
        _layout.BalloonBodySpriteRenderer.Color = balloonColour;
        _layout.KnotSceneObject.Get<SpriteRenderer>()!.Color = balloonColour;
    }

    /// <summary>Puts a picture into the balloon. The picture itself ignores taps, so that they reach the balloon.</summary>
    public void SetVocabPhysical(VocabPhysical vocabPhysical, WordAssets vocabData)
    {
        _picture = SetDependant(vocabPhysical);
        _picture.SetWord(vocabData);
        _picture.SetParentAndReset(LearningObjectPlaceHolder);
        _picture.ListenForCollisions = false;
        foreach (var collider in _picture.Colliders!)
            collider.Enabled = false;
        _picture.Resize(PictureSide);
        _picture.BringToFront();
    }

    /// <summary>Puts the "+1" sprite in front of the balloon and its picture.</summary>
    public void BringSuccessToFront() => _layout.PlusOneSceneObject.BringToFront();

    /// <summary>Pops the balloon. Until it disappears, it takes the taps that miss the other balloons, so that a second tap does not count as a miss.</summary>
    public override void OnMouseDown()
    {
        base.OnMouseDown();
        if (_isPopped)
            return;
        _isPopped = true;
        _life.Delete();
        ShowEffect(_layout.BalloonBurstParticleSystemRenderer.SceneObject);
        ShowEffect(_layout.PlusOneSceneObject);
        NewScheduleOncef(BalloonPopActivitySettings.PopAnimationDuration, Delete);

        // Several balloons can pop in quick succession, so each has a sound of its own.
        FMODEvent.PlayOneShot(Scope, Sounds.CorrectAnswer);
        _picture.PlayAudio();
        OnBalloonPopped();
        _layout.BalloonBodySpriteRenderer.SceneObject.Active = false;
        _layout.KnotSceneObject.Active = false;
        _layout.StringSceneObject.Active = false;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        ListenForCollisions = true;
        _layout = new BalloonSpriteLayout(SceneObject);
        _life = NewScheduleOncef(BalloonPopActivitySettings.BalloonLifeSpan, Delete);
        _life.Tick += () => Position += Vector3.UnitY * RiseSpeed * DeltaTimeSeconds;
    }

    private void ShowEffect(SceneObject effect)
    {
        // A tap reaches the collider with the highest sorting order on or below its object. If the effects stayed below the collider of the popped
        // balloon, it would therefore take the taps on other balloons.
        effect.Transform.SetParent(Transform);
        effect.Active = true;
    }
}
