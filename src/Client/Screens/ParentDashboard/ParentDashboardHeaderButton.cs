/*
 * Wraps a button object that already exists in the bar's prefab, so the layout is bound in the
 * constructor instead of PostInstantiate. A click only asks the dashboard to change the page; the
 * look follows when the bar calls UpdateSelectedHeader with the page then displayed.
 */
using Client.Assets.Screens.ParentDashboard_;
using Client.Layouts.Screens.ParentDashboard.HeaderMenuButton;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Engine;

namespace Client.ParentDashboard;

/// <summary>A button in the dashboard's navigation bar, highlighted while its page is open. The bar loads its sprites.</summary>
public sealed class ParentDashboardHeaderButton : Physical
{
    private const string SelectedTextStyle = nameof(TeacherPlatformStyles.MenuBarButtonSelected);
    private const string UnselectedTextStyle = nameof(TeacherPlatformStyles.MenuBarButtonUnselected);

    private readonly HeaderMenuButtonLayout _layout;
    private readonly ParentDashboardScreen.Page _page;

    public ParentDashboardHeaderButton(ParentDashboardScreen dashboard, ParentDashboardScreen.Page page, SceneObject sceneObject, Scope scope)
        : base(sceneObject, scope, preserveSceneObject: true)
    {
        _page = page;
        _layout = new HeaderMenuButtonLayout(sceneObject);
        _layout.HeaderMenuButton.Clicked += () => dashboard.ChangePage(page);
    }

    /// <summary>
    /// There is nothing to instantiate, because the constructor receives an existing scene object.
    /// </summary>
    public override object? PrefabKey => null;

    public void UpdateSelectedHeader(ParentDashboardScreen.Page selectedPage)
    {
        var isSelected = selectedPage == _page;
        // Expects both sprites in the assets of the scope that the bar passed in, so the bar's
        // loading step must have finished.
        _layout.Image.Sprite = Scope.Assets.Get<Sprite>(isSelected ? Redesign.ButtonMainNavActivited : Redesign.ButtonMainNavNormal);
        _layout.Text.SetStyle(isSelected ? SelectedTextStyle : UnselectedTextStyle);
    }
}
