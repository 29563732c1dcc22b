///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.SpellFighting.UI.FighterHeader.FighterHeaderLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.SpellFighting.UI.FighterHeader;

/// <summary>
/// Binds the header of a fighter: monster pictures, goal, health bar and the area for phonics
/// content. The constructor resolves each component from the root or a named child, then builds two
/// lists that let callers treat the monster part and the health part as groups. Those lists share
/// their references with the single properties.
/// </summary>
public class FighterHeaderLayout
{
	public FighterHeaderLayout(global::GameEngine.SceneObject root)
	{
		Rect = root.Get<global::GameEngine.UiRect>()!;
		Button = root.Get<global::GameEngine.UiButton>()!;
		MonsterBgSignImage = root.Require("BgSign").Get<global::GameEngine.UiImage>()!;
		MonsterBgWhiteImage = root.Require("BgWhite").Get<global::GameEngine.UiImage>()!;
		GoalImage = root.Require("GoalImage").Get<global::GameEngine.UiImage>()!;
		GoalText = root.Require("GoalText").Get<global::GameEngine.UiText>()!;
		HealthBack = root.Require("HealthBack").Get<global::GameEngine.UiImage>()!;
		// HealthBar comes from the child named "Health", without the suffix its property carries.
		HealthBar = root.Require("Health").Get<global::GameEngine.UiImage>()!;
		HealthBorder = root.Require("HealthBorder").Get<global::GameEngine.UiImage>()!;
		PhonicsContent = root.Require("Phonics/PhonicsContent").Get<global::GameEngine.UiRect>()!;
		// The list is typed to Component because it mixes a button with images. It must follow the
		// assignments above, since it copies their current references. GoalText belongs to neither
		// list, so group changes do not reach it.
		MonsterUI = [Button, GoalImage, MonsterBgSignImage, MonsterBgWhiteImage];
		HealthUI = [HealthBack, HealthBar, HealthBorder];
	}
	
	public global::GameEngine.UiRect Rect { get; private set; }
	
	public global::GameEngine.UiButton Button { get; private set; }
	
	public global::GameEngine.UiImage MonsterBgSignImage { get; private set; }
	
	public global::GameEngine.UiImage MonsterBgWhiteImage { get; private set; }
	
	public global::GameEngine.UiImage GoalImage { get; private set; }
	
	public global::GameEngine.UiText GoalText { get; private set; }
	
	public global::GameEngine.UiImage HealthBack { get; private set; }
	
	public global::GameEngine.UiImage HealthBar { get; private set; }
	
	public global::GameEngine.UiImage HealthBorder { get; private set; }
	
	public global::GameEngine.UiRect PhonicsContent { get; private set; }
	
	public global::System.Collections.Generic.List<global::GameEngine.Component> MonsterUI { get; private set; }
	
	public global::System.Collections.Generic.List<global::GameEngine.UiImage> HealthUI { get; private set; }
}
