///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.UI_.EmojiIcons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.World.UI_;

public enum EmojiIcons
{
	AngryIcon,
	HappyIcon,
	HeartIcon,
	LaughingIcon,
	LikeIcon,
	SadIcon,
	SurprisedIcon,
}
