using System.Collections.Generic;
using System.Linq;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Flow;
using Tech.General;

namespace Client.TeacherPlatform;

/// <summary>A line of links to the pages that led to the current one.</summary>
public sealed class TeacherPlatformBreadCrumbs
{
    private readonly TeacherPlatformNavigation _navigation;
    private readonly TextClickHandler _links;

    public TeacherPlatformBreadCrumbs(TeacherDashboardText text, TeacherPlatformNavigation navigation)
    {
        _navigation = navigation;
        _links = text.SceneObject.Add<TextClickHandler>();
        _links.OpensAddresses = false;
        _links.OnLinkClicked += BreadCrumbClicked;
    }

    /// <summary>The requests that opened the pages, with the newest on top.</summary>
    /// <remarks>A lesson that is being played is not among them, so the page on top is the one to return to after it.</remarks>
    public Stack<NavigationPackage> History { get; } = [];

    public bool Visible
    {
        get => _links.SceneObject.Active;
        set => _links.SceneObject.Active = value;
    }

    public void Add(NavigationPackage package)
    {
        History.Push(package);
        RefreshBreadCrumbLinks();
    }

    public void Clear()
    {
        History.Clear();
        RefreshBreadCrumbLinks();
    }

    public void GoBack()
    {
        if (History.Count > 1)
            BreadCrumbClicked(History.Count - 2);
        else
            TeacherPlatform.Instance!.OpenDefaultSection(true);
    }

    public void ReloadCurrent(Transient? navigationCompleted = null)
    {
        if (History.TryPeek(out var current))
            _navigation.NavigateTo(current, shouldClearBreadCrumbs: false, shouldAddToBreadCrumb: false, navigationCompleted);
    }

    public void RefreshBreadCrumbLinks() =>
        _links.SetLink(string.Concat(History.Select(static (package, age) => Link(package, isCurrent: age == 0)).Reverse()));

    /// <summary>Opens an earlier page. The links after it stay until it is shown, because it may fail to open.</summary>
    /// <param name="linkIndex">The index of the page's link, counted from the left, where the oldest page is.</param>
    public void BreadCrumbClicked(int linkIndex)
    {
        var page = History.ElementAt(History.Count - 1 - linkIndex);
        _navigation.NavigateTo(page, shouldClearBreadCrumbs: false, shouldAddToBreadCrumb: false);
    }

    /// <summary>Removes the links after that of a page, if the page has one.</summary>
    public void ShortenTo(NavigationPackage page)
    {
        if (!History.Contains(page))
            return;
        while (History.Peek() != page)
            History.Pop();
        RefreshBreadCrumbLinks();
    }

    private static string Link(NavigationPackage package, bool isCurrent)
    {
        var colour = isCurrent ? TeacherPlatformColours.Text.BreadCrumbCurrent : TeacherPlatformColours.Text.BreadCrumbPrevious;
        var rgb = colour.ToHex()[.."#RRGGBB".Length];
        return $" <color={rgb}><link=\"{package.Section}\">{RichText.Escape(package.BreadCrumbName)}</link>{(isCurrent ? "" : " >")}</color>";
    }
}
