using System.Collections.Generic;
using System.Numerics;
using GameEngine;

namespace Client.Activities.Storybook2;

/// <summary>The authored place, text and narration of one speech bubble.</summary>
public sealed class Storybook2SpeechBubbleData
{
    /// <summary>The size applies only while both anchors lie in one point, as in a new record. The position is not used at present.</summary>
    public Rect Rect = new(0, 0, 200, 150);

    /// <summary>The lower left corner, as a fraction of the spread area.</summary>
    public Vector2 AnchorMin = new(0.5f);

    /// <summary>The upper right corner, as a fraction of the spread area.</summary>
    public Vector2 AnchorMax = new(0.5f);

    public string Text = "Some Dialogue Here";
    public SpeechBubbleDirection Direction;

    /// <summary>The clips that are played, in this order, when the bubble is tapped.</summary>
    public List<AudioClip> AudioClips = [];

    /// <summary>Not used at present.</summary>
    public bool HasImage = true;
}
