/*
 * Loads the level books and the topics' title pages, then shows one of the two sets as a grid of
 * buttons. PostInstantiate builds the tabs and the first list, and a click on a tab changes
 * _category, from which ListBooks fills the grid anew. The sprites stay in _titlePages, so
 * switching tabs loads nothing again. A new teaching culture reloads some title pages and updates
 * visible buttons in place, without a new list.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Storybook;
using Client.Activities.Storybook2;
using Client.Layouts.Screens.ParentDashboard.ParentDashboardLibraryPage;
using Client.Localisation;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.Localisation;
using Velmont.Curriculum.Data;

namespace Client.ParentDashboard;

/// <summary>The dashboard page with all storybooks: those about topics on one tab, and those for levels on the other.</summary>
public sealed class ParentDashboardLibraryPage(Scope scope, ParentDashboardScreen dashboard) : ParentDashboardPage(scope, dashboard)
{
    private readonly StorybookButton _buttonMaster = new(scope, dashboard);
    private readonly LearningElementTypeCard<LibraryCategories> _tabMaster = new(scope);
    /// <summary>
    /// Sorted, because the title pages load side by side and may arrive in any order, while the
    /// buttons must follow the order of the topics.
    /// </summary>
    private readonly SortedDictionary<WrenfoldTopic, Sprite> _titlePages = [];
    private readonly List<LearningElementTypeCard<LibraryCategories>> _tabs = [];
    private readonly List<StorybookButton> _buttons = [];
    private readonly Dictionary<LibraryCategories, Vector2> _scrollPositions = [];
    private ParentDashboardLibraryPageLayout _layout = null!;
    /// <summary>
    /// Starts as the enum's zero value, which decides both the tab that AddTab marks as selected
    /// and the first list.
    /// </summary>
    private LibraryCategories _category;

    public override object PrefabKey => Assets.Screens.ParentDashboard.ParentDashboardLibraryPage;

    protected override IEnumerator LoadInternal()
    {
        yield return Storybook2Book.Initialise(Scope);
        yield return LoadTitlePages(Enum.GetValues<WrenfoldTopic>());
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new ParentDashboardLibraryPageLayout(SceneObject);
        _layout.LogoImage.Sprite = Branding.VerticalWhiteBg;
        AddTab(LibraryCategories.TopicBasedStorybooks, Strings.Dashboard.Library.Tabs.StorybooksTitle);
        AddTab(LibraryCategories.LevelBasedStorybooks, Strings.Dashboard.Library.Tabs.LevelStorybooks);
        ListBooks();
        LocalisationManager.TeachingCultureSet += OnTeachingCultureSet;
    }

    protected override void Destroy()
    {
        // The event belongs to LocalisationManager, which outlives the page, so a handler left
        // there would keep the page in memory and run after its deletion.
        LocalisationManager.TeachingCultureSet -= OnTeachingCultureSet;
        Storybook2Book.Uninitialise();
        base.Destroy();
    }

    /// <summary>
    /// Reloads only topics that already have a title page and whose thumbnail is overridden. The
    /// keys are copied to an array first, as the loads write to the same dictionary.
    /// </summary>
    private void OnTeachingCultureSet(TeachingCulture culture) => LoadTitlePages([.. _titlePages.Keys.Where(StoryBookAssetLoader.TopicThumbnailIsOverridden)]);

    private Barrier LoadTitlePages(WrenfoldTopic[] topics) => NewBarrier([.. topics.Select(topic => NewCoroutine(() => LoadTitlePage(topic)))]);

    private IEnumerator LoadTitlePage(WrenfoldTopic topic)
    {
        // A topic without a thumbnail gets no entry in _titlePages, and therefore no button.
        if (StoryBookAssetLoader.LoadThumbnail(topic, Scope) is not { } image)
            yield break;
        yield return image;
        _titlePages[topic] = image.Value;
        // Finds nothing during the first load, when there are no buttons yet, or on the tab for
        // levels, whose buttons have a null Topic. The next ListBooks then uses the stored sprite.
        _buttons.Find(button => button.Topic == topic)?.UpdateSprite(image.Value);
    }

    private void AddTab(LibraryCategories category, string label)
    {
        var tab = _tabMaster.Clone();
        tab.SetLearningElementType(category, category == _category, label);
        tab.LearningElementTypeClicked += OnTabClicked;
        tab.SetParentAndReset(_layout.StorybookTabsSceneObject);
        _tabs.Add(tab);
    }

    private void OnTabClicked(LibraryCategories category)
    {
        _tabs.ForEach(static tab => tab.Reset());
        _layout.ScrollRect.Velocity = Vector2.Zero;
        // Must come before _category changes, so that the position is stored for the tab being
        // left. If the topics are at 0.4 when the levels are clicked, 0.4 is kept for the topics
        // and restored on return.
        _scrollPositions[_category] = _layout.ScrollRect.NormalizedPosition;
        _category = category;
        ListBooks();
        // A normalised position is relative to the size of the content, so the grid must have its
        // new size before the position is set.
        UiLayout.RebuildNow(_layout.ContentGridLayoutGroup.SceneObject.Get<UiRect>()!);
        _layout.ScrollRect.NormalizedPosition = _scrollPositions.GetValueOrDefault(category);
    }

    private void ListBooks()
    {
        foreach (var button in _buttons)
        {
            button.SetActive(false);
            button.Delete();
        }

        _buttons.Clear();
        switch (_category)
        {
            case LibraryCategories.TopicBasedStorybooks:
                foreach (var (topic, image) in _titlePages)
                    AddButton().Initialise(topic, image);
                break;
            case LibraryCategories.LevelBasedStorybooks:
                Storybook2Book.Books.ForEach(book => AddButton().Initialise(book));
                break;
            default:
                // A new category needs a case above as well as a tab, or else opening it throws
                // here after the old buttons are gone.
                throw new InvalidOperationException("Need to implement a load routine for " + _category);
        }
    }

    private StorybookButton AddButton()
    {
        var button = _buttonMaster.Clone();
        button.SetParent(_layout.ContentGridLayoutGroup.SceneObject, worldPositionStays: false);
        _buttons.Add(button);
        return button;
    }
}
