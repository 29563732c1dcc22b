///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Storybook.Misc.StorybookTutorial.StorybookTutorialAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Storybook.Misc.StorybookTutorial;

/// <summary>
/// Holds one shared Client.Animation object for the flip and one for the tap, created once from
/// their name strings; Parameters on this class resolves to the one inherited from ActorAnimations.
/// </summary>
public class StorybookTutorialAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation StorybookTutorialFlip = new("StorybookTutorialFlip");
	public static readonly global::Client.Animation StorybookTutorialTap = new("StorybookTutorialTap");
}
