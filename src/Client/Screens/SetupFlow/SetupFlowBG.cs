/*
 * Shows the wizard's backdrop and supplies PanelHolder, the parent of its panels. The wizard
 * instantiates it before them, because PanelHolder reads the layout that PostInstantiate creates.
 * SetTexts runs at that point and again after each language change, until deletion.
 */
using Client.Layouts.Screens.SetupFlow.SetupFlowBG;
using Client.Localisation;
using GameEngine;
using Tech.Engine;

namespace Client.Screens.SetupFlow;

/// <summary>The background of the setup wizard, with a picture and a welcome text.</summary>
public sealed class SetupFlowBG(Scope scope) : Physical(scope)
{
    private SetupFlowBGLayout _layout = null!;

    public override object PrefabKey => Assets.Screens.SetupFlow.SetupFlowBG;

    public UiRect PanelHolder => _layout.PanelHolder;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new SetupFlowBGLayout(SceneObject);
        SetTexts();
        LocalisationManager.LanguageChangedAndLoaded += SetTexts;
        Deleted += _ => LocalisationManager.LanguageChangedAndLoaded -= SetTexts;
    }

    private void SetTexts()
    {
        // The translated text is a format string that receives the product's short name, so it is
        // formatted anew each time.
        _layout.WelcomeText.SetTextAndRelocaliseFont(string.Format(Strings.SetupFlow.Header.Welcome, WrenfoldApp.BuildManifest.ProductShortName));
        _layout.SubHeaderText.SetTextAndRelocaliseFont(Strings.SetupFlow.Header.MomentsAway);
        TeacherDashboardText.ReApplyLocalisation(SceneObject);
    }
}
