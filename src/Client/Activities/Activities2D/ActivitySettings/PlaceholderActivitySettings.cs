/*
 * Puts a title and a continue button captioned "Play" on a shared settings template, and hands
 * that template's button and holders to the base class through overridden properties.
 */
using Client.Layouts.Activities.Common.Physicals.ActivitySettings;
using GameEngine;
using Templates = Client.Assets.Activities.Common.Physicals;

namespace Client.Activities.Activities2D.ActivitySettings;

/// <summary>A settings page for games that have none of their own. Not used at present.</summary>
public sealed class PlaceholderActivitySettings(ActivityMainLoop activity, bool showContinueButton) : ActivitySettings(activity, showContinueButton)
{
    private ActivitySettingsLayout _layout = null!;

    public override object PrefabKey => Templates.ActivitySettings;

    protected override SceneObject PrimaryButtonHolder => _layout.ButtonHolder;

    protected override SceneObject PeripheralButtonHolder => _layout.TogglesHolder;

    protected override UiButton ContinueButton => _layout.ContinueButton;

    public void SetTitle(string title) => _layout.TitleText.Text = title;

    protected override void PostInstantiate()
    {
        // The overridden properties read this layout, so it is built before the base class does
        // its own step and may ask for them.
        _layout = new ActivitySettingsLayout(SceneObject);
        _layout.ContinueButtonText.Text = "Play";
        base.PostInstantiate();
    }
}
