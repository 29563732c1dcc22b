///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Actors.Player.StudentHelloSongAnimController.StudentHelloSongAnimControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Actors.Player.StudentHelloSongAnimController;

/// <summary>
/// Lists the animations of a greeting song for a player controller, together with layer indexes and
/// parameter keys. The outer names fall into two families, one with Window and one with Main in the
/// name, each having its own enter, idle and exit or outro names. Nothing here enforces a playing
/// order; that choice lies with the code that picks the fields. Every Animation is built once from
/// a literal, so callers should reuse these fields and not build new ones from copied strings.
/// </summary>
public class StudentHelloSongAnimControllerAnimations : global::ActorAnimations
{
	/// <summary>
	/// Enter names put Window first, whereas the idle, question, exit and outro names put Hello
	/// first. A search for the Hello_Window prefix therefore misses all the Window_Enter fields.
	/// </summary>
	public static readonly global::Client.Animation WindowEnterHello1 = new("Window_Enter_Hello1");
	public static readonly global::Client.Animation HelloWindowExit1 = new("Hello_Window_Exit1");
	public static readonly global::Client.Animation HelloWindowIdle1 = new("Hello_Window_Idle1");
	/// <summary>
	/// The capitals inside BtoA are part of the string as well as the identifier, so both must keep
	/// them.
	/// </summary>
	public static readonly global::Client.Animation HelloMainBtoA = new("Hello_Main_BtoA");
	public static readonly global::Client.Animation HelloWindowQuestion1 = new("Hello_Window_Question1");
	/// <summary>
	/// Cool, Wow and Ok have one numbered variant each, while Hello has three: 1 here above, and 2
	/// and 3 further down. Code that picks a variant by number must take its range from the
	/// greeting word and not assume a shared count.
	/// </summary>
	public static readonly global::Client.Animation WindowEnterCool1 = new("Window_Enter_Cool1");
	public static readonly global::Client.Animation WindowEnterWow1 = new("Window_Enter_Wow1");
	public static readonly global::Client.Animation WindowEnterOk1 = new("Window_Enter_Ok1");
	/// <summary>
	/// First of the Response names, which differ only in the final word. Each answer needs its own
	/// field, because nothing here maps an answer word to an animation; a new answer means a new
	/// entry and a caller that selects it.
	/// </summary>
	public static readonly global::Client.Animation HelloMainResponseName = new("Hello_Main_Response_Name");
	public static readonly global::Client.Animation HelloMainEnter = new("Hello_Main_Enter");
	public static readonly global::Client.Animation HelloMainIdleA = new("Hello_Main_Idle_A");
	public static readonly global::Client.Animation HelloMainExit = new("Hello_Main_Exit");
	public static readonly global::Client.Animation HelloMainResponseAge = new("Hello_Main_Response_Age");
	public static readonly global::Client.Animation HelloMainResponseAngry = new("Hello_Main_Response_Angry");
	public static readonly global::Client.Animation HelloMainResponseTired = new("Hello_Main_Response_Tired");
	public static readonly global::Client.Animation HelloMainResponseFine = new("Hello_Main_Response_Fine");
	public static readonly global::Client.Animation HelloMainResponseHungry = new("Hello_Main_Response_Hungry");
	public static readonly global::Client.Animation HelloMainResponseHappy = new("Hello_Main_Response_Happy");
	public static readonly global::Client.Animation HelloMainResponseSad = new("Hello_Main_Response_Sad");
	public static readonly global::Client.Animation HelloWindowOutro = new("Hello_Window_Outro");
	public static readonly global::Client.Animation HelloWindowQuestion2 = new("Hello_Window_Question2");
	public static readonly global::Client.Animation WindowEnterHello2 = new("Window_Enter_Hello2");
	public static readonly global::Client.Animation HelloMainResponseLookAtThis = new("Hello_Main_Response_LookAtThis");
	/// <summary>
	/// Sing and Singing are separate animations, as are Jump and Jumping. Matching by prefix would
	/// confuse them: Hello_Main_Response_Sing is also the start of Hello_Main_Response_Singing, so
	/// compare whole names.
	/// </summary>
	public static readonly global::Client.Animation HelloMainResponseSing = new("Hello_Main_Response_Sing");
	public static readonly global::Client.Animation HelloMainResponseSitDown = new("Hello_Main_Response_SitDown");
	public static readonly global::Client.Animation HelloMainResponseStandUp = new("Hello_Main_Response_StandUp");
	public static readonly global::Client.Animation HelloMainResponseJump = new("Hello_Main_Response_Jump");
	public static readonly global::Client.Animation HelloMainResponseListen = new("Hello_Main_Response_Listen");
	public static readonly global::Client.Animation WindowEnterHello3 = new("Window_Enter_Hello3");
	public static readonly global::Client.Animation HelloMainResponseYoung = new("Hello_Main_Response_Young");
	public static readonly global::Client.Animation HelloMainResponseTall = new("Hello_Main_Response_Tall");
	/// <summary>
	/// Small and Short are distinct entries, as are Tall and Big, so one is not an alias that can
	/// be dropped in favour of the other.
	/// </summary>
	public static readonly global::Client.Animation HelloMainResponseSmall = new("Hello_Main_Response_Small");
	public static readonly global::Client.Animation HelloMainResponseSleeping = new("Hello_Main_Response_Sleeping");
	public static readonly global::Client.Animation HelloMainResponseShort = new("Hello_Main_Response_Short");
	public static readonly global::Client.Animation HelloMainResponseOld = new("Hello_Main_Response_Old");
	public static readonly global::Client.Animation HelloMainResponseEating = new("Hello_Main_Response_Eating");
	public static readonly global::Client.Animation HelloMainResponseDrinking = new("Hello_Main_Response_Drinking");
	public static readonly global::Client.Animation HelloMainResponseBig = new("Hello_Main_Response_Big");
	public static readonly global::Client.Animation HelloMainResponseFlying = new("Hello_Main_Response_Flying");
	/// <summary>
	/// Has no Response part and writes Lookatme with a single capital, unlike
	/// Hello_Main_Response_LookAtThis. The field follows the string's casing, so the two names are
	/// easy to mix up.
	/// </summary>
	public static readonly global::Client.Animation HelloMainLookatme = new("Hello_Main_Lookatme");
	public static readonly global::Client.Animation HelloMainResponseJumping = new("Hello_Main_Response_Jumping");
	public static readonly global::Client.Animation HelloMainResponseSinging = new("Hello_Main_Response_Singing");
	
	/// <summary>
	/// Static, so it serves purely as a named scope for an index and its animations and cannot be
	/// instantiated or passed around as an object.
	/// </summary>
	public static class TopLayer
	{
		public const int Index = 1;
		public static readonly global::Client.Animation MushroomGrab = new("Mushroom_Grab");
		public static readonly global::Client.Animation NewState = new("New State");
	}
	
	public static class FaceLayer
	{
		/// <summary>
		/// Layers here are numbered 1 and 2; the outer animations come with no index constant, so a
		/// caller has to supply the layer for those itself.
		/// </summary>
		public const int Index = 2;
		public static readonly global::Client.Animation NewState = new("New State");
		public static readonly global::Client.Animation FaceBlink1 = new("Face_Blink1");
		public static readonly global::Client.Animation FaceLookLeft1 = new("Face_LookLeft1");
		public static readonly global::Client.Animation FaceLookRight1 = new("Face_LookRight1");
		public static readonly global::Client.Animation FaceLookUp1 = new("Face_LookUp1");
	}
	
	/// <summary>
	/// Derives from the base Parameters so that a key declared there does not need repeating here.
	/// Without the new modifier the compiler would warn that the inherited type is being hidden.
	/// </summary>
	public new class Parameters : global::ActorAnimations.Parameters
	{
		public const string SpellSize = "SpellSize";
		public const string Prop = "Prop";
		public const string TurnSpeed = "TurnSpeed";
		public const string TurnAmount = "TurnAmount";
	}
}
