using Client.Learning;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.Fishing.Physicals;

/// <summary>A fish that carries an answer in a bubble below it.</summary>
public abstract class FishLearningObject : FishPullImp
{
    protected FishLearningObject(FishingActivity activity) : base(activity) => _ = new Bubble(activity);

    /// <summary>The bubble with the answer; null for a master.</summary>
    public Bubble? Bubble { get; private set; }

    public override void Set(LearningCategory answerType, CurriculumWord answer, WordAssets assets)
    {
        AnswerType = answerType;
        Answer = answer;
        Bubble!.SetLearningObject(answerType, answer, assets);
    }

    public override void SetTapable(bool tapable)
    {
        // The closing animation starts with an open bubble, so a closed one must not play it again.
        if (tapable == Tapable)
            return;
        if (tapable)
            Bubble!.Enter();
        else
            Bubble!.Exit();
        base.SetTapable(tapable);
    }

    public override void CleanBeforeGoingToPelicanMouth() => SetTapable(false);

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Bubble = Scope.CloneMaster<Bubble>();
        Bubble.Follow(this);
        BubbleAnimator = Bubble.Animator;
    }
}
