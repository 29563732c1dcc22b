///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Interactives.Animation.BigSandcastleController.BigSandcastleControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Interactives.Animation.BigSandcastleController;

/// <summary>
/// Names the animations of the big sandcastle, numbered by stage, and the one parameter that its
/// controller adds. Stages 1 to 6 have both a plain animation and an idle one, while stage 0 has
/// only an idle and stage 7 only a plain one. Code that steps through the stages must allow for
/// both ends.
/// </summary>
public class BigSandcastleControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation BigSandcastle1 = new("BigSandcastle_1");
	public static readonly global::Client.Animation BigSandcastle2 = new("BigSandcastle_2");
	public static readonly global::Client.Animation BigSandcastle3 = new("BigSandcastle_3");
	public static readonly global::Client.Animation BigSandcastle4 = new("BigSandcastle_4");
	public static readonly global::Client.Animation BigSandcastle5 = new("BigSandcastle_5");
	public static readonly global::Client.Animation BigSandcastle6 = new("BigSandcastle_6");
	/// <summary>
	/// The idle names run from 0 to 6 and the plain ones from 1 to 7. For stage 3 the pair is
	/// "BigSandcastle_3" and "BigSandcastle_3_Idle"; for stage 7 there is no idle name to look up.
	/// </summary>
	public static readonly global::Client.Animation BigSandcastle0Idle = new("BigSandcastle_0_Idle");
	public static readonly global::Client.Animation BigSandcastle1Idle = new("BigSandcastle_1_Idle");
	public static readonly global::Client.Animation BigSandcastle2Idle = new("BigSandcastle_2_Idle");
	public static readonly global::Client.Animation BigSandcastle3Idle = new("BigSandcastle_3_Idle");
	public static readonly global::Client.Animation BigSandcastle4Idle = new("BigSandcastle_4_Idle");
	public static readonly global::Client.Animation BigSandcastle5Idle = new("BigSandcastle_5_Idle");
	public static readonly global::Client.Animation BigSandcastle6Idle = new("BigSandcastle_6_Idle");
	public static readonly global::Client.Animation BigSandcastle7 = new("BigSandcastle_7");
	
	public new class Parameters : global::ActorAnimations.Parameters
	{
		public const string Enter = "Enter";
	}
}
