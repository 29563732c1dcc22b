///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Sequences.UnitStart.Physicals.UnitStart.UnitStart.UnitStartLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Sequences.UnitStart.Physicals.UnitStart.UnitStart;

/// <summary>
/// Binds the unit start sequence to typed properties: a ribbon with a title and an icon root with
/// an image, each of the two groups having its own animator.
/// </summary>
public class UnitStartLayout
{
	public UnitStartLayout(global::GameEngine.SceneObject root)
	{
		PurpleRibbonAnimator = root.Require("PurpleRibbon").Get<global::GameEngine.Animator>()!;
		// The title is a child of the animated ribbon, just as the icon image is a child of the
		// animated icon root.
		TitleText = root.Require("PurpleRibbon/Title").Get<global::GameEngine.UiText>()!;
		UnitIconRootAnimator = root.Require("UnitIconRoot").Get<global::GameEngine.Animator>()!;
		UnitIconImage = root.Require("UnitIconRoot/UnitIcon").Get<global::GameEngine.UiImage>()!;
	}
	
	public global::GameEngine.Animator PurpleRibbonAnimator { get; private set; }
	
	public global::GameEngine.UiText TitleText { get; private set; }
	
	public global::GameEngine.Animator UnitIconRootAnimator { get; private set; }
	
	public global::GameEngine.UiImage UnitIconImage { get; private set; }
}
