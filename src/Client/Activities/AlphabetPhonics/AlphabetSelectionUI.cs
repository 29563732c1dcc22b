using Client.Activities.Common;
using Client.Layouts.Activities.AlphabetPhonics.UIs.AlphabetSelectionUI;
using Client.Localisation;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.AlphabetPhonics;

/// <summary>Shows the alphabet, with the letter that was presented last switched on.</summary>
public sealed class AlphabetSelectionUI(Scope scope) : SingleSelectionUI<char>(scope)
{
    private static char _remembered = 'A';

    private readonly AlphabetButton _button = new(scope);

    public override object PrefabKey => Assets.Activities.AlphabetPhonics.UIs.AlphabetSelectionUI;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        var layout = new AlphabetSelectionUILayout(SceneObject);
        layout.TitleTeacherDashboardText.Text = Strings.Curriculum.Selection.PhonicsTitle;
        Selected += static letter => _remembered = letter;
        Offer([.. AlphabetPhonicsHelper.Alphabets], _remembered, layout.OverviewToggleGroup, layout.ButtonTeacherDashboardButton, MakeToggle);
    }

    private UiToggle MakeToggle(char letter, Color color)
    {
        var button = (AlphabetButton)_button.CloneInstantiate();
        button.Alphabet = letter;
        button.Color = color;
        return button.Toggle;
    }
}
