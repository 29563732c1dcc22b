using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.Account;
using Client.Assets.Screens.SetupFlow_;
using Client.Localisation;
using Client.Screens.Common;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Tech.Pellora;

namespace Client.Screens.SetupFlow;

/// <summary>Asks for the region. The one where the user seems to be comes first.</summary>
public sealed partial class RegionSelectPanel : SetupFlowPanel
{
    // All at once would halt the spinning world.
    private const int ButtonsPerFrame = 10;

    // Wide enough to cut the last visible row in half, which shows that the list goes on.
    private static readonly Vector2 ButtonSpacing = new(10, 26);

    private readonly GridSelector<RegionCsvRow> _grid;
    private List<RegionCsvRow> _regions = [];

    public RegionSelectPanel(Scope scope, SetupFlowSettings settings) : base(scope, settings) => _grid = new GridSelector<RegionCsvRow>(scope);

    public static RegionCSVs DefaultCsv => RegionCSVs.EnglishRegions;

    public override bool Interactable
    {
        get => base.Interactable;
        set => base.Interactable = _grid.Interactable = value;
    }

    /// <summary>The table with the names in a language.</summary>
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
        // Whoever comes back finds the own choice.
        if (UserRegion.RegionSetByUser is { Length: > 0 } chosen)
            MoveToFront(chosen);

        _grid.Clear();
        for (var i = 0; i < _regions.Count; i++)
        {
            _grid.AddValue(_regions[i].value, _regions[i]);
            if (i % ButtonsPerFrame == ButtonsPerFrame - 1)
                yield return null;
        }

        _grid.SelectedValue = _regions[0];
        Layout.ScrollRect.NormalizedPosition = new Vector2(0, 1);
    }

    public override IEnumerator Finish()
    {
        yield return base.Finish();
        UserRegion.RegionSetByUser = _grid.SelectedValue.id;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _grid.Instantiate();
        _grid.SetParentAndReset(Layout.Content.Transform);
        _grid.SceneObject.Get<UiGrid>()!.Spacing = ButtonSpacing;
    }

    private IEnumerator LoadCSV(Language language)
    {
        var table = LoadAsync<TextAsset>(GetRegionCsvAssetKey(language));
        yield return table;
        _regions = CsvParser.Parse<RegionCsvRow>(table.Value.Text);
    }

    private void MoveToFront(string countryCode)
    {
        if (_regions.Find(region => region.id == countryCode) is not { } here)
            return;
        _regions.Remove(here);
        _regions.Insert(0, here);
    }
}
