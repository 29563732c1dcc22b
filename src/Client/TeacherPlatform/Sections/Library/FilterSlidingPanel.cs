using System;
using System.Collections.Generic;
using System.Linq;
using Client.Layouts.Screens.TeacherPlatform.Library.LibraryFilterSlidingPanel;
using Client.UiExtensions;
using GameEngine;
using Tech.Engine;
using Velmont.Wrenfold.Shared.Classroom;
using DurationFilter = Client.TeacherPlatform.Sections.Library.Library.DurationFilter;
using Keys = Client.Assets.Screens.TeacherPlatform.Library;

namespace Client.TeacherPlatform.Sections.Library;

/// <summary>Lets the teacher narrow a list, and reports the choices when it is hidden.</summary>
public sealed class FilterSlidingPanel : SlidingPanel
{
    private LibraryFilterSlidingPanelLayout _layout = null!;
    private FilterData _choices = null!;
    private List<FilterToggle> _durationToggles = null!;
    private List<FilterToggle> _categoryToggles = null!;

    public FilterSlidingPanel(Scope scope) : base(scope) => _ = new FilterToggle(scope);

    public event Action<FilterData>? OnApply;

    public override object PrefabKey => Keys.LibraryFilterSlidingPanel;

    private TeacherDashboardToggle[] AgeToggles => [_layout.AgeGroup1Toggle, _layout.AgeGroup2Toggle, _layout.AgeGroup3Toggle, _layout.AgeGroup4Toggle];

    private TeacherDashboardToggle[] GroupToggles => [_layout.DurationGroup1Toggle, _layout.DurationGroup2Toggle, _layout.DurationGroup3Toggle];

    /// <summary>Shows the choices; what they leave out is not offered, and categories that are left out stay as they were.</summary>
    /// <param name="data">Its duration groups remain the caller's: the panel changes them directly.</param>
    /// <param name="includeAge">Whether to offer age groups.</param>
    /// <param name="includeLibraryDuration">Whether to offer ranges of minutes.</param>
    public void SetFilters(FilterData data, bool includeAge, bool includeLibraryDuration)
    {
        _choices = data with { ActivityCategory = data.ActivityCategory?.ToDictionary() ?? _choices.ActivityCategory };
        _layout.SearchParent.Active = data.SearchString != null;
        _layout.UnitParent.Active = data.DropdownIndex != null;
        _layout.AgeGroupParent.Active = includeAge;
        _layout.DurationGroupParent.Active = data.DurationGroup != null;
        _layout.DurationParent.Active = includeLibraryDuration;
        GenerateDurationFilters(data.DurationFilter);
        _layout.ActivityCategoryParent.Active = data.ActivityCategory != null;
        if (data.ActivityCategory != null)
            GenerateActivityCategoryFilters(_choices.ActivityCategory!);
        RefreshButtons();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new LibraryFilterSlidingPanelLayout(SceneObject);
        _choices = new FilterData();
        _durationToggles = [];
        _categoryToggles = [];
        _layout.SearchInputField.Changed += text => _choices.SearchString = _choices.SearchString == null ? null : text.Trim();
        _layout.UnitDropdown.Changed += unit => _choices.DropdownIndex = _choices.DropdownIndex == null ? null : unit;
        foreach (var (i, toggle) in AgeToggles.Index())
            toggle.OnClick += () => ApplyAgeGroupToggle((AgeGroup)(1 << i), toggle.ToggleState);
        foreach (var (i, toggle) in GroupToggles.Index())
            toggle.OnClick += () => ApplyDurationGroupToggle((DurationGroup)i);
    }

    protected override void PostHide() => OnApply?.Invoke(_choices with { });

    private static int With(int flags, int flag, bool isSet) => isSet ? flags | flag : flags & ~flag;

    private static void ClearToggles(List<FilterToggle> toggles)
    {
        toggles.ForEach(static toggle => toggle.Delete());
        toggles.Clear();
    }

    private void RefreshButtons()
    {
        _layout.SearchInputField.Text = _choices.SearchString ?? "";
        _layout.UnitDropdown.Value = _choices.DropdownIndex ?? 0;
        foreach (var (i, toggle) in AgeToggles.Index())
            toggle.ToggleState = _choices.AgeGroup.HasFlag((AgeGroup)(1 << i));
        foreach (var (i, toggle) in GroupToggles.Index())
            toggle.ToggleState = _choices.DurationGroup?.GetValueOrDefault((DurationGroup)i) == true;
        foreach (var toggle in _categoryToggles)
            toggle.ToggleState = _choices.ActivityCategory!.GetValueOrDefault(toggle.ButtonKey);
    }

    private void ApplyAgeGroupToggle(AgeGroup group, bool isOn)
    {
        _choices.AgeGroup = (AgeGroup)With((int)_choices.AgeGroup, (int)group, isOn);
        RefreshButtons();
    }

    private void ApplyDurationToggle(DurationFilter range, bool isOn)
    {
        _choices.DurationFilter = (DurationFilter)With((int)_choices.DurationFilter, (int)range, isOn);
        RefreshButtons();
    }

    private void ApplyDurationGroupToggle(DurationGroup group)
    {
        _choices.DurationGroup![group] = !_choices.DurationGroup.GetValueOrDefault(group);
        RefreshButtons();
    }

    private void GenerateDurationFilters(DurationFilter chosen)
    {
        ClearToggles(_durationToggles);
        foreach (var range in Enum.GetValues<DurationFilter>().Where(static range => range is not (DurationFilter.None or DurationFilter.All)))
        {
            var (from, to) = range.GetRange();
            var toggle = AddToggle(_durationToggles, _layout.DurationParent, $"{range}", $"{from} - {to}");
            toggle.ToggleState = chosen.HasFlag(range);
            toggle.OnClick += isOn => ApplyDurationToggle(range, isOn);
        }
    }

    private void GenerateActivityCategoryFilters(Dictionary<string, bool> categories)
    {
        ClearToggles(_categoryToggles);
        foreach (var category in categories.Keys)
        {
            AddToggle(_categoryToggles, _layout.ActivityCategoryParent, category, category).OnClick += isOn =>
            {
                categories[category] = isOn;
                RefreshButtons();
            };
        }
    }

    private FilterToggle AddToggle(List<FilterToggle> toggles, SceneObject area, string key, string label)
    {
        var toggle = SetDependant(Scope.CloneMaster<FilterToggle>());
        toggle.AppendTo(area);
        toggle.ButtonKey = key;
        toggle.ButtonDisplayName = label;
        toggles.Add(toggle);
        return toggle;
    }

    /// <summary>What the teacher has chosen.</summary>
    public sealed record FilterData
    {
        public AgeGroup AgeGroup { get; set; }

        public DurationFilter DurationFilter { get; set; }

        /// <summary>Has all three groups, if it is there.</summary>
        public Dictionary<DurationGroup, bool>? DurationGroup { get; set; }

        public Dictionary<string, bool>? ActivityCategory { get; set; }

        public string? SearchString { get; set; }

        public int? DropdownIndex { get; set; }
    }
}
