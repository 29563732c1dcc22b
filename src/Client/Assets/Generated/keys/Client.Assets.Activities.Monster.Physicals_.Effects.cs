///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Monster.Physicals_.Effects.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Monster.Physicals_;

/// <summary>
/// Keys for the two Monster wow moment effects; the super one comes first, so it is 0 and the
/// ordinary one 1.
/// </summary>
public enum Effects
{
	MonsterSuperWowMomentEffect,
	MonsterWowMomentEffect,
}
