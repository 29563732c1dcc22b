///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.AvatarCustomisation_.Sprites.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens.AvatarCustomisation_;

/// <summary>
/// Names the cancel icon, 0, and the icons for removing a bracelet, glasses, a hat or a watch, at 1
/// to 4.
/// </summary>
public enum Sprites
{
	CancelIcon,
	IconRemoveBracelet,
	IconRemoveGlasses,
	IconRemoveHat,
	IconRemoveWatch,
}
