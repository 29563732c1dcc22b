using Client.Layouts.Activities.Common.Physicals.SettingsToggle;
using Tech.Engine;
using Templates = Client.Assets.Activities.Common.Physicals;

namespace Client.Activities.Activities2D.ActivitySettings;

/// <summary>Switches something on and off. It starts on; its owner decides when it changes.</summary>
public sealed class PeripheralButton(object unpressedKey, object pressedKey, object offUnpressedKey, object offPressedKey, Scope scope)
    : ActivitySettingsButton(scope, unpressedKey, pressedKey, offUnpressedKey, offPressedKey)
{
    private SettingsToggleLayout _layout = null!;

    public bool IsToggledOn { get; private set; }

    public override ActivitySettings.ButtonType Type => ActivitySettings.ButtonType.Peripheral;

    public override object PrefabKey => Templates.SettingsToggle;

    /// <returns>Whether it is on now.</returns>
    public bool Toggle()
    {
        SetState(!IsToggledOn);
        return IsToggledOn;
    }

    public void SetState(bool isOn)
    {
        IsToggledOn = isOn;
        _layout.Image.Sprite = Sprites[isOn ? 0 : 2];
        _layout.SettingsToggleButton.PressedSprite = Sprites[isOn ? 1 : 3];
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new SettingsToggleLayout(SceneObject);
        _layout.SettingsToggleButton.Clicked += Press;
        SetState(true);
    }
}
