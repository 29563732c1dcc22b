using Client.Activities.Monster.Inputs.Swipe.UI;
using Client.Activities.Monster.Inputs.Voice;

namespace Client.Activities.Monster.Inputs;

/// <summary>Chooses the input for a kind of answer.</summary>
public static class Inputs
{
    /// <summary>The run's master of the input. A new one still has to be loaded.</summary>
    public static IInput FirstOrNewInputMasterForLearning(MonsterActivity activity, LearningCategory inputCategory) =>
        inputCategory == LearningCategory.Speech
            ? activity.FindMaster<VoiceInput>() ?? new VoiceInput(activity)
            : activity.FindMaster<SwipeInput>() ?? new SwipeInput(activity);
}
