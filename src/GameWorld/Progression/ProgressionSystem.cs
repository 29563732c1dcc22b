using System;
using System.Collections.Generic;
using System.Linq;
using GameWorld.Learning.Core;
using Tech.General;
using Velmont.Curriculum.Data.Documents;

namespace GameWorld.Progression.Core;

/// <summary>Tracks the player's current level, which is derived from the mastered words and never stored.</summary>
public sealed class ProgressionSystem(List<ProgressionLevel> levels)
{
    /// <summary>Raised by every <see cref="Next"/> once no level is left.</summary>
    public event Action? OnAllLevelsCleared;

    public List<ProgressionLevel> Levels { get; } = levels;

    /// <summary>The current level; set by <see cref="Start"/>.</summary>
    public ProgressionLevel CurrentLevel { get; private set; } = null!;

    public void Start() => StartLevel(Levels[0]);

    public void StartLevel(ProgressionLevel level)
    {
        level.Unlock();
        CurrentLevel = level;
    }

    /// <summary>Advances past every completed level.</summary>
    /// <returns>The new current level.</returns>
    public ProgressionLevel Next(ILearningElementChecker checker)
    {
        Assert.NotNull(CurrentLevel, "CurrentLevel must not be null, make sure Start or StartLevel have been called prior.");
        while (CurrentLevel.RequirementsMet(checker))
        {
            CurrentLevel.Complete();
            if (!CurrentLevel.CanProgressToTheNextLevel())
            {
                StartLevel(CurrentLevel);
                break;
            }

            var next = Levels.Find(static level => !level.IsCompleted);
            StartLevel(next ?? CurrentLevel);
            if (next == null)
            {
                OnAllLevelsCleared?.Invoke();
                break;
            }
        }

        return CurrentLevel;
    }

    public List<DocumentID> GetCurriculumWordIDsFromPreviousLevels() =>
        [.. Levels.TakeWhile(level => level != CurrentLevel).SelectMany(static level => level.GetAllCurriculumWordIDs()).Distinct()];

    /// <summary>Jumps to a level and adjusts the points to match. The debug menu uses this.</summary>
    public void SetToLevel(DocumentID levelID)
    {
        var index = Levels.FindIndex(level => level.ID == levelID);
        var wanted = Levels[index];
        var learning = AdaptiveLearning.GetInstance();
        for (var i = Levels.Count - 1; i >= index; i--)
            SetProgress(Levels[i], 0);
        foreach (var earlier in Levels.Take(index).Where(level => !level.AllWordRequirementsMet(learning)))
            SetProgress(earlier, ProgressionLevel.AllCurriculumWordsThreshold);
        // Levels may share words.
        if (wanted.AllWordRequirementsMet(learning))
            SetProgress(wanted, 0);
        CurrentLevel.Lock();
        StartLevel(wanted);

        void SetProgress(ProgressionLevel level, float progress) => level.SetProgress(progress, learning.GetLearningElements, learning.ElementIsMastered);
    }
}
