using Client.Layouts.Activities.Common.Physicals.SettingsToggle;
using GameEngine;
using Tech.Engine;
using Templates = Client.Assets.Activities.Common.Physicals;

namespace Client.Activities.Activities2D.ActivitySettings;

/// <summary>A button that shows whether an option is on. It starts on, and its owner switches it when it is pressed.</summary>
public sealed class PeripheralButton : ActivitySettingsButton
{
    private readonly bool _hasCustomSprites;
    private SettingsToggleLayout _layout = null!;

    /// <summary>Creates a button with a single picture, which is grey while the option is on. Not used at present.</summary>
    public PeripheralButton(object imageKey, Scope scope) : base(scope, imageKey)
    {
    }

    /// <summary>Creates a button with two pictures for each state, of which the second is shown while the button is pressed.</summary>
    public PeripheralButton(object unpressedKey, object pressedKey, object offUnpressedKey, object offPressedKey, Scope scope)
        : base(scope, unpressedKey, pressedKey, offUnpressedKey, offPressedKey) => _hasCustomSprites = true;

    public bool IsToggledOn { get; private set; } = true;

    public override ActivitySettings.ButtonType Type => ActivitySettings.ButtonType.Peripheral;

    public override object PrefabKey => Templates.SettingsToggle;

    /// <returns>Whether the option is on afterwards.</returns>
    public bool Toggle()
    {
        SetState(!IsToggledOn);
        return IsToggledOn;
    }

    public void SetState(bool isOn)
    {
        IsToggledOn = isOn;
        if (!_hasCustomSprites)
        {
            _layout.Image.Color = isOn ? Grey : Color.White;
            return;
        }

        _layout.Image.Sprite = Sprites[isOn ? 0 : 2];
        _layout.SettingsToggleButton.PressedSprite = Sprites[isOn ? 1 : 3];
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new SettingsToggleLayout(SceneObject);
        _layout.Image.Sprite = Sprites[0];
        _layout.SettingsToggleButton.Clicked += BounceAndTrigger;
        SetState(true);
    }
}
