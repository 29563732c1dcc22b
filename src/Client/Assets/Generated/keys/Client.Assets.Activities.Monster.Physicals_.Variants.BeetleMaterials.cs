///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Monster.Physicals_.Variants.BeetleMaterials.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Monster.Physicals_.Variants;

/// <summary>
/// Holds the one beetle material key; values start at 0, so Beetle1 is 0 despite the number in its
/// name.
/// </summary>
public enum BeetleMaterials
{
	Beetle1,
}
