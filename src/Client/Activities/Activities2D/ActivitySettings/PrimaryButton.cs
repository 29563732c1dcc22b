using Client.Layouts.Activities.Common.Physicals.ActivitySettingsButton;
using Tech.Engine;
using Templates = Client.Assets.Activities.Common.Physicals;

namespace Client.Activities.Activities2D.ActivitySettings;

/// <summary>One of the ways to play a game.</summary>
public sealed class PrimaryButton(string text, object imageKey, Scope scope, object highlightedImageKey)
    : ActivitySettingsButton(scope, imageKey, highlightedImageKey)
{
    private ActivitySettingsButtonLayout _layout = null!;

    public override ActivitySettings.ButtonType Type => ActivitySettings.ButtonType.Primary;

    public override object PrefabKey => Templates.ActivitySettingsButton;

    public override void Highlight(bool shouldHighlight) => _layout.Image.Sprite = Sprites[shouldHighlight ? 1 : 0];

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new ActivitySettingsButtonLayout(SceneObject);
        _layout.ButtonText.Text = text;
        _layout.ActivitySettingsButton.Clicked += Press;
        Highlight(false);
    }
}
