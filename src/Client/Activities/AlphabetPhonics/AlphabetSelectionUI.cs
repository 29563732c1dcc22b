/*
 * Offers the 26 capital letters as toggles for a single choice. Once the prefab exists,
 * PostInstantiate sets the title and hands the letters to Offer, with MakeToggle as the maker of
 * their toggles. A static field carries the choice over to the next instance.
 */
using Client.Activities.Common;
using Client.Layouts.Activities.AlphabetPhonics.UIs.AlphabetSelectionUI;
using Client.Localisation;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.AlphabetPhonics;

/// <summary>The alphabet from which the teacher chooses a letter. The letter that was chosen last is preselected.</summary>
public sealed class AlphabetSelectionUI(Scope scope) : SingleSelectionUI<char>(scope)
{
    /// <summary>
    /// Shared by all instances, so it outlives the widget. Until a letter has been selected, A is
    /// preselected.
    /// </summary>
    private static char _lastSelected = 'A';

    private readonly AlphabetButton _button = new(scope);

    public override object PrefabKey => Assets.Activities.AlphabetPhonics.UIs.AlphabetSelectionUI;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        var layout = new AlphabetSelectionUILayout(SceneObject);
        layout.TitleTeacherDashboardText.Text = Strings.Curriculum.Selection.PhonicsTitle;
        Selected += static letter => _lastSelected = letter;
        Offer([.. AlphabetPhonicsHelper.Alphabets], _lastSelected, layout.OverviewToggleGroup, layout.ButtonTeacherDashboardButton, MakeToggle);
    }

    private UiToggle MakeToggle(char letter, Color color)
    {
        // The letter and colour belong to the button, so each toggle needs a clone of its own.
        var button = _button.Clone();
        button.Alphabet = letter;
        button.Color = color;
        return button.Toggle;
    }
}
