///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Actors.Player.StudentAlphabetPhonicsAnimController.StudentAlphabetPhonicsAnimControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Actors.Player.StudentAlphabetPhonicsAnimController;

/// <summary>
/// Names four base states for the student's alphabet controller and adds nested classes for two
/// further layers and for parameters. The layer classes pair an index with the states of that
/// layer, so a caller takes both from the same place. Their contents and the parameter names match
/// those in StudentAnimControllerAnimations.
/// </summary>
public class StudentAlphabetPhonicsAnimControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation Elf = new("Elf");
	public static readonly global::Client.Animation King = new("King");
	public static readonly global::Client.Animation Queen = new("Queen");
	public static readonly global::Client.Animation Unhappy = new("Unhappy");
	
	public static class TopLayer
	{
		/// <summary>
		/// Goes with the states of this class only; combined with a FaceLayer state it would point
		/// at the wrong layer.
		/// </summary>
		public const int Index = 1;
		public static readonly global::Client.Animation MushroomGrab = new("Mushroom_Grab");
		public static readonly global::Client.Animation NewState = new("New State");
	}
	
	public static class FaceLayer
	{
		public const int Index = 2;
		/// <summary>
		/// TopLayer has a state with this same string, so the name alone does not identify it; the
		/// layer index is needed too.
		/// </summary>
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
