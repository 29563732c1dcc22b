using System;
using System.Collections;
using System.Linq;
using Client.Localisation;
using Client.Screens.Common;
using Tech.Engine;
using Tech.Localisation;

namespace Client.Screens.SetupFlow;

/// <summary>The setup panel for the UI language. The first choice is the language of the operating system.</summary>
public sealed class UILanguageSelectPanel : SetupFlowPanel
{
    private readonly GridSelector<Language> _grid;

    public UILanguageSelectPanel(Scope scope, SetupFlowSettings settings) : base(scope, settings) => _grid = new GridSelector<Language>(scope);

    public override bool Interactable
    {
        get => base.Interactable;
        set
        {
            base.Interactable = value;
            _grid.Interactable = value;
        }
    }

    public override bool ShouldInstantiate() =>
        SetupFlowDebug.AlwaysShowAll || SetupFlowDebug.AlwaysShowLanguageSelect || LocalisationManager.GetLastUserLanguage() == -1;

    public override IEnumerator Prepare()
    {
        yield return base.Prepare();
        Layout.Header.SetTextAndRelocaliseFont(Strings.SetupFlow.Language.Prompt);
    }

    public override IEnumerator Finish()
    {
        var loading = NewTransient();
        LoadingIcon.Show(loading);
        yield return base.Finish();
        yield return LocalisationManager.SetLanguageAndLoad(_grid.SelectedValue, setByUser: false);
        LocalisationManager.SetLastUserLanguage(LocalisationManager.Language);
        loading.Delete();
    }

    protected override IEnumerator LoadInternal() => NativeNameFonts.Load();

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _grid.Instantiate();
        _grid.SetParentAndReset(Layout.Content.Transform);
        var systemLanguage = LocalisationManager.GetSystemLanguage();
        foreach (var language in Enum.GetValues<Language>().Where(language => language != systemLanguage).Prepend(systemLanguage))
            _grid.AddValue(language.GetCultureName(), language);
        _grid.SelectedValue = systemLanguage;
    }
}
