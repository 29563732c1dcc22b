using Client.Layouts.Activities.AlphabetPhonics.UIs.AlphabetSelectionUI;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.AlphabetPhonics;

/// <summary>One letter in the table to choose from.</summary>
public sealed class AlphabetButton(Scope scope) : Physical(scope)
{
    public override object PrefabKey => Assets.Activities.AlphabetPhonics.UIs.AlphabetButton;

    public override bool CanvasObject => true;

    /// <summary>Makes a clone that shows both forms of a letter.</summary>
    public UiToggle Make(char letter, Color color)
    {
        var layout = new AlphabetButtonLayout(CloneInstantiate().SceneObject);
        layout.TextTypesetLabel.Text = $"{letter}{char.ToLowerInvariant(letter)}";
        layout.TextTypesetLabel.Color = color;
        return layout.AlphabetButtonToggle;
    }
}
