///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.RobotTalk.UI.RobotFace.RobotFaceAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.RobotTalk.UI.RobotFace;

/// <summary>
/// Maps the robot face controller's names to typed members: the face animations sit directly on the
/// class, further layers have nested classes pairing an index with their animations, and Parameters
/// holds the parameter name.
/// </summary>
public class RobotFaceAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation NormalFace = new("NormalFace");
	public static readonly global::Client.Animation GoodFace = new("GoodFace");
	public static readonly global::Client.Animation GreatFace = new("GreatFace");
	public static readonly global::Client.Animation BadFace = new("BadFace");
	public static readonly global::Client.Animation SilentFace = new("SilentFace");
	public static readonly global::Client.Animation ListeningFace = new("ListeningFace");
	public static readonly global::Client.Animation RobotTextBox = new("RobotTextBox");
	
	public static class NewLayerLayer
	{
		/// <summary>
		/// Belongs with RobotHorLine below; callers that need a layer number should take it from
		/// the same nested class as the animation.
		/// </summary>
		public const int Index = 1;
		public static readonly global::Client.Animation RobotHorLine = new("RobotHorLine");
	}
	
	public static class TextBoxLayer
	{
		public const int Index = 2;
		/// <summary>
		/// Built from the same string as the outer RobotTextBox, so the name alone does not tell
		/// them apart; Index 2 does.
		/// </summary>
		public static readonly global::Client.Animation RobotTextBox = new("RobotTextBox");
	}
	
	public new class Parameters : global::ActorAnimations.Parameters
	{
		public const string ReactionID = "ReactionID";
	}
}
