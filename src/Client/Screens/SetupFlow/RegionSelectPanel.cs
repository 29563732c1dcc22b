using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.Account;
using Client.Assets.Screens.SetupFlow_;
using Client.Localisation;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Tech.Pellora;

namespace Client.Screens.SetupFlow;

/// <summary>The setup panel for the region. The user's previous choice comes first, or else the region in which the user seems to be.</summary>
public sealed partial class RegionSelectPanel(Scope scope, SetupFlowSettings settings) : GridSelectPanel<RegionSelectPanel.RegionCsvRow>(scope, settings)
{
    // Creating all buttons in one frame would interrupt the loading animation.
    private const int ButtonsPerFrame = 10;

    // The spacing cuts off the last visible row, which shows that the list can be scrolled.
    private static readonly Vector2 ButtonSpacing = new(10, 26);

    private List<RegionCsvRow> _regions = [];

    public static RegionCSVs DefaultCsv => RegionCSVs.EnglishRegions;

    /// <summary>Returns the asset key of the table with the regions' names in a language.</summary>
    public static RegionCSVs GetRegionCsvAssetKey(Language language)
    {
        if (Enum.TryParse<RegionCSVs>($"{language}Regions", ignoreCase: true, out var key))
            return key;
        Log.Error("Couldn't locate a region CSV for language {0}, defaulting to {1}", language, DefaultCsv);
        return DefaultCsv;
    }

    public static bool TryGetCountryCode(LocationData? location, out string countryCode)
    {
        countryCode = location?.CountryCode ?? "";
        return !string.IsNullOrWhiteSpace(countryCode);
    }

    public override bool ShouldInstantiate() =>
        SetupFlowDebug.AlwaysShowAll || SetupFlowDebug.AlwaysShowRegionSelect || string.IsNullOrEmpty(UserRegion.RegionSetByUser);

    public override IEnumerator Prepare()
    {
        yield return base.Prepare();
        Layout.Header.SetTextAndRelocaliseFont(Strings.SetupFlow.Region.Header);
        yield return LoadCSV(LocalisationManager.Language);
        var location = UserRegion.GetLocation().AsFuture();
        yield return location;
        if (TryGetCountryCode(location.Value, out var countryCode))
            MoveToFront(countryCode);
        // A user who returns to this panel finds the previous choice selected.
        if (UserRegion.RegionSetByUser is { Length: > 0 } chosen)
            MoveToFront(chosen);

        Grid.Clear();
        for (var i = 0; i < _regions.Count; i++)
        {
            Grid.AddValue(_regions[i].value, _regions[i]);
            if (i % ButtonsPerFrame == ButtonsPerFrame - 1)
                yield return null;
        }

        Grid.SelectedValue = _regions[0];
        Layout.ScrollRect.NormalizedPosition = new Vector2(0, 1);
    }

    public override IEnumerator Finish()
    {
        yield return base.Finish();
        UserRegion.RegionSetByUser = Grid.SelectedValue.id;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Grid.SceneObject.Get<UiGrid>()!.Spacing = ButtonSpacing;
    }

    private IEnumerator LoadCSV(Language language)
    {
        var table = LoadAsync<TextAsset>(GetRegionCsvAssetKey(language));
        yield return table;
        _regions = CsvParser.Parse<RegionCsvRow>(table.Value.Text);
    }

    private void MoveToFront(string countryCode)
    {
        if (_regions.Find(region => region.id == countryCode) is not { } match)
            return;
        _regions.Remove(match);
        _regions.Insert(0, match);
    }
}
