/*
 * Shows a bubble's text and picture through a layout that PostInstantiate binds, so the text,
 * direction and rectangle can be used only after instantiation, while BubbleClicked can be
 * subscribed to earlier.
 */
using System;
using Client.Activities.Activities2D;
using Client.Layouts.Activities.Storybook2.Physicals.Storybook2SpeechBubble;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.Storybook2;

/// <summary>A speech bubble over the picture of a spread, which can be tapped.</summary>
public sealed class Storybook2SpeechBubble(Scope scope) : Physical(scope)
{
    private Storybook2SpeechBubbleLayout _layout = null!;

    public event Action? BubbleClicked;

    public override object PrefabKey => Assets.Activities.Storybook2.Physicals.Storybook2SpeechBubble;

    public override bool CanvasObject => true;

    public string Text
    {
        get => _layout.Text.Text;
        set => _layout.Text.Text = value;
    }

    public UiRect Rect => _layout.SpeechBubbleRectTransform;

    public void SetText(string text) => Text = text;

    /// <summary>
    /// The picture is mirrored by a negative scale, so LowerRight gives (-1, -1, 1) and LowerLeft
    /// (1, -1, 1). The text's own scale is not set; only its position changes, after the mirroring.
    /// </summary>
    public void SetDirection(SpeechBubbleDirection direction) =>
        Storybook2Overlay.SetBubbleDirection(_layout.Image.Transform, _layout.TextAnchor.Transform, _layout.Text.Transform, direction);

    /// <summary>Not used at present.</summary>
    public void SetRectTransformWidthHeight(float width, float height) => Storybook2Overlay.SetSize(Rect, width, height);

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new Storybook2SpeechBubbleLayout(SceneObject);
        // The bounce is started before the event is raised, and also when nothing is subscribed.
        _layout.SpeechBubbleButton.Clicked += () =>
        {
            Flourish.Bounce(SceneObject);
            BubbleClicked?.Invoke();
        };
    }
}
