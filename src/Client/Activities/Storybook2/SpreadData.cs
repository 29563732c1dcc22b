using System.Collections.Generic;
using GameEngine;

namespace Client.Activities.Storybook2;

/// <summary>The authored speech bubbles and tappable regions that lie over the picture of a spread.</summary>
public sealed class SpreadData : AuthoredAsset
{
    public List<Storybook2SpeechBubbleData> SpeechBubbles = [];
    public List<Storybook2InteractableData> Interactables = [];
}
