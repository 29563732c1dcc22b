/*
 * Connects the common settings page to the memory game's own prefab: it names the prefab, and
 * answers the base class's requests for the button holders and the continue button from the layout
 * wrapped around the instance.
 */
using Client.Layouts.Activities.MemoryMatch.Settings.MemoryMatchActivitySettings;
using GameEngine;
using SettingsPage = Client.Activities.Activities2D.ActivitySettings.ActivitySettings;
using Templates = Client.Assets.Activities.MemoryMatch_.Settings;

namespace Client.Activities.Activities2D.MemoryMatch.Physicals;

/// <summary>The settings page of the memory game, on which the content of the cards is chosen.</summary>
public sealed class MemoryMatchActivitySettings(ActivityMainLoop activity, bool showContinueButton) : SettingsPage(activity, showContinueButton)
{
    private MemoryMatchActivitySettingsLayout _layout = null!;

    public override object PrefabKey => Templates.MemoryMatchActivitySettings;

    protected override SceneObject PrimaryButtonHolder => _layout.ButtonHolder;

    protected override SceneObject PeripheralButtonHolder => _layout.PeripheralHolder;

    protected override UiButton ContinueButton => _layout.ContinueButton;

    protected override void PostInstantiate()
    {
        // Comes before the base call, because the overrides above read _layout, which is null
        // until here.
        _layout = new MemoryMatchActivitySettingsLayout(SceneObject);
        base.PostInstantiate();
    }
}
