///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.Common.Animations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Activities.DigitalActivities.Common;

public enum Animations
{
	VocabFlippableAnimatorController,
	VocabFlipOver,
	VocabFlipDown,
}
