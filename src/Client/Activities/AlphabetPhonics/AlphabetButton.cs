using Client.Layouts.Activities.AlphabetPhonics.UIs.AlphabetSelectionUI;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.AlphabetPhonics;

/// <summary>The button of one letter in the alphabet selection.</summary>
public sealed class AlphabetButton(Scope scope) : Physical(scope)
{
    private AlphabetButtonLayout _layout = null!;

    public override object PrefabKey => Assets.Activities.AlphabetPhonics.UIs.AlphabetButton;

    public override bool CanvasObject => true;

    public UiToggle Toggle => _layout.AlphabetButtonToggle;

    /// <summary>The letter of the button. The label shows it in upper and in lower case.</summary>
    public char Alphabet
    {
        get;
        set
        {
            field = value;
            _layout.TextTypesetLabel.Text = $"{char.ToUpperInvariant(value)}{char.ToLowerInvariant(value)}";
        }
    }

    public Color Color
    {
        get => _layout.TextTypesetLabel.Color;
        set => _layout.TextTypesetLabel.Color = value;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new AlphabetButtonLayout(SceneObject);
    }
}
