///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.SpellFighting.Physicals.Monsters.ToadAC.ToadACAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.SpellFighting.Physicals.Monsters.ToadAC;

/// <summary>
/// Names the toad's animations for attacking, shielding, being stunned and moving, plus its extra
/// Panic parameter. The class is only a name table: transitions between these states are not
/// expressed here, so callers cannot infer a legal order from it.
/// </summary>
public class ToadACAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation Attack = new("Attack");
	public static readonly global::Client.Animation AttackPrepare = new("Attack_Prepare");
	public static readonly global::Client.Animation AttackRecover = new("Attack_Recover");
	/// <summary>
	/// Four of the shield names concern its use and ShieldWithdraw its removal; "Any_Deflect" and
	/// "Any_Withdraw" further down are separate names.
	/// </summary>
	public static readonly global::Client.Animation ShieldDeflect = new("Shield_Deflect");
	public static readonly global::Client.Animation ShieldDeploy = new("Shield_Deploy");
	public static readonly global::Client.Animation ShieldHit = new("Shield_Hit");
	public static readonly global::Client.Animation ShieldIdle = new("Shield_Idle");
	public static readonly global::Client.Animation ShieldWithdraw = new("Shield_Withdraw");
	/// <summary>
	/// "Stun" and "Stunned" are different animations, and the hit and recover names build on
	/// "Stunned".
	/// </summary>
	public static readonly global::Client.Animation Stun = new("Stun");
	public static readonly global::Client.Animation Stunned = new("Stunned");
	public static readonly global::Client.Animation StunnedHit = new("Stunned_Hit");
	public static readonly global::Client.Animation StunnedRecover = new("Stunned_Recover");
	public static readonly global::Client.Animation AnyDeflect = new("Any_Deflect");
	public static readonly global::Client.Animation AnyWithdraw = new("Any_Withdraw");
	/// <summary>
	/// The spaces are part of the string and vanish in the identifier, so this must be passed as
	/// written, not rebuilt from the field name.
	/// </summary>
	public static readonly global::Client.Animation TODOBLENDMINMAXATTACK = new("TODO BLEND MIN MAX ATTACK");
	public static readonly global::Client.Animation Kill = new("Kill");
	public static readonly global::Client.Animation RunCarry = new("Run_Carry");
	public static readonly global::Client.Animation JumpIn = new("Jump_In");
	public static readonly global::Client.Animation JumpOut = new("Jump_Out");
	public static readonly global::Client.Animation Dodge = new("Dodge");
	public static readonly global::Client.Animation Grab = new("Grab");
	
	public new class Parameters : global::ActorAnimations.Parameters
	{
		public const string Panic = "Panic";
	}
}
