using System.Collections.Generic;
using System.Linq;
using Velmont.Curriculum.Data.Documents;
using Velmont.Wrenfold.Shared.Learning;

namespace GameWorld.Learning.Core;

/// <summary>The player's knowledge of one word in one learning category.</summary>
public sealed class LearningElement(ICurriculumDocument curriculumObject, LearningCategory category, int points)
{
    public const int MasteryCountThreshold = 3;

    public ICurriculumDocument CurriculumObject { get; } = curriculumObject;

    public LearningCategory Category { get; } = category;

    /// <summary>The number of correct answers; wrong answers do not reduce it.</summary>
    public int Points { get; private set; } = points;

    public bool IsMastered => Points >= MasteryCountThreshold;

    public string Key => $"{CurriculumObject.ID}:{(int)Category}";

    /// <summary>Groups elements by category, omitting empty categories. Not used at present.</summary>
    public static List<List<LearningElement>> GroupByCategories(List<LearningElement> elements, LearningCategory[] categories) =>
        [.. categories.Select(category => elements.FindAll(element => element.Category == category)).Where(static group => group.Count > 0)];

    public void SetPoints(int points) => Points = points;

    public void RegisterResult(bool success)
    {
        if (success)
            Points++;
    }

    public override string ToString() => $"CurriculumObject: {CurriculumObject} | Category: {Category} | Points {Points}";
}
