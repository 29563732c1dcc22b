using System;
using System.Collections;
using System.Linq;
using Client.Localisation;
using Tech.Engine;
using Tech.Localisation;

namespace Client.Screens.SetupFlow;

/// <summary>The setup panel for the UI language. The first choice is the language of the operating system.</summary>
public sealed class UILanguageSelectPanel(Scope scope, SetupFlowSettings settings) : GridSelectPanel<Language>(scope, settings)
{
    public override bool ShouldInstantiate() =>
        SetupFlowDebug.AlwaysShowAll || SetupFlowDebug.AlwaysShowLanguageSelect
            || LocalisationManager.GetLastUserLanguage() == LocalisationManager.NoChoice;

    public override IEnumerator Prepare()
    {
        yield return base.Prepare();
        ShowHeading();
    }

    public override IEnumerator Finish()
    {
        var loading = NewTransient();
        LoadingIcon.Show(loading);
        yield return base.Finish();
        yield return LocalisationManager.SetLanguageAndLoad(Grid.SelectedValue, setByUser: false);
        // An unchanged language is not stored otherwise.
        LocalisationManager.SetLastUserLanguage(LocalisationManager.Language);
        // The panel stays visible until the next one is ready.
        ShowHeading();
        loading.Delete();
    }

    protected override IEnumerator LoadInternal() => NativeNameFonts.Load();

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        var systemLanguage = LocalisationManager.GetSystemLanguage();
        foreach (var language in Enum.GetValues<Language>().Where(language => language != systemLanguage).Prepend(systemLanguage))
            Grid.AddValue(language.GetCultureName(), language);
        Grid.SelectedValue = systemLanguage;
    }

    private void ShowHeading() => Layout.Header.SetTextAndRelocaliseFont(Strings.SetupFlow.Language.Prompt);
}
