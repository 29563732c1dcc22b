/*
 * Keeps the current page index and refreshes the page number and arrows around it, while
 * subclasses supply PageCount and draw the page in ShowPage. Both arrows go through Navigate,
 * which needs the layout from PostInstantiate. Nothing here opens the first page, so call
 * Navigate(0) once the object exists.
 */
using System;
using Client.Layouts.Activities.DigitalActivities.Common.UIs.LanguageCheck;
using Tech.Engine;
using Templates = Client.Assets.Activities.DigitalActivities.Common.UIs;

namespace Client.Activities.DigitalActivities.Common.UIs;

/// <summary>Pages of cards with arrows to leaf through them.</summary>
public abstract class CardBrowser(Scope scope) : CanvasPiece(scope, Templates.LanguageCheck)
{
    private int _currentPageIndex;

    public Narration Narration { get; } = new(scope);

    protected LanguageCheckLayout Layout { get; private set; } = null!;

    protected abstract int PageCount { get; }

    /// <summary>Shows the page that lies so many steps away, or the nearest that there is.</summary>
    public void Navigate(int steps)
    {
        Narration.Stop();
        // On the last of 4 pages, a step of 1 gives 4, which is clamped to 3. The inner Max keeps
        // the upper bound at 0 when there are no pages, since Clamp throws if it is below the
        // lower.
        _currentPageIndex = Math.Clamp(_currentPageIndex + steps, 0, Math.Max(0, PageCount - 1));
        Layout.PaginationText.Text = $"{_currentPageIndex + 1}/{PageCount}";
        Layout.PaginationSceneObject.Active = PageCount > 1;
        Layout.ButtonLeftSceneObject.Active = _currentPageIndex > 0;
        Layout.ButtonRightSceneObject.Active = _currentPageIndex < PageCount - 1;
        if (PageCount > 0)
            ShowPage(_currentPageIndex);
    }

    protected abstract void ShowPage(int index);

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new LanguageCheckLayout(SceneObject);
        Layout.ButtonLeftButton.Clicked += () => Navigate(-1);
        Layout.ButtonRightButton.Clicked += () => Navigate(1);
    }
}
