/*
 * Turns the button objects already present in the bar's prefab into ParentDashboardHeaderButton
 * instances, one for each page. A click on one of them goes to the dashboard's ChangePage, while
 * the back button deletes the whole dashboard. The bar keeps no selection of its own:
 * UpdateButtonStates reads CurrentlyDisplayedPage and passes it to the buttons, so it has to be
 * called again after the page has changed.
 */
using System.Collections;
using System.Collections.Generic;
using Client.Assets.Screens.ParentDashboard_;
using Client.Layouts.Screens.ParentDashboard.ParentDashboardHeader;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Page = Client.ParentDashboard.ParentDashboardScreen.Page;

namespace Client.ParentDashboard;

/// <summary>The navigation bar of the parents' dashboard, with a back button and a button for each page.</summary>
public sealed class ParentDashboardHeader(ParentDashboardScreen dashboard, Scope scope) : Physical(scope)
{
    private readonly List<ParentDashboardHeaderButton> _buttons = [];
    private ParentDashboardHeaderLayout _layout = null!;

    public override object PrefabKey => Assets.Screens.ParentDashboard.ParentDashboardHeader;

    public override bool CanvasObject => true;

    public void UpdateButtonStates()
    {
        foreach (var button in _buttons)
            button.UpdateSelectedHeader(dashboard.CurrentlyDisplayedPage);
    }

    /// <summary>Lays out the page buttons immediately.</summary>
    public void UpdateLayoutControls() => UiLayout.RebuildNow(_layout.MenuLayoutGroupRectTransform);

    protected override IEnumerator LoadInternal()
    {
        // The page buttons fetch these two sprites from the scope's assets without loading them,
        // so both must be there before PostInstantiate sets the first highlight.
        yield return new Barrier(LoadAsync<Sprite>(Redesign.ButtonMainNavNormal), LoadAsync<Sprite>(Redesign.ButtonMainNavActivited));
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new ParentDashboardHeaderLayout(SceneObject);
        UpdateLayoutControls();
        _layout.BackButton.Clicked += dashboard.Delete;
        AddButton(Page.LearningProgress, _layout.LearningProgressButtonSceneObject);
        AddButton(Page.Report, _layout.ReportButtonSceneObject);
        AddButton(Page.Library, _layout.LibraryButtonSceneObject);
        AddButton(Page.Settings, _layout.SettingsButtonSceneObject);
        // Comes after the AddButton calls, since it reaches only buttons that are already in the
        // list.
        UpdateButtonStates();
    }

    private void AddButton(Page page, SceneObject button) => _buttons.Add(new ParentDashboardHeaderButton(dashboard, page, button, Scope));
}
