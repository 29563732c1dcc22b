///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Actors.Player.StudentRobotAnimController.StudentRobotAnimControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Actors.Player.StudentRobotAnimController;

/// <summary>
/// Collects the names for a robot game played with a microphone on a player controller: handling
/// the mic, idling, talking and reacting to results. Reactions come in numbered sets of three, and
/// the two layer classes and Parameters complete the set of strings and indexes a caller needs. No
/// member depends on another, so fields can be added or reordered without changing the existing
/// values.
/// </summary>
public class StudentRobotAnimControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation RobotGameEnterMic = new("Robot_Game_Enter_Mic");
	/// <summary>
	/// Yay1 stands apart from Yay2 and Yay3, which are declared further down. Yay, Nay, Superyay
	/// and Superwow each have variants 1 to 3, so a variant number from 1 to 3 is valid for all
	/// four.
	/// </summary>
	public static readonly global::Client.Animation RobotGameYay1 = new("Robot_Game_Yay1");
	public static readonly global::Client.Animation RobotGameExitMic = new("Robot_Game_Exit_Mic");
	public static readonly global::Client.Animation RobotGameNay1 = new("Robot_Game_Nay1");
	public static readonly global::Client.Animation RobotGameNay2 = new("Robot_Game_Nay2");
	public static readonly global::Client.Animation RobotGameNay3 = new("Robot_Game_Nay3");
	/// <summary>
	/// Passing and receiving are separate animations. Nothing here links them, so code that shows a
	/// handover between two actors has to start and time both.
	/// </summary>
	public static readonly global::Client.Animation RobotGamePassMic = new("Robot_Game_Pass_Mic");
	public static readonly global::Client.Animation RobotGameReceiveMic = new("Robot_Game_Receive_Mic");
	/// <summary>
	/// SL and SR are kept as capitals in string and identifier alike. There is no plain
	/// Robot_Game_Idle field in this class, so a caller must pick one of the two.
	/// </summary>
	public static readonly global::Client.Animation RobotGameSLIdle = new("Robot_Game_SL_Idle");
	public static readonly global::Client.Animation RobotGameSRIdle = new("Robot_Game_SR_Idle");
	public static readonly global::Client.Animation RobotGameSuperyay1 = new("Robot_Game_Superyay1");
	public static readonly global::Client.Animation RobotGameSuperyay2 = new("Robot_Game_Superyay2");
	public static readonly global::Client.Animation RobotGameSuperyay3 = new("Robot_Game_Superyay3");
	public static readonly global::Client.Animation RobotGameTalk = new("Robot_Game_Talk");
	public static readonly global::Client.Animation RobotGameYay2 = new("Robot_Game_Yay2");
	public static readonly global::Client.Animation RobotGameYay3 = new("Robot_Game_Yay3");
	public static readonly global::Client.Animation RobotGameSuperwow1 = new("Robot_Game_Superwow1");
	public static readonly global::Client.Animation RobotGameSuperwow2 = new("Robot_Game_Superwow2");
	public static readonly global::Client.Animation RobotGameSuperwow3 = new("Robot_Game_Superwow3");
	/// <summary>
	/// Lacks the Game part that the other outer names carry, so filtering on Robot_Game leaves it
	/// out.
	/// </summary>
	public static readonly global::Client.Animation RobotWow = new("Robot_Wow");
	
	public static class TopLayer
	{
		public const int Index = 1;
		public static readonly global::Client.Animation MushroomGrab = new("Mushroom_Grab");
		public static readonly global::Client.Animation NewState = new("New State");
	}
	
	public static class FaceLayer
	{
		/// <summary>
		/// Matches the FaceLayer index in the other student controllers here. If one controller's
		/// layers are reordered, its own constant must change without touching the rest.
		/// </summary>
		public const int Index = 2;
		public static readonly global::Client.Animation NewState = new("New State");
		public static readonly global::Client.Animation FaceBlink1 = new("Face_Blink1");
		public static readonly global::Client.Animation FaceLookLeft1 = new("Face_LookLeft1");
		public static readonly global::Client.Animation FaceLookRight1 = new("Face_LookRight1");
		public static readonly global::Client.Animation FaceLookUp1 = new("Face_LookUp1");
	}
	
	public new class Parameters : global::ActorAnimations.Parameters
	{
		public const string SpellSize = "SpellSize";
		public const string Prop = "Prop";
		public const string TurnSpeed = "TurnSpeed";
		public const string TurnAmount = "TurnAmount";
	}
}
