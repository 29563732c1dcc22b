///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.World.Physicals.Actors.Robot.RobotWorldCanvas.RobotWorldCanvasLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.World.Physicals.Actors.Robot.RobotWorldCanvas;

/// <summary>
/// Holds the parts of the robot's world canvas: its root, the face, and the activity display with
/// its prompt text and speech image. The constructor resolves them all once from the canvas root.
/// </summary>
public class RobotWorldCanvasLayout
{
	public RobotWorldCanvasLayout(global::GameEngine.SceneObject root)
	{
		RobotWorldCanvasSceneObject = root;
		// RobotFace and FaceImage are separate children of the root, the first kept as an object
		// and the second as an image component.
		RobotFace = root.Require("RobotFace");
		FaceImage = root.Require("FaceImage").Get<global::GameEngine.UiImage>()!;
		ActivityDisplaySceneObject = root.Require("ActivityDisplay");
		// The spelling of SentenceBackroundImage is part of the lookup path, so it can change only
		// together with the object's name.
		PromptText = root.Require("ActivityDisplay/SentenceBackroundImage/PromptText").Get<global::GameEngine.UiText>()!;
		SpeechFrontImage = root.Require("ActivityDisplay/SpeechFront").Get<global::GameEngine.UiImage>()!;
	}
	
	public global::GameEngine.SceneObject RobotWorldCanvasSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject RobotFace { get; private set; }
	
	public global::GameEngine.UiImage FaceImage { get; private set; }
	
	public global::GameEngine.SceneObject ActivityDisplaySceneObject { get; private set; }
	
	public global::GameEngine.UiText PromptText { get; private set; }
	
	public global::GameEngine.UiImage SpeechFrontImage { get; private set; }
}
