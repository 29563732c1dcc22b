///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.AvatarCustomisation_.Effects.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens.AvatarCustomisation_;

/// <summary>
/// Names the finishing effect, 0, and one inspect effect per avatar part at 1 to 8, ordered
/// alphabetically by part, so Eyes is 1 and Watch is 8.
/// </summary>
public enum Effects
{
	CustomisationFinishEffect,
	InspectEffectEyes,
	InspectEffectGlasses,
	InspectEffectHair,
	InspectEffectPants,
	InspectEffectShirt,
	InspectEffectShoes,
	InspectEffectSkin,
	InspectEffectWatch,
}
