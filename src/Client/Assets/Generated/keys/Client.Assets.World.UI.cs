///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.UI.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.World;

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
