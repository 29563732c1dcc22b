using System;
using System.Collections.Generic;
using System.Linq;
using Client.Layouts.Screens.TeacherPlatform.Library.LibraryFilterSlidingPanel;
using Client.UiExtensions;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Velmont.Wrenfold.Shared.Classroom;
using Keys = Client.Assets.Screens.TeacherPlatform.Library;

namespace Client.TeacherPlatform.Sections.Library;

/// <summary>Lets the teacher narrow a list, and reports the choices when it is hidden.</summary>
public sealed class FilterSlidingPanel : SlidingPanel
{
    private LibraryFilterSlidingPanelLayout _layout = null!;
    private FilterData _choices = null!;
    private Transient? _toggles;

    public FilterSlidingPanel(Scope scope) : base(scope) => _ = new FilterToggle(scope);

    public event Action<FilterData>? OnApply;

    public override object PrefabKey => Keys.LibraryFilterSlidingPanel;

    private TeacherDashboardToggle[] AgeToggles => [_layout.AgeGroup1Toggle, _layout.AgeGroup2Toggle, _layout.AgeGroup3Toggle, _layout.AgeGroup4Toggle];

    private TeacherDashboardToggle[] GroupToggles => [_layout.DurationGroup1Toggle, _layout.DurationGroup2Toggle, _layout.DurationGroup3Toggle];

    /// <summary>Shows the choices; what they leave out is not offered.</summary>
    public void SetFilters(FilterData data, bool includeAge, bool includeLibraryDuration)
    {
        _choices = data with { DurationGroup = data.DurationGroup?.ToDictionary(), ActivityCategory = data.ActivityCategory?.ToDictionary() };
        _layout.SearchParent.Active = data.SearchString != null;
        _layout.UnitParent.Active = data.DropdownIndex != null;
        _layout.AgeGroupParent.Active = includeAge;
        _layout.DurationGroupParent.Active = data.DurationGroup != null;
        _layout.DurationParent.Active = includeLibraryDuration;
        _layout.ActivityCategoryParent.Active = data.ActivityCategory != null;
        _layout.SearchInputField.Text = data.SearchString ?? "";
        _layout.UnitDropdown.Value = data.DropdownIndex ?? 0;
        foreach (var (i, toggle) in AgeToggles.Index())
            toggle.ToggleState = data.AgeGroup.HasFlag((AgeGroup)(1 << i));
        foreach (var (i, toggle) in GroupToggles.Index())
            toggle.ToggleState = data.DurationGroup?.GetValueOrDefault((DurationGroup)i) == true;
        GenerateToggles(data);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new LibraryFilterSlidingPanelLayout(SceneObject);
        _choices = new FilterData();
        _layout.SearchInputField.Changed += text => _choices.SearchString = _choices.SearchString == null ? null : text.Trim();
        _layout.UnitDropdown.Changed += unit => _choices.DropdownIndex = _choices.DropdownIndex == null ? null : unit;
        foreach (var (i, toggle) in AgeToggles.Index())
            toggle.OnClick += () => _choices.AgeGroup = (AgeGroup)With((int)_choices.AgeGroup, 1 << i, toggle.ToggleState);
        foreach (var (i, toggle) in GroupToggles.Index())
            toggle.OnClick += () => _choices.DurationGroup![(DurationGroup)i] = toggle.ToggleState;
    }

    protected override void PostHide() => OnApply?.Invoke(_choices with { });

    private static int With(int flags, int flag, bool isSet) => isSet ? flags | flag : flags & ~flag;

    private void GenerateToggles(FilterData data)
    {
        _toggles?.Delete();
        _toggles = NewTransient("Toggles");
        foreach (var range in Enum.GetValues<DurationFilter>().Where(static range => range is not (DurationFilter.None or DurationFilter.All)))
        {
            var (from, to) = range.GetRange();
            AddToggle(_layout.DurationParent, $"{from} - {to}", data.DurationFilter.HasFlag(range)).OnClick +=
                isOn => _choices.DurationFilter = (DurationFilter)With((int)_choices.DurationFilter, (int)range, isOn);
        }

        foreach (var (category, isChosen) in data.ActivityCategory ?? [])
            AddToggle(_layout.ActivityCategoryParent, category, isChosen).OnClick += isOn => _choices.ActivityCategory![category] = isOn;
    }

    private FilterToggle AddToggle(SceneObject area, string label, bool isOn)
    {
        var toggle = _toggles!.SetDependant(Scope.CloneMaster<FilterToggle>());
        toggle.AppendTo(area);
        toggle.ButtonDisplayName = label;
        toggle.ToggleState = isOn;
        return toggle;
    }

    /// <summary>What the teacher has chosen.</summary>
    public sealed record FilterData
    {
        public AgeGroup AgeGroup { get; set; }

        public DurationFilter DurationFilter { get; set; }

        public Dictionary<DurationGroup, bool>? DurationGroup { get; set; }

        public Dictionary<string, bool>? ActivityCategory { get; set; }

        public string? SearchString { get; set; }

        public int? DropdownIndex { get; set; }
    }
}
