/*
 * Builds the header and the pages once and keeps them, so that changing the page only switches
 * which one is active. ChangePage updates the header and then calls SetActive on the pages through
 * ShowCurrentPage. The screen also carries the user's choice to restart or log out in
 * NextPremiumFlow, which the settings page sets.
 */
using System.Collections.Generic;
using Client.Layouts.Screens.ParentDashboard.ParentDashboardScreen;
using Tech.Engine;

namespace Client.ParentDashboard;

/// <summary>The parents' dashboard, with several pages and a navigation bar.</summary>
public sealed class ParentDashboardScreen : Physical, IPremiumFlow
{
    private readonly ParentDashboardHeader _header;
    private readonly Dictionary<Page, ParentDashboardPage> _pages;

    public ParentDashboardScreen(Scope scope) : base(scope)
    {
        _header = new ParentDashboardHeader(this, scope);
        _pages = new Dictionary<Page, ParentDashboardPage>
        {
            [Page.LearningProgress] = new ParentDashboardLearningProgressPage(scope, this),
            [Page.Report] = new ParentDashboardReportsPage(scope, this),
            [Page.Library] = new ParentDashboardLibraryPage(scope, this),
            [Page.Settings] = new ParentDashboardSettingsPage(scope, this),
        };
    }

    /// <summary>The pages of the dashboard.</summary>
    public enum Page
    {
        /// <summary>
        /// As the zero value, this is the page shown first unless CurrentlyDisplayedPage is set
        /// before.
        /// </summary>
        LearningProgress,

        /// <summary>Not used at present.</summary>
        Overview,

        Report,
        Library,
        Settings,
        MAX,
    }

    public override object PrefabKey => Assets.Screens.ParentDashboard.ParentDashboardScreen;

    public override bool CanvasObject => true;

    public PremiumWorldFlow NextPremiumFlow { get; set; }

    /// <summary>
    /// Setting this directly changes neither the header nor the visible page. Use ChangePage once
    /// the screen is instantiated.
    /// </summary>
    public Page CurrentlyDisplayedPage { get; set; }

    public void ChangePage(Page newPage)
    {
        // Without this check, choosing the open settings page again would call its SetActive(true)
        // and discard what the user has typed.
        if (newPage == CurrentlyDisplayedPage)
            return;
        CurrentlyDisplayedPage = newPage;
        _header.UpdateButtonStates();
        ShowCurrentPage();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        var layout = new ParentDashboardScreenLayout(SceneObject);
        _header.Instantiate();
        _header.SetParent(layout.HeaderRectTransform.SceneObject, worldPositionStays: false);
        foreach (var page in _pages.Values)
        {
            page.Instantiate();
            page.SetParent(layout.PagesRectTransform.SceneObject, worldPositionStays: false);
        }

        // Comes after the loop because the settings page's SetActive uses a layout that exists
        // only once that page is instantiated.
        ShowCurrentPage();
    }

    private void ShowCurrentPage()
    {
        // A value without an entry in _pages, such as Overview, matches no page and would hide
        // them all.
        foreach (var (name, page) in _pages)
            page.SetActive(name == CurrentlyDisplayedPage);
    }
}
