///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.AvatarCustomisation_.Sprites.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Screens.AvatarCustomisation_;

public enum Sprites
{
	CancelIcon,
	IconRemoveBracelet,
	IconRemoveGlasses,
	IconRemoveHat,
	IconRemoveWatch,
}
