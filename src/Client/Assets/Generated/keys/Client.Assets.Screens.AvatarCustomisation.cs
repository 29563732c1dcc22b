///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.AvatarCustomisation.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens;

/// <summary>
/// Names the avatar customisation screen, the gender selection and the item slot, with values 0, 1
/// and 2.
/// </summary>
public enum AvatarCustomisation
{
	AvatarCustomisationNew,
	GenderSelect,
	ItemSlot,
}
