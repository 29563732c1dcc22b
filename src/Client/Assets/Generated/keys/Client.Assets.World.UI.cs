///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.UI.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World;

/// <summary>
/// Keys for the world's interface assets, including four markers; the order is not alphabetical,
/// and the numbers run from 0 to 6.
/// </summary>
public enum UI
{
	HUD,
	TapCircleQuad,
	TargetWordImage,
	DialogueMarker,
	FinalQuestMarker,
	StandardQuestMarker,
	PlayerMarker,
}
