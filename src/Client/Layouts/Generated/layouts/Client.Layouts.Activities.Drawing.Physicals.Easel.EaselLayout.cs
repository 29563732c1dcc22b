///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Drawing.Physicals.Easel.EaselLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Drawing.Physicals.Easel;

public class EaselLayout
{
	public EaselLayout(global::GameEngine.SceneObject root)
	{
		EaselAnimator = root.Get<global::GameEngine.Animator>()!;
		EaselNavMeshObstacle = root.Get<global::GameEngine.NavObstacle>()!;
		CanvasParentSceneObject = root.Find("Easel/CanvasParent")!;
		UICanvasCanvas = root.Find("Easel/UICanvas")!.Get<global::GameEngine.UiCanvas>()!;
		UICanvasGraphicRaycaster = root.Find("Easel/UICanvas")!.Get<global::GameEngine.UiRayCaster>()!;
		SentenceArea = root.Find("Easel/UICanvas/SentenceArea")!;
		SentenceImageSceneObject = root.Find("Easel/UICanvas/SentenceArea/SentenceBack")!;
		SentenceBackgroundImage = root.Find("Easel/UICanvas/SentenceArea/SentenceBack")!.Get<global::GameEngine.UiImage>()!;
		SentenceBackgroundButton = root.Find("Easel/UICanvas/SentenceArea/SentenceBack")!.Get<global::GameEngine.UiButton>()!;
		SentenceText = root.Find("Easel/UICanvas/SentenceArea/Sentence")!.Get<global::GameEngine.UiText>()!;
		SentenceBorderImage = root.Find("Easel/UICanvas/SentenceArea/Border")!.Get<global::GameEngine.UiImage>()!;
		ThoughtBubblesAnimator = root.Find("Easel/UICanvas/ThoughtBubbles")!.Get<global::GameEngine.Animator>()!;
		ParticlesParent = root.Find("Easel/UICanvas/ThoughtBubbles/Particles")!;
		PlayerThoughtBubbleParent = root.Find("Easel/UICanvas/ThoughtBubbles/PlayerThought")!;
		CorrectButton = root.Find("Easel/UICanvas/ThoughtBubbles/PlayerThought/CorrectButton")!.Get<global::GameEngine.UiButton>()!;
		IncorrectButton = root.Find("Easel/UICanvas/ThoughtBubbles/PlayerThought/IncorrectButton")!.Get<global::GameEngine.UiButton>()!;
		TeacherThoughtBubbleParent = root.Find("Easel/UICanvas/ThoughtBubbles/TeacherThought")!;
		TeacherCorrectIcon = root.Find("Easel/UICanvas/ThoughtBubbles/TeacherThought/TeacherCorrectIcon")!;
		TeacherIncorrectIcon = root.Find("Easel/UICanvas/ThoughtBubbles/TeacherThought/TeacherIncorrectIcon")!;
		ArtistSpot = root.Find("Easel/ArtistSpot")!.Transform;
		TeacherSpot = root.Find("Easel/TeacherSpot")!.Transform;
		PlayerSpot = root.Find("Easel/PlayerSpot")!.Transform;
		InteractionPointTransform = root.Find("Easel/InteractionPoint")!.Transform;
		PaintSplatEffectParticleSystem = root.Find("Easel/PaintSplatEffect5")!.Get<global::GameEngine.ParticleSystem>()!;
		CameraSpot = root.Find("Easel/CameraSpot")!.Transform;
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
