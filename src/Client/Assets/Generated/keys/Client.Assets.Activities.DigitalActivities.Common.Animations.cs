///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.Common.Animations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.DigitalActivities.Common;

/// <summary>
/// Names the vocabulary card's animation assets as keys: the controller is 0, and the two flip
/// directions are 1 and 2.
/// </summary>
public enum Animations
{
	VocabFlippableAnimatorController,
	VocabFlipOver,
	VocabFlipDown,
}
