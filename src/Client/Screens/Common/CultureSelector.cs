/*
 * Lets the user pick a UI language and a variety of English in two grids, and publishes the picks
 * only on confirmation. Loading brings in the master grids and the fonts, then PostInstantiate
 * clones the grids into the dialog and preselects the current settings. Grid changes only update
 * the two Selected properties. AcceptAndClose compares these with the settings in force and raises
 * events for the differences, while Close drops them.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.Layouts.Screens.Popups.CultureSelector.CultureSelector;
using Client.Localisation;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.Localisation;

namespace Client.Screens.Common;

/// <summary>A dialog for choosing the UI language and the variety of English that is taught. It reports new choices without applying them.</summary>
/// <remarks>The instance that its owner creates is a master. Clone it each time the dialog is shown.</remarks>
public sealed class CultureSelector(Scope scope, IEnumerable<Language> cultures) : Physical(scope)
{
    /// <summary>
    /// Copied, so that the sequence is enumerated once and later changes to the caller's collection
    /// have no effect here.
    /// </summary>
    private readonly List<Language> _cultures = [.. cultures];
    private readonly GridSelector<Language> _languageGridMaster = new(scope);
    private readonly GridSelector<TeachingCulture> _teachingGridMaster = new(scope);

    public event Action<Language>? CultureSelected;

    /// <summary>Raised when another variety of English has been chosen, before <see cref="CultureSelected"/> if both have changed.</summary>
    public event Action<TeachingCulture>? TeacherCultureSelected;

    public override object PrefabKey => Assets.Screens.Popups_.CultureSelector.CultureSelector;

    public override bool CanvasObject => true;

    public Language SelectedUiLanguage { get; private set; }

    public TeachingCulture SelectedTeachingLanguage { get; private set; }

    public void Close() => Delete();

    /// <summary>
    /// Raises an event only for a choice that differs from the setting in force now, so confirming
    /// an untouched dialog just closes it.
    /// </summary>
    public void AcceptAndClose()
    {
        if (SelectedTeachingLanguage != LocalisationManager.TeachingCulture)
            TeacherCultureSelected?.Invoke(SelectedTeachingLanguage);
        // The language is read after the handlers of the first event have run, so a change they
        // make to it counts in this comparison.
        if (SelectedUiLanguage != LocalisationManager.Language)
            CultureSelected?.Invoke(SelectedUiLanguage);
        Delete();
    }

    protected override IEnumerator LoadInternal()
    {
        var masters = new Barrier("Culture grids");
        foreach (var master in new Physical[] { _languageGridMaster, _teachingGridMaster })
        {
            // A master whose loading has already begun or ended is skipped, so that it is not
            // loaded a second time.
            if (master.State == PhysicalState.NotLoaded)
                masters.Add(master.Load);
        }

        // Both masters must be ready before PostInstantiate clones them.
        yield return masters;
        yield return NativeNameFonts.Load();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        var layout = new CultureSelectorLayout(SceneObject);
        layout.CloseButton.Clicked += Close;
        layout.CancelButton.OnClick += Close;
        layout.ConfirmButton.OnClick += AcceptAndClose;

        var languages = PlaceGrid(_languageGridMaster, layout.CultureButtonHolder);
        foreach (var language in _cultures)
            languages.AddValue(language.GetCultureName(), language);
        // Set directly, since the grid's change handler is attached only further down. Without
        // this, confirming without a click would compare the enum's default value with the current
        // language.
        SelectedUiLanguage = LocalisationManager.Language;
        languages.SelectedValue = SelectedUiLanguage;
        languages.ValueChanged += LanguageGridSelectorOnValueChanged;

        var teaching = PlaceGrid(_teachingGridMaster, layout.CurriculumButtonHolder);
        foreach (var culture in Enum.GetValues<TeachingCulture>())
            teaching.AddValue(culture.GetCultureName(), culture);
        SelectedTeachingLanguage = LocalisationManager.TeachingCulture;
        teaching.SelectedValue = SelectedTeachingLanguage;
        teaching.ValueChanged += TeachingGridSelectorOnValueChanged;

        SceneObject.Get<UiRect>()!.AnchoredPosition = Vector2.Zero;
    }

    /// <summary>
    /// Clones a master into its holder and ties the clone to this dialog, so the master itself
    /// stays unplaced and can serve the next dialog.
    /// </summary>
    private GridSelector<T> PlaceGrid<T>(GridSelector<T> master, SceneObject holder)
    {
        var grid = master.Clone(holder.Transform.Position);
        grid.SetParentAndReset(holder);
        // Otherwise the grid would live as long as the scope.
        return SetDependant(grid);
    }

    private void LanguageGridSelectorOnValueChanged(Language language) => SelectedUiLanguage = language;

    private void TeachingGridSelectorOnValueChanged(TeachingCulture culture) => SelectedTeachingLanguage = culture;
}
