///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.UI_.EmojiIcons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.UI_;

/// <summary>
/// Keys for the seven emoji icons, numbered from 0; AngryIcon is therefore the default, not a value
/// meaning no emoji.
/// </summary>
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
