using Client.Learning;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.Fishing.Physicals;

/// <summary>A fish that carries an answer in a bubble.</summary>
public sealed class GenericFish(FishingActivity activity, object key) : FishBase(activity)
{
    public override object PrefabKey => key;

    /// <summary>Null while it carries nothing, as in the celebration.</summary>
    public Bubble? Bubble { get; private set; }

    protected override string RigName => "fish_anim";

    public void Set(ContentKind answerType, CurriculumWord answer, WordAssets assets)
    {
        Answer = answer;
        Bubble = SetDependant((Bubble)Activity.FindMaster<Bubble>()!.CloneInstantiate());
        Bubble.SetLearningObject(answerType, answer, assets);
        Bubble.Follow(this);
    }

    public override void SlowDown()
    {
        base.SlowDown();
        Bubble?.Activate();
    }

    public override void SetTapable(bool tapable)
    {
        if (tapable != Tapable)
            Bubble?.Show(tapable);
        base.SetTapable(tapable);
    }
}
