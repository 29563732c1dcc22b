///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Drawing.Physicals.Easel.EaselLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Drawing.Physicals.Easel;

/// <summary>
/// Collects the references needed to run an easel: its animator and obstacle, the place for a
/// canvas, the sentence panel, the player and teacher thought bubbles, and the spots around it. The
/// animator and obstacle come from the root, and the rest is found by path beneath the "Easel"
/// child. Nothing here reacts to clicks or starts effects; callers do that through the exposed
/// components. The constructor fills the properties once, so the hierarchy has to be complete
/// beforehand.
/// </summary>
public class EaselLayout
{
	public EaselLayout(global::GameEngine.SceneObject root)
	{
		// This animator belongs to the root. ThoughtBubblesAnimator is a second one, on the
		// ThoughtBubbles object, so triggering one does not address the other.
		EaselAnimator = root.Get<global::GameEngine.Animator>()!;
		EaselNavMeshObstacle = root.Get<global::GameEngine.NavObstacle>()!;
		CanvasParentSceneObject = root.Require("Easel/CanvasParent");
		// The canvas and the raycaster are two components of one "UICanvas" object, which is also
		// the parent of the sentence area and the thought bubbles.
		UICanvasCanvas = root.Require("Easel/UICanvas").Get<global::GameEngine.UiCanvas>()!;
		UICanvasGraphicRaycaster = root.Require("Easel/UICanvas").Get<global::GameEngine.UiRayCaster>()!;
		SentenceArea = root.Require("Easel/UICanvas/SentenceArea");
		// SentenceBack supplies three properties: the scene object here, then its image and its
		// button. Deactivating this object therefore also affects what the other two refer to.
		SentenceImageSceneObject = root.Require("Easel/UICanvas/SentenceArea/SentenceBack");
		SentenceBackgroundImage = root.Require("Easel/UICanvas/SentenceArea/SentenceBack").Get<global::GameEngine.UiImage>()!;
		SentenceBackgroundButton = root.Require("Easel/UICanvas/SentenceArea/SentenceBack").Get<global::GameEngine.UiButton>()!;
		// The text is a sibling of SentenceBack rather than its child, so the background and the
		// text can be addressed independently.
		SentenceText = root.Require("Easel/UICanvas/SentenceArea/Sentence").Get<global::GameEngine.UiText>()!;
		SentenceBorderImage = root.Require("Easel/UICanvas/SentenceArea/Border").Get<global::GameEngine.UiImage>()!;
		ThoughtBubblesAnimator = root.Require("Easel/UICanvas/ThoughtBubbles").Get<global::GameEngine.Animator>()!;
		// Particles, PlayerThought and TeacherThought all hang under ThoughtBubbles, and each is
		// exposed as a scene object.
		ParticlesParent = root.Require("Easel/UICanvas/ThoughtBubbles/Particles");
		PlayerThoughtBubbleParent = root.Require("Easel/UICanvas/ThoughtBubbles/PlayerThought");
		// The player's two choices are exposed as buttons, so callers can attach click handling.
		CorrectButton = root.Require("Easel/UICanvas/ThoughtBubbles/PlayerThought/CorrectButton").Get<global::GameEngine.UiButton>()!;
		IncorrectButton = root.Require("Easel/UICanvas/ThoughtBubbles/PlayerThought/IncorrectButton").Get<global::GameEngine.UiButton>()!;
		TeacherThoughtBubbleParent = root.Require("Easel/UICanvas/ThoughtBubbles/TeacherThought");
		// The teacher's counterparts are plain scene objects, not buttons, so through these
		// properties they can be shown or hidden but offer no click component.
		TeacherCorrectIcon = root.Require("Easel/UICanvas/ThoughtBubbles/TeacherThought/TeacherCorrectIcon");
		TeacherIncorrectIcon = root.Require("Easel/UICanvas/ThoughtBubbles/TeacherThought/TeacherIncorrectIcon");
		// The artist, teacher, player, interaction and camera points are kept as transforms, since
		// what matters about them is where they are.
		ArtistSpot = root.Require("Easel/ArtistSpot").Transform;
		TeacherSpot = root.Require("Easel/TeacherSpot").Transform;
		PlayerSpot = root.Require("Easel/PlayerSpot").Transform;
		InteractionPointTransform = root.Require("Easel/InteractionPoint").Transform;
		// The digit 5 belongs to the object's name in the path and does not appear in the property
		// name, so search for the path when renaming the object.
		PaintSplatEffectParticleSystem = root.Require("Easel/PaintSplatEffect5").Get<global::GameEngine.ParticleSystem>()!;
		CameraSpot = root.Require("Easel/CameraSpot").Transform;
	}
	
	public global::GameEngine.Animator EaselAnimator { get; private set; }
	
	public global::GameEngine.NavObstacle EaselNavMeshObstacle { get; private set; }
	
	public global::GameEngine.SceneObject CanvasParentSceneObject { get; private set; }
	
	public global::GameEngine.UiCanvas UICanvasCanvas { get; private set; }
	
	public global::GameEngine.UiRayCaster UICanvasGraphicRaycaster { get; private set; }
	
	public global::GameEngine.SceneObject SentenceArea { get; private set; }
	
	public global::GameEngine.SceneObject SentenceImageSceneObject { get; private set; }
	
	public global::GameEngine.UiImage SentenceBackgroundImage { get; private set; }
	
	public global::GameEngine.UiButton SentenceBackgroundButton { get; private set; }
	
	public global::GameEngine.UiText SentenceText { get; private set; }
	
	public global::GameEngine.UiImage SentenceBorderImage { get; private set; }
	
	public global::GameEngine.Animator ThoughtBubblesAnimator { get; private set; }
	
	public global::GameEngine.SceneObject ParticlesParent { get; private set; }
	
	public global::GameEngine.SceneObject PlayerThoughtBubbleParent { get; private set; }
	
	public global::GameEngine.UiButton CorrectButton { get; private set; }
	
	public global::GameEngine.UiButton IncorrectButton { get; private set; }
	
	public global::GameEngine.SceneObject TeacherThoughtBubbleParent { get; private set; }
	
	public global::GameEngine.SceneObject TeacherCorrectIcon { get; private set; }
	
	public global::GameEngine.SceneObject TeacherIncorrectIcon { get; private set; }
	
	public global::GameEngine.Transform ArtistSpot { get; private set; }
	
	public global::GameEngine.Transform TeacherSpot { get; private set; }
	
	public global::GameEngine.Transform PlayerSpot { get; private set; }
	
	public global::GameEngine.Transform InteractionPointTransform { get; private set; }
	
	public global::GameEngine.ParticleSystem PaintSplatEffectParticleSystem { get; private set; }
	
	public global::GameEngine.Transform CameraSpot { get; private set; }
}
