///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Storybook2.Physicals.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Storybook2;

/// <summary>
/// Names the second storybook's UI pieces, from SpreadThumb at 0 to StorybookPageOverview at 5; the
/// older storybook's comparable keys are in Misc.
/// </summary>
public enum Physicals
{
	SpreadThumb,
	Storybook2InvisibleButton,
	Storybook2SpeechBubble,
	Storybook2UI,
	StorybookOverviewSelectionOutline,
	StorybookPageOverview,
}
