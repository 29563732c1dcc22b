using System.Numerics;
using Client.Layouts.Activities.Fishing.Physicals.Misc.Bubble;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Velmont.Curriculum.Data.Objects;
using BubbleMoves = Client.Animations.Activities.Fishing.Physicals.Fishes.Internals.Animation.Bubbles.FishBubbleAC.FishBubbleAnimations;

namespace Client.Activities.Fishing.Physicals;

/// <summary>The bubble below a fish, with a picture or a word in it.</summary>
public sealed class Bubble(FishingActivity activity) : Physical(activity)
{
    private static readonly Vector3 BelowFish = new(0, -0.4f, 0);

    private BubbleLayout _layout = null!;
    private Service? _followingUpdater;

    public override object PrefabKey => activity.ActivityVariant.Bubble;

    public Animator Animator => _layout.BubbleAnimator;

    /// <summary>The object in the middle of the picture, at which the tutor's hand points.</summary>
    public SceneObject PointAt => _layout.PointAt;

    /// <summary>Stays below a fish until the fish is deleted. As a child of the fish, the bubble would turn with it.</summary>
    public void Follow(FishBase fish)
    {
        _followingUpdater?.Delete();
        _followingUpdater = fish.NewService();
        _followingUpdater.Tick += PlaceBelowFish;
        PlaceBelowFish();
        fish.SetDependant(this);

        void PlaceBelowFish() => Position = fish.Position + BelowFish;
    }

    public void SetLearningObject(LearningCategory answerType, CurriculumWord answer, WordAssets assets)
    {
        _layout.Text.Active = answerType == LearningCategory.Reading;
        _layout.Picture.Active = answerType == LearningCategory.Image;
        if (answerType == LearningCategory.Image)
            _layout.PictureMeshRenderer.Material!.MainTexture = assets.Texture;
        else
            _layout.Typeset.Text = answer.Text!;
    }

    public void Enter() => AnimationUtility.Play(Animator, BubbleMoves.FishBubbleEnter);

    public void Exit() => AnimationUtility.Play(Animator, BubbleMoves.FishBubbleExit);

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new BubbleLayout(SceneObject);
    }
}
