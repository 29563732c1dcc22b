using System.Numerics;
using Client.Layouts.Activities.Fishing.Physicals.Misc.Bubble;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Velmont.Curriculum.Data.Objects;
using BubbleMoves = Client.Animations.Activities.Fishing.Physicals.Fishes.Internals.Animation.Bubbles.FishBubbleAC.FishBubbleAnimations;

namespace Client.Activities.Fishing.Physicals;

/// <summary>The bubble below a fish, with a picture or a word in it.</summary>
public sealed class Bubble(FishingActivity activity) : Physical(activity)
{
    private static readonly Vector3 Below = new(0, -0.4f, 0);

    private BubbleLayout _layout = null!;

    public override object PrefabKey => activity.ActivityVariant.Bubble;

    /// <summary>Where the tutor's hand points.</summary>
    public SceneObject PointAt => _layout.PointAt;

    /// <summary>It is no child of the fish, with which it would turn.</summary>
    public void Follow(FishBase fish) => NewService().Tick += () => Position = fish.Position + Below;

    public void SetLearningObject(ContentKind answerType, CurriculumWord answer, WordAssets assets)
    {
        _layout.Text.Active = answerType == ContentKind.Reading;
        _layout.Picture.Active = answerType == ContentKind.Image;
        _layout.Typeset.Text = answer.Text!;
        _layout.PictureMeshRenderer.Material!.MainTexture = assets.Texture;
        Show(true);
    }

    public void Show(bool shown) => AnimationUtility.Play(_layout.BubbleAnimator, shown ? BubbleMoves.FishBubbleEnter : BubbleMoves.FishBubbleExit);

    public void Activate() => AnimationUtility.Play(_layout.BubbleAnimator, BubbleMoves.FishBubbleActivate);

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new BubbleLayout(SceneObject);
    }
}
