/*
 * Builds, anew on each access or call, requirement objects for the lists by which
 * ActivityLauncherManager.SelectLearningContent filters words.
 */
using Client.Entities.ActivityLauncher;
using Client.Entities.ActivityLauncher.Requirements;
using Narrator = Client.Assets.Activities.VoiceOver.Narrator;

namespace Client.Activities;

/// <summary>Creates the requirements that several games have for their words.</summary>
public static class GameRequirements
{
    public static ActivityRequirement NotExcluded => new RequireExclusion(RequireExclusion.GlobalGameWorldExclusionID);

    public static ActivityRequirement NarratedSentence => new RequireStructureVoiceOver(typeof(Narrator));

    public static ActivityRequirement Read => new RequireLearningCategory(TrackedLearningCategory.ReadUnderstandWord);

    public static ActivityRequirement ReadOrHeard =>
        new RequireLearningCategory(TrackedLearningCategory.ReadUnderstandWord, TrackedLearningCategory.ListenUnderstandWord);

    /// <summary>
    /// SelectLearningContent chooses words only if its list has a minimum above zero; otherwise it
    /// returns a null word list and applies none of the other requirements.
    /// </summary>
    public static ActivityRequirement AtLeast(int words) => new RequireMinimumElements(words);
}
