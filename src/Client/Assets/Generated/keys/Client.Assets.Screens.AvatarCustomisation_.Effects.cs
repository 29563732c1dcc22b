///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.AvatarCustomisation_.Effects.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Screens.AvatarCustomisation_;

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
