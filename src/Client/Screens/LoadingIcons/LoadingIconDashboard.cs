using Client.Assets.Screens;
using Client.Layouts.Screens.Popups.LoadingIconDashboard;
using Client.Localisation;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Engine;

namespace Client.Screens.LoadingIcons;

/// <summary>The loading icon for parents and teachers: a logo with a text, and around the logo a ring that shows the progress.</summary>
public sealed class LoadingIconDashboard : ILoadingIcon
{
    private SceneObject _sceneObject = null!;
    private LoadingIconDashboardLayout _layout = null!;

    public object PrefabKey => Popups.LoadingIconDashboard;

    public void Initialize(SceneObject sceneObject) => Initialize(sceneObject, isParentDashboard: true, isTeacherPlatform: false);

    /// <summary>Sets up the icon.</summary>
    /// <param name="sceneObject">The instantiated template.</param>
    /// <param name="isParentDashboard">Whether to move the icon to the game's canvas.</param>
    /// <param name="isTeacherPlatform">
    /// Whether to move the icon in front of the teacher platform, where it blocks all input and shows the logo of the <see cref="Branding"/>.
    /// </param>
    public void Initialize(SceneObject sceneObject, bool isParentDashboard, bool isTeacherPlatform)
    {
        _sceneObject = sceneObject;
        Disable();
        _layout = new LoadingIconDashboardLayout(sceneObject);
        SetProgress(0, assetBundles: false);
        if (isParentDashboard)
            GameCanvas.ParentToCanvas(sceneObject.Transform, parentToMainContainer: false, worldPositionStays: false);
        if (!isTeacherPlatform)
            return;
        Branding.BrandingInitialized += ShowLogo;
        TeacherPlatformLoadingIcons.MoveToPlatform(sceneObject);
        sceneObject.GetBelow<TeacherDashboardText>(inactiveToo: true).ForEach(static text => text.SetStyle(nameof(TeacherPlatformStyles.vBodyHeader)));
    }

    public void SetProgress(float progress, bool assetBundles)
    {
        _layout.Fill.FillAmount = float.Clamp(progress, 0, 1);
        if (assetBundles)
            _layout.Text.SetTextAndRelocaliseFont(string.Format(Strings.SplashLogin.AssetBundles, (int)(progress * 100)));
        else
            RefreshLocalisation();
    }

    public void RefreshVisibility()
    {
        _sceneObject.Active = LoadingIcon.CurrentlyVisible;
        if (!_sceneObject.Active)
            return;
        RefreshLocalisation();
        _sceneObject.Transform.MoveToLast();
    }

    public void RefreshLocalisation() => _layout.Text.SetTextAndRelocaliseFont(Strings.SplashLogin.Loading);

    public void Disable() => _sceneObject.Active = false;

    public void Delete()
    {
        Branding.BrandingInitialized -= ShowLogo;
        _sceneObject.Destroy();
    }

    /// <summary>Changes the colour of all graphics. Each keeps its own alpha. Not used at present.</summary>
    public void SetColor(Color color)
    {
        foreach (var graphic in _sceneObject.GetBelow<UiGraphic>(inactiveToo: true))
            graphic.Color = color.WithAlpha(graphic.Color.A);
    }

    private void ShowLogo()
    {
        if (_sceneObject.Exists())
            _layout.LogoBackImage.Sprite = Branding.VerticalBlackBg;
    }
}
