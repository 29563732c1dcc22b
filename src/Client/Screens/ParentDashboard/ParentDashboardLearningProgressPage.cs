/*
 * Lists the words of one level with a progress bar for each, and a bar for the level as a whole.
 * LoadInternal fetches the pressed sprites, then PostInstantiate creates the row pool, the level
 * buttons and one tab, and opens the current level. Clicks on a level or on the tab lead to
 * LoadLevelsProgression, which remembers the choice in _level and _type, swaps the rows through
 * the pool and ends with RefreshLayout. The progress figures are asked from AdaptiveLearning and
 * not stored here.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Account;
using Client.Assets.Screens.ParentDashboard_;
using Client.Layouts.Screens.ParentDashboard.ParentDashboardLearningProgressPage;
using Client.Localisation;
using GameEngine;
using GameWorld.Core;
using GameWorld.Learning.Core;
using GameWorld.Progression.Core;
using Tech.Engine;
using Tech.Engine.Utility;
using Tech.Flow;
using Velmont.Curriculum.Data.Objects;

namespace Client.ParentDashboard;

/// <summary>The dashboard page that shows the child's progress in one level, in total and for each word.</summary>
public sealed class ParentDashboardLearningProgressPage(Scope scope, ParentDashboardScreen dashboard) : ParentDashboardPage(scope, dashboard)
{
    private const int InitialListingsRowCount = 15;

    private readonly LearningProgressionLevelButton _levelButtonMaster = new(scope);
    private readonly LearningElementRow _rowMaster = new(scope);
    private readonly LearningElementTypeCard<LearningElementType> _tabMaster = new(scope);
    private readonly List<LearningProgressionLevelButton> _levelButtons = [];
    /// <summary>
    /// The rows now in use. While ListWords runs, the count is also the index of the next row, so
    /// the list must be empty before a new listing starts.
    /// </summary>
    private readonly List<LearningElementRow> _rows = [];
    private ParentDashboardLearningProgressPageLayout _layout = null!;
    private PhysicalPool<LearningElementRow> _rowPool = null!;
    private ProgressionLevel _level = null!;
    private LearningElementType _type = LearningElementType.Words;

    public override object PrefabKey => Assets.Screens.ParentDashboard.ParentDashboardLearningProgressPage;

    private static ProgressionSystem Progression => GameWorldProgression.GetInstance().Progression;

    /// <summary>Returns the share of a level's listed words that are fully mastered, from 0 to 1.</summary>
    public static float GetLevelProgress(ProgressionLevel level)
    {
        var words = level.GetReportedWords();
        // The cast prevents integer division, and the maximum prevents division by zero: 3
        // mastered words of 12 give 0.25, and a level without words gives 0 / 1 = 0.
        return (float)words.Count(static word => AdaptiveLearning.GetInstance().ElementIsMastered(word.ID)) / Math.Max(words.Count, 1);
    }

    public static string GetTabText(LearningElementType learningElementType) => learningElementType switch
    {
        LearningElementType.Phonics => Strings.Dashboard.LearningProgress.LearningElementType.Phonics,
        LearningElementType.Words => Strings.Dashboard.LearningProgress.LearningElementType.Words,
        LearningElementType.Sentences => Strings.Dashboard.LearningProgress.LearningElementType.Sentences,
        _ => throw new ArgumentOutOfRangeException(nameof(learningElementType), learningElementType, null),
    };

    /// <summary>Returns the child's progress with a word, from 0 to 1.</summary>
    public static float GetWordMasteryDisplayText(CurriculumWord word) => AdaptiveLearning.GetInstance().GetWordProgress(word.ID);

    public override void SetActive(bool active)
    {
        base.SetActive(active);
        if (!active)
            return;
        _layout.ChildNameText.Text = Pellora.WorldService!.Avatar.StudentData.Name ?? "";
        // Updates the level's total and resets the scroll position, but the rows keep the figures
        // from the last LoadLevelsProgression.
        RefreshLayout();
    }

    /// <summary>
    /// Keeps the selected type, so changing the level does not change the tab's choice.
    /// </summary>
    public void LoadLevelsProgression(ProgressionLevel level) => LoadLevelsProgression(level, _type);

    /// <summary>Shows the progress in a level.</summary>
    /// <param name="type">The type of learning elements to list. The list is empty for everything but words.</param>
    public void LoadLevelsProgression(ProgressionLevel level, LearningElementType type)
    {
        // Both fields are set first because RefreshLayout reads _level, and later clicks combine
        // the new level or type with the remembered other one.
        _level = level;
        _type = type;
        _layout.SelectedProgressionText.Text = string.Format(Strings.Dashboard.LearningProgress.OverallLevelProgression, level.GetDisplayName());
        // Rows go back to the pool before the list is cleared, as the list is what the page uses
        // to find them. ListWords can then take them again.
        _rows.ForEach(_rowPool.Release);
        _rows.Clear();
        if (type == LearningElementType.Words)
            ListWords(level.GetReportedWords());
        RefreshLayout();
    }

    public void RefreshLayout()
    {
        UiLayout.RebuildNow(_layout.SectionListingRectTransform);
        UiLayout.RebuildNow(_layout.ScrollViewRectTransform);
        // Set after the rebuilds, so that the position (0, 1) applies to the list's new size.
        _layout.MainScrollRect.NormalizedPosition = Vector2.UnitY;
        _layout.ProgressMaskImage.FillAmount = GetLevelProgress(_level);
    }

    protected override IEnumerator LoadInternal()
    {
        // AddLevelButton gets these sprites from the assets without waiting, so one for each level
        // has to be loaded beforehand.
        yield return new Barrier([.. Progression.Levels.Select(level => LoadAsync<Sprite>(PressedImageOf(level)))]);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new ParentDashboardLearningProgressPageLayout(SceneObject);
        // Must exist before the first LoadLevelsProgression below, which takes its rows from here.
        _rowPool = new PhysicalPool<LearningElementRow>(Scope, _rowMaster, InitialListingsRowCount);
        Progression.Levels.ForEach(AddLevelButton);

        var tab = _tabMaster.Clone();
        tab.SetLearningElementType(_type, isSelected: true, GetTabText(_type));
        // The lambda reads _level when the tab is clicked, so it reloads the level selected at
        // that moment, not the one at creation.
        tab.LearningElementTypeClicked += type => LoadLevelsProgression(_level, type);
        tab.SetParentAndReset(_layout.LearningElementTypeTabs);
        // Comes last because it needs the layout and the pool. It also gives _level its first
        // value, which RefreshLayout depends on.
        LoadLevelsProgression(Progression.CurrentLevel);
    }

    /// <summary>
    /// A level named "ABCDEFG" gives the key ButtonLevelActivitedABCDE. Enum.Parse is
    /// case-sensitive here and throws if Redesign has no such member, so a new or renamed level
    /// needs a matching one.
    /// </summary>
    private static Redesign PressedImageOf(ProgressionLevel level) =>
        Enum.Parse<Redesign>("ButtonLevelActivited" + LearningProgressionLevelButton.ShortName(level));

    private void ListWords(List<CurriculumWord> words)
    {
        foreach (var word in words)
        {
            var row = _rowPool.Get();
            // The row is added to _rows only at the end of the loop, so the count is its index: 0
            // is the first row and unshaded, 1 is shaded, 2 is not.
            row.SetLearningElementData(word.Text ?? "", GetWordMasteryDisplayText(word), _rows.Count % 2 == 1, _rows.Count == 0, word == words[^1]);
            row.ShowPicture(word);
            row.SetParentAndReset(_layout.LearningElementListings);
            _rows.Add(row);
        }
    }

    private void AddLevelButton(ProgressionLevel level)
    {
        var button = _levelButtonMaster.Clone();
        button.SetLevel(level, level == Progression.CurrentLevel, Scope.Assets.Get<Sprite>(PressedImageOf(level)));
        button.LevelButtonClicked += OnLevelClicked;
        button.SetParentAndReset(_layout.LevelsContentSceneObject);
        _levelButtons.Add(button);
    }

    private void OnLevelClicked(ProgressionLevel level)
    {
        // This also resets the clicked button, which marks itself as pressed once this handler has
        // returned. The page therefore needs no record of the selected button.
        _levelButtons.ForEach(static button => button.ResetButton());
        LoadLevelsProgression(level);
    }
}
