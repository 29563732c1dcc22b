/*
 * Lets the user pick a teaching culture, or applies one without asking if the settings map the
 * user's region to one. ShouldInstantiate decides while the wizard loads, ShouldDisplay each time
 * the panel is reached. Both the automatic choice and the one taken from the grid in Finish go
 * through Apply.
 */
using System;
using System.Collections;
using Client.Account;
using Client.Localisation;
using Tech.Engine;
using Tech.Localisation;

namespace Client.Screens.SetupFlow;

/// <summary>The setup panel for the variety of English that is taught. It is skipped in regions where the choice is fixed.</summary>
public sealed class CurriculumLanguageSelectPanel(Scope scope, SetupFlowSettings settings) : GridSelectPanel<TeachingCulture>(scope, settings)
{
    public override bool ShouldInstantiate() =>
        SetupFlowDebug.AlwaysShowAll || SetupFlowDebug.AlwaysShowCurriculumLanguage
            || LocalisationManager.DevicePrefsTeachingCulture == LocalisationManager.NoChoice;

    public override bool ShouldDisplay()
    {
        // The region panel stores its choice in Finish, before the wizard looks for the next
        // panel, so the new region is seen here. Without a mapping list or a match, the user is
        // asked.
        var region = UserRegion.RegionSetByUser;
        if (Settings.AutoSelectTeachingCultureMapping?.Find(mapping => mapping.CountryCode == region) is not { } mapping)
            return true;
        Apply(mapping.TeachingCulture);
        return false;
    }

    public override IEnumerator Prepare()
    {
        yield return base.Prepare();
        Layout.Header.SetTextAndRelocaliseFont(Strings.SetupFlow.CurriculumLanguage.Header);
    }

    public override IEnumerator Finish()
    {
        yield return base.Finish();
        Apply(Grid.SelectedValue);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        foreach (var culture in Enum.GetValues<TeachingCulture>())
            Grid.AddValue(culture.GetCultureName(), culture);
        // Finish applies the selected value, so a user who continues without choosing gets this
        // one.
        Grid.SelectedValue = TeachingCulture.EnglishUk;
    }

    private static void Apply(TeachingCulture culture) =>
        LocalisationManager.SetTeachingCulture(culture, refresh: true, setByUser: false, setDevicePrefs: true);
}
