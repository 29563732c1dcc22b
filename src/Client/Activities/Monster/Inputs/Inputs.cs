using Client.Activities.Monster.Inputs.Swipe.UI;
using Client.Activities.Monster.Inputs.Voice;

namespace Client.Activities.Monster.Inputs;

/// <summary>Chooses the input for a kind of answer.</summary>
public static class Inputs
{
    /// <summary>The master of the input in this game. If there is none yet, a new one is created, which the caller must load.</summary>
    public static IInput FirstOrNewInputMasterForLearning(MonsterActivity activity, LearningCategory inputCategory) =>
        inputCategory == LearningCategory.Speech
            ? activity.FindMaster<VoiceInput>() ?? new VoiceInput(activity)
            : activity.FindMaster<SwipeInput>() ?? new SwipeInput(activity);
}
