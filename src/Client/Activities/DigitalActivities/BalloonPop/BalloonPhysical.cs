using System;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Activities.DigitalActivities.Common.Physicals;
using Client.Layouts.Activities.BalloonPop.Physicals.BalloonSprite;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Templates = Client.Assets.Activities.BalloonPop.Physicals;

namespace Client.Activities.DigitalActivities.BalloonPop;

/// <summary>A balloon that carries a picture up, and says its word when it is popped.</summary>
public sealed class BalloonPhysical(Scope scope) : Physical2D(scope)
{
    private const float RisePerSecond = 0.8f;
    private const float PictureSide = 0.85f;

    private BalloonSpriteLayout _layout = null!;
    private VocabPhysical _picture = null!;
    private Timer _life = null!;

    public event Action? BalloonPopped;

    public bool IsPopped { get; private set; }

    public override object PrefabKey => Templates.BalloonSprite;

    public void SetBalloonColour(Color balloonColour) =>
        _layout.BalloonBodySpriteRenderer.Color = _layout.KnotSceneObject.Get<SpriteRenderer>()!.Color = balloonColour;

    public void SetVocabPhysical(VocabPhysical vocabPhysical, WordAssets vocabData)
    {
        _picture = SetDependant(vocabPhysical);
        _picture.SetWord(vocabData);
        _picture.SetParentAndReset(_layout.LearningObjectPlaceholderSceneObject);
        _picture.Resize(PictureSide);
        _picture.ListenForCollisions = false;
        foreach (var collider in _picture.Colliders!)
            collider.Enabled = false;
        _picture.BringToFront();
        _layout.PlusOneSceneObject.BringToFront();
    }

    /// <summary>The picture stays while its word is heard, and the balloon still takes taps: a second one is no miss.</summary>
    public override void OnMouseDown()
    {
        if (IsPopped)
            return;
        IsPopped = true;
        _life.Delete();
        NewScheduleOncef(BalloonPopActivitySettings.PopAnimationDuration, Delete);
        _layout.BalloonBodySpriteRenderer.Enabled = _layout.KnotSceneObject.Active = _layout.StringSceneObject.Active = false;
        _layout.BalloonBurstParticleSystemRenderer.SceneObject.Active = _layout.PlusOneSceneObject.Active = true;
        Flourish.Bounce(_picture.SceneObject);
        _picture.PlayAudio();
        BalloonPopped?.Invoke();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        ListenForCollisions = true;
        _layout = new BalloonSpriteLayout(SceneObject);
        _life = NewScheduleOncef(BalloonPopActivitySettings.BalloonLifeSpan, Delete);
        _life.Tick += () => Position += Vector3.UnitY * RisePerSecond * DeltaTimeSeconds;
    }
}
