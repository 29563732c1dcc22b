///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.AvatarCustomisation_.Gradients.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens.AvatarCustomisation_;

/// <summary>
/// Names two colour gradients, rainbow at 0 and skin at 1; an unset variable therefore means the
/// rainbow one.
/// </summary>
public enum Gradients
{
	GradientRainbow,
	GradientSkin,
}
