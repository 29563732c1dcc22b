///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Monster.Physicals_.Variants.CockatriceMaterials.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Monster.Physicals_.Variants;

/// <summary>
/// Three cockatrice material keys whose values are one below their names' numbers, so casting 2 to
/// this enum gives Cockatrice3, not Cockatrice2.
/// </summary>
public enum CockatriceMaterials
{
	Cockatrice1,
	Cockatrice2,
	Cockatrice3,
}
