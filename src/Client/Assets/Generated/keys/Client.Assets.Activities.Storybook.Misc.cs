///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Storybook.Misc.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Storybook;

/// <summary>
/// Collects storybook keys that share no single topic: buttons, background, HUD and tutorial
/// pieces, with the three tutorial entries last, at 6 to 8.
/// </summary>
public enum Misc
{
	Button,
	Buttons,
	QuestionMark,
	StorybookBackgroud,
	StorybookHud,
	StorybookRecordButton,
	StorybookTutorial,
	StorybookTutorialFlip,
	StorybookTutorialTap,
}
