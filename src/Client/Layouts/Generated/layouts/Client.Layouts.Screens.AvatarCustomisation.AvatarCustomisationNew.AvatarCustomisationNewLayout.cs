///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.AvatarCustomisation.AvatarCustomisationNew.AvatarCustomisationNewLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.AvatarCustomisation.AvatarCustomisationNew;

/// <summary>
/// Gives typed access to the widgets of the avatar customisation screen, so that callers need not
/// repeat scene path strings. The constructor does all the work: it starts from the given root,
/// follows fixed slash-separated paths under HeaderPanel, BottomPanel, MirrorPanel and RightPanel,
/// and stores either the object found or one component taken from it. Nothing is looked up again
/// later and the setters are private, so each property keeps the reference found at construction.
/// The class has no behaviour beyond that: it attaches no listeners and sets no widget values.
/// </summary>
public class AvatarCustomisationNewLayout
{
	/// <summary>
	/// Needs the hierarchy under root to be in place before the call, because each path is resolved
	/// here and not on first use. Paths are relative to root and leave out root's own name. They
	/// are plain strings, so the compiler does not notice when a scene object is renamed or moved
	/// and the matching path is left behind.
	/// </summary>
	public AvatarCustomisationNewLayout(global::GameEngine.SceneObject root)
	{
		// The trailing ! only silences the nullable warning on the result of Get and adds no
		// runtime check. Should Get yield null, that null would be stored in a property typed as
		// non-nullable and would surface only where the property is used. The same holds for the
		// other component lookups in this constructor.
		PointsText = root.Require("HeaderPanel/Points/bar/text").Get<global::GameEngine.UiText>()!;
		// Parent of the seven category entries resolved below. It is kept as a plain SceneObject,
		// with no component taken from it.
		HeaderIconGroup = root.Require("HeaderPanel/IconGroupHeader");
		// Each category is resolved twice by one path, first for the object and then for its
		// UiToggle. HeaderColour and HeaderColourToggle, for example, both come from
		// HeaderPanel/IconGroupHeader/Colour, so a path change has to be made in both lines or the
		// pair would point at different objects.
		HeaderColour = root.Require("HeaderPanel/IconGroupHeader/Colour");
		HeaderColourToggle = root.Require("HeaderPanel/IconGroupHeader/Colour").Get<global::GameEngine.UiToggle>()!;
		HeaderHair = root.Require("HeaderPanel/IconGroupHeader/Hair");
		HeaderHairToggle = root.Require("HeaderPanel/IconGroupHeader/Hair").Get<global::GameEngine.UiToggle>()!;
		HeaderHats = root.Require("HeaderPanel/IconGroupHeader/Hats");
		HeaderHatsToggle = root.Require("HeaderPanel/IconGroupHeader/Hats").Get<global::GameEngine.UiToggle>()!;
		HeaderTop = root.Require("HeaderPanel/IconGroupHeader/Top");
		HeaderTopToggle = root.Require("HeaderPanel/IconGroupHeader/Top").Get<global::GameEngine.UiToggle>()!;
		// The scene object is called Pants while the properties say Bottom. The string has to
		// follow the scene name, so renaming the properties must leave it alone.
		HeaderBottom = root.Require("HeaderPanel/IconGroupHeader/Pants");
		HeaderBottomToggle = root.Require("HeaderPanel/IconGroupHeader/Pants").Get<global::GameEngine.UiToggle>()!;
		HeaderShoes = root.Require("HeaderPanel/IconGroupHeader/Shoes");
		HeaderShoesToggle = root.Require("HeaderPanel/IconGroupHeader/Shoes").Get<global::GameEngine.UiToggle>()!;
		HeaderExtras = root.Require("HeaderPanel/IconGroupHeader/Extras");
		HeaderExtrasToggle = root.Require("HeaderPanel/IconGroupHeader/Extras").Get<global::GameEngine.UiToggle>()!;
		// The scene name here is ButtonCart, not Buy. Button and Animator sit on this same object,
		// whereas the exit and revert entries below expose only their UiButton.
		BuyButton = root.Require("BottomPanel/ButtonGroup/ButtonCart").Get<global::GameEngine.UiButton>()!;
		BuyButtonAnimator = root.Require("BottomPanel/ButtonGroup/ButtonCart").Get<global::GameEngine.Animator>()!;
		ExitButton = root.Require("BottomPanel/ButtonGroup/ButtonExit").Get<global::GameEngine.UiButton>()!;
		RevertButton = root.Require("BottomPanel/ButtonGroup/ButtonRevert").Get<global::GameEngine.UiButton>()!;
		// Despite the name, this is a UiPicture component on the CharacterRenderer object, not a
		// renderer type; code that wants to change what the mirror shows works through that
		// picture.
		CharacterRenderer = root.Require("MirrorPanel/CharacterRenderer").Get<global::GameEngine.UiPicture>()!;
		// Resolved from the object named Border, which is a sibling of CharacterRenderer under
		// MirrorPanel and not its parent.
		MirrorFrame = root.Require("MirrorPanel/Border");
		// Ancestor of the skin, eye and hair colour controls resolved below, up to HairColour6Red.
		// GenericPanel is its sibling under RightPanel, so the two panels can be handled
		// separately.
		ColourPanel = root.Require("RightPanel/ColourPanel");
		SkinColourSlider = root.Require("RightPanel/ColourPanel/SliderSkincolour").Get<global::GameEngine.UiSlider>()!;
		// The handle is a descendant of the slider object and is kept as a SceneObject. The spaces
		// in "Handle Slide Area" are part of the scene name and must stay in the path.
		SkinColourSliderHandle = root.Require("RightPanel/ColourPanel/SliderSkincolour/Handle Slide Area/Handle");
		// The first swatch of the skin group is exposed three ways: as object, toggle and sound.
		// Swatches 2 to 6 are exposed only as toggle and sound, so code that needs the object of a
		// later swatch finds no property for it here.
		Colour1Skin1 = root.Require("RightPanel/ColourPanel/IconGroupSkincolour/Colour1Skin1");
		Colour1Skin1Toggle = root.Require("RightPanel/ColourPanel/IconGroupSkincolour/Colour1Skin1").Get<global::GameEngine.UiToggle>()!;
		// The sound component is taken from the same object as the toggle, so each swatch has its
		// own WorldUISound property, and a change meant for the whole group has to be applied to
		// all six.
		Colour1Skin1WorldUISound = root.Require("RightPanel/ColourPanel/IconGroupSkincolour/Colour1Skin1").Get<global::Client.FMOD.WorldUISound>()!;
		Colour2Skin2Toggle = root.Require("RightPanel/ColourPanel/IconGroupSkincolour/Colour2Skin2").Get<global::GameEngine.UiToggle>()!;
		Colour2Skin2WorldUISound = root.Require("RightPanel/ColourPanel/IconGroupSkincolour/Colour2Skin2").Get<global::Client.FMOD.WorldUISound>()!;
		Colour3Skin3Toggle = root.Require("RightPanel/ColourPanel/IconGroupSkincolour/Colour3Skin3").Get<global::GameEngine.UiToggle>()!;
		Colour3Skin3WorldUISound = root.Require("RightPanel/ColourPanel/IconGroupSkincolour/Colour3Skin3").Get<global::Client.FMOD.WorldUISound>()!;
		Colour4Skin4Toggle = root.Require("RightPanel/ColourPanel/IconGroupSkincolour/Colour4Skin4").Get<global::GameEngine.UiToggle>()!;
		Colour4Skin4WorldUISound = root.Require("RightPanel/ColourPanel/IconGroupSkincolour/Colour4Skin4").Get<global::Client.FMOD.WorldUISound>()!;
		Colour5Skin5Toggle = root.Require("RightPanel/ColourPanel/IconGroupSkincolour/Colour5Skin5").Get<global::GameEngine.UiToggle>()!;
		Colour5Skin5WorldUISound = root.Require("RightPanel/ColourPanel/IconGroupSkincolour/Colour5Skin5").Get<global::Client.FMOD.WorldUISound>()!;
		Colour6Skin6Toggle = root.Require("RightPanel/ColourPanel/IconGroupSkincolour/Colour6Skin6").Get<global::GameEngine.UiToggle>()!;
		Colour6Skin6WorldUISound = root.Require("RightPanel/ColourPanel/IconGroupSkincolour/Colour6Skin6").Get<global::Client.FMOD.WorldUISound>()!;
		// Eye colours follow the skin pattern with a slider and handle of their own and a separate
		// IconGroupEyecolour parent, so skin and eye controls share no widget.
		EyesColourSlider = root.Require("RightPanel/ColourPanel/SliderEyecolour").Get<global::GameEngine.UiSlider>()!;
		EyesColourSliderHandle = root.Require("RightPanel/ColourPanel/SliderEyecolour/Handle Slide Area/Handle");
		Colour1EyeBlack = root.Require("RightPanel/ColourPanel/IconGroupEyecolour/Colour1EyeBlack");
		Colour1EyeBlackToggle = root.Require("RightPanel/ColourPanel/IconGroupEyecolour/Colour1EyeBlack").Get<global::GameEngine.UiToggle>()!;
		Colour1EyeBlackWorldUISound = root.Require("RightPanel/ColourPanel/IconGroupEyecolour/Colour1EyeBlack").Get<global::Client.FMOD.WorldUISound>()!;
		Colour2EyeBrownToggle = root.Require("RightPanel/ColourPanel/IconGroupEyecolour/Colour2EyeBrown").Get<global::GameEngine.UiToggle>()!;
		Colour2EyeBrownWorldUISound = root.Require("RightPanel/ColourPanel/IconGroupEyecolour/Colour2EyeBrown").Get<global::Client.FMOD.WorldUISound>()!;
		Colour3EyeHazelToggle = root.Require("RightPanel/ColourPanel/IconGroupEyecolour/Colour3EyeHazel").Get<global::GameEngine.UiToggle>()!;
		Colour3EyeHazelWorldUISound = root.Require("RightPanel/ColourPanel/IconGroupEyecolour/Colour3EyeHazel").Get<global::Client.FMOD.WorldUISound>()!;
		Colour4EyeGreenToggle = root.Require("RightPanel/ColourPanel/IconGroupEyecolour/Colour4EyeGreen").Get<global::GameEngine.UiToggle>()!;
		Colour4EyeGreenWorldUISound = root.Require("RightPanel/ColourPanel/IconGroupEyecolour/Colour4EyeGreen").Get<global::Client.FMOD.WorldUISound>()!;
		Colour5EyeBlueToggle = root.Require("RightPanel/ColourPanel/IconGroupEyecolour/Colour5EyeBlue").Get<global::GameEngine.UiToggle>()!;
		Colour5EyeBlueWorldUISound = root.Require("RightPanel/ColourPanel/IconGroupEyecolour/Colour5EyeBlue").Get<global::Client.FMOD.WorldUISound>()!;
		Colour6EyeGreyToggle = root.Require("RightPanel/ColourPanel/IconGroupEyecolour/Colour6EyeGrey").Get<global::GameEngine.UiToggle>()!;
		Colour6EyeGreyWorldUISound = root.Require("RightPanel/ColourPanel/IconGroupEyecolour/Colour6EyeGrey").Get<global::Client.FMOD.WorldUISound>()!;
		// The HairColour prefix exists only on the properties; the scene objects are named
		// Colour1Blonde, Colour3Orange and so on. What ties them to hair is the
		// IconGroupHaircolour segment of the path. Unlike skin and eyes, this group has no slider
		// property.
		HairColour1Blonde = root.Require("RightPanel/ColourPanel/IconGroupHaircolour/Colour1Blonde");
		HairColour1BlondeToggle = root.Require("RightPanel/ColourPanel/IconGroupHaircolour/Colour1Blonde").Get<global::GameEngine.UiToggle>()!;
		HairColour1BlondeWorldUISound = root.Require("RightPanel/ColourPanel/IconGroupHaircolour/Colour1Blonde").Get<global::Client.FMOD.WorldUISound>()!;
		// Orange, numbered 3, is assigned before Brown, numbered 2. The number is part of the
		// scene name and does not follow assignment order. Each lookup starts again from root and
		// uses no earlier property, so no line here depends on the one before it.
		HairColour3OrangeToggle = root.Require("RightPanel/ColourPanel/IconGroupHaircolour/Colour3Orange").Get<global::GameEngine.UiToggle>()!;
		HairColour3OrangeWorldUISound = root.Require("RightPanel/ColourPanel/IconGroupHaircolour/Colour3Orange").Get<global::Client.FMOD.WorldUISound>()!;
		HairColour2BrownToggle = root.Require("RightPanel/ColourPanel/IconGroupHaircolour/Colour2Brown").Get<global::GameEngine.UiToggle>()!;
		HairColour2BrownWorldUISound = root.Require("RightPanel/ColourPanel/IconGroupHaircolour/Colour2Brown").Get<global::Client.FMOD.WorldUISound>()!;
		HairColour4DBrownToggle = root.Require("RightPanel/ColourPanel/IconGroupHaircolour/Colour4DBrown").Get<global::GameEngine.UiToggle>()!;
		HairColour4DBrownWorldUISound = root.Require("RightPanel/ColourPanel/IconGroupHaircolour/Colour4DBrown").Get<global::Client.FMOD.WorldUISound>()!;
		HairColour5BlackToggle = root.Require("RightPanel/ColourPanel/IconGroupHaircolour/Colour5Black").Get<global::GameEngine.UiToggle>()!;
		HairColour5BlackWorldUISound = root.Require("RightPanel/ColourPanel/IconGroupHaircolour/Colour5Black").Get<global::Client.FMOD.WorldUISound>()!;
		HairColour6RedToggle = root.Require("RightPanel/ColourPanel/IconGroupHaircolour/Colour6Red").Get<global::GameEngine.UiToggle>()!;
		HairColour6RedWorldUISound = root.Require("RightPanel/ColourPanel/IconGroupHaircolour/Colour6Red").Get<global::Client.FMOD.WorldUISound>()!;
		// Root of the second right-hand panel. Its title and scrolling icon grid are exposed as
		// general-purpose parts, with no property for a single icon, unlike the colour panel with
		// its fixed swatches.
		GenericPanel = root.Require("RightPanel/GenericPanel");
		GenericPanelTitle = root.Require("RightPanel/GenericPanel/Title").Get<global::GameEngine.UiText>()!;
		// The UiRect and the ScrollRectSnap come from one object, ScrollViewExtras. Although its
		// name mentions extras, the properties treat it as the generic scroll view, so the path
		// must keep the scene name.
		GenericScrollView = root.Require("RightPanel/GenericPanel/ScrollViewExtras").Get<global::GameEngine.UiRect>()!;
		GenericScrollRectSnap = root.Require("RightPanel/GenericPanel/ScrollViewExtras").Get<global::ScrollRectSnap>()!;
		// Content lies inside Viewport, and IconGroup lies inside Content. GenericContent and
		// GenericIconGroupRect are therefore the rects of two different objects, parent and child,
		// and resizing one is not the same as resizing the other.
		GenericContent = root.Require("RightPanel/GenericPanel/ScrollViewExtras/Viewport/Content").Get<global::GameEngine.UiRect>()!;
		GenericIconGroupRect = root.Require("RightPanel/GenericPanel/ScrollViewExtras/Viewport/Content/IconGroup").Get<global::GameEngine.UiRect>()!;
		// Grid, toggle group and GenericIconGroupRect share the IconGroup object, so three
		// properties describe one container: its rect, its cell arrangement and its toggle
		// grouping.
		GenericLayoutGroup = root.Require("RightPanel/GenericPanel/ScrollViewExtras/Viewport/Content/IconGroup").Get<global::GameEngine.UiGrid>()!;
		GenericToggleGroup = root.Require("RightPanel/GenericPanel/ScrollViewExtras/Viewport/Content/IconGroup").Get<global::GameEngine.UiToggleGroup>()!;
	}
	
	/// <summary>
	/// Text of the object at Points/bar/text. The parent objects are not exposed, so only the text
	/// component can be reached through this property.
	/// </summary>
	public global::GameEngine.UiText PointsText { get; private set; }
	
	public global::GameEngine.SceneObject HeaderIconGroup { get; private set; }
	
	public global::GameEngine.SceneObject HeaderColour { get; private set; }
	
	public global::GameEngine.UiToggle HeaderColourToggle { get; private set; }
	
	public global::GameEngine.SceneObject HeaderHair { get; private set; }
	
	public global::GameEngine.UiToggle HeaderHairToggle { get; private set; }
	
	public global::GameEngine.SceneObject HeaderHats { get; private set; }
	
	public global::GameEngine.UiToggle HeaderHatsToggle { get; private set; }
	
	public global::GameEngine.SceneObject HeaderTop { get; private set; }
	
	public global::GameEngine.UiToggle HeaderTopToggle { get; private set; }
	
	public global::GameEngine.SceneObject HeaderBottom { get; private set; }
	
	public global::GameEngine.UiToggle HeaderBottomToggle { get; private set; }
	
	public global::GameEngine.SceneObject HeaderShoes { get; private set; }
	
	public global::GameEngine.UiToggle HeaderShoesToggle { get; private set; }
	
	public global::GameEngine.SceneObject HeaderExtras { get; private set; }
	
	public global::GameEngine.UiToggle HeaderExtrasToggle { get; private set; }
	
	public global::GameEngine.UiButton BuyButton { get; private set; }
	
	/// <summary>
	/// Belongs to the same object as BuyButton, so it animates the cart button itself and not the
	/// surrounding ButtonGroup.
	/// </summary>
	public global::GameEngine.Animator BuyButtonAnimator { get; private set; }
	
	public global::GameEngine.UiButton ExitButton { get; private set; }
	
	public global::GameEngine.UiButton RevertButton { get; private set; }
	
	public global::GameEngine.UiPicture CharacterRenderer { get; private set; }
	
	public global::GameEngine.SceneObject MirrorFrame { get; private set; }
	
	public global::GameEngine.SceneObject ColourPanel { get; private set; }
	
	public global::GameEngine.UiSlider SkinColourSlider { get; private set; }
	
	/// <summary>
	/// Scene object of the knob, not a component; anything needed from it, such as an image or
	/// rect, has to be fetched by the caller.
	/// </summary>
	public global::GameEngine.SceneObject SkinColourSliderHandle { get; private set; }
	
	public global::GameEngine.SceneObject Colour1Skin1 { get; private set; }
	
	public global::GameEngine.UiToggle Colour1Skin1Toggle { get; private set; }
	
	public global::Client.FMOD.WorldUISound Colour1Skin1WorldUISound { get; private set; }
	
	/// <summary>
	/// From here on the skin swatches have no SceneObject property; only Colour1Skin1 has one.
	/// </summary>
	public global::GameEngine.UiToggle Colour2Skin2Toggle { get; private set; }
	
	public global::Client.FMOD.WorldUISound Colour2Skin2WorldUISound { get; private set; }
	
	public global::GameEngine.UiToggle Colour3Skin3Toggle { get; private set; }
	
	public global::Client.FMOD.WorldUISound Colour3Skin3WorldUISound { get; private set; }
	
	public global::GameEngine.UiToggle Colour4Skin4Toggle { get; private set; }
	
	public global::Client.FMOD.WorldUISound Colour4Skin4WorldUISound { get; private set; }
	
	public global::GameEngine.UiToggle Colour5Skin5Toggle { get; private set; }
	
	public global::Client.FMOD.WorldUISound Colour5Skin5WorldUISound { get; private set; }
	
	public global::GameEngine.UiToggle Colour6Skin6Toggle { get; private set; }
	
	public global::Client.FMOD.WorldUISound Colour6Skin6WorldUISound { get; private set; }
	
	public global::GameEngine.UiSlider EyesColourSlider { get; private set; }
	
	public global::GameEngine.SceneObject EyesColourSliderHandle { get; private set; }
	
	public global::GameEngine.SceneObject Colour1EyeBlack { get; private set; }
	
	public global::GameEngine.UiToggle Colour1EyeBlackToggle { get; private set; }
	
	public global::Client.FMOD.WorldUISound Colour1EyeBlackWorldUISound { get; private set; }
	
	public global::GameEngine.UiToggle Colour2EyeBrownToggle { get; private set; }
	
	public global::Client.FMOD.WorldUISound Colour2EyeBrownWorldUISound { get; private set; }
	
	public global::GameEngine.UiToggle Colour3EyeHazelToggle { get; private set; }
	
	public global::Client.FMOD.WorldUISound Colour3EyeHazelWorldUISound { get; private set; }
	
	public global::GameEngine.UiToggle Colour4EyeGreenToggle { get; private set; }
	
	public global::Client.FMOD.WorldUISound Colour4EyeGreenWorldUISound { get; private set; }
	
	public global::GameEngine.UiToggle Colour5EyeBlueToggle { get; private set; }
	
	public global::Client.FMOD.WorldUISound Colour5EyeBlueWorldUISound { get; private set; }
	
	public global::GameEngine.UiToggle Colour6EyeGreyToggle { get; private set; }
	
	public global::Client.FMOD.WorldUISound Colour6EyeGreyWorldUISound { get; private set; }
	
	/// <summary>
	/// Object of the first hair swatch, matching Colour1Skin1 and Colour1EyeBlack as the one swatch
	/// per group that is exposed as an object.
	/// </summary>
	public global::GameEngine.SceneObject HairColour1Blonde { get; private set; }
	
	public global::GameEngine.UiToggle HairColour1BlondeToggle { get; private set; }
	
	public global::Client.FMOD.WorldUISound HairColour1BlondeWorldUISound { get; private set; }
	
	public global::GameEngine.UiToggle HairColour3OrangeToggle { get; private set; }
	
	public global::Client.FMOD.WorldUISound HairColour3OrangeWorldUISound { get; private set; }
	
	public global::GameEngine.UiToggle HairColour2BrownToggle { get; private set; }
	
	public global::Client.FMOD.WorldUISound HairColour2BrownWorldUISound { get; private set; }
	
	public global::GameEngine.UiToggle HairColour4DBrownToggle { get; private set; }
	
	public global::Client.FMOD.WorldUISound HairColour4DBrownWorldUISound { get; private set; }
	
	public global::GameEngine.UiToggle HairColour5BlackToggle { get; private set; }
	
	public global::Client.FMOD.WorldUISound HairColour5BlackWorldUISound { get; private set; }
	
	public global::GameEngine.UiToggle HairColour6RedToggle { get; private set; }
	
	public global::Client.FMOD.WorldUISound HairColour6RedWorldUISound { get; private set; }
	
	public global::GameEngine.SceneObject GenericPanel { get; private set; }
	
	public global::GameEngine.UiText GenericPanelTitle { get; private set; }
	
	public global::GameEngine.UiRect GenericScrollView { get; private set; }
	
	/// <summary>
	/// ScrollRectSnap is declared in the global namespace, not in GameEngine, so it is one of the
	/// program's own components and not an engine type.
	/// </summary>
	public global::ScrollRectSnap GenericScrollRectSnap { get; private set; }
	
	public global::GameEngine.UiRect GenericContent { get; private set; }
	
	public global::GameEngine.UiRect GenericIconGroupRect { get; private set; }
	
	public global::GameEngine.UiGrid GenericLayoutGroup { get; private set; }
	
	public global::GameEngine.UiToggleGroup GenericToggleGroup { get; private set; }
}
