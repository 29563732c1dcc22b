/*
 * Links the broad English skills to the finer tracked categories and to their icons. One table
 * serves both directions: GetLearningCategories looks a skill up, and GetEnglishSkills searches
 * the table for the skills that contain a category. GetIconFuture loads the sprite under the key
 * that GetIconKey chooses.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Client.Assets.Screens.Common_;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Learning;

/// <summary>Maps English skills to their learning categories and icons.</summary>
public static class EnglishSkillExtensionMethods
{
    /// <summary>
    /// Each skill has an entry, even if empty, because GetLearningCategories indexes the table
    /// directly and would throw for an absent key. Writing and Speaking are empty, so
    /// GetEnglishSkills never returns them; ReadUnderstandWord, for example, gives just Reading.
    /// All takes its categories from the enum and so includes new ones by itself.
    /// </summary>
    private static readonly Dictionary<EnglishSkill, TrackedLearningCategory[]> LearningCategories = new()
    {
        [EnglishSkill.All] = Enum.GetValues<TrackedLearningCategory>(),
        [EnglishSkill.Reading] = [TrackedLearningCategory.ReadUnderstandWord],
        [EnglishSkill.Writing] = [],
        [EnglishSkill.Speaking] = [],
        [EnglishSkill.Listening] = [TrackedLearningCategory.ListenUnderstandWord],
    };

    public static EnglishSkillIcons ReadingIconKey => EnglishSkillIcons.Read;

    public static EnglishSkillIcons WritingIconKey => EnglishSkillIcons.Write;

    public static EnglishSkillIcons SpeakingIconKey => EnglishSkillIcons.Speak;

    public static EnglishSkillIcons ListeningIconKey => EnglishSkillIcons.Listen;

    /// <summary>Not used at present.</summary>
    public static TrackedLearningCategory[] GetLearningCategories(this EnglishSkill skill) => LearningCategories[skill];

    /// <summary>Returns the skills that a category counts towards, excluding <see cref="EnglishSkill.All"/>.</summary>
    public static List<EnglishSkill> GetEnglishSkills(this TrackedLearningCategory category) =>
        [.. LearningCategories.Where(skill => skill.Key != EnglishSkill.All && skill.Value.Contains(category)).Select(static skill => skill.Key)];

    /// <summary>
    /// All has no icon of its own and gives null, as does any value outside the enum.
    /// </summary>
    public static EnglishSkillIcons? GetIconKey(this EnglishSkill skill) => skill switch
    {
        EnglishSkill.Reading => ReadingIconKey,
        EnglishSkill.Writing => WritingIconKey,
        EnglishSkill.Speaking => SpeakingIconKey,
        EnglishSkill.Listening => ListeningIconKey,
        _ => null,
    };

    /// <summary>
    /// Call this only for the four single skills, since the others have no key to load. The scope
    /// is handed on to the asset loader.
    /// </summary>
    public static Future<Sprite> GetIconFuture(this EnglishSkill skill, Scope scope) => Asset.LoadAsync<Sprite>(skill.GetIconKey()!, scope);
}
