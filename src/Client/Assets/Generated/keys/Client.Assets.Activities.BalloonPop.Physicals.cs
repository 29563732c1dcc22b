///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.BalloonPop.Physicals.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Activities.BalloonPop;

public enum Physicals
{
	BalloonPopReadyScreen,
	BalloonSprite,
	ClickableBackground,
	RoundItem,
}
