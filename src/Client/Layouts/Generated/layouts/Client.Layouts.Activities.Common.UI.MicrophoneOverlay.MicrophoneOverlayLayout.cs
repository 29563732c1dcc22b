///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Common.UI.MicrophoneOverlay.MicrophoneOverlayLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Common.UI.MicrophoneOverlay;

/// <summary>
/// Collects the references needed to drive a microphone overlay, resolving them all when it is
/// constructed. The root is expected to hold three branches: MainPanel with a timer image,
/// SpeechRecordBar with an animated sign and eighteen sound columns, and SpeechRecordQuestion with
/// two answer buttons. Each column is exposed as its own property and again as an element of
/// BarTransforms, which is filled last from those properties. The class starts no recording and
/// changes no visuals; that is left to whoever reads the references.
/// </summary>
public class MicrophoneOverlayLayout
{
	public MicrophoneOverlayLayout(global::GameEngine.SceneObject root)
	{
		// Each branch's top object is exposed as a plain SceneObject beside the components found
		// deeper in it, so a caller can act on the branch as a whole as well as on its parts.
		MainPanelSceneObject = root.Require("MainPanel");
		TimerImage = root.Require("MainPanel/Timer").Get<global::GameEngine.UiImage>()!;
		SpeechRecordBarSceneObject = root.Require("SpeechRecordBar");
		SignSceneObject = root.Require("SpeechRecordBar/Sign");
		// The animator is on Sign itself, while the image taken next is on its child SignImage, so
		// the two references belong to different objects.
		SignAnimator = root.Require("SpeechRecordBar/Sign").Get<global::GameEngine.Animator>()!;
		SignImageImage = root.Require("SpeechRecordBar/Sign/SignImage").Get<global::GameEngine.UiImage>()!;
		// The first column carries no number in its scene name, yet its property is numbered 0;
		// from the next one on, the number in brackets equals the property's number, so
		// "SoundColumn (1)" becomes SoundColumn1RectTransform.
		SoundColumn0RectTransform = root.Require("SpeechRecordBar/RecordBar/Screen/SoundColumn").Get<global::GameEngine.UiRect>()!;
		SoundColumn1RectTransform = root.Require("SpeechRecordBar/RecordBar/Screen/SoundColumn (1)").Get<global::GameEngine.UiRect>()!;
		SoundColumn2RectTransform = root.Require("SpeechRecordBar/RecordBar/Screen/SoundColumn (2)").Get<global::GameEngine.UiRect>()!;
		SoundColumn3RectTransform = root.Require("SpeechRecordBar/RecordBar/Screen/SoundColumn (3)").Get<global::GameEngine.UiRect>()!;
		SoundColumn4RectTransform = root.Require("SpeechRecordBar/RecordBar/Screen/SoundColumn (4)").Get<global::GameEngine.UiRect>()!;
		SoundColumn5RectTransform = root.Require("SpeechRecordBar/RecordBar/Screen/SoundColumn (5)").Get<global::GameEngine.UiRect>()!;
		SoundColumn6RectTransform = root.Require("SpeechRecordBar/RecordBar/Screen/SoundColumn (6)").Get<global::GameEngine.UiRect>()!;
		SoundColumn7RectTransform = root.Require("SpeechRecordBar/RecordBar/Screen/SoundColumn (7)").Get<global::GameEngine.UiRect>()!;
		SoundColumn8RectTransform = root.Require("SpeechRecordBar/RecordBar/Screen/SoundColumn (8)").Get<global::GameEngine.UiRect>()!;
		SoundColumn9RectTransform = root.Require("SpeechRecordBar/RecordBar/Screen/SoundColumn (9)").Get<global::GameEngine.UiRect>()!;
		SoundColumn10RectTransform = root.Require("SpeechRecordBar/RecordBar/Screen/SoundColumn (10)").Get<global::GameEngine.UiRect>()!;
		SoundColumn11RectTransform = root.Require("SpeechRecordBar/RecordBar/Screen/SoundColumn (11)").Get<global::GameEngine.UiRect>()!;
		SoundColumn12RectTransform = root.Require("SpeechRecordBar/RecordBar/Screen/SoundColumn (12)").Get<global::GameEngine.UiRect>()!;
		SoundColumn13RectTransform = root.Require("SpeechRecordBar/RecordBar/Screen/SoundColumn (13)").Get<global::GameEngine.UiRect>()!;
		SoundColumn14RectTransform = root.Require("SpeechRecordBar/RecordBar/Screen/SoundColumn (14)").Get<global::GameEngine.UiRect>()!;
		SoundColumn15RectTransform = root.Require("SpeechRecordBar/RecordBar/Screen/SoundColumn (15)").Get<global::GameEngine.UiRect>()!;
		SoundColumn16RectTransform = root.Require("SpeechRecordBar/RecordBar/Screen/SoundColumn (16)").Get<global::GameEngine.UiRect>()!;
		// This is the highest column number, which makes eighteen columns counting 0. Adding a
		// column to the scene takes a lookup here, a property for it and an entry in
		// BarTransforms, because nothing enumerates the children of Screen.
		SoundColumn17RectTransform = root.Require("SpeechRecordBar/RecordBar/Screen/SoundColumn (17)").Get<global::GameEngine.UiRect>()!;
		SpeechRecordQuestionSceneObject = root.Require("SpeechRecordQuestion");
		// The answer buttons are requested as TeacherDashboardButton and not as the engine's
		// UiButton, so the scene objects must carry that widget type.
		DidWellButton = root.Require("SpeechRecordQuestion/DidWell").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		TryAgainButton = root.Require("SpeechRecordQuestion/TryAgain").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// The list must be built after the column lookups, since it copies the references out of
		// those properties and would otherwise hold nulls. Its order is not numeric: index 0 is
		// column 0, indexes 1 to 8 are columns 10 to 17, and indexes 9 to 17 are columns 1 to 9.
		// For example, BarTransforms[1] is SoundColumn10RectTransform and BarTransforms[9] is
		// SoundColumn1RectTransform. Code that needs a column by its number should use the
		// numbered property.
		BarTransforms = [SoundColumn0RectTransform, SoundColumn10RectTransform, SoundColumn11RectTransform, SoundColumn12RectTransform, SoundColumn13RectTransform, SoundColumn14RectTransform, SoundColumn15RectTransform, SoundColumn16RectTransform, SoundColumn17RectTransform, SoundColumn1RectTransform, SoundColumn2RectTransform, SoundColumn3RectTransform, SoundColumn4RectTransform, SoundColumn5RectTransform, SoundColumn6RectTransform, SoundColumn7RectTransform, SoundColumn8RectTransform, SoundColumn9RectTransform];
	}
	
	public global::GameEngine.SceneObject MainPanelSceneObject { get; private set; }
	
	public global::GameEngine.UiImage TimerImage { get; private set; }
	
	public global::GameEngine.SceneObject SpeechRecordBarSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject SignSceneObject { get; private set; }
	
	public global::GameEngine.Animator SignAnimator { get; private set; }
	
	public global::GameEngine.UiImage SignImageImage { get; private set; }
	
	public global::GameEngine.UiRect SoundColumn0RectTransform { get; private set; }
	
	public global::GameEngine.UiRect SoundColumn1RectTransform { get; private set; }
	
	public global::GameEngine.UiRect SoundColumn2RectTransform { get; private set; }
	
	public global::GameEngine.UiRect SoundColumn3RectTransform { get; private set; }
	
	public global::GameEngine.UiRect SoundColumn4RectTransform { get; private set; }
	
	public global::GameEngine.UiRect SoundColumn5RectTransform { get; private set; }
	
	public global::GameEngine.UiRect SoundColumn6RectTransform { get; private set; }
	
	public global::GameEngine.UiRect SoundColumn7RectTransform { get; private set; }
	
	public global::GameEngine.UiRect SoundColumn8RectTransform { get; private set; }
	
	public global::GameEngine.UiRect SoundColumn9RectTransform { get; private set; }
	
	public global::GameEngine.UiRect SoundColumn10RectTransform { get; private set; }
	
	public global::GameEngine.UiRect SoundColumn11RectTransform { get; private set; }
	
	public global::GameEngine.UiRect SoundColumn12RectTransform { get; private set; }
	
	public global::GameEngine.UiRect SoundColumn13RectTransform { get; private set; }
	
	public global::GameEngine.UiRect SoundColumn14RectTransform { get; private set; }
	
	public global::GameEngine.UiRect SoundColumn15RectTransform { get; private set; }
	
	public global::GameEngine.UiRect SoundColumn16RectTransform { get; private set; }
	
	public global::GameEngine.UiRect SoundColumn17RectTransform { get; private set; }
	
	public global::GameEngine.SceneObject SpeechRecordQuestionSceneObject { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton DidWellButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton TryAgainButton { get; private set; }
	
	/// <summary>
	/// Holds the same UiRect references as the numbered properties, so a change made through one is
	/// seen through the other. The private setter protects the list reference only; callers can
	/// still add, remove or reorder its elements.
	/// </summary>
	public global::System.Collections.Generic.List<global::GameEngine.UiRect> BarTransforms { get; private set; }
}
