using Client.Account;

namespace Client;

/// <summary>Tells which parts of the classroom and of the learning journey are enabled for the current account.</summary>
public static class CurriculumBranding
{
    public static bool HasLevels => Has("Levels");

    public static bool HasTopics => Has("Topics");

    public static bool HasPhonics => Has("Phonics");

    /// <summary>Not used at present.</summary>
    public static bool HasResources => Has("Resources");

    public static bool HasSidebar => Has("Sidebar");

    public static bool HasLessonOverview => Has("LessonOverview");

    public static bool HasRollCall => Has("RollCall");

    /// <summary>Whether a child whose account a school manages must complete the learning journey before entering the world.</summary>
    public static bool HasLearningJourneyRoadblock => Has("LearningJourneyRoadblock");

    /// <summary>Whether the classroom shows the tab with the classes.</summary>
    public static bool HasOneTouchStart => Has("OneTouchStart");

    /// <summary>Whether the classroom shows the tab with the lessons made for the school.</summary>
    public static bool HasMyLessons => Has("MyLessons");

    private static bool Has(string flag) => Pellora.BaseService!.ProductFlags.HasFlag(flag);
}
