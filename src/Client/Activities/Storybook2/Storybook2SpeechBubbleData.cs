using System.Collections.Generic;
using System.Numerics;
using GameEngine;

namespace Client.Activities.Storybook2;

/// <summary>What somebody in a picture says. The anchors are the bubble's corners, as shares of the open book.</summary>
public sealed class Storybook2SpeechBubbleData
{
    public Vector2 AnchorMin = new(0.5f);
    public Vector2 AnchorMax = new(0.5f);
    public string Text = "Some Dialogue Here";
    public SpeechBubbleDirection Direction;
    public List<AudioClip> AudioClips = [];
}
