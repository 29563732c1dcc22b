///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Common.UITutorial.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Common;

/// <summary>
/// Names the tutorial assets as keys; the last one shares the enum's name and is written
/// UITutorial.UITutorial.
/// </summary>
public enum UITutorial
{
	Additive,
	MonkeyTutorial,
	TutorialHand,
	TutorialHighlight,
	TutorialOverlay,
	UITutorial,
}
