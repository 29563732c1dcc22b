///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Monster.Physicals_.Spells.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Monster.Physicals_;

/// <summary>
/// Spell keys for the Monster activity; the Max projectile is 0 and the Min one 1, so values do not
/// rise with size.
/// </summary>
public enum Spells
{
	MagicProjectileMax,
	MagicProjectileMin,
	SpellDud,
	SpellKill,
}
