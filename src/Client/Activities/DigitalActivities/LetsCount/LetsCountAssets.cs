using GameEngine;

namespace Client.Activities.DigitalActivities.LetsCount;

/// <summary>The pictures of one run of the counting game.</summary>
public sealed record LetsCountAssets(Sprite BackgroundImage, Sprite InsetImage, Sprite IconImage, Sprite ShapeImage);
