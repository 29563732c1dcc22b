using Client.Learning;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.Fishing.Physicals;

/// <summary>A rare fish without an answer, which the otter eats.</summary>
public abstract class SpecialFish(FishingActivity activity) : FishPullImp(activity)
{
    public override bool IsSpecialFish => true;

    public override void Set(LearningCategory answerType, CurriculumWord answer, WordAssets assets)
    {
    }
}
