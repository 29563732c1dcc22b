using System;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Layouts.Activities.Storybook2.Physicals.Storybook2SpeechBubble;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.Storybook2;

/// <summary>What somebody in the picture says.</summary>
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

    /// <summary>Makes a clone that lies on the book.</summary>
    public Storybook2SpeechBubble Spawn(Storybook2SpeechBubbleData data, UiRect book)
    {
        var bubble = (Storybook2SpeechBubble)CloneInstantiate();
        bubble.SetParent(book.SceneObject, worldPositionStays: false);
        var rect = bubble._layout.SpeechBubbleRectTransform;
        rect.AnchorMin = data.AnchorMin;
        rect.AnchorMax = data.AnchorMax;
        rect.OffsetMin = Vector2.Zero;
        rect.OffsetMax = Vector2.Zero;
        bubble.Text = data.Text;
        bubble.SetDirection(data.Direction);
        return bubble;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new Storybook2SpeechBubbleLayout(SceneObject);
        _layout.SpeechBubbleButton.Clicked += () =>
        {
            Flourish.Bounce(SceneObject);
            BubbleClicked?.Invoke();
        };
    }

    private void SetDirection(SpeechBubbleDirection direction)
    {
        var right = direction is SpeechBubbleDirection.UpperRight or SpeechBubbleDirection.LowerRight;
        var lower = direction is SpeechBubbleDirection.LowerLeft or SpeechBubbleDirection.LowerRight;
        _layout.Image.Transform.LocalScale = new Vector3(right ? -1 : 1, lower ? -1 : 1, 1);
        _layout.Text.Transform.Position = _layout.TextAnchor.Transform.Position;
    }
}
