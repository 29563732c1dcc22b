using Client.Layouts.Screens.LoadingScreen.LoadingScreen;
using Client.Localisation;
using GameEngine;
using Tech.Engine;

namespace Client.Screens.LoadingScreen;

/// <summary>The UI of the loading screen: a logo, a small spinning globe and two lines of text, and on the first start also a welcome.</summary>
public sealed class LoadingScreenPhysical(Scope scope) : Physical(scope)
{
    private LoadingScreenLayout _layout = null!;

    public override object PrefabKey => Assets.Screens.LoadingScreen.LoadingScreen;

    public TeacherDashboardText TopText => _layout.TopText;

    public TeacherDashboardText BottomText => _layout.BottomText;

    /// <summary>Whether the welcome of the first start is visible. The edition's logo always is.</summary>
    public bool ShowLogo
    {
        get => _layout.LogoContentSceneObject.Active;
        set => _layout.LogoContentSceneObject.Active = value;
    }

    private static string Greeting => string.Format(Strings.SetupFlow.Header.Welcome, WrenfoldApp.BuildManifest.ProductShortName);

    /// <summary>Fills the canvas, sets the edition's logo and clears the lower text.</summary>
    public void Fill(Sprite logo)
    {
        GameCanvas.ParentToCanvas(Transform, parentToMainContainer: true, worldPositionStays: false);
        _layout.RectTransform.FillToParent();
        _layout.BGImage.Enabled = true;
        ShowLogo = false;
        _layout.LogoImage.Sprite = logo;
        BottomText.Text = "";
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new LoadingScreenLayout(SceneObject);
        // On the first start the texts of the language may still be loading.
        _layout.WelcomeText.Text = LocalisationManager.AllValues.Count > 0 ? Greeting : "Welcome to " + WrenfoldApp.Product.ProductName;
        LocalisationManager.LanguageChangedAndLoaded += RefreshTexts;
        Deleted += _ => LocalisationManager.LanguageChangedAndLoaded -= RefreshTexts;
    }

    private void RefreshTexts()
    {
        TopText.SetTextAndRelocaliseFont(Strings.LoadingScreen.GettingThingsReady);
        _layout.WelcomeText.SetTextAndRelocaliseFont(Greeting);
        _layout.SubHeaderText.SetTextAndRelocaliseFont(Strings.SetupFlow.Header.MomentsAway);
    }
}
