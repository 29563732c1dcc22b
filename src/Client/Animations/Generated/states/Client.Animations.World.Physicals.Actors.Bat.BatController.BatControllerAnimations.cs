///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Actors.Bat.BatController.BatControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Actors.Bat.BatController;

/// <summary>
/// Wraps the state names of the bat controller in Animation objects that callers share. The objects
/// are created together when the class's static fields are initialised, and each later read of a
/// field returns the same instance. There are no methods here, so a change to this class is a
/// change of names only.
/// </summary>
public class BatControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation IdleFlying = new("IdleFlying");
	public static readonly global::Client.Animation IdleHanging = new("IdleHanging");
	public static readonly global::Client.Animation IdleStanding = new("IdleStanding");
	/// <summary>
	/// The field name drops the underscore of the state name: FireworkCelebrate1 carries
	/// "Firework_Celebrate1". Search for the underscored form when starting from the state name.
	/// </summary>
	public static readonly global::Client.Animation FireworkCelebrate1 = new("Firework_Celebrate1");
	public static readonly global::Client.Animation FireworkHi5 = new("Firework_Hi5");
	public static readonly global::Client.Animation FireworkLaunch = new("Firework_Launch");
	public static readonly global::Client.Animation FireworkLook = new("Firework_Look");
	public static readonly global::Client.Animation FireworkLookKid = new("Firework_LookKid");
	public static readonly global::Client.Animation FireworkSpin = new("Firework_Spin");
	public static readonly global::Client.Animation FireworkWrong1 = new("Firework_Wrong1");
	public static readonly global::Client.Animation StorybookPutAway = new("Storybook_PutAway");
	public static readonly global::Client.Animation StorybookTakeOut = new("Storybook_TakeOut");
	public static readonly global::Client.Animation Attention = new("Attention");
	public static readonly global::Client.Animation Enter = new("Enter");
	public static readonly global::Client.Animation Exit = new("Exit");
	
	/// <summary>
	/// Deriving from the base Parameters keeps inherited names reachable through this class,
	/// although it adds none.
	/// </summary>
	public new class Parameters : global::ActorAnimations.Parameters
	{
	}
}
