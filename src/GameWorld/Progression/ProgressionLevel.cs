using System;
using System.Collections.Generic;
using System.Linq;
using GameWorld.Learning.Core;
using Tech.General;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;

namespace GameWorld.Progression.Core;

/// <summary>One level of the world's progression, complete when all its core words and 80 % of all its words are mastered.</summary>
public class ProgressionLevel(ProgressionLevelData data)
{
    public const float AllCurriculumWordsThreshold = 0.8f;

    /// <summary>Returns whether the child has mastered a word.</summary>
    public delegate bool ElementIsMasteredResolver(DocumentID id);

    /// <summary>Returns the child's learning elements for some words.</summary>
    public delegate List<LearningElement> GetLearningElementsResolver(List<CurriculumWord> words);

    /// <summary>Not used at present.</summary>
    public event Action<ProgressionLevel>? Unlocked;

    /// <summary>Not used at present.</summary>
    public event Action<ProgressionLevel>? Completed;

    public DocumentID ID { get; } = data.ID;

    public string Name { get; } = data.Name ?? "";

    public List<CurriculumWord> CoreCurriculumWords { get; } = Resolved(data.CoreCurriculumWords);

    public List<CurriculumWord> AllCurriculumWords { get; } = Resolved(data.AllCurriculumWords);

    public bool IsUnlocked { get; private set; }

    public bool IsCompleted { get; private set; }

    public void Lock() => IsUnlocked = false;

    public void Unlock()
    {
        IsUnlocked = true;
        Unlocked?.Invoke(this);
    }

    public void Complete()
    {
        IsCompleted = true;
        Completed?.Invoke(this);
    }

    public bool RequirementsMet(ILearningElementChecker checker) => CoreRequirementsMet(checker) && CustomRequirementsMet();

    public bool CoreRequirementsMet(ILearningElementChecker checker) =>
        CoreWordsComplete(checker) && AllWordRequirementsMet(checker) && QuestRequirementsMet();

    public bool CoreWordsComplete(ILearningElementChecker checker) => CoreCurriculumWords.TrueForAll(word => checker.ElementIsMastered(word.ID));

    public virtual bool AllWordRequirementsMet(ILearningElementChecker checker) => GetProgress(checker.ElementIsMastered) >= AllCurriculumWordsThreshold;

    public virtual bool QuestRequirementsMet() => true;

    public virtual bool CustomRequirementsMet() => true;

    public virtual bool CanProgressToTheNextLevel() => true;

    public List<DocumentID> GetAllCurriculumWordIDs() => AllCurriculumWords.ConvertAll(static word => word.ID);

    /// <summary>The share of the words that are mastered; 0 for a level without any.</summary>
    public float GetProgress(ElementIsMasteredResolver isMastered) =>
        (float)AllCurriculumWords.Count(word => isMastered(word.ID)) / Math.Max(AllCurriculumWords.Count, 1);

    /// <summary>Randomly adjusts points until the progress is close to a target, without saving them. The debug menu uses this.</summary>
    public void SetProgress(float progress01, GetLearningElementsResolver getElements, ElementIsMasteredResolver isMastered)
    {
        var elements = getElements(AllCurriculumWords);
        var target = Math.Clamp(progress01, 0, 1);
        while (target < GetProgress(isMastered) && elements.FindAll(static element => element.IsMastered) is { Count: > 0 } mastered)
            Change(Rand.RandomItem(mastered), -1);
        while (target > GetProgress(isMastered) && elements.FindAll(static element => !element.IsMastered) is { Count: > 0 } unmastered)
            Change(Rand.RandomItem(unmastered), 1);

        static void Change(LearningElement element, int points) => element.SetPoints(element.Points + points);
    }

    public override string ToString() => Name;

    private static List<CurriculumWord> Resolved(List<CurriculumWord?> words) => words.ConvertAll(static word =>
        word ?? throw new InvalidOperationException("There are missing curriculum words, please check in warning messages."));
}
