///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Drawing.UI.DrawingHUD.DrawingHUDLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Drawing.UI.DrawingHUD;

/// <summary>
/// Binds the gold star display of a drawing HUD: the award image with its star trail, and six star
/// icons. The icons are available both one by one and as an ordered list, which is built from the
/// single properties once they are set. Both views therefore point at the same image objects.
/// </summary>
public class DrawingHUDLayout
{
	public DrawingHUDLayout(global::GameEngine.SceneObject root)
	{
		GoldStarAwardImage = root.Require("GoldStarAward").Get<global::GameEngine.UiImage>()!;
		// StarTrail is a child of GoldStarAward, so it belongs to the award image and not to the
		// row of icons.
		StarTrailParticleSystem = root.Require("GoldStarAward/StarTrail").Get<global::GameEngine.ParticleSystem>()!;
		GoldStarIcon1Image = root.Require("GoldStarIcons/GoldStarIcon1").Get<global::GameEngine.UiImage>()!;
		GoldStarIcon2Image = root.Require("GoldStarIcons/GoldStarIcon2").Get<global::GameEngine.UiImage>()!;
		GoldStarIcon3Image = root.Require("GoldStarIcons/GoldStarIcon3").Get<global::GameEngine.UiImage>()!;
		GoldStarIcon4Image = root.Require("GoldStarIcons/GoldStarIcon4").Get<global::GameEngine.UiImage>()!;
		GoldStarIcon5Image = root.Require("GoldStarIcons/GoldStarIcon5").Get<global::GameEngine.UiImage>()!;
		GoldStarIcon6Image = root.Require("GoldStarIcons/GoldStarIcon6").Get<global::GameEngine.UiImage>()!;
		// Must come after the six assignments above, because it copies their current values. The
		// order gives a zero-based index: GoldStarIcons[0] is GoldStarIcon1Image and
		// GoldStarIcons[5] is GoldStarIcon6Image.
		GoldStarIcons = [GoldStarIcon1Image, GoldStarIcon2Image, GoldStarIcon3Image, GoldStarIcon4Image, GoldStarIcon5Image, GoldStarIcon6Image];
	}
	
	public global::GameEngine.UiImage GoldStarAwardImage { get; private set; }
	
	public global::GameEngine.ParticleSystem StarTrailParticleSystem { get; private set; }
	
	public global::GameEngine.UiImage GoldStarIcon1Image { get; private set; }
	
	public global::GameEngine.UiImage GoldStarIcon2Image { get; private set; }
	
	public global::GameEngine.UiImage GoldStarIcon3Image { get; private set; }
	
	public global::GameEngine.UiImage GoldStarIcon4Image { get; private set; }
	
	public global::GameEngine.UiImage GoldStarIcon5Image { get; private set; }
	
	public global::GameEngine.UiImage GoldStarIcon6Image { get; private set; }
	
	/// <summary>
	/// The private setter protects the list reference but not its contents; callers share one
	/// mutable List, so adding or removing entries affects every reader.
	/// </summary>
	public global::System.Collections.Generic.List<global::GameEngine.UiImage> GoldStarIcons { get; private set; }
}
