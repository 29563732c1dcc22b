///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Songs.Hello.Camera.HelloCameraController.HelloCameraControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Songs.Hello.Camera.HelloCameraController;

/// <summary>
/// Lists the camera animation names for the Hello song, turning each controller string into a field
/// whose identifier lacks the underscore. Callers pick a shot by field, and nothing here defines
/// the order in which shots run.
/// </summary>
public class HelloCameraControllerAnimations : global::ActorAnimations
{
	/// <summary>
	/// The digit belongs to the word before it: "Hello_Band1" has no underscore ahead of the 1.
	/// </summary>
	public static readonly global::Client.Animation HelloBand1 = new("Hello_Band1");
	public static readonly global::Client.Animation HelloBand2 = new("Hello_Band2");
	public static readonly global::Client.Animation HelloBand3 = new("Hello_Band3");
	public static readonly global::Client.Animation HelloIntro = new("Hello_Intro");
	public static readonly global::Client.Animation HelloOutro = new("Hello_Outro");
	public static readonly global::Client.Animation HelloMain = new("Hello_Main");
	public static readonly global::Client.Animation HelloPreIntro = new("Hello_PreIntro");
	/// <summary>
	/// Question and answer shots come in L and R versions, so the side must be chosen along with
	/// the kind, for example HelloAnswerL against HelloAnswerR.
	/// </summary>
	public static readonly global::Client.Animation HelloAnswerL = new("Hello_AnswerL");
	public static readonly global::Client.Animation HelloQuestionL = new("Hello_QuestionL");
	public static readonly global::Client.Animation HelloAnswerR = new("Hello_AnswerR");
	public static readonly global::Client.Animation HelloQuestionR = new("Hello_QuestionR");
}
