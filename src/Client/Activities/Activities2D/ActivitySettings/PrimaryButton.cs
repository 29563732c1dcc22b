using System;
using Client.Layouts.Activities.Common.Physicals.ActivitySettingsButton;
using Tech.Engine;
using Templates = Client.Assets.Activities.Common.Physicals;

namespace Client.Activities.Activities2D.ActivitySettings;

/// <summary>A button that chooses one mode of a game.</summary>
public sealed class PrimaryButton : ActivitySettingsButton
{
    private readonly string _text;
    private ActivitySettingsButtonLayout _layout = null!;

    /// <param name="text">The caption below the picture.</param>
    /// <param name="imageKey">The picture.</param>
    /// <param name="scope">The owner of the button and its pictures.</param>
    /// <param name="highlightedImageKey">The picture while the button is highlighted; null keeps the usual one.</param>
    /// <param name="onPress">Called at each press.</param>
    public PrimaryButton(string text, object imageKey, Scope scope, object? highlightedImageKey = null, Action? onPress = null)
        : base(scope, highlightedImageKey == null ? [imageKey] : [imageKey, highlightedImageKey])
    {
        _text = text;
        OnPressed += onPress;
    }

    public override ActivitySettings.ButtonType Type => ActivitySettings.ButtonType.Primary;

    public override object PrefabKey => Templates.ActivitySettingsButton;

    public void Press() => BounceAndTrigger();

    public override void Highlight(bool shouldHighlight) => _layout.Image.Sprite = shouldHighlight ? Sprites[^1] : Sprites[0];

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new ActivitySettingsButtonLayout(SceneObject);
        _layout.ButtonText.Text = _text;
        _layout.ActivitySettingsButton.Clicked += Press;
        Highlight(false);
    }
}
