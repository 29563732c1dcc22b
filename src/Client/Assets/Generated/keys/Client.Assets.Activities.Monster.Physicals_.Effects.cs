///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Monster.Physicals_.Effects.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Activities.Monster.Physicals_;

public enum Effects
{
	MonsterSuperWowMomentEffect,
	MonsterWowMomentEffect,
}
