using System.Collections.Generic;
using GameEngine;

namespace Client.Activities.Storybook2;

/// <summary>What lies on the picture of a spread.</summary>
public sealed class SpreadData : AuthoredAsset
{
    public List<Storybook2SpeechBubbleData> SpeechBubbles = [];
}
