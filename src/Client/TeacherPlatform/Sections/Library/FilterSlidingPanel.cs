/*
 * Lets a teacher edit a working copy of FilterData, held in _choices, and hands a copy of it to
 * OnApply when the panel has been hidden. SetFilters must be called before the panel is shown: it
 * stores the choices, hides the controls that are not offered and rebuilds the toggles for
 * durations and categories. Clicks change _choices first, and RefreshButtons then writes the state
 * back to the controls. Age groups and duration ranges are bit flags, whereas duration groups and
 * categories are dictionaries of booleans.
 */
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

/// <summary>A panel in which the teacher filters a list. It reports the choices when it is hidden. Not used at present.</summary>
public sealed class FilterSlidingPanel : SlidingPanel
{
    private LibraryFilterSlidingPanelLayout _layout = null!;
    private FilterData _choices = null!;
    private List<FilterToggle> _durationToggles = null!;
    private List<FilterToggle> _categoryToggles = null!;

    /// <summary>
    /// Creates a toggle in the scope to serve as the master that AddToggle clones.
    /// </summary>
    public FilterSlidingPanel(Scope scope) : base(scope) => _ = new FilterToggle(scope);

    public event Action<FilterData>? OnApply;

    public override object PrefabKey => Keys.LibraryFilterSlidingPanel;

    /// <summary>
    /// The order carries meaning: position i stands for the age group with the value 1 &lt;&lt; i,
    /// so the four toggles stand for 1, 2, 4 and 8.
    /// </summary>
    private TeacherDashboardToggle[] AgeToggles => [_layout.AgeGroup1Toggle, _layout.AgeGroup2Toggle, _layout.AgeGroup3Toggle, _layout.AgeGroup4Toggle];

    /// <summary>
    /// The position of a toggle is the numeric value of its DurationGroup, so the order must match
    /// that enum.
    /// </summary>
    private TeacherDashboardToggle[] GroupToggles => [_layout.DurationGroup1Toggle, _layout.DurationGroup2Toggle, _layout.DurationGroup3Toggle];

    /// <summary>Shows the controls for the given filters and hides those for filters that are null.</summary>
    /// <param name="data">
    /// The current choices. The panel copies them, except for the duration groups, which it changes directly.
    /// If the categories are null, the panel keeps its previous ones.
    /// </param>
    /// <param name="includeAge">Whether to offer age groups.</param>
    /// <param name="includeLibraryDuration">Whether to offer ranges of minutes.</param>
    public void SetFilters(FilterData data, bool includeAge, bool includeLibraryDuration)
    {
        // The with expression copies only the top level of the record, so the categories get a
        // dictionary of their own, while the duration groups remain shared with the caller.
        // Keeping the previous categories when none are given also keeps them in step with the
        // existing toggles, whose handlers write to that same dictionary.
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
        // Comes last, because it sets the state of the category toggles that were created just
        // before.
        RefreshButtons();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new LibraryFilterSlidingPanelLayout(SceneObject);
        // SetFilters reads the previous categories from this object, so it must exist before the
        // first call.
        _choices = new FilterData();
        _durationToggles = [];
        _categoryToggles = [];
        // A filter that is null is not offered, and stays null when its hidden control changes.
        _layout.SearchInputField.Changed += text => _choices.SearchString = _choices.SearchString == null ? null : text.Trim();
        _layout.UnitDropdown.Changed += unit => _choices.DropdownIndex = _choices.DropdownIndex == null ? null : unit;
        foreach (var (i, toggle) in AgeToggles.Index())
            toggle.OnClick += () => ApplyAgeGroupToggle((AgeGroup)(1 << i), toggle.ToggleState);
        foreach (var (i, toggle) in GroupToggles.Index())
            toggle.OnClick += () => ApplyDurationGroupToggle((DurationGroup)i);
    }

    /// <summary>
    /// Passes a new record, so that later changes to its simple values do not reach the receiver.
    /// The dictionaries inside are still the panel's own.
    /// </summary>
    protected override void PostHide() => OnApply?.Invoke(_choices with { });

    /// <summary>
    /// Adds or removes one bit and leaves the others alone: with flags 5, setting 2 gives 7, and
    /// clearing 4 gives 1.
    /// </summary>
    private static int SetFlag(int flags, int flag, bool isSet) => isSet ? flags | flag : flags & ~flag;

    private static void ClearToggles(List<FilterToggle> toggles)
    {
        toggles.ForEach(static toggle => toggle.Delete());
        toggles.Clear();
    }

    /// <summary>
    /// Writes _choices to the controls. The duration range toggles are left out: they get their
    /// state in GenerateDurationFilters, and change through clicks after that. A null dropdown
    /// index shows the first entry but stays null in _choices.
    /// </summary>
    private void RefreshButtons()
    {
        _layout.SearchInputField.Text = _choices.SearchString ?? "";
        _layout.UnitDropdown.Value = _choices.DropdownIndex ?? 0;
        foreach (var (i, toggle) in AgeToggles.Index())
            toggle.ToggleState = _choices.AgeGroup.HasFlag((AgeGroup)(1 << i));
        foreach (var (i, toggle) in GroupToggles.Index())
            toggle.ToggleState = _choices.DurationGroup?.GetValueOrDefault((DurationGroup)i) == true;
        // Category toggles exist only once categories have been given, and SetFilters never
        // replaces those with null, so the dictionary is present whenever this loop has something
        // to do.
        foreach (var toggle in _categoryToggles)
            toggle.ToggleState = _choices.ActivityCategory!.GetValueOrDefault(toggle.ButtonKey);
    }

    private void ApplyAgeGroupToggle(AgeGroup group, bool isOn)
    {
        _choices.AgeGroup = (AgeGroup)SetFlag((int)_choices.AgeGroup, (int)group, isOn);
        RefreshButtons();
    }

    private void ApplyDurationToggle(DurationFilter range, bool isOn)
    {
        _choices.DurationFilter = (DurationFilter)SetFlag((int)_choices.DurationFilter, (int)range, isOn);
        RefreshButtons();
    }

    private void ApplyDurationGroupToggle(DurationGroup group)
    {
        // Flips the stored value and does not read the toggle; a group missing from the dictionary
        // counts as off and so becomes on. This changes the caller's dictionary too. It must not
        // be null, which holds as long as the controls are hidden for null.
        _choices.DurationGroup![group] = !_choices.DurationGroup.GetValueOrDefault(group);
        RefreshButtons();
    }

    private void GenerateDurationFilters(DurationFilter selected)
    {
        ClearToggles(_durationToggles);
        // None and All are not single ranges: GetRange throws for All because it has several bits
        // set, and for None it would return the same minutes as for Group1.
        foreach (var range in Enum.GetValues<DurationFilter>().Where(static range => range is not (DurationFilter.None or DurationFilter.All)))
        {
            // For example, Group3 has the value 4, which is bit 2, so the label reads 11 - 15.
            var (from, to) = range.GetRange();
            var toggle = AddToggle(_durationToggles, _layout.DurationParent, $"{range}", $"{from} - {to}");
            toggle.ToggleState = selected.HasFlag(range);
            toggle.OnClick += isOn => ApplyDurationToggle(range, isOn);
        }
    }

    /// <summary>
    /// The handlers write straight into the given dictionary, so it must be the one in _choices;
    /// with any other, the clicks would not reach OnApply.
    /// </summary>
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

    private FilterToggle AddToggle(List<FilterToggle> toggles, SceneObject parent, string key, string label)
    {
        var toggle = SetDependant(Scope.CloneMaster<FilterToggle>());
        toggle.AppendTo(parent);
        toggle.ButtonKey = key;
        // Assigning the label also measures it and sets the width of the toggle.
        toggle.ButtonDisplayName = label;
        toggles.Add(toggle);
        return toggle;
    }

    /// <summary>The teacher's choices in the filter panel.</summary>
    public sealed record FilterData
    {
        public AgeGroup AgeGroup { get; set; }

        public DurationFilter DurationFilter { get; set; }

        /// <summary>Whether each of the three duration groups is selected; null if they are not offered.</summary>
        public Dictionary<DurationGroup, bool>? DurationGroup { get; set; }

        /// <summary>
        /// Whether each category is selected, by its name, which also serves as the label of its
        /// toggle; null if categories are not offered.
        /// </summary>
        public Dictionary<string, bool>? ActivityCategory { get; set; }

        /// <summary>
        /// The trimmed search text; empty if nothing is searched for, null if the search is not
        /// offered.
        /// </summary>
        public string? SearchString { get; set; }

        public int? DropdownIndex { get; set; }
    }
}
