using GameEngine;

namespace Client.Activities.DigitalActivities.LetsCount;

/// <summary>The looks of one run.</summary>
public sealed record LetsCountAssets(Sprite BackgroundImage, Sprite InsetImage, Sprite IconImage, Sprite ShapeImage);
