/*
 * Tests how a child moves through three levels as words are mastered. ProgressionSystem.Next
 * checks the levels in order against a loaded learning model and returns the current one. The
 * handlers attached in Level and the constructor write the events into one list, so the tests see
 * their order too.
 */
using System;
using System.Collections.Generic;
using GameWorld.Progression.Core;
using Velmont.Curriculum.Data.Objects;
using Xunit;

namespace Tests.Learning;

public sealed class ProgressionSystemTests : LearningTestBase
{
    private readonly List<string> _events = [];
    private readonly ProgressionSystem _system;

    public ProgressionSystemTests()
    {
        _system = new ProgressionSystem([Level("1", "a", "abcde"), Level("2", "f", "efg"), Level("3", "", "hi")]);
        _system.Start();
        _system.OnAllLevelsCleared += () => _events.Add("cleared");
    }

    /// <summary>
    /// Level 1 needs "a" and four of its five words: "abc" is too few, and "bcde" lacks the core
    /// word. With "efghi" the later levels are complete, but level 1 still holds the child back.
    /// After the last level there is no next one, so it opens again before "cleared".
    /// </summary>
    [Theory]
    [InlineData("", "1", "open1")]
    [InlineData("abc", "1", "open1")]
    [InlineData("bcde", "1", "open1")]
    [InlineData("efghi", "1", "open1")]
    [InlineData("abcd", "2", "open1 done1 open2")]
    [InlineData("abcefg", "3", "open1 done1 open2 done2 open3")]
    [InlineData("abcefghi", "3", "open1 done1 open2 done2 open3 done3 open3 cleared")]
    public void ProgressionLevelRequiresItsCoreWordsAndFourFifthsOfAll(string mastered, string level, string events)
    {
        StoreAnswers(mastered);
        Assert.Equal(level, _system.Next(Load()).Name);
        Assert.Equal(events, string.Join(' ', _events));
    }

    /// <summary>
    /// No words out of none must not count as all of them.
    /// </summary>
    [Fact]
    public void ProgressionLevelWithoutWordsIsNeverCompleted() => Assert.False(Level("empty", "", "").RequirementsMet(Load()));

    [Fact]
    public void ProgressionLevelRejectsMissingWords() =>
        Assert.Throws<InvalidOperationException>(() => new ProgressionLevel(new ProgressionLevelData { AllCurriculumWords = [null] }));

    [Fact]
    public void ProgressionSystemSetToLevelMastersEnoughWordsOfEarlierLevels()
    {
        // Level 3 starts out mastered, so the false below shows that SetToLevel also takes mastery
        // away from the level it goes to.
        StoreAnswers("hi");
        var learning = Load();
        _system.SetToLevel("3");
        Assert.Equal([true, true, false], _system.Levels.ConvertAll(level => level.AllWordRequirementsMet(learning)));
        Assert.Equal([false, false, true], _system.Levels.ConvertAll(static level => level.IsUnlocked));
        // "e" belongs to levels 1 and 2 but is listed once.
        Assert.Equal(Ids("abcdefg"), _system.GetCurriculumWordIDsFromPreviousLevels());
    }

    private ProgressionLevel Level(string name, string core, string all)
    {
        var level = new ProgressionLevel(
            new ProgressionLevelData { ID = name, Name = name, CoreCurriculumWords = Words(core), AllCurriculumWords = Words(all) });
        level.Unlocked += _ => _events.Add("open" + name);
        level.Completed += _ => _events.Add("done" + name);
        return level;
    }
}
